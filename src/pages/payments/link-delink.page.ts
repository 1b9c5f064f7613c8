/*
 * Works in two ways, told apart by isSingle: with exactly one kind on offer it saves once and
 * closes, otherwise it also keeps a list of what is linked. linkdlinkapllication fetches that
 * list, formatUserData turns it into cards, and processStatusList gets the record back from the
 * tapped card. Saving and removing go through ask, and when no result comes back the list is
 * fetched again instead of guessed.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { payableService } from '../../config/module/payments/payable-services';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { listOf } from '../../common/util/rows';
import { patternValidator } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { LinkDelinkapplication } from '../../model/payments/payment';
import { AskOptions } from '../../services/common/services/ask';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { acceptOn } from '../common/wizard/accept';
import { needed } from '../common/wizard/fields';

/** A registration that is tied to the profile. */
interface LinkedRegistration {
  ulbName?: string;
  applicationName?: string;
  regNo?: string;
  regDtlsId?: string | number;
  applicationId?: string | number;
  active?: string | number;
}

/**
 * In the order of the keys that formatUserData builds, with 'hidden' in the place of the record
 * itself. A new column needs an entry here, in the Hindi list and in the row.
 */
const LABELS_EN = ['ULB Name', 'Application Name', 'Registration/Applicant Number', 'hidden'];
const LABELS_VD = ['नगरपालिका का नाम', 'आवेदन का नाम', 'नंबर', 'hidden'];

/**
 * Ties registrations to the citizen's profile and loosens them again. Opened for one kind of registration, it is only
 * the form, and closes when that has been tied.
 */
@Component({
  selector: 'page-linkdelink',
  imports: [Field, IonContent, PageHeader, ReactiveFormsModule, SearchableChoice, SearchStatusPage, TranslatePipe],
  templateUrl: './link-delink.page.html',
  styleUrl: './payments.css',
})
export class LinkDelinkPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  /**
   * May be absent from the view, so its uses check for it first.
   */
  @ViewChild('cards') private readonly cards?: SearchStatusPage;
  /**
   * Number of the newest fetch; an answer to an older one is dropped.
   */
  private latest = 0;

  /** The kinds of registrations that can be tied. */
  applicationNameList: { columnId: string | number; columnName: string }[] = [];
  cmnUserRegDtlsMpgBeanlist: LinkedRegistration[] = [];

  linkdelinkapplicationModel = new LinkDelinkapplication();
  /**
   * The controls must have the same names as the fields of the model, because ngOnInit copies one
   * into the other. The pattern for the number lists letters, digits, slash and hyphen, as in
   * AB/12-3.
   */
  linkdelinkapplicationForm = new FormGroup({
    ulbCode: needed(),
    applicationId: needed(),
    regNo: needed('', patternValidator('[A-Za-z0-9/-]+')),
  });
  applicationNameDropDown: DropDown[] = [];
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  canGoBack = false;
  private rows: CardRow[] = [];

  /**
   * True for exactly one kind. None at all counts like several: the page then keeps its list.
   */
  get isSingle(): boolean {
    return this.applicationNameDropDown.length === 1;
  }

  /**
   * No label before a kind is chosen. After that it is the label of the service, or the general
   * one when the service is unknown or has none.
   */
  get numberLabel(): string | undefined {
    const { applicationId } = this.linkdelinkapplicationForm.value;
    return applicationId ? payableService(applicationId)?.numberLabel ?? 'APPLICATION_REGISTERATION_NUMBER' : undefined;
  }

  async ngOnInit(): Promise<void> {
    const { ulbCode } = this.common.getUserDetails();
    // Has to come before isSingle is asked, which counts these entries. A missing list becomes an
    // empty one.
    this.applicationNameDropDown = this.common.extractDropDownData(this.applicationNameList ?? []);
    this.linkdelinkapplicationModel.ulbCode = ulbCode ?? '';
    if (this.isSingle) {
      // Kept as text, also when the id is a number: 7 becomes '7'.
      this.linkdelinkapplicationModel.applicationId = String(this.applicationNameDropDown[0].dropdownId);
    }
    // setValue throws when a control gets no value or a value has no control, so the model is
    // completed first and then handed over whole.
    this.linkdelinkapplicationForm.setValue({ ...this.linkdelinkapplicationModel });
    // Not waited for, so a slow list of municipalities doesn't hold up the rest.
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
    // The only await stands last. What comes before it runs in one go, so the form and isSingle
    // are settled before ngOnInit first pauses.
    this.canGoBack = await this.navCtrl.nav.canGoBack();
  }

  ionViewDidEnter(): void {
    if (this.isSingle) {
      this.common.goToHomePage(this.navCtrl);
    } else {
      // Runs on each entry and not just the first, so the list is fetched anew when the citizen
      // comes back to this page.
      void this.linkdlinkapllication();
    }
  }

  /** Municipality, kind, number: each choice starts those after it anew. */
  onUlbPicked(): void {
    const { applicationId, regNo } = this.linkdelinkapplicationForm.controls;
    // A single kind was filled in by ngOnInit and has to stay; resetting it would lose the choice
    // made there.
    if (!this.isSingle) {
      applicationId.reset();
    }
    regNo.reset();
  }

  async onSubmit(): Promise<void> {
    const form = this.linkdelinkapplicationForm;
    if (!acceptOn(this.navCtrl, this.common, this.common.check(form, { showMessage: false }))) {
      return;
    }
    // getRawValue also includes controls that are disabled, which value would leave out.
    const { ulbCode, applicationId, regNo } = form.getRawValue();
    const answer = await this.ask('SAVE_LINK_APPL_PROFILE', { ulbId: ulbCode, ulbCode, applicationId, regNo: String(regNo).trim() });
    const message: unknown = answer?.['msg'];
    // No result doesn't mean that nothing was saved, so the list is fetched again and the number
    // stays in the form.
    if (!answer) {
      await this.showWhatIsTied();
      return;
    }
    // The server did answer but refused: its own text is shown, or the general one when it sent
    // none. The form keeps its values for another try.
    if (message !== 'Success') {
      void this.common.tell(message ? String(message) : 'ERROR_WHILE_PROCESS');
      return;
    }
    void this.common.tell('LINK_SUCCESS_MSG');
    if (this.isSingle) {
      await this.common.onPopView(this.navCtrl);
    } else {
      // Only the number is cleared, so another registration of the same municipality and kind can
      // follow at once.
      this.linkdelinkapplicationForm.controls.regNo.reset();
      await this.linkdlinkapllication();
    }
  }

  /** Fetches what is tied already. */
  async linkdlinkapllication(quiet = false): Promise<void> {
    // Fetches can overlap. If entering the page starts number 1 and a saved link starts number 2,
    // a late answer to 1 finds latest at 2 and is dropped, so it can't put the older list back.
    const request = ++this.latest;
    // Passing options replaces the default of ask as a whole, so the text for unanswered changes
    // isn't sent along with this mere reading.
    const answer = await this.ask(
      'GET_LINK_APPL_PROFILE_DTLS', { ulbCode: this.common.getUserDetails().ulbCode }, { quiet });
    if (request !== this.latest) {
      return;
    }
    if (answer) {
      this.cmnUserRegDtlsMpgBeanlist = listOf(answer['cmnUserRegDtlsMpgBeanlist']);
      this.formatUserData();
    } else if (this.cards) {
      // On failure the old rows stay, and the cards are given the same fetch to run again.
      this.cards.again = () => this.linkdlinkapllication();
    }
  }

  /**
   * Run after each change of the list: the cards show the rows made here and don't follow the list
   * by themselves. Each row carries its record in hidden, the same object and not a copy.
   */
  private formatUserData(): void {
    const named = (text = '') => this.common.translateKey(text);
    this.rows = this.cmnUserRegDtlsMpgBeanlist.map((linked) => ({
      ulbName: named(linked.ulbName),
      applicationName: named(linked.applicationName),
      regNo: linked.regNo,
      hidden: linked,
    }));
    this.cards?.setSearchList(this.rows, this.common.isEnglish ? LABELS_EN : LABELS_VD);
  }

  /** Loosens the registration that was tapped. */
  async processStatusList({ hidden }: CardRow): Promise<void> {
    const linked: LinkedRegistration = hidden;
    const answer = await this.ask('SAVE_DELINK_APPL_PROFILE', {
      regDtlsId: String(linked.regDtlsId),
      applicationId: String(linked.applicationId),
      ulbCode: this.linkdelinkapplicationForm.getRawValue().ulbCode,
    });
    if (answer) {
      // Compared by identity, which works because hidden is the very object from the list. The
      // card goes without another fetch.
      this.cmnUserRegDtlsMpgBeanlist = this.cmnUserRegDtlsMpgBeanlist.filter((one) => one !== linked);
      this.formatUserData();
      void this.common.tell('DELINK_SUCCESS_MSG');
    } else {
      await this.showWhatIsTied();
    }
  }

  /** After a change that failed or went without an answer, only the server knows. */
  private async showWhatIsTied(): Promise<void> {
    // With a single kind the page shows no list, so there is nothing to bring up to date.
    if (!this.isSingle) {
      await this.linkdlinkapllication(true);
    }
  }

  /**
   * Sends the user's language with each request and unwraps resultObj. Callers get undefined both
   * when no answer came and when the answer had no resultObj, and treat the two alike.
   */
  private async ask(
    serviceName: string, fields: object, options: AskOptions = { unanswered: 'SENT_UNANSWERED_LOOK' },
  ): Promise<Record<string, never> | undefined> {
    const { langId } = this.common.getUserDetails();
    const answer = await this.common.ask({ serviceName, langId, ...fields }, { server: 'P', ...options });
    return answer?.resultObj;
  }
}

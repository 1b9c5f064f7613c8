/*
 * Loads the control rows of one application, builds pages of controls and a matching form group
 * from them, and keeps the two in step while the form is open. Opening runs in a fixed order: rows
 * and department rules are fetched together, the rules are put in place, the form is generated,
 * and only then is the page marked ready and the rules' load hooks run. Drawn controls reach this
 * component through the OPEN_FORM token, and it passes their events to helpers for events,
 * documents, search lists, hooks and submission. Those helpers are all constructed with this
 * component and work on its shared state, so replacing the form or the rules means renewing what
 * depends on them.
 */
import {
  ChangeDetectorRef, Component, DoCheck, ElementRef, Injector, OnDestroy, OnInit, ViewChild, forwardRef, inject,
} from '@angular/core';
import { FormArray, FormGroup } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { leadTo, leadToFound } from '../../common/nav/focus';
import { PageFetching } from '../../common/nav/page-fetching';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { LogUtil } from '../../common/util/log-util';
import { isOn } from '../../common/util/values';
import { PageHeader } from '../../components/header/page-header.component';
import { findField } from '../../components/slides/find-field';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { SlideButtons } from '../../components/slides/slide-buttons.component';
import { AttachmentSet, MultiAttachment } from '../../model/attachment/attachment';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { Fault } from '../../services/common/services/fault';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { isRequired } from '../../services/dynamicform/control-factory';
import { DepartmentRuleFinder } from '../../services/dynamicform/department-rules';
import { DynamicFormService } from '../../services/dynamicform/dynamicform.service';
import { AttachmentWidget, ChecklistWidget, NextForm } from '../../services/dynamicform/form-page';
import { KelmoraControlService } from '../../services/dynamicform/kelmora-control.service';
import { isChecked, isControlShown, isPageShown } from '../../services/dynamicform/visibility';
import { ControlEvents } from './control-events';
import { DynamicFormDetailComponent } from './form-control.component';
import { FormDocuments } from './form-documents';
import { FormValidity } from './form-validity';
import { Hooks } from './hooks';
import { openApplication } from './next-application';
import { ControlHost, OPEN_FORM, OpenForm, ResultList, RowPlace } from './open-form';
import { SearchLists } from './search-lists';
import { FormSubmission } from './submission';

/** Kinds of controls that take part in a submission before anybody has seen them. */
const AT_WORK = ['checklist', 'attachment', 'searchlist'];

/** The one page that shows every application that the local database describes. */
@Component({
  selector: 'app-dynamic-form',
  imports: [DynamicFormDetailComponent, FormSlide, FormSlides, IonContent, PageHeader, SlideButtons],
  templateUrl: './dynamic-form.page.html',
  styleUrl: './dynamic-form.page.css',
  providers: [KelmoraControlService, { provide: OPEN_FORM, useExisting: forwardRef(() => DynamicFormComponent) }],
})
export class DynamicFormComponent extends BaseComponent implements OnInit, DoCheck, OnDestroy, OpenForm, ControlHost {
  readonly navCtrl = injectPageStack();
  readonly cmnservices = inject(cmnServices);
  readonly dynamicFormService = inject(DynamicFormService);
  readonly dcs = inject(KelmoraControlService);
  readonly userDetails = this.cmnservices.getUserDetails();
  private readonly injector = inject(Injector);
  private readonly finder = inject(DepartmentRuleFinder);
  private readonly fetching = inject(PageFetching);
  private readonly changes = inject(ChangeDetectorRef);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;

  applicationMenu = new formApplicationMenu();
  module: unknown;
  /**
   * Counts as the sign that this form continues an earlier one: without it, originalRes and
   * previousAppId are both ignored when the form opens.
   */
  preloadedFormData?: Reply;
  /** The whole earlier reply. */
  originalRes?: Reply;
  actualDataFromServer?: Reply;
  previousAppId?: number;
  /** The municipality that was chosen on the way to this form. */
  private readonly ulbOnOpening = this.cmnservices.getUlbCode();

  /**
   * One inner array for each page, hidden pages included, so an index in here is not the index of
   * a slide.
   */
  kelmoraGroup: formControls[][] = [];
  /**
   * Stays empty until build() replaces it. The cast is needed because the control keys are known
   * only at run time.
   */
  form = new FormGroup({}) as FormGroup;
  searchControl?: formControls;
  selectedStatusList: Reply[] = [];
  ready = false;

  private readonly documents = new FormDocuments(this);
  private readonly events = new ControlEvents(this);
  /**
   * The validity is handed over as a function because build() puts a new object in its place; a
   * direct reference would keep checking through the first one.
   */
  private readonly submission = new FormSubmission(
    this, this.documents, () => this.validity);
  private readonly searchLists = new SearchLists(this);
  /**
   * This and the hooks below are first made for the empty form and are replaced in build(), once
   * the rules and the real controls are there.
   */
  private validity = new FormValidity(this);
  private hooks = new Hooks(this);

  /**
   * A setter instead of a field, so that the slides are initialised whenever the query finds them,
   * even long after the page was created. The query also reports undefined, which is passed over.
   */
  @ViewChild(FormSlides) set slideSet(slides: FormSlides | undefined) {
    if (slides) {
      this.initializeSlides(slides);
    }
  }

  async ngOnInit(): Promise<void> {
    // Hooks may change the application while the form is open: the menu keeps its own record.
    this.applicationMenu = { ...this.applicationMenu };
    this.actualDataFromServer = this.preloadedFormData ? this.originalRes : undefined;
    // Falls back to the application's own id. With previousAppId 7 and appId 12, a form with
    // preloaded data keeps 7, while one without it gets 12.
    this.previousAppId = (this.preloadedFormData && this.previousAppId) || this.applicationMenu.appId;
    const loader = this.presentLoading(this.cmnservices.translateKey('PLEASE_WAIT'));
    try {
      await this.build();
    } catch (error) {
      LogUtil.error('the form could not be built', error);
      // Not awaited, so the loader below goes away at once and does not stay over the message. The
      // page is left after the citizen has been told.
      void this.cmnservices.tellFailure().then(() => this.navCtrl.pop());
    } finally {
      void loader.dismiss();
    }
  }

  private async build(): Promise<void> {
    // Neither request needs the other's result, so both start at once. A rejection of either one
    // ends in the catch of ngOnInit.
    const [rows, fetched] = await Promise.all([
      this.cmnservices.getFormControlsFromAppId(this.applicationMenu.appId ?? 0),
      this.fetching.of(this.finder.forForm(this.applicationMenu.moduleId, this.injector), () => this.navCtrl.pop()),
    ]);
    // Without a result the form stays unready and ngDoCheck keeps doing nothing. This differs from
    // a result whose rules are undefined: that form is still built, and is checked for missing
    // rules further down.
    if (!fetched) {
      return;
    }
    const rules = fetched.found;
    // The rules have to be known to the hooks and to dcs before the form group is generated and
    // before any slide can be left, since goToNextSlide() asks dcs.rules.
    this.hooks = new Hooks(this, rules);
    this.dcs.rules = rules;
    const pages = this.dynamicFormService.populateFormControl(rows);
    // Two pages are the limit in both branches. A search with up to two goes through goToHomePage.
    // Any other form gets the confirmation: with three pages no condition is passed, with two
    // isBegun is passed along as a function, so that it can be evaluated at the time of leaving.
    if (this.isSearch && pages.length <= 2) {
      this.cmnservices.goToHomePage(this.navCtrl, this.navBar);
    } else {
      this.cmnservices.popWithConfirmation(
        this.navCtrl, this.navBar, undefined, pages.length > 2 ? undefined : () => this.isBegun);
    }
    this.kelmoraGroup = pages;
    // A search list starts with bare controls. Other forms also take over the preloaded data and
    // the earlier reply, and hand in this page as the host for their rows.
    this.form = this.isSearchList
      ? this.dcs.generateFormGroup(pages)
      : this.dcs.generateFormGroup(pages, this.preloadedFormData, this.actualDataFromServer, this);
    this.validity = new FormValidity(this);
    // Needs the generated form, because the municipality may be the value of one of its controls.
    this.takeUlb();
    // From here on ngDoCheck synchronises. Set earlier, it would work on a form that is still
    // empty or half built.
    this.ready = true;
    // Documents and lists of results have to be there before the department's rules speak to them.
    this.changes.detectChanges();
    this.hooks.onPageLoad();
    this.events.watchSameAs();
    this.dcs.callFunctionAfterDDLoaded(this);
    // Something is missing when a save function has no counterpart in the hooks, or when there are
    // no rules at all although a required list depends on them.
    const lacksRules = this.hooks.lacksAny(this.applicationMenu.onSaveFunctionList) || (!rules && this.hasOpenList);
    if (this.hasSubmit && lacksRules) {
      // Better told now than after many slides.
      this.cmnservices.showToast(this.cmnservices.translateKey('NOT_IN_APP_YET'));
    }
    // Awaited inside build(), so the loader stays until this list has arrived, and a rejection is
    // treated like any other failure to open the form.
    if (!this.applicationMenu.appType && this.applicationMenu.onLoadServiceName) {
      await this.searchLists.loadForm();
    }
  }

  /** Whether the citizen would lose something that was typed, chosen or photographed. */
  private get isBegun(): boolean {
    // The dirty flag covers what was entered through the fields. Documents live in their widgets
    // and not in the form group, so they are counted separately.
    return this.form.dirty || !!this.attachmentPage?.multiAttachmentList.length
      || this.checklistPage.some((list) => list.checklistAttachmentList.length > 0);
  }

  /** A list that only the department's rules could fill. */
  private get hasOpenList(): boolean {
    // One such list on one page is enough. It has to be required and to take part in the checks,
    // and it must name none of the three sources: table, service or bean key.
    return this.kelmoraGroup.some((page) => page.some((control) => control.controlType === 'dropdown'
      && isChecked(this.form, page, control) && isRequired(control)
      && !control.ddTableName && !control.ddServiceName && !control.ddKeyToLoadFromBean));
  }

  /**
   * Angular calls this in every change detection pass, before the page's own template is
   * refreshed, so the template sees records that are already in step. It runs very often: whatever
   * is added to the sync has to be cheap and must give the same result when repeated.
   */
  ngDoCheck(): void {
    if (this.ready) {
      this.syncForm();
    }
  }

  ngOnDestroy(): void {
    this.ready = false;
  }

  /** Records and controls say the same, and are checked as they stand. */
  private syncForm(): void {
    // The validity comes last, because it judges the state that the two steps before it leave
    // behind.
    this.dcs.syncControls();
    this.dcs.followLists();
    this.validity.sync();
  }

  get isSearchList(): boolean {
    return this.applicationMenu.appType === 'searchlist';
  }

  /** Only finds what another form or a list then shows. */
  get isSearch(): boolean {
    // Wider than isSearchList: a form without that type but with a nextPageAppId is a search too,
    // although it is submitted like an ordinary form.
    return this.isSearchList || !!this.applicationMenu.nextPageAppId;
  }

  // --- slides ---

  sectionVisibleHideOn(page: formControls[]): boolean {
    return isPageShown(this.form, page);
  }

  /**
   * One control of these kinds is enough for the whole page; a control without a type never
   * counts.
   */
  isAtWork(page: formControls[]): boolean {
    return page.some((control) => AT_WORK.includes(control.controlType ?? ''));
  }

  /**
   * Worked out anew on each call, because answers can show or hide pages. Slide indexes count in
   * this list: with three pages and the middle one hidden, the third page has index 1.
   */
  private get visiblePages(): formControls[][] {
    return this.kelmoraGroup.filter((page) => this.sectionVisibleHideOn(page));
  }

  goToNextSlide(): void {
    const page = this.visiblePages[this.slides?.getActiveIndex() ?? 0];
    // Brings records and controls in step first, so that the check below judges the latest answers
    // and not those of the last change detection pass.
    this.syncForm();
    // The department is asked only when the page has no fault. Nothing but an explicit false holds
    // the citizen back: missing rules, a missing mayLeave or an undefined answer let the slide
    // change.
    if (this.accepts(this.validity.faultOn(page)) && this.dcs.rules?.mayLeave?.(page) !== false) {
      this.goNextSlide();
    }
  }

  /**
   * Answers true only when there is no fault. Message and field are both optional, and a fault
   * with neither still blocks the way. The message comes before the jump to the field.
   */
  accepts(fault: Fault | undefined): boolean {
    if (fault?.message) {
      void this.cmnservices.tell(fault.message);
    }
    if (fault) {
      this.dcs.askForMissing(this);
    }
    if (fault?.field) {
      this.showField(fault.field);
    }
    return !fault;
  }

  private showField(name: string): void {
    // A field of a row stands where its list does; documents stand where they are drawn.
    const [key] = name.split('/');
    const slide = findField(this.host, key)?.closest<HTMLElement>('[data-slide]')?.dataset['slide'];
    // The form's description is asked first. Only when it does not know the key does the number on
    // the drawn slide count. The test for undefined keeps NaN out, which Number(undefined) would
    // give.
    const page = this.getPageIndex(key) ?? (slide === undefined ? undefined : Number(slide));
    // Compared with undefined because 0 is a valid page.
    if (page !== undefined) {
      this.scrollToEle(page);
    }
    // Its slide may never have been drawn.
    this.changes.detectChanges();
    // Looks the field up again by its full name, and only in a later task, when the slide that was
    // just scrolled to and drawn is in the document.
    setTimeout(() => leadTo(findField(this.host, name)));
  }

  goToPreviousSlide(): void {
    this.goPreviousSlide();
  }

  /**
   * Finds the visible slide that holds a key. A key that exists only inside repeated rows is
   * replaced by the key of its list: for "owner" within the rows of "owners", the slide of
   * "owners" is returned. If several lists have such a member, the last one wins. Unknown keys and
   * keys on hidden pages give undefined.
   */
  getPageIndex(controlKey: string): number | undefined {
    const holds = (page: formControls[], key: string) => page.some((control) => control.controlKey === key);
    const list = this.dcs.addrowControlKeyList.filter((key) => holds(this.dcs.addrowControlMap[key] ?? [], controlKey));
    const key = this.kelmoraGroup.some((page) => holds(page, controlKey)) ? controlKey : list.pop();
    const index = key === undefined ? -1 : this.visiblePages.findIndex((page) => holds(page, key));
    return index < 0 ? undefined : index;
  }

  // --- for the department's rules ---

  getControlDetails(controlKey: string, addrowName?: string): formControls | undefined {
    return this.dcs.getControlDetails(controlKey, addrowName);
  }

  /**
   * Takes the first match on each page and then the last of those pages, so a bean key used on the
   * first and the third page yields the control of the third.
   */
  getControlDetailsByBeanKey(beanKey: string): formControls | undefined {
    return this.kelmoraGroup.map((page) => page.find((control) => control.beanKey === beanKey)).filter(Boolean).pop();
  }

  /**
   * Returns without waiting. Plain controls have already changed by then, because setEnabled()
   * runs up to its first await at once; repeated rows follow later.
   */
  enableControl(names: string[]): void {
    void this.setEnabled(names, true);
  }

  disbleControl(names: string[]): void {
    void this.setEnabled(names, false);
  }

  /**
   * Changes only the Angular control and leaves isEnabled of the record as it is, unlike
   * setEnabled(). With onlySelf the surrounding group does not recalculate its value and status
   * here.
   */
  enabledisableFormControl(controlKey: string, enable: boolean): void {
    const control = this.form.controls[controlKey];
    if (control) {
      control[enable ? 'enable' : 'disable']({ onlySelf: true });
    } else {
      LogUtil.log('control not loaded...');
    }
  }

  private async setEnabled(names: string[], enable: boolean): Promise<void> {
    // Names without a record are dropped silently, so rules may name controls that this form does
    // not have.
    const records = names.map((name) => this.getControlDetails(name)).filter((record) => record !== undefined);
    const mark = (record: formControls) => (record.isEnabled = enable ? 1 : 0);
    records.filter((record) => record.controlType !== 'addrow').forEach((record) => {
      mark(record);
      this.form.controls[record.controlKey!]?.[enable ? 'enable' : 'disable']({ onlySelf: true });
    });
    // Repeated rows are handled last, since their controls can be reached only after rowsReady().
    // The list and its member records are marked first, then each member is switched in each
    // existing row: two rows with three members make up to six controls.
    const lists = records.filter((record) => record.controlType === 'addrow');
    if (lists.length) {
      await this.dcs.rowsReady();
      lists.forEach((record) => {
        [record, ...record.addrowControls].forEach(mark);
        const list = this.form.controls[record.controlKey!];
        (list instanceof FormArray ? list.controls : []).forEach((row) => record.addrowControls.forEach((member) =>
          (row as FormGroup).controls[member.controlKey!]?.[enable ? 'enable' : 'disable']()));
      });
    }
  }

  /**
   * Tells dcs to leave the names out and also empties their controls. Names without a control are
   * skipped in the second step.
   */
  removePerameter(names: string[]): void {
    this.dcs.leaveOut(names);
    names.forEach((name) => this.form.controls[name]?.setValue(null));
  }

  /**
   * Marks nested groups all the way down, but of an array only the last row: of three rows, the
   * first two keep their state. An empty array, or one whose last entry is not a group, is passed
   * over.
   */
  formTouch(formGroup: FormGroup): void {
    Object.values(formGroup.controls).forEach((control) => {
      if (control instanceof FormGroup) {
        this.formTouch(control);
      } else if (control instanceof FormArray) {
        const last = control.controls.at(-1);
        if (last instanceof FormGroup) {
          this.formTouch(last);
        }
      } else {
        control.markAsTouched();
      }
    });
  }

  checkForFunctionCall(names: string[] | undefined, addrowKey?: string, position?: number): Promise<unknown> {
    return this.hooks.run(names, addrowKey, position);
  }

  checkForSearchFunctionCall(
    names: string[] | undefined, row: Reply, control: formControls, position?: number,
  ): Promise<unknown> {
    return this.hooks.runForRow(names, row, control, position);
  }

  openNext(appId: number, next: NextForm): Promise<void> {
    return openApplication(this, appId, next);
  }

  // --- events of the controls ---

  controlEventHandler(control: formControls, place?: RowPlace): void {
    // Nobody awaits an event from the template, so a rejection has to be caught here; it is logged
    // and goes no further.
    this.events.handle(control, place).catch((error: unknown) => LogUtil.log('error at controlEventHandler>> ', error));
  }

  onChangeDropDown(control: formControls, place?: RowPlace, isAgain?: boolean): void {
    this.events.onChangeDropDown(control, place, isAgain)
      .catch((error: unknown) => LogUtil.log('error at controlEventHandler>> ', error));
  }

  setCheckBoxValue(isTicked: boolean, control: formControls, place?: RowPlace): void {
    this.events.setCheckBoxValue(isTicked, control, place);
  }

  processEventResponse(res: ResultRecord | undefined): void {
    this.events.processEventResponse(res);
  }

  // --- documents and lists of results ---

  get checklistPage(): ChecklistWidget[] {
    return this.documents.lists;
  }

  get attachmentPage(): AttachmentWidget | undefined {
    return this.documents.attachments;
  }

  initCheckList(control: formControls, widget: ChecklistWidget): void {
    this.documents.add(control, widget);
  }

  dropCheckList(control: formControls): void {
    this.documents.drop(control);
  }

  initAttachment(widget: AttachmentWidget | undefined): void {
    this.documents.attachments = widget;
  }

  /**
   * Without a drawn attachment widget the set is dropped, not kept for later.
   */
  retrieveAttachmentList(set: AttachmentSet): void {
    this.attachmentPage?.retrieveMultiAttachmentList(set, this.cmnservices.getUlbCode());
  }

  processedChecklist(set: ChecklistSet): void {
    this.documents.processedChecklist(set);
  }

  processedAttachment(set: MultiAttachment): void {
    this.documents.processedAttachment(set);
  }

  onLoadSearchService(control: formControls, list: ResultList): void {
    void this.searchLists.load(control, list);
  }

  processStatusList(row: Reply, control: formControls): void {
    void this.searchLists.open(row, control);
  }

  unselect(rows: Reply[]): void {
    this.searchLists.unselect(rows);
  }

  // --- sending ---

  get hasSubmit(): boolean {
    return isOn(this.applicationMenu.needActionButton);
  }

  onSubmit(saveasDraft = false): void {
    // Comes first, so that the search or submission that follows runs under the municipality
    // chosen in this form.
    this.takeUlb();
    this.confirmOnSubmit(saveasDraft);
  }

  /**
   * The draft flag is set on every call, so an earlier draft does not linger in the submission. A
   * search list searches at once; only a real submission asks for confirmation.
   */
  private confirmOnSubmit(saveasDraft: boolean): void {
    this.submission.saveAsDraft = saveasDraft;
    if (this.isSearchList) {
      void this.search();
      return;
    }
    void this.sendWhenSure();
  }

  private async search(): Promise<void> {
    if (this.accepts(await this.validity.fault())) {
      // Awaited, because leadToFound() looks for result elements that exist only after the reload.
      await this.searchLists.reload();
      leadToFound(this.host, 'page-searchlist > *');
    }
  }

  private async sendWhenSure(): Promise<void> {
    if (await this.cmnservices.confirm('SUBMIT_CONFIRMATION')) {
      await this.submission.preProgress();
    }
  }

  processForm(): Promise<void> {
    return this.submission.processForm();
  }

  takeUlb(): void {
    // A control for the municipality wins even when it is empty: the value 14 sets "14", null sets
    // an empty code. If there is no such control and no search to continue, the current code stays
    // untouched.
    const ulb = this.form.controls[this.applicationMenu.ULBKeyInControl ?? ''];
    if (ulb) {
      this.cmnservices.setUlbCode(String(ulb.value ?? ''));
    } else if (this.preloadedFormData && this.ulbOnOpening) {
      // A form that continues a search belongs to the municipality of that search, whatever was open since.
      this.cmnservices.setUlbCode(this.ulbOnOpening);
    }
  }

  setService(serviceName: string | undefined): void {
    const ulbCode = this.cmnservices.getUlbCode();
    // The code is offered under two keys, and only those keys that the form really has are
    // written.
    const values: Reply = { serviceName, ulbCode, ulbId: ulbCode };
    Object.keys(values).forEach((key) => this.form.controls[key]?.setValue(values[key]));
  }

  clear(key: string): void {
    this.form.controls[key]?.setValue(null);
  }

  isControlShown(control: formControls): boolean {
    return isControlShown(this.form, control);
  }

  fillForDemonstration(): void {
    this.cmnservices.generateFackFormGroupDeta(this.form);
  }
}

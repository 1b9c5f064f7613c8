/*
 * Shows a receipt that was fetched before the page opened, and carries out the actions offered
 * with it. `ngOnInit` takes the receipt apart once into rows, attachments, actions and history
 * steps, so the inputs have to be set before it runs. It also settles the registration number and
 * `hidden`, which go along with each later action. `onAction` sends the request and hands the
 * answer to `processResponse`, which shows a message, leaves the page or opens the one for the
 * next step.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { person } from 'ionicons/icons';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { listOf } from '../../common/util/rows';
import { asDayFirstTime } from '../../common/util/times';
import { isFilled, isSame } from '../../common/util/values';
import { PageHeader } from '../../components/header/page-header.component';
import {
  TimelineComponent, TimelineItemComponent, TimelineMoment, TimelineTimeComponent,
} from '../../components/timeline/timeline.component';
import { HistoryRow, Receipt, RequestAction, TrackSearchDetail } from '../../model/information/track-status';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TrackStatusService } from '../../services/information/track-status.service';
import { UploadedDocument } from '../../model/attachment/uploaded-document';
import { ViewAttachmentPage } from '../common/uploaded-documents/view-attachment.page';

/** What is shown of a complaint, under which label. */
const ROWS: [label: string, field: keyof TrackSearchDetail][] = [
  ['NUMBER', 'number'], ['WARD', 'ward'], ['CATEGORY', 'category'], ['SUB_CATEGORY', 'subcategory'],
  ['LANDMARK', 'landmark'], ['DESCRIPTION_OF_PROBLEMS', 'descproblem'], ['APPLICANT_NAME', 'complainantName'],
  ['MOBILE_NUMBER', 'complainantContact'], ['RESOLUTION_DATE', 'expdate'], ['STATUS', 'status'],
];
/**
 * These entries of a receipt are for the page, not the reader, and are left out when a dynamic
 * form is shown entry by entry.
 */
const BOOKKEEPING = ['hidden', 'actionList', 'isHistoryAvl', 'commonHistoryList'];
/** Under this name receipts tell the number of the request. */
const NUMBER = 'Complain Number';

/**
 * The actions that lead to another page, by service name. `onAction` refuses a name that is
 * neither here nor the one for closing, so a new action needs an entry.
 */
const PAGES: Record<string, string> = {
  handleLoadUpdateMobileApp: 'ComplaintPage',
  handleLoadreopenMobileApp: 'ReopenComplaintPage',
};
const CLOSE = 'closeCngMobileApp';

/**
 * One entry of the timeline, as `setHistory` builds it from a row.
 */
interface Step {
  time: TimelineMoment;
  title: string;
  content: string;
}

/** All that is known of one request, with the actions that the server offers for it now. */
@Component({
  selector: 'page-trackstatusdetails',
  imports: [IonContent, IonIcon, PageHeader, TimelineComponent, TimelineItemComponent, TimelineTimeComponent,
    TranslatePipe, ViewAttachmentPage],
  templateUrl: './track-status-details.page.html',
  styleUrl: './track-status-details.page.css',
})
export class TrackStatusDetailsPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly events = inject(Events);
  private readonly service = inject(TrackStatusService);
  private readonly userDetails = this.common.getUserDetails();

  citizenWorklistDetails?: Receipt;
  /** The receipt of a dynamic form: it is shown under its own names. */
  isDynamicForm = false;
  /** As it was tapped; the receipt's own counts, but it may have another name in another language. */
  registrationNumber?: string;

  statusdetails: 'Details' | 'History' = 'Details';
  dynamicData: { key: string; value: unknown }[] = [];
  actionList: RequestAction[] = [];
  items: Step[] = [];
  citizenAttachmentList: UploadedDocument[] = [];
  officerAttachmentList: UploadedDocument[] = [];
  /**
   * Taken when the page is created and not changed after that; `onAction` writes it back to the
   * shared service before each request.
   */
  readonly ulbCode = this.common.getUlbCode();
  /**
   * Not interpreted here: it is taken from the receipt and passed on with the action and to the
   * next page.
   */
  private hidden?: unknown;

  constructor() {
    super();
    addIcons({ person });
  }

  ngOnInit(): void {
    this.common.translate();
    const detail = this.citizenWorklistDetails?.trackSearchDetail ?? {};
    this.actionList = listOf(detail.actionList);
    this.hidden = detail.hidden;
    this.citizenAttachmentList = listOf(this.citizenWorklistDetails?.complainAttachmentByCitizenList);
    this.officerAttachmentList = listOf(this.citizenWorklistDetails?.complainAttachmentByOfficerList);
    // This also settles `registrationNumber`, so it has to run before an action can be sent.
    this.setTrackStatusSearchList(detail);
    // Turned into text first, so that the number 1 and the text '1' both count.
    if (String(detail.isHistoryAvl) === '1') {
      this.setHistory(listOf(detail.commonHistoryList));
    }
  }

  /**
   * Fills `dynamicData` and settles the registration number on the way. A dynamic form shows its
   * own entries under their own names; another receipt shows the fixed rows first and its `others`
   * after them.
   */
  setTrackStatusSearchList(detail: TrackSearchDetail): void {
    if (this.isDynamicForm) {
      this.dynamicData = Object.entries(detail).filter(([key]) => !BOOKKEEPING.includes(key))
        .map(([key, value]) => ({ key, value }));
      // A missing or empty number leaves the tapped one in place: a receipt with CMP7 opened by
      // CMP1 gives CMP7, one without a number keeps CMP1.
      this.registrationNumber = (detail as Reply)[NUMBER] || this.registrationNumber;
      return;
    }
    // One assignment serves both uses, so the number shown in the first row is the one that later
    // actions send.
    const number = this.registrationNumber = detail.number || this.registrationNumber;
    // A pair that repeats the registration number is dropped, as the row for the number shows it
    // already.
    const others = (detail.others ?? []).filter(([, value]) => !isSame(value, number));
    // Without any `others` all fixed rows stay, even those without a value. As soon as one is
    // left, a fixed row without a value goes, except the number: a receipt with one extra pair and
    // no landmark has no row for the landmark.
    const known = ROWS.filter(([, field]) => !others.length || field === 'number' || isFilled(detail[field]));
    // Most values are shown as they came. The number is the settled one, the resolution date is
    // rewritten, and the status is translated like a label.
    this.dynamicData = [...known.map(([label, field]) => ({
      key: this.common.translateKey(label),
      value: field === 'number' ? number : field === 'expdate' ? asDayFirstTime(detail.expdate)
        : field === 'status' ? this.common.translateKey(detail.status ?? '') : detail[field],
    })), ...others.map(([key, value]) => ({ key, value }))];
  }

  /** A single step may come as that step itself. */
  setHistory(history: HistoryRow[]): void {
    // If no element is an array, the list itself is taken as the one step: ['A', 'when', 'text',
    // 'title'] becomes a list holding that row. An empty list becomes one empty row, which the
    // next statement filters out, so the timeline stays empty.
    const steps = history.some(Array.isArray) ? history : [history as unknown as HistoryRow];
    // Rows without a single filled cell are dropped. The cells are read by position: who, when,
    // content, title.
    this.items = steps.filter((row) => row.some(Boolean)).map(([by, when, content, title]) => ({
      time: { title: by, subtitle: asDayFirstTime(when) }, title: this.common.translateKey(title), content,
    }));
  }

  async onAction(serviceName: string): Promise<void> {
    // An unknown action is refused before anything is asked or sent.
    if (serviceName !== CLOSE && !PAGES[serviceName]) {
      void this.common.tellFailure();
      return;
    }
    // Only closing asks first; the other actions just load what the next page needs.
    if (serviceName === CLOSE && !await this.common.confirm('CLOSE_COMPLAIN_ASK')) {
      return;
    }
    // The page that opens belongs to this municipality, whatever another tab has asked since.
    this.common.setUlbCode(this.ulbCode);
    const { userId, userName } = this.userDetails;
    // The number and `hidden` are those settled from the receipt, so the request is about the
    // complaint on display.
    const answer = await this.common.waitFor(this.service.getCallOnAction({
      serviceName, ulbCode: this.ulbCode, userId, userName, langId: '1', registrationNumber: this.registrationNumber,
      hidden: this.hidden, requestIdentifire: REQUEST_IDENTIFIER,
    }, serviceName === CLOSE));
    await this.processResponse(answer, serviceName);
  }

  /** A reply without a result is a good one; one that names another result than "1" is a refusal. */
  private async processResponse(answer: Reply | undefined, serviceName: string): Promise<void> {
    // Compared as text further down: 1 and '1' are good, 0 is a refusal, and a missing or null
    // result is no refusal by itself.
    const result: unknown = answer?.['Result'];
    // This has to come before the next branch, which also catches a missing answer. A close
    // without an answer may have gone through, so the citizen is told to look, while an unanswered
    // load is simply a failure.
    if (!answer && serviceName === CLOSE) {
      void this.common.tellUnanswered('SENT_UNANSWERED_LOOK');
    } else if (!answer || answer['errorMsg'] || (result !== undefined && result !== null && String(result) !== '1')) {
      void this.common.tellFailure(answer?.['errorMsg']);
    } else if (serviceName === CLOSE) {
      // The page with the list of requests subscribes to this event and searches again, so the
      // list is renewed after the close.
      this.events.publish('onSearchClick');
      void this.common.tell('CLOSE_COMPLAIN_MSG');
      await this.navCtrl.pop();
    } else {
      // A complaint that is updated, not a new one, is of type 2.
      const type = PAGES[serviceName] === 'ComplaintPage' ? { type: '2' } : {};
      // The later entries win: type, number and `hidden` replace whatever the answer holds under
      // the same names.
      const complaintDetail = { ...answer, ...type, complainNumber: this.registrationNumber, hidden: this.hidden };
      await this.common.tellUnlessOpened(this.navCtrl.replace(PAGES[serviceName], { complaintDetail }));
    }
  }
}

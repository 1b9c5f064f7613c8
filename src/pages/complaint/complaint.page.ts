/*
 * Lodges a new complaint or changes a stored one. `LEVELS` describes the choices as a tree, and a
 * new answer renews the answers and lists below it. The form is filled from the stored complaint
 * or the user's details before any list is loaded. Saving asks for confirmation, checks the form,
 * merges it into the record, looks for a resolver fault, uploads the photos and saves last, so
 * that an earlier failure keeps the record from going out.
 */
import { Component, OnInit } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { Complaint, ComplaintResponse, NEW_COMPLAINT } from '../../model/complaint/complaint';
import { RecordForm, replaceBelow } from '../../services/common/services/form-source';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FIND_RESOLVER, resolverFault } from '../../services/complaint/resolver';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { needed, text } from '../common/wizard/fields';
import { PhotoFormPage } from './photo-form-page';

type Level = 'cityId' | 'zoneId' | 'wardId' | 'complainCategoryId' | 'complainSubCategoryId';

/** Each choice with the label of its list, and the one above it. */
const LEVELS: { name: Level; label: string; under?: Level }[] = [
  { name: 'cityId', label: 'CITY' },
  { name: 'zoneId', label: 'ZONE', under: 'cityId' },
  { name: 'wardId', label: 'WARD', under: 'zoneId' },
  { name: 'complainCategoryId', label: 'CATEGORY', under: 'cityId' },
  { name: 'complainSubCategoryId', label: 'SUB_CATEGORY', under: 'complainCategoryId' },
];

/**
 * Walks down the tree, parents before children: 'cityId' gives zoneId, wardId, complainCategoryId,
 * complainSubCategoryId, and 'zoneId' gives just wardId. It ends because no level stands under
 * itself.
 */
function namesBelow(name: Level): Level[] {
  return LEVELS.filter(({ under }) => under === name).flatMap((level) => [level.name, ...namesBelow(level.name)]);
}

/** Ids are texts in lists; none at all stays none. */
function asText(id: string | number | null | undefined): string | null | undefined {
  return typeof id === 'number' ? String(id) : id;
}

/** Lodges a complaint, or changes one that was opened from its tracking. */
@Component({
  selector: 'page-complaint',
  imports: [AttachmentPage, Field, IonContent, PageHeader, ReactiveFormsModule,
    SearchableChoice, TranslatePipe],
  templateUrl: './complaint.page.html',
})
export class ComplaintPage extends PhotoFormPage implements OnInit {
  /**
   * Keeps the whole record, with fields that the form does not show; `filledRecord` starts from
   * it.
   */
  cngComplainAndGrievanceTxnBean = new Complaint();

  readonly levels = LEVELS;
  readonly lists = this.offered.lists;

  /**
   * The names match those of the record, as filling and merging both go by name.
   */
  readonly complaintForm = new RecordForm({
    complainantName: needed('', KelmoraValidators.validName),
    cityId: needed(),
    zoneId: needed(),
    wardId: needed(),
    complainCategoryId: needed(),
    complainSubCategoryId: needed(),
    location: needed(),
    landmark: text(),
    problemDescription: text(),
  });

  ngOnInit(): void {
    this.common.translate();
    const { fullName, ulbCode } = this.userDetails;
    const stored = this.complaintDetail;
    this.cngComplainAndGrievanceTxnBean = stored ?? Object.assign(new Complaint(), { complainantName: fullName });
    const record = this.cngComplainAndGrievanceTxnBean;
    // The spread comes first so that the text ids replace the record's own. The city is taken from
    // the stored record's `ulbCode`, or from the user's for a new complaint.
    this.complaintForm.patchValue({
      ...record as object,
      cityId: String((stored ?? { ulbCode }).ulbCode ?? ''),
      wardId: asText(record.wardId),
      complainCategoryId: asText(record.complainCategoryId),
      complainSubCategoryId: asText(record.complainSubCategoryId),
    });
    // Has to follow the filling, because `read` takes the answer above from the form.
    LEVELS.forEach(({ name }) => this.load(name));
  }

  ionViewDidEnter(): void {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
  }

  // --- choices ---

  /** What was chosen under another answer goes with it. */
  choose(name: Level): void {
    const below = namesBelow(name);
    replaceBelow(this.complaintForm, ['cityId', name], below);
    // The list of the chosen level itself stays: a new zone reloads the wards alone.
    below.forEach((one) => {
      this.complaintForm.controls[one].markAsUntouched();
      this.load(one);
    });
  }

  /** Nobody can choose from a list that has nothing under the answer above it. */
  isNeeded({ name, under }: (typeof LEVELS)[number]): boolean {
    // With no answer above, the question passes upwards. If a city has no zones, the ward finds no
    // zone chosen, asks whether the zone is needed, gets no, and is not needed either.
    const above = LEVELS.find((level) => level.name === under);
    return !above || (this.chosen(above.name) ? !this.offered.hasNone(name) : this.isNeeded(above));
  }

  private load(name: Level): void {
    void this.offered.load(name, () => this.read(name));
  }

  /**
   * Zone, ward and sub-category give an empty list without asking while nothing is chosen above
   * them. The ward needs both city and zone.
   */
  private async read(name: Level): Promise<DropDown[]> {
    const { langId } = this;
    // The city has nothing above it, so its own name stands in; its case does not use the result.
    const above = this.chosen(LEVELS.find((level) => level.name === name)?.under ?? name);
    switch (name) {
      case 'cityId': return this.common.getulbFromDB(langId);
      case 'complainCategoryId': return this.service.getCategories(above, langId, this.chosen(name));
      case 'zoneId': return above ? this.common.getZoneFromDB(above, langId) : [];
      case 'wardId': return above ? this.common.getWardFromDB(this.chosen('cityId'), above, langId) : [];
      case 'complainSubCategoryId': return above ? this.service.getSubCategoryFromDB(above, langId) : [];
    }
  }

  /**
   * An empty answer becomes '', which callers can test as false.
   */
  chosen(name: Level): string {
    return String(this.complaintForm.controls[name].value ?? '');
  }

  // --- sending ---

  async onSave(): Promise<void> {
    if (await this.common.confirm('SUBMIT_CONFIRMATION') && this.isComplete()) {
      await this.sendAndTell(() => this.send());
    }
  }

  private isComplete(): boolean {
    // Nobody could fill these, so a list with nothing to offer must not hold up the complaint.
    const empty = LEVELS.filter((level) => !this.isNeeded(level)).map(({ name }) => name);
    return this.accepts(this.common.check(this.complaintForm, { setAside: empty, exempt: ['location'] }));
  }

  /** Gives what the citizen is told at the end. */
  private async send(): Promise<(() => unknown) | undefined> {
    // Taken before the first wait, so later typing does not reach this request.
    const record = this.filledRecord();
    // Comes before the upload, so that a fault here leaves no photos sent. The service name goes
    // on a copy, not into the record.
    const fault = await resolverFault(this.common, { ...record, serviceName: FIND_RESOLVER });
    if (fault) {
      return () => this.accepts(fault);
    }
    const photos = await this.uploadPhotos();
    if (!photos) {
      return undefined;
    }
    const isNew = record.type === NEW_COMPLAINT;
    const saved = await this.save(
      { ...record, ...photos, serviceName: isNew ? 'saveCngMobileApp' : 'updateCngMobileApp' });
    // A new complaint, a missing answer and the result '-1' publish nothing.
    if (!isNew && saved && saved.result !== '-1') {
      this.events.publish('onSearchClick');
    }
    return () => this.end(saved, isNew ? 'REQUESTSAVED_WITH_ID' : 'COMPLAINT_DETAIL_UPDATE_SUCCESS_MSG', 'CONFIRM_MSG');
  }

  /**
   * Fields that the form does not show stay as the server gave them, but for the names of former choices; what nobody
   * ever filled is not sent.
   */
  private filledRecord(): Complaint {
    const { mobileNo, userId, userName } = this.userDetails;
    // A shallow copy, so that the deletions below leave the page's own record whole.
    const record = { ...this.cngComplainAndGrievanceTxnBean };
    LEVELS.forEach(({ name }) => delete (record as Record<string, unknown>)[`${name}Name`]);
    // An empty text goes out only where the record has that field: a stored landmark that was
    // emptied is sent as '', one never given is left out.
    const shown = Object.entries(this.complaintForm.getRawValue())
      .filter(([key, value]) => value !== '' || record[key as keyof Complaint] !== undefined);
    // Later entries win: the form over the record, then the user's details and fixed values over
    // both.
    return {
      ...record, ...Object.fromEntries(shown), ulbId: this.chosen('cityId'), mobileNo, userId, userName,
      requestIdentifire: REQUEST_IDENTIFIER, langId: LANG_ID,
    };
  }

  private save(record: Complaint): Promise<ComplaintResponse | undefined> {
    const { attachmentmap, serviceName, requestIdentifire, userName, userId, langId, complainantName, hidden } = record;
    // If the stream ends without a value, this gives undefined instead of failing; an error still
    // rejects.
    return firstValueFrom(this.service.saveComplaints({
      cngComplainAndGrievanceTxnBean: record, attachmentmap, serviceName, requestIdentifire, ulbCode: record.cityId,
      userName, userId, langId, complainantName, hidden,
    }), { defaultValue: undefined });
  }
}

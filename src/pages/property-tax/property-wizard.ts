import { Directive, OnInit, QueryList, ViewChild, ViewChildren } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { stateToday, toShownDay } from '../../common/util/days';
import { isSame } from '../../common/util/values';
import { PlaceNames } from '../../components/place/place-fields.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { DocumentProcess, PROPERTY_LISTS } from '../../config/module/property-tax/propertytax.config';
import { forgetLookUp } from '../../services/common/services/look-up';
import { LEVELS } from '../../services/common/services/place-lists';
import {
  CategoryHost, PropertyForm, applyCategory, askForDocuments, completePlaces, documentChain, hiddenParts,
} from '../../services/property-tax/property-forms';
import { propertyRequest } from '../../services/property-tax/property-request';
import { TENEMENT } from '../../services/property-tax/tenement';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { TableField } from '../common/wizard/table-fields';
import { TableForm } from '../common/wizard/table-fields.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { AddressCard } from './address-card.component';
import { DocumentLists } from './document-lists.component';
import { APPLICANT, POSTAL_ADDRESS } from './property-fields';

/** What requests and complaints about a property have in common: its place, its category and the documents for that. */
@Directive()
export abstract class PropertyWizard extends WizardPage implements TableForm, CategoryHost, OnInit {
  @ViewChild(DocumentLists) private readonly documents?: DocumentLists;
  @ViewChild(ZoneFields) private readonly zones?: ZoneFields;
  @ViewChildren(AddressCard) private readonly addresses?: QueryList<AddressCard>;

  abstract readonly kind: PropertyForm;
  /** The field that says on which day this is asked. */
  protected abstract readonly dateKey: string;
  /** The places that are the municipality's until something else is known. */
  protected readonly places: PlaceNames[] = [POSTAL_ADDRESS.place];
  protected override readonly failureTitle = 'Error';
  protected override readonly asksFirst = false;

  protected readonly applicant: TableField[] = APPLICANT;
  protected readonly postal = POSTAL_ADDRESS;
  /** The documents will be handed in at a centre. */
  isAtCentre = false;
  private checklistIds?: Record<string, string | undefined>;

  get checklistPage(): ChecklistPage[] {
    return this.documents?.all.toArray() ?? [];
  }

  protected value(name: string): unknown {
    return this.form.controls[name].value;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    this.form.patchValue({ ulbCode: this.common.getUserDetails().ulbCode });
    this.keepDay();
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
    void this.showMunicipality();
  }

  /** Offers one of the department's own lists in the field. */
  protected offer(field: string, parent: string): void {
    void this.offered.load(field, () =>
      this.common.getDropDownFromDBFromParentId(this.common.langId, PROPERTY_LISTS.code, parent));
  }

  /** The form may have been open since yesterday. */
  private keepDay(): void {
    this.form.patchValue({ [this.dateKey]: toShownDay(stateToday()) });
  }

  // --- what follows from an answer ---

  onAnswer(field: string): void {
    switch (field) {
      case 'ulbCode': return void this.onSelectULB();
      case 'tenementNumber': return void this.getDetailsFromTenementNumber();
      case this.kind.categoryKey:
        applyCategory(this.kind, this, this.isAtCentre);
        return void this.restorePlaces();
    }
  }

  setDocSelected(isAtCentre: boolean): void {
    this.isAtCentre = isAtCentre;
    askForDocuments(this.kind, this, isAtCentre);
  }

  // --- where the property is ---

  /** First the place of the municipality, then what its register knows of the number. */
  private async onSelectULB(): Promise<void> {
    forgetLookUp(TENEMENT, this.form);
    await this.showMunicipality();
    await this.getDetailsFromTenementNumber();
  }

  /** Puts these places where the municipality is, but for those that somebody has answered. */
  protected async showMunicipality(places = this.places): Promise<void> {
    const ulbCode = this.value('ulbCode');
    const [countryId, stateId, districtId, cityId] = await this.municipality();
    if (isSame(ulbCode, this.value('ulbCode'))) {
      const isOpen = (place: PlaceNames) => LEVELS.every((level) => this.form.controls[place[level]].pristine);
      places.filter(isOpen).forEach(({ country, state, district, city }) => this.form.patchValue({
        [country]: countryId, [state]: stateId, [district]: districtId, [city]: cityId,
      }));
    }
  }

  /** Where it is, from the country down. */
  private async municipality(): Promise<string[]> {
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(this.value('ulbCode') as string);
    return [countryId, stateId, distictId, cityId].map(text);
  }

  /** A property that the register does not know yet has no number to ask for. */
  private async getDetailsFromTenementNumber(): Promise<void> {
    if (this.form.controls['tenementNumber'].disabled) {
      return;
    }
    await this.lookUp(TENEMENT);
    await this.restorePlaces();
  }

  /** What belonged to another number has gone, and nobody could choose a place that is closed. */
  private async restorePlaces(): Promise<void> {
    completePlaces(this.kind, this, await this.municipality());
  }

  // --- sending ---

  protected isComplete(): boolean {
    this.keepDay();
    const withoutChoice = this.addresses?.map(({ place }) => place.unneeded()).flat() ?? [];
    return this.isFormValid([
      ...hiddenParts(this.kind, this.form.getRawValue()), ...withoutChoice, ...this.zones?.unneeded() ?? []]);
  }

  private get chain(): ChecklistPage[] {
    const chain = documentChain(this.kind, this.form.getRawValue());
    return this.checklistPage.filter(({ processName }) => chain.includes(processName as DocumentProcess));
  }

  /** One proof of who the citizen is, one of the birth date, and everything that the category asks for. */
  protected override hasDocuments(): boolean {
    const [identity, birth, ...own] = this.chain;
    return this.isAtCentre || (this.accepts(identity.lacksAny()) && this.accepts(birth.lacksAny())
      && own.every((list) => this.accepts(list.missing())));
  }

  protected override async sendDocuments(): Promise<boolean> {
    this.checklistIds = await this.documents!.send(this.chain);
    if (!this.checklistIds) {
      void this.common.tell(this.chain.find(({ refusal }) => refusal)?.refusal ?? 'TRYAGAIN', 'Error');
    }
    return !!this.checklistIds;
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { categoryKey } = this.kind;
    const category = this.lists[categoryKey].find(({ dropdownId }) => isSame(dropdownId, this.value(categoryKey)));
    const request = propertyRequest(this.kind, { ...this.form.getRawValue(), ...this.checklistIds },
      category?.dropdownValue ?? '', this.common.getUserDetails());
    const answer = await firstValueFrom(this.common.onSubmit(request, undefined, 'wfRefNo'), { defaultValue: undefined });
    return answer && { result: answer.result, number: text(answer.resultObj), errorMsg: answer.errorMsg };
  }
}

function text(id: unknown): string {
  return String(id ?? '');
}

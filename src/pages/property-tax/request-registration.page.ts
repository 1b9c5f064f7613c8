/*
 * Builds the form for a property request and adds to PropertyWizard what only requests have: a
 * second address, a zone and ward, and growing lists of occupiers and owners. The chosen category
 * decides which parts are shown, through hiddenParts. The property's own place is closed and
 * follows the municipality, while the rest of its address can be copied from the postal one. Field
 * initializers run from top to bottom, so the row lists have to stand before the form that
 * contains them.
 */
import { Component, OnInit, forwardRef } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { JOIN, PROPERTY_LISTS, SPLIT } from '../../config/module/property-tax/propertytax.config';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { PROPERTY_REQUEST, hiddenParts } from '../../services/property-tax/property-forms';
import { needed, shown, text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AddressCard } from './address-card.component';
import { DocumentLists } from './document-lists.component';
import {
  APPLICANT, OCCUPIER, OWNER, POSTAL_ADDRESS, PROPERTY_ADDRESS, REQUEST, addressControls,
} from './property-fields';
import { PropertyWizard } from './property-wizard';

/** Asks the municipality to change what it knows of a property, or to assess a new one. */
@Component({
  selector: 'page-requestregistration',
  imports: [AddressCard, DocumentLists, FormSlide, RadioChoice, ReactiveFormsModule, RowList, TableFields,
    TranslatePipe, WizardFrame, ZoneFields],
  templateUrl: './request-registration.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => RequestRegistrationPage) }],
})
export class RequestRegistrationPage extends PropertyWizard implements OnInit {
  readonly kind = PROPERTY_REQUEST;
  /**
   * PropertyWizard writes today's date under this key, on opening and again before the form is
   * checked.
   */
  protected readonly dateKey = 'requestDate';
  protected readonly successKey = 'PROPERTY_REQ_MSG';
  /**
   * The property's place is added to the postal one, so both are filled from the municipality.
   * Each is judged separately: touching the postal place does not keep the property's from being
   * filled.
   */
  protected override readonly places = [POSTAL_ADDRESS.place, PROPERTY_ADDRESS.place];

  protected readonly fields = REQUEST;
  protected readonly property = PROPERTY_ADDRESS;
  protected readonly occupier = OCCUPIER;
  protected readonly owner = OWNER;
  protected readonly splitOrJoin: Answer[] = [[SPLIT, 'Split'], [JOIN, 'Join']];

  /**
   * Each new row calls the function afresh, so no two occupiers share controls.
   */
  readonly occupierdetail = new FormRows('OCCUPIER_DETAILS', () => person(OCCUPIER, { ocuprIdntfr: 1 }));
  readonly ownerdetail = new FormRows('OWNER_DETAILS', () => person(OWNER, { ownrIdntfr: 0 }));
  /**
   * All groups of REQUEST and the applicant's rows become controls of one flat group. The row
   * lists are put in as the same objects that the buttons extend, so an added row belongs to the
   * form at once.
   */
  readonly form = new FormGroup({
    ...controlsOf([...Object.values(REQUEST), APPLICANT].flat()),
    ...addressControls(POSTAL_ADDRESS),
    zone: needed(), ward: needed(),
    ...addressControls(PROPERTY_ADDRESS, true),
    splitOrJoinProperty: text(SPLIT),
    occupierDetailsMultipleAdd: this.occupierdetail, ownerDetailsMultipleAdd: this.ownerdetail,
  }) as FormGroup;
  /**
   * Calling addressControls here serves only to obtain the key names; the controls it makes are
   * thrown away.
   */
  readonly sameAsPostal = new SameAs(this, {
    copies: Object.keys(addressControls(PROPERTY_ADDRESS)), sources: Object.keys(addressControls(POSTAL_ADDRESS)),
    // A function, since the category can change later. The postal code of the property stands for
    // its whole address here.
    isAtWork: () => this.shows('propertyPinCode'),
  });

  /**
   * The base class sets municipality and day first; the two lists are this page's own.
   */
  override ngOnInit(): void {
    super.ngOnInit();
    this.offer('requestCategory', PROPERTY_LISTS.requestCategories);
    this.offer('propertyType', PROPERTY_LISTS.propertyTypes);
  }

  /** Whether the category has this part. */
  shows(part: string): boolean {
    // Passes the category alone, so what is shown can't depend on other answers. The final check
    // in PropertyWizard passes the whole form.
    return !hiddenParts(this.kind, { requestCategory: this.value('requestCategory') }).includes(part);
  }

  /**
   * Unticking brings back the municipality for the property's place only, and showMunicipality
   * skips it if any of its four levels has been touched.
   */
  setSelected(isTicked: boolean): void {
    this.sameAsPostal.tick(isTicked);
    if (!isTicked) {
      // The property stands in its municipality, whatever else is typed.
      void this.showMunicipality([PROPERTY_ADDRESS.place]);
    }
  }

  addOccupierDetails(): void {
    this.addAfter(this.occupierdetail, 'OCCUPIER_VALID_MSG');
  }

  addOwnerDetails(): void {
    this.addAfter(this.ownerdetail, 'OWNER_VALID_MSG');
  }

  /**
   * Adds a blank row only if the existing rows pass; otherwise the key names the message for the
   * unfinished one.
   */
  private addAfter(rows: FormRows, unfinishedKey: string): void {
    if (this.common.validateAllFormArray(rows, unfinishedKey)) {
      rows.addBlank();
    }
  }
}

function person(fields: TableField[], mark: Record<string, number>): FormGroup {
  // Only the first entry of mark is used: { ocuprIdntfr: 1 } gives each occupier a control
  // ocuprIdntfr holding 1, and owners get ownrIdntfr with 0.
  const [[name, value]] = Object.entries(mark);
  return new FormGroup({ ...controlsOf(fields, null), [name]: shown(value) });
}

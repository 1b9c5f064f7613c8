/*
 * Sets up the complaint form from shared field tables and leaves its course to PropertyWizard,
 * which it supplies with the kind, the keys and the applicant's fields. The page also offers
 * itself as TableForm, so that an address card inside it works on this same form. When it opens,
 * the base class is set up first and the list of complaint categories is requested after that.
 */
import { Component, OnInit, forwardRef } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { ALL_YEARS, CURRENT_YEAR, PROPERTY_LISTS } from '../../config/module/property-tax/propertytax.config';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { PROPERTY_COMPLAINT } from '../../services/property-tax/property-forms';
import { needed, text } from '../common/wizard/fields';
import { controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AddressCard } from './address-card.component';
import { DocumentLists } from './document-lists.component';
import { COMPLAINANT, COMPLAINT, POSTAL_ADDRESS, addressControls } from './property-fields';
import { PropertyWizard } from './property-wizard';

/** A complaint about what a property is taxed for. */
@Component({
  selector: 'page-complaintregistration',
  imports: [AddressCard, DocumentLists, FormSlide, RadioChoice, ReactiveFormsModule, TableFields, TranslatePipe,
    WizardFrame, ZoneFields],
  templateUrl: './complaint-registration.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => ComplaintRegistrationPage) }],
})
export class ComplaintRegistrationPage extends PropertyWizard implements OnInit {
  /**
   * Ties the page to the description of this form in the property services.
   */
  readonly kind = PROPERTY_COMPLAINT;
  protected readonly dateKey = 'complaintDate';
  protected readonly successKey = 'PROPERTY_COMPLAIN_MSG';

  protected override readonly applicant = COMPLAINANT;
  protected readonly fields = COMPLAINT;
  /**
   * Each pair is the stored value followed by the key of its label.
   */
  protected readonly years: Answer[] = [[CURRENT_YEAR, 'CURRENT_YEAR'], [ALL_YEARS, 'ALL_YEAR']];
  /**
   * flat merges the groups of COMPLAINT and the complainant's fields into one list for controlsOf.
   * Zone and ward are added by hand and are needed, while the year starts at CURRENT_YEAR. In such
   * a spread, a later control replaces an earlier one of the same name.
   */
  readonly form = new FormGroup({
    ...controlsOf([...Object.values(COMPLAINT), COMPLAINANT].flat()),
    ...addressControls(POSTAL_ADDRESS),
    zone: needed(), ward: needed(),
    selectTheYearonWhichYouwanttoCorrect: text(CURRENT_YEAR),
  }) as FormGroup;

  override ngOnInit(): void {
    super.ngOnInit();
    // The first argument is the name of the control that the list belongs to, so it has to match a
    // name in the field tables.
    this.offer('complaintCategory', PROPERTY_LISTS.complaintCategories);
  }
}

/*
 * Draws a heading and a list of label and value lines from a record, without changing it. Each
 * fact is a pair: the template translates the first entry as the label and uses the second as the
 * key into the record. The tables exported here supply such pairs, so a page chooses what to show
 * by passing a table together with its record.
 */
import { Component, Input } from '@angular/core';
import { HallFields } from '../../model/halls/hall-booking';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Key of the label, and the field that stands beside it. */
export type Fact = [label: string, field: string];

/**
 * The order of the pairs is the order on the screen. The second entry is also the track key, so a
 * field should stand only once in a list.
 */
export const HALL: Fact[] = [
  ['HALLBOOKING_CANCEL_CATEGORY', 'categoryName'],
  ['HALLBOOKING_CHANGE_HALLNAME', 'hallName'],
  ['HALLBOOKING_CHANGE_PURPOSEOFPROGRAM', 'purposeName'],
  ['HALLBOOKING_CANCEL_HALLADDRESS', 'hallAddress'],
];
export const APPLICANT: Fact[] = [['HALLBOOKING_FINAL_APPLICANTNAME', 'applicantName']];
export const ADDRESS: Fact[] = [
  ['HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO', 'houseName'],
  ['HALLBOOKING_FINAL_STREETNAME', 'streetName'],
  ['HALLBOOKING_FINAL_LANDMARK', 'landmarkName'],
  ['HALLBOOKING_FINAL_AREANAME', 'areaName'],
  ['HALLBOOKING_FINAL_COUNTRY', 'countryName'],
  ['HALLBOOKING_FINAL_STATE', 'stateName'],
  ['HALLBOOKING_FINAL_DISTRICT', 'districtName'],
  ['HALLBOOKING_FINAL_CITY', 'cityName'],
  ['HALLBOOKING_FINAL_PINCODE', 'pincode'],
  ['HALLBOOKING_FINAL_MOBILENO', 'mobileNo'],
  ['HALLBOOKING_FINAL_EMAIL', 'email'],
];

/** What is only read: one line for each fact under a heading. */
@Component({
  selector: 'app-hall-facts',
  imports: [TranslatePipe],
  template: `
    <h2 class="section-title">{{ heading | translate }}</h2>
    <dl class="card">
      @for (fact of facts; track fact[1]) {
        <div><dt>{{ fact[0] | translate }}</dt><dd>{{ record[fact[1]] ?? '–' }}</dd></div>
      }
    </dl>
  `,
  styles: `
    dl { margin-top: 0 }
    dl > div { display: flex; justify-content: space-between; gap: 16px; padding: 7px 0 }
    dt { color: var(--app-quiet-ink) }
    dd { flex: none; max-width: 65%; margin: 0; text-align: end; overflow-wrap: anywhere }
  `,
})
export class HallFacts {
  /** Key of the text. */
  @Input({ required: true }) heading = '';
  /**
   * A field that is null or undefined shows a dash; an empty string or 0 is shown as it is.
   */
  @Input({ required: true }) record: HallFields = {};
  @Input({ required: true }) facts: Fact[] = [];
}

/*
 * Builds the form of a reservation and names two groups of its fields, so that code can address
 * the choice or the contact as a whole. The strings in those groups must match the control names
 * below.
 */
import { FormGroup, Validators } from '@angular/forms';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { email, mobile, needed, pincodeIn, text } from '../common/wizard/fields';

/** What shall be booked. */
export const CHOICE = ['ulbCode', 'categoryCode', 'hallCode', 'purposeCode', 'subsectionCode'];
/** Whom to tell of a shift that is free again. */
export const CONTACT = ['applicantName', 'mobileNo', 'email'];

/**
 * Each call gives a new form. The guest count takes at most four characters, and pincodeIn refers
 * to countryId by name, so renaming that control means changing both.
 */
export function reservationForm(ulbCode = ''): FormGroup {
  return new FormGroup({
    ulbCode: needed(ulbCode),
    categoryCode: needed(),
    hallCode: needed(),
    purposeCode: needed(),
    subsectionCode: text(),
    applicantName: needed('', KelmoraValidators.validName),
    mobileNo: mobile(),
    email: email(),
    numOfGuest: needed('', Validators.maxLength(4)),
    houseName: needed(),
    streetName: text(),
    landmarkName: text(),
    areaName: needed(),
    countryId: needed(HOME_COUNTRY),
    stateId: needed(HOME_STATE),
    districtId: needed(),
    cityId: needed(),
    pincode: pincodeIn('countryId'),
  });
}

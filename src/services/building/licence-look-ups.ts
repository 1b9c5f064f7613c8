import { FormArray, FormGroup } from '@angular/forms';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';
import { LookUp, isLookedUp } from '../common/services/look-up';
import { QUALIFICATIONS } from './licence-rules';

/** Runs a look-up for a row; pages and rule services each have their way. */
type Ask = (lookUp: LookUp, row: FormGroup) => Promise<unknown>;

/**
 * What a qualification asks for beside it: years of experience, and the certificates that prove it. It stands in a row;
 * the licence that it is for stands in the form.
 */
export function experienceFor({ licenseType, authorityCode }: Reply): LookUp {
  return {
    key: 'qualification', label: 'QUALIFICATION', service: 'handleGetExperienceForMobileApp',
    request: (qualification) => ({
      licenseType: String(licenseType), qualification, ...(authorityCode ? { authorityCode } : {}),
    }),
    fills: { requiredExperience: 'requiredExperience', qualificationType: 'qualificationType' },
    // It may have no rule for a qualification, least of all for one of long ago.
    isOptional: true,
  };
}

/**
 * The first qualification of which nobody knows what it asks for. Where that isn't known yet, or an answer was lost, it
 * is asked; what went wrong then has been said.
 */
export async function unknownQualification(rows: FormGroup[], licence: Reply, ask: Ask): Promise<Fault | undefined> {
  for (const row of rows) {
    const { qualification } = row.controls;
    if (qualification.value && !isLookedUp(qualification)) {
      row.patchValue({ requiredExperience: '', qualificationType: '' });
      await ask(experienceFor(licence), row);
      if (!isLookedUp(qualification) && qualification.enabled) {
        const position = (row.parent as FormArray).controls.indexOf(row);
        return { field: `${QUALIFICATIONS}/${position}/qualification` };
      }
    }
  }
  return undefined;
}

/** Every licence type has qualifications of its own: the chosen ones go, with what was known of them. */
export function emptyQualifications(rows: FormGroup[], ask: Ask): void {
  rows.forEach((row) => {
    row.controls['qualification'].setValue('');
    void ask(experienceFor({}), row);
  });
}

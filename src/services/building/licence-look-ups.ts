import { Reply } from '../common/http/backend';
import { LookUp } from '../common/services/look-up';

/**
 * What a qualification asks for beside it: years of experience, and the certificates that prove it. It stands in a row;
 * the licence that it is for stands in the form.
 */
export function experienceFor({ licenseType, authorityCode }: Reply): LookUp {
  return {
    key: 'qualification', label: 'QUALIFICATION', service: 'handleGetExperienceForMobileApp',
    request: (qualification) => ({
      licenseType, qualification, ...(authorityCode === undefined ? {} : { authorityCode }),
    }),
    fills: { requiredExperience: 'requiredExperience', qualificationType: 'qualificationType' },
  };
}

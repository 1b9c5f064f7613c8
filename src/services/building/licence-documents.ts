import {
  EXPERIENCE_CERTIFICATE, FIRM_DOCUMENT, GRADUATION_CERTIFICATE, LOCAL_ADDRESS_PROOF,
  NO_OBJECTION_CERTIFICATE_IF_APPLICABLE, OLD_LICENSE, PG_CERTIFICATE, PHOTO, PHOTO_ID_PROOF,
  PROOF_OF_MEMBERSHIP_OF_PROFESSIONAL_ASSOCIATION,
} from '../../config/module/building/bplicense.config';
import { DocumentChange, requiredIf } from '../common/checklist/document-change';
import { QualificationRow, isDeveloper, isFirmOfDevelopers, smallestExperience } from './licence-rules';

export const allDocuments = [
  PHOTO, PHOTO_ID_PROOF, LOCAL_ADDRESS_PROOF, GRADUATION_CERTIFICATE, PG_CERTIFICATE, EXPERIENCE_CERTIFICATE,
  NO_OBJECTION_CERTIFICATE_IF_APPLICABLE, PROOF_OF_MEMBERSHIP_OF_PROFESSIONAL_ASSOCIATION, FIRM_DOCUMENT, OLD_LICENSE,
];
const ON_ANSWERS = [
  NO_OBJECTION_CERTIFICATE_IF_APPLICABLE, PROOF_OF_MEMBERSHIP_OF_PROFESSIONAL_ASSOCIATION, FIRM_DOCUMENT, OLD_LICENSE,
];

/** Which documents a form starts without, by the kind of application. */
const HIDDEN_AT_START: Record<string, string[]> = {
  '1': ON_ANSWERS,
  '2': allDocuments,
  '3': [PHOTO, PHOTO_ID_PROOF, LOCAL_ADDRESS_PROOF, ...ON_ANSWERS],
  '4': allDocuments,
};

export interface DocumentsAtStart {
  hideDocuments: string[];
  visibleDocuments: string[];
  mandatoryDocuments: string[];
}

/** The files of a migrated licence have never been seen here: everything can be handed in. */
export function documentsAtStart(applicationType: unknown, isMigrated: boolean): DocumentsAtStart {
  return isMigrated
    ? { hideDocuments: [], visibleDocuments: allDocuments, mandatoryDocuments: [PHOTO_ID_PROOF, LOCAL_ADDRESS_PROOF] }
    : {
      hideDocuments: HIDDEN_AT_START[String(applicationType)] ?? ON_ANSWERS, visibleDocuments: [],
      mandatoryDocuments: [],
    };
}

export function documentsOfMembership(paMembership: unknown): DocumentChange {
  return requiredIf(String(paMembership) === '1', PROOF_OF_MEMBERSHIP_OF_PROFESSIONAL_ASSOCIATION);
}

/** What only developers hand in: the registration of a firm, and the certificate of an employer who has given one. */
export function documentsOfDeveloper(licence: Record<string, unknown>): DocumentChange {
  const hasCertificate = isDeveloper(licence['licenseType'])
    && ['currentlyServing', 'isNocReceived'].every((question) => String(licence[question]) === '1');
  const asked: [string, boolean][] = [
    [FIRM_DOCUMENT, isFirmOfDevelopers(licence)], [NO_OBJECTION_CERTIFICATE_IF_APPLICABLE, hasCertificate],
  ];
  const pick = (wanted: boolean) => asked.filter(([, isAsked]) => isAsked === wanted).map(([id]) => id);
  return { required: pick(true), hidden: pick(false) };
}

/** The certificates that prove the qualifications as they stand now. */
export function documentsOfQualifications(rows: QualificationRow[]): DocumentChange {
  if (!rows.some((row) => row.qualificationType || row.requiredExperience)) {
    return { optional: [GRADUATION_CERTIFICATE, PG_CERTIFICATE, EXPERIENCE_CERTIFICATE] };
  }
  const proves = (type: string) => rows.some((row) => [type, 'B'].includes(String(row.qualificationType)));
  const certificates: [string, boolean][] = [[GRADUATION_CERTIFICATE, proves('G')], [PG_CERTIFICATE, proves('PG')]];
  const pick = (wanted: boolean) => certificates.filter(([, required]) => required === wanted).map(([id]) => id);
  const experience = requiredIf(smallestExperience(rows) > 0, EXPERIENCE_CERTIFICATE);
  return { required: [...pick(true), ...experience.required ?? []], optional: pick(false), hidden: experience.hidden };
}

/** A changed address needs its proof; so does every address of a migrated licence. */
export function documentsOfAddress(isChanged: boolean, isMigrated: boolean): DocumentChange {
  return requiredIf(isChanged || isMigrated, LOCAL_ADDRESS_PROOF);
}

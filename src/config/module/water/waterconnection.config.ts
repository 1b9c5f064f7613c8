/** Documents of a plumber's licence, by their ids in the checklist. */
export const PhotoID = '1500001';
export const PassportSizePhotograph = '1500002';
export const LocalAddressProof = '1500003';
export const QualificationCertificate = '1500004';
export const ExperienceCertificate = '1500005';

/** What a connection is for. */
export const OWN_USE = '1';
export const SOCIETY_USE = '2';
export const TEMPORARY_USE = '3';
/** A connection that runs already and only gets its papers. */
export const OLD_CONNECTION = '3';
/** No way of closing a connection was chosen. */
export const NOT_CLOSED = '-1';

/** The documents of a marriage registration, by their ids in the checklist. */
export const MARRIAGE_PROCESS = 'RBDMarriageRegistartion';

/**
 * The numbers have gaps: 1200015 is not used here, and after 1200025 comes 1200043. An id
 * therefore can't be worked out from a position in the list.
 */
export const DOB_Proof_Bridegroom = '1200001';
export const DOB_Proof_Bride = '1200002';
export const Id_Addess_Bridegroom = '1200003';
export const Id_Addess_Bride = '1200004';
/**
 * Neither list below contains the two death certificates, the court order for a second marriage or
 * the two divorce orders. Code that uses only those lists treats these five as neither required
 * nor hidden, so their case has to be decided separately.
 */
export const Death_Certi_Late_Wife = '1200005';
export const Death_Certi_Late_Husband = '1200006';
export const Parent_Id_Bridegrrom = '1200007';
export const Parent_Id_Bride = '1200008';
export const Court_Order_Second_Marriage = '1200009';
export const Wittness1 = '1200010';
export const Wittness2 = '1200011';
export const Prist_ID = '1200012';
export const Marriage_Photograph = '1200013';
export const Invitation_Card = '1200014';
export const Court_Divorce_Order_For_Briadegrrom = '1200016';
export const Court_Divorce_Order_For_Briade = '1200017';
/**
 * From here to the end, each id is also in NEVER_BY_HAND and none is in ALWAYS_REQUIRED. Keep the
 * two lists apart, or a document would be demanded that the form never shows.
 */
export const Nri_Proof_Bridegroom = '1200018';
export const Nri_Proof_Bride = '1200019';
export const Passport_Bridegroom = '1200020';
export const Passport_Bride = '1200021';
export const Unique_Id_Bridegroom = '1200022';
export const Unique_Id_Bride = '1200023';
export const Visa_Bridegroom = '1200024';
export const Visa_Bride = '1200025';
export const Marriage_Certificate = '1200043';
export const Applicant_Id = '1200044';

/** Every couple needs these. */
export const ALWAYS_REQUIRED = [DOB_Proof_Bridegroom, DOB_Proof_Bride, Id_Addess_Bridegroom, Id_Addess_Bride,
  Parent_Id_Bridegrrom, Parent_Id_Bride, Wittness1, Wittness2, Prist_ID, Marriage_Photograph, Invitation_Card];
/** The hand-written form never shows these. */
export const NEVER_BY_HAND = [Nri_Proof_Bridegroom, Nri_Proof_Bride, Passport_Bridegroom, Passport_Bride,
  Unique_Id_Bridegroom, Unique_Id_Bride, Visa_Bridegroom, Visa_Bride, Marriage_Certificate, Applicant_Id];

/** The documents of shops and establishments, by their ids in the checklist. */
export const LICENCE_DOCUMENTS = {
  Identity_Proof: '1100006',
  Establishment_Photo: '1100007',
  Copy_Of_License: '1100008',
  Establishment_Address: '1100009',
  Sale_Bill_Owner: '1100013',
  Lease_Agreement: '1100028',
  Sale_Bill_Rent: '1100029',
  NOC_Premise_Owner: '1100030',
  Old_Shop_Registration: '1100038',
  Affidavit: '1100039',
  FIR_Copy: '1100040',
  Old_Certificate: '1100041',
  Partnership_Registration: '1100042',
  NOC_From_Society: '1100050',
  Authority_Registration: '1100051',
  Applicant_Photo: '1100053',
  Other_Document: '1100052',
} as const;

/** What a licence costs, in rupees, by the category of the establishment, each with the key of its name. */
export const LICENCE_FEES: Record<string, [name: string, rupees: number]> = {
  '1': ['Shops', 500],
  '2': ['Establishments', 500],
  '3': ['Residential Hotels', 2500],
  '4': ['Restaurants and Eating Houses', 1000],
  '5': ['Theatres and Other places of Public Amusement or Etnertainment', 5000],
};

/** From so many employees on, an establishment needs a licence; a smaller one only says that it exists. */
export const LICENCE_FROM = 10;

/** Without these the server takes no application about a shop: a record that lacks one gets it from the citizen. */
export const ALWAYS_NEEDED = [
  'estName', 'estHouseName', 'estAreaName', 'estPincode', 'estCategory', 'commDate', 'applName', 'applMobileNo',
];

/** What an application does with a licence, as the server and the rules of the forms know it. */
export const APPLICATION_TYPE = {
  new: '1', duplicate: '2', renewal: '3', cancellation: '4', modification: '5',
  /** In the dynamic forms, which have no duplicates. */
  cancelledIntimation: '2',
} as const;

/** Parents of the department's lists in the local database, and the choices that rules hang on. */
export const LICENCE_LISTS = {
  constitutions: '1100000', genders: '1100026', designations: '1100010', holidays: '1100018',
} as const;
export const PARTNERSHIP = '1100006';
export const PROPRIETORSHIP = '1100001';
export const SUNDAY = '1100064';

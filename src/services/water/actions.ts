/** "W" water connections, "D" drainage connections, "P" plumbers' licences. */
export type Process = 'W' | 'D' | 'P';

/** What can be done with a connection or licence that is there: how it is found, loaded and saved. */
export interface Action {
  /** Key of the title, on the search and on the form. */
  title: string;
  /** The application of the local database that searches for it. */
  searchApp?: number;
  load: string;
  validate: string;
  processNameForm: string;
  /** Where the dynamic form is saved under another process name than it is searched with. */
  savedAs?: string;
  applicationId: string;
  save: string;
  /** The process whose documents the form asks for. */
  documents: string;
}

const LOAD = 'loadWaterConnectionPortalApp';
const CHANGE_OF_USE = {
  load: LOAD, validate: 'getChangeOfUseWdLicValidatePortalApp', processNameForm: 'ChangeOfUseWaterConnectionRegistration',
  save: 'handleSaveChangeOfUseWDPortalApp', documents: 'WDChangeOfUseWaterConnection',
};
const CLOSE = {
  load: LOAD, validate: 'getWdCloseLicValidationPortalApp', processNameForm: 'getWdCloseLicValidationPortalApp',
  save: 'handleSaveCloseWaterConnectionPortalApp', documents: 'WDCloseWaterConnection',
};
const LICENCE = {
  load: 'handleLoadPlumberLicenseRequestCombo', validate: 'getRenewPlumLicValidationPortalApp',
};

/** By process; the first action of each has the number 1. Number 0 is a new application, which needs no search. */
export const ACTIONS: Record<Process, Action[]> = {
  W: [
    { title: 'REOPEN_WATER_CONNECTION', searchApp: 53, applicationId: '1500008', load: LOAD,
      validate: 'getRenewWdLicValidationPortalApp', processNameForm: 'getRenewWaterConnectionForLoadPortalApp',
      save: 'handleSaveRenewWaterConnectionPortalApp', documents: 'WDReopenWaterConnection' },
    { title: 'RETAPPING_WATER_CONNECTION', searchApp: 54, applicationId: '1500010', load: LOAD,
      validate: 'getRetappingLicValidationPortalApp', processNameForm: 'RetappingWaterConnectionRegistration',
      save: 'handleSaveRetappingWaterConnPortalApp', documents: 'WDRetappingWaterConnection' },
    { title: 'CHANGE_OF_USE_WATER_CONNECTION', searchApp: 55, applicationId: '1500011', ...CHANGE_OF_USE },
    { title: 'CLOSE_WATER_CONNECTION', searchApp: 56, applicationId: '1500005', ...CLOSE },
  ],
  D: [
    { title: 'CHANGE_OF_USE_DRAINAGE_CONNECTION', searchApp: 58, applicationId: '1500012', ...CHANGE_OF_USE,
      processNameForm: '', savedAs: CHANGE_OF_USE.processNameForm },
    { title: 'CLOSE_DRAINAGE_CONNECTION', searchApp: 59, applicationId: '1500006', ...CLOSE,
      processNameForm: 'CloseDrainageConnectionRegistration', savedAs: CLOSE.processNameForm },
  ],
  P: [
    { title: 'RENEW_PLUMBER_CONNECTION', searchApp: 51, applicationId: '1500007', ...LICENCE,
      processNameForm: 'RenewPlumberLicenseRegistration', save: 'saveRenewPlumberLicensePortalApp',
      documents: 'WDRenewPlumberLicense' },
    { title: 'CANCEL_PLUMBER_CONNECTION', applicationId: '1500004', ...LICENCE,
      processNameForm: 'CancelPlumberLicenseRegistration', save: 'saveCancelPlumberLicensePortalApp', documents: '' },
  ],
};

export function actionOf(process: Process, number: unknown): Action | undefined {
  return ACTIONS[process][Number(number) - 1];
}

export const CONNECTION_TYPES: Partial<Record<Process, string>> = { W: '1', D: '2' };
/** The part of a reply, and of a save, that holds the record. */
export const BEAN_OF: Record<Process, string> = {
  W: 'waterConnectionBean', D: 'waterConnectionBean', P: 'plumberLicenseBean',
};

const CONNECTION_CODES: Record<string, string> = {
  1: 'CLOSE_WD_IN_PROGRESS', 2: 'RENEW_WD_IN_PROGRESS', 3: 'COU_WD_IN_PROGRESS', 4: 'RETAPPING_WD_IN_PROGRESS',
  5: 'NEW_CONN_IN_PROGRESS', C: 'PERM_CLOSE_CONN_NOT_REOPEN', G: 'CLOSE_CONN_IN_TEMP_TO_REOPEN',
};
const LICENCE_CODES: Record<string, string> = { 1: 'CANCEL_PLUMBER_IN_PROGRESS', 2: 'RENEW_PLUMBER_IN_PROGRESS' };

/** Key of the text that says why a number can't go on. Some name the number. Nothing for a code without a text. */
export function refusalOf(process: Process, code: unknown): string | undefined {
  const codes = process === 'P' ? LICENCE_CODES : CONNECTION_CODES;
  return code === 'I' ? 'INVALID_LIC_NO' : code === 'R' ? 'FILE_REJECTED' : codes[String(code)];
}

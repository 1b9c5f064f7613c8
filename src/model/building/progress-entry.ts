/** What a citizen reports of a building that is going up. */
export class BuildingProgressEntry {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  isComplete = false;
  bpmBuildingBlockDtlsBean: object[] = [];
  locationCode = '1';
  /** Under these ids the files were stored. */
  progressForm11Attachment?: string;
  sitePhotographs?: string;
  otherAttachment?: string;
  isBuildingComplete?: 'Y' | 'N';
}

/** A block of the building. Names tell the blocks apart. */
export class BuildingBlockFloorDetailsModel {
  /** "A" for a row that the citizen has added. */
  operationFlag = 'N';
  rowNumber = '0';
  buildingBlockDtlsId?: string;
  buildingPermissionAppCode?: string;
  buildingPermissionAppId?: string;
  buildingBlockHeight?: string;
  buildingBlockName?: string;
  noOfFloors?: string;
}

/** A floor of a block; areas are in square metres. */
export class BuildingFloorDetailsModel {
  operationFlag = 'N';
  rowNumber = '0';
  floorDetailsId?: string;
  areaOfNonresidentUnit?: string;
  areaOfResidentUnit?: string;
  buildingPermissionAppCode?: string;
  blockName?: string;
  cmbfloorNumber?: string;
  floorNumberName?: string;
  noOfNonresidentUnit?: string;
  noOfResidentUnit?: string;
  /** These two only for development permissions. */
  floorUsage?: string;
  buildUpArea?: string;
}

/** An application for a building use certificate. */
export class BuildingUsePermissionModel {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  locationCode = '1';
  totalAreaResidentialUnits = '0';
  totalAreaNonResidentialArea = '0';
  bpmBuildingBlockDtlsBean: BuildingBlockFloorDetailsModel[] = [];
  bpmBuildFloorDtlsTxnBean: BuildingFloorDetailsModel[] = [];
  /** All blocks, also those that no fee was asked for. */
  blockNames: string[] = [];
  checklistId?: string;
  /** Of the building permission, as its letter was found. */
  applicationNumber?: string;
  buildingPermissionAppId?: string;
  buildingPermissionAppCode?: string;
}

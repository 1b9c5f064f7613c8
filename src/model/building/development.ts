import { BuildingBlockFloorDetailsModel, BuildingFloorDetailsModel } from './use-certificate';

/** A road along the plot. */
export class BpmAbutingRoadWidthTxnBean {
  operationFlag = 'N';
  rowNumber: string | number = '0';
  cmbabuttingRoad?: string;
  abuttingRoadName?: string;
  roadWidth?: string;
  site?: string;
  siteName?: string;
  subType?: string;
  subTypeName?: string;
}

/** A plot as it is before land is divided or joined; areas are in square metres. */
export class BpmBuildExistSubdivisionTxnBean {
  operationFlag = 'A';
  rowNumber = '0';
  existingPlotNo?: string;
  existingGrossPlotArea?: string;
  existingDeductionArea?: string;
  existingDeductionFor?: string;
  existingNetPlotArea?: string;
}

/** A plot as it is to become. */
export class BpmBuildSubdivisionTxnBean {
  operationFlag = 'A';
  rowNumber = '0';
  mainPlotNumber?: string;
  grossPlotArea?: string;
  deductionFor?: string;
  deductionArea?: string;
  netPlotArea?: string;
}

/** An application to develop a building. The many plain fields have the names of the form. */
export class BuildingDevelopmentBean {
  [field: string]: unknown;
  locationCode = '1';
  totalNonResidentialUnits = '0';
  totalResidentialUnits = '0';
  totalBuildUpArea = '0';
  bpmAbutingRoadWidthTxnBean: BpmAbutingRoadWidthTxnBean[] = [];
  bpmBuildingBlockDtlsBean: BuildingBlockFloorDetailsModel[] = [];
  bpmBuildFloorDtlsTxnBean: BuildingFloorDetailsModel[] = [];
}

/** An application to divide or join plots. */
export class LandDevelopmentBean {
  [field: string]: unknown;
  locationCode = '1';
  bpmAbutingRoadWidthTxnBean: BpmAbutingRoadWidthTxnBean[] = [];
  bpmBuildExistSubdivisionTxnBean: BpmBuildExistSubdivisionTxnBean[] = [];
  bpmBuildSubdivisionTxnBean: BpmBuildSubdivisionTxnBean[] = [];
  /** The lists of documents that went up, and the id of each, by position. */
  checkListType: string[] = [];
  checklistId: (string | undefined)[] = [];
}

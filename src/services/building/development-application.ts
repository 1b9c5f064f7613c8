import { firstOf, isBlankRow, listOf } from '../../common/util/rows';
import {
  BpmAbutingRoadWidthTxnBean, BpmBuildExistSubdivisionTxnBean, BpmBuildSubdivisionTxnBean,
} from '../../model/building/development';
import { BuildingBlockFloorDetailsModel, BuildingFloorDetailsModel } from '../../model/building/use-certificate';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { extractDropDownData } from '../common/services/option-lists';
import { sumOf } from './blocks-and-floors';

/** An application of the state's system, as the forms need it. */
export interface DevelopmentApplication {
  /** By the names of the form. */
  fields: Reply;
  /** The rows, by the names of their lists. */
  rows: Record<string, object[]>;
  /** Options that came with it, by the fields that they belong to. */
  lists: Record<string, DropDown[]>;
}

type RowTable = [row: new () => object, fields: string];

/** Every list of rows, with what is taken from each row. */
const ROWS: Record<string, RowTable> = {
  bpmAbutingRoadWidthTxnBean: [BpmAbutingRoadWidthTxnBean,
    'cmbabuttingRoad abuttingRoadName roadWidth site siteName subType subTypeName rowNumber'],
  bpmBuildingBlockDtlsBean: [BuildingBlockFloorDetailsModel, 'buildingBlockHeight buildingBlockName noOfFloors'],
  bpmBuildFloorDtlsTxnBean: [BuildingFloorDetailsModel, 'blockName floorUsage cmbfloorNumber floorNumberName '
    + 'noOfResidentUnit areaOfResidentUnit noOfNonresidentUnit areaOfNonresidentUnit buildUpArea rowNumber'],
  bpmBuildExistSubdivisionTxnBean: [BpmBuildExistSubdivisionTxnBean,
    'existingPlotNo existingGrossPlotArea existingDeductionArea existingDeductionFor existingNetPlotArea'],
  bpmBuildSubdivisionTxnBean: [BpmBuildSubdivisionTxnBean,
    'mainPlotNumber grossPlotArea deductionFor deductionArea netPlotArea'],
};

const LISTS = {
  landUse: 'landUseList', landSubUse: 'landSubUseList', zone: 'landZoneList', baseLandUseZone: 'baseLandUseZoneList',
};

/** Owner and applicant have their address apart, each line of it as a list; the form has them side by side. */
const ADDRESS = {
  HouseName: 'houseName', StreetName: 'streetName', LandmarkName: 'landmarkName', AreaName: 'areaName',
  Country: 'countryCode', State: 'stateCode', District: 'districtCode', City: 'cityCode', Village: 'villageCode',
  VillageNameTxt: 'villageNameTxt', PinCode: 'pincode',
};
const CONTACT = ['Name', 'Mobile', 'Email', 'Phone'];

function personOf(prefix: string, person: Reply): Reply {
  const address: Reply = person['bpmAddressDtlsBean'];
  return Object.fromEntries([
    ...CONTACT.map((line) => [`${prefix}${line}`, person[`${prefix}${line}`]]),
    ...Object.entries(ADDRESS).map(([line, name]) => [`${prefix}${line}`, firstOf(address[name])]),
  ]);
}

function readRows(found: Reply, list: string): object[] {
  const [Row, text] = ROWS[list];
  const fields = text.split(' ');
  return listOf<Reply>(found[list]).filter((row) => row && !isBlankRow(row, fields)).map((row) => {
    const known = fields.filter((field) => row[field] !== undefined).map((field) => [field, row[field]]);
    return Object.assign(new Row(), Object.fromEntries(known), { operationFlag: 'A' });
  });
}

/** The sums over the plots that are to come, to the third decimal. */
function totalsOf(plots: BpmBuildSubdivisionTxnBean[]): Reply {
  const sum = (field: keyof BpmBuildSubdivisionTxnBean) => sumOf(plots, field).toFixed(3);
  return {
    totalPlotAreaSubDivision: sum('grossPlotArea'), totalDeductionArea: sum('deductionArea'),
    totalNetPlotArea: sum('netPlotArea'),
  };
}

/**
 * Reads what the state's system knows of an application: the named fields, and the lists of rows. Half an application
 * must not be filed: when a part is missing there is none.
 */
export function readApplication(reply: Reply, names: string[], lists: string[]): DevelopmentApplication | undefined {
  const found: Reply | undefined = reply['buildingDevelopmentBean'];
  const options: Reply | undefined = reply['buildingDevelopmentCustomBean'];
  const [owner, applicant]: (Reply | undefined)[] = [found?.['bpmOwnerDtlsBean'], found?.['bpmOccupierDtlsBean']];
  if (!found || !options || !owner?.['bpmAddressDtlsBean'] || !applicant?.['bpmAddressDtlsBean']) {
    return undefined;
  }
  const rows = Object.fromEntries(lists.map((list) => [list, readRows(found, list)]));
  const asText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));
  const all: Reply = {
    ...found, ...personOf('owner', owner), ...personOf('occupier', applicant), applicantType: applicant['applicantType'],
    ...totalsOf(rows['bpmBuildSubdivisionTxnBean'] as BpmBuildSubdivisionTxnBean[] ?? []),
    ulbCode: asText(found['ulbCode']),
    authorityCode: found['applicationFor'] === 'ULB' ? undefined : asText(found['authorityCode']),
  };
  return {
    fields: Object.fromEntries(names.filter((name) => all[name] !== undefined).map((name) => [name, all[name]])),
    rows,
    lists: Object.fromEntries(Object.entries(LISTS).map(([name, list]) => [name, extractDropDownData(options, list)])),
  };
}

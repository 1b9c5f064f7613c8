/*
 * Describes the fields of a water connection form as plain data, grouped by the stretch in which
 * they are asked for. A field with a `when` counts only while that test holds for the values
 * handed to it, which is how one list serves single houses, societies and temporary connections.
 * The blocks at the end add a heading and further fields for an action on an existing connection,
 * looked up by process name. Nothing here holds state.
 */
import { SOCIETY_USE, TEMPORARY_USE } from '../../config/module/water/waterconnection.config';
import { Reply } from '../../services/common/http/backend';
import { TableField } from '../common/wizard/table-fields';

/**
 * The use may be a number or a string, and `String` lets both match the constant: without it a
 * stored 2 would not equal '2'. A missing use becomes 'undefined' and so counts as no society.
 */
const isForSociety = ({ connectionUse }: Reply) => String(connectionUse) === SOCIETY_USE;
/**
 * The exact opposite, so for any values either the society's name or the single tenement number
 * applies, never both. It also holds for a temporary use and before a use is chosen.
 */
const isForOne = (values: Reply) => !isForSociety(values);

/** What water and drainage connections ask for, stretch by stretch. */
export const CONNECTION = {
  type: [
    { name: 'ulbCode', label: 'FIREEMERGENCYSERVICES_ULB_CODE', kind: 'list', isNeeded: true },
    { name: 'connectionUse', label: 'CONNECTION_USE', kind: 'list', isNeeded: true },
    {
      name: 'applicationType', label: 'NEWSHOPS_APPL_TYPE', kind: 'list', isNeeded: true,
      // Applies as well while no use is chosen, since 'undefined' differs from the constant.
      when: ({ connectionUse }) => String(connectionUse) !== TEMPORARY_USE,
    },
    { name: 'serviceType', label: 'SERVICE_TYPE', kind: 'list', isMarked: true, isShown: true },
    { name: 'tenementNumber', label: 'TENEMENT_NUMBER', isNeeded: true, max: 20, when: isForOne },
    { name: 'propertyTax', label: 'PROPERTY_TAX_DUES', isShown: true, when: isForOne },
  ],
  applicant: [
    { name: 'societyName', label: 'SOCIETY_NAME', isNeeded: true, when: isForSociety },
    { name: 'ownerName', label: 'PRESIDENT_NAME', check: 'name', isNeeded: true, max: 50 },
    { name: 'mobileNumber', label: 'MOBILE_NUMBER', check: 'mobile', isNeeded: true, max: 10 },
    { name: 'emailId', label: 'EMAILID', check: 'email', max: 50 },
  ],
  /** One row for each member of the society. */
  member: [
    { name: 'tenementNumberSoc', label: 'TENEMENT_NUMBER', isNeeded: true, max: 20 },
    { name: 'mobileNumberSoc', label: 'FIREEMERGENCYSERVICES_MOBILE_NUMBER', check: 'mobile', isNeeded: true, max: 10 },
    { name: 'ownerNameSoc', label: 'OWNER_NAME', isNeeded: true, max: 50 },
    { name: 'propertyTaxSoc', label: 'PROPERTY_TAX', isShown: true },
    { name: 'emailIdSoc', label: 'FIREEMERGENCYSERVICES_EMAIL_ID', check: 'email', isNeeded: true, max: 50 },
    { name: 'blockNumberSoc', label: 'BLOCK_FLAT_NUM', isNeeded: true, max: 20 },
  ],
  pipe: [
    { name: 'typeOfProperty', label: 'TYPE_OF_PROPERTY', kind: 'list', isNeeded: true },
    { name: 'buildingGroup', label: 'BUILDING_GROUP', kind: 'list', isNeeded: true },
    { name: 'usageType', label: 'USAGE_TYPE', kind: 'list', isNeeded: true },
    { name: 'connectionSize', label: 'CONNECTION_SIZE', kind: 'list', isNeeded: true },
    { name: 'plumberLicId', label: 'SELECT_PLUMBER_NAME', kind: 'list', isNeeded: true },
    { name: 'plumberMobNo', label: 'PLUMBER_MOBILE_NUMBER', isMarked: true, isShown: true },
  ],
} satisfies Record<string, TableField[]>;

/**
 * A process without an entry in `ACTION_BLOCKS` gives undefined at run time, although the record's
 * type doesn't say so.
 */
interface ActionBlock {
  heading: string;
  fields: TableField[];
}

/**
 * Makes a block of one needed field. The name differs by action because the value is kept under
 * it: 'renewRemark' with no third argument gets the label NEWSHOPS_EST_REMARKS.
 */
const remark = (heading: string, name: string, label = 'NEWSHOPS_EST_REMARKS'): ActionBlock =>
  ({ heading, fields: [{ name, label, isNeeded: true }] });
/**
 * Kept apart because closing asks for two things. Its entry spreads this block for the heading,
 * then sets `fields` anew with the close type before this remark; the spread has to come first, or
 * it would put the single field back.
 */
const closing = remark('CLOSE_CONNECTION_DETAIL', 'closeRemark', 'CLOSE_CONNECTION_REMARKS');

/** What an action asks for besides, by the process of its documents. */
export const ACTION_BLOCKS: Record<string, ActionBlock> = {
  WDReopenWaterConnection: remark('REOPEN_CONNECTION_DETAIL', 'renewRemark'),
  WDRetappingWaterConnection: remark('RETAPPING_CONNECTION_DETAIL', 'retappingRemark'),
  WDChangeOfUseWaterConnection: remark('CHANGE_OF_USE_CONNECTION_DETAIL', 'changeOfUseRemark'),
  WDCloseWaterConnection: { ...closing, fields: [
    { name: 'closeType', label: 'CLOSE_TYPE', kind: 'list', isNeeded: true }, ...closing.fields,
  ] },
};

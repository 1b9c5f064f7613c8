import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { PROPERTY_WORKFLOW } from '../../config/module/property-tax/propertytax.config';
import { LoginResponse } from '../../model/login/login-response';
import { listOf } from '../../common/util/rows';
import { Reply } from '../common/http/backend';
import { copyModeltoArrayModel } from '../common/services/reply';
import { PropertyForm, ofCategory } from './property-forms';

/** The fields of an occupier and of an owner in the server's order, and those without which a row is none. */
const ROWS: Record<string, { fields: string[]; needed: string[] }> = {
  occupierDetailsMultipleAdd: {
    fields: ['occupierCountryCode', 'occupierEMail', 'occupierMobileNo', 'occupierName', 'occupierAdharNumber',
      'occupierVerificationCode', 'ocuprIdntfr'],
    needed: ['occupierName', 'occupierMobileNo'],
  },
  ownerDetailsMultipleAdd: {
    fields: ['countryCode', 'eMailAddress', 'mobileNo', 'ownerName', 'ownerAdharNumber', 'ownerVerificationNumber',
      'ownrIdntfr'],
    needed: ['ownerName', 'mobileNo'],
  },
};

/**
 * The request that files an application about a property. `values` is all that the form holds, closed fields too,
 * with the ids of the documents under the names of their lists.
 */
export function propertyRequest(
  kind: PropertyForm, values: Reply, categoryName: string, { userId, langId }: LoginResponse,
): Reply {
  const { elementCode, hasReference } = kind;
  const eventFk = PROPERTY_WORKFLOW.eventFkofReqRegistration;
  const reference = { refNo: values['tenementNumber'], refField: 'tenementNumber' };
  const filled = ofCategory(kind, values);
  const rowLists = Object.keys(ROWS).filter((name) => name in filled);
  const fields = Object.entries(filled).filter(([name]) => !rowLists.includes(name));
  const paramMap = new kind.lists();
  copyModeltoArrayModel({
    ...new kind.record(), ...Object.fromEntries(fields), ...reference, requestCategoryName: categoryName, elementCode,
    eventFk, actionFlag: 'doHandlePtRequest', receivedFrom: '3',
  }, paramMap);
  rowLists.forEach((name) => (paramMap[name] = encodedRows(name, listOf(filled[name]))));
  return {
    elementCode,
    eventFk,
    userSessionInfo: { userId, langId, loggedinPostCode: '10' },
    paramMap,
    serviceName: 'processPTaxRequest',
    fileId: '0',
    eleIdForRec: '',
    ajaxFlag: '',
    destnFormPk: '0',
    srcFormPk: '0',
    ulbCode: values['ulbCode'],
    langId,
    userId,
    receivedFrom: '3',
    ...(hasReference ? reference : {}),
    requestIdentifire: REQUEST_IDENTIFIER,
  };
}

/** Each row is a text that the server decodes twice, under the position that it has on the screen. */
function encodedRows(name: string, rows: Reply[]): string[] {
  const { fields, needed } = ROWS[name];
  return rows.map((row, position) => ({ row, position })).filter(({ row }) => needed.every((field) => row[field]))
    .map(({ row, position }) => JSON.stringify(JSON.stringify({
      [position]: Object.fromEntries(fields.map((field) => [field, row[field] ?? null])),
    })));
}

import { FormGroup } from '@angular/forms';
import { listOf } from '../../common/util/rows';
import { isOn, isSame } from '../../common/util/values';
import { LANG_ID } from '../../config/common/common.config';
import { PARTNERSHIP, PROPRIETORSHIP } from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { Licence } from '../../model/shops/licence';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { LicenceAction } from './licence-actions';
import { employerIn } from './licence-record';
import { FAMILY, GODOWNS, MEMBERS, NATURES, familyIn, rowToSend } from './licence-rows';
import { OptionsOf } from './people';
import { pageTotals } from './staff';
import { changedInForms } from './twins';

/** What stands on the page by hand. */
export interface FilledPage {
  action: LicenceAction;
  /** The licence as the server has it, and as the page has shown it; empty for a new one. */
  found: Reply;
  licence: Reply;
  values: Reply;
  /** The filled rows, by the server's names of the lists. */
  rows: Record<string, FormGroup[]>;
  optionsOf: OptionsOf;
}

const toStore = (rows: Reply[]) => rows.map((row) => ({ ...row, operationFlag: 'A' }));

/** The record that goes out: all that the server knows of the licence goes back, with what the page has changed. */
export function savedLicence(page: FilledPage): Reply {
  const { action: { isLocked, save: serviceName, unsent }, found, licence, values, optionsOf } = page;
  const hasManager = isOn(values['managerExist']);
  const unasked = [...unsent, ...(hasManager ? [] : ['mngrMobileNo', 'mngrPincode'])];
  return {
    ...(Object.keys(licence).length ? licence : new Licence()), ...values, ...pageTotals(values), ...rowsToSend(page),
    ...(isLocked ? {} : changedInForms(values, licence, optionsOf)), ...employerIn(values, found),
    serviceName, langId: LANG_ID, validFromDate: values['regDate'] || licence['validFromDate'],
    ...Object.fromEntries(unasked.map((field) => [field, null])),
  };
}

/** Rows of a licence that is only shown go back as they came. */
function rowsToSend({ action: { isLocked }, licence, values, rows }: FilledPage): Reply {
  const filled = (list: string) => rows[list].map((row) => rowToSend(list, row));
  const isPartnership = isSame(values['constType'], PARTNERSHIP);
  const hasGodowns = isLocked || isOn(values['godownAvl']);
  // The forms know members of companies too: the page doesn't show them, but they stay.
  const hasMembers = !isSame(values['constType'], PROPRIETORSHIP);
  const family = filled(FAMILY);
  return {
    [NATURES]: toStore(naturesOf(values, listOf<Reply>(licence[NATURES]))),
    [MEMBERS]: toStore(isLocked || isPartnership ? filled(MEMBERS) : hasMembers ? listOf<Reply>(licence[MEMBERS]) : []),
    [GODOWNS]: toStore(hasGodowns ? filled(GODOWNS) : []),
    // Nobody answers for premises that there are not.
    ...(!hasGodowns && isOn(values['checkBox']) ? { checkBox: '0' } : {}),
    [FAMILY]: family,
    ...(isBlank(licence['totalFmEmp']) ? {} : { totalFmEmp: String(familyIn(family)) }),
  };
}

function naturesOf(values: Reply, stored: Reply[]): Reply[] {
  return listOf<DropDown>(values['busNatCode']).map(({ dropdownId, dropdownValue: busNatDesc }) => ({
    ...stored.find(({ busNatCode }) => isSame(busNatCode, dropdownId)), busNatCode: dropdownId, busNatDesc,
  }));
}

import { Injectable, inject } from '@angular/core';
import { LANG_ID, removeulbList } from '../../../config/common/common.config';
import { Cmnaddress } from '../../../model/address/address';
import { DropDown } from '../../../model/common/drop-down';
import { LoginService } from '../../login/login.service';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { StatementResult, resultRows } from '../db/sql-storage';

type Id = string | number;

/** An application that can be found by its name. */
export interface SearchEntry {
  applicationName: string;
  PageName: string;
  AppId: number;
  appType: string;
  /** The department that it belongs to. */
  moduleId: number;
}

/** The questions of pages to the local database, with the languages and lists that they mean. */
@Injectable({ providedIn: 'root' })
export class LookUps {
  private readonly database = inject(CmnLookupService);
  private readonly login = inject(LoginService);

  /** The language of the citizen, in which lists and forms are read. */
  get langId(): string {
    return this.login.getUserDetails().langId ?? LANG_ID;
  }

  getDropDownFromDB(langId: Id, tablename: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMst(tablename, langId);
  }

  getDropDownFromDBFromParentId(langId: Id, tablename: string, parentId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent(tablename, langId, parentId);
  }

  getDropDownFromDBFromParentIdforULB(
    langId: Id, tablename: string, parentId: Id, ulbCode: Id,
  ): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParentForUlb(tablename, langId, parentId, ulbCode);
  }

  getulbFromDB(langId: Id): Promise<DropDown[]> {
    return this.database.getCmnULBMst('CMN_ULB_MST', langId);
  }

  /** The municipalities that a citizen may choose, in the citizen's language. */
  async getUlbsToChoose(): Promise<DropDown[]> {
    return (await this.getulbFromDB(this.langId)).filter((ulb) => !removeulbList.includes(Number(ulb.dropdownId)));
  }

  getcountryFromDB(langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMst('CMN_COUNTRY_MST', langId);
  }

  getStateFromDB(countryId: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent('CMN_STATE_MST', langId, countryId);
  }

  getDistrictFromDB(stateId: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent('CMN_DISTRICT_MST', langId, stateId);
  }

  getCityFromDB(districtId: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent('CMN_CITY_MST', langId, districtId);
  }

  getZoneFromDB(ulbCode: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParentForUlb('CMN_GEOGRAPHIC_LOC_DTL', langId, ulbCode, ulbCode);
  }

  getWardFromDB(ulbCode: Id, zoneId: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParentForUlb('CMN_GEOGRAPHIC_LOC_DTL', langId, zoneId, ulbCode);
  }

  getPTWardFromDB(ulbCode: Id, zoneId: Id, langId: Id): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParentForUlb('CMN_GEOGRAPHIC_LOC_MST', langId, zoneId, ulbCode);
  }

  async getUlbAddress(ulbId: Id): Promise<Cmnaddress> {
    return this.populateUlbAddress(await this.database.getUlbAddress(ulbId));
  }

  populateUlbAddress({ res }: StatementResult): Cmnaddress {
    const address = new Cmnaddress();
    const [row] = resultRows(res);
    if (row) {
      [address.countryId, address.stateId] = [row['COUNTRY_ID'], row['STATE_ID']];
      [address.distictId, address.cityId] = [row['DISTRICT_ID'], row['CITY_ID']];
    }
    return address;
  }

  async getApplicationNameFromDB(langId: Id): Promise<SearchEntry[]> {
    return this.getItems(await this.database.getApplicationNameFromDB(langId));
  }

  getItems({ res }: StatementResult): SearchEntry[] {
    return resultRows(res).map((row) => ({
      applicationName: String(row['APP_NAME']),
      PageName: String(row['PAGE_NAME']),
      AppId: Number(row['APP_ID']),
      appType: String(row['APP_TYPE']),
      moduleId: Number(row['MODULE_ID']),
    }));
  }

  getModulesFromDatabase(langId: Id): Promise<StatementResult> {
    return this.database.getFormModuls(langId);
  }

  getApplicationsFromModuleId(moduleId: Id, langId: Id): Promise<StatementResult> {
    return this.database.getMenuListFromModuleId(moduleId, langId);
  }

  getSubApplicationsFromParentId(parentId: Id, langId: Id): Promise<StatementResult> {
    return this.database.getSubMenuListFromParentId(parentId, langId);
  }

  getApplicationsFromAppId(appId: Id, langId: Id): Promise<StatementResult> {
    return this.database.getMenuListFromAppId(appId, langId);
  }

  chkSubMenuFromParentId(parentId: Id): Promise<StatementResult> {
    return this.database.haveSubMenu(parentId);
  }

  getFormControlsFromAppId(appId: Id): Promise<StatementResult> {
    return this.database.getFormControls(appId, this.langId);
  }

  getFormControlsFromAddRowId(addRowId: Id): Promise<StatementResult> {
    return this.database.getAddRowControls(addRowId, this.langId);
  }

  executeQuery(query: string): Promise<StatementResult> {
    return this.database.executeQuery(query);
  }
}

import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DEMO_ULB_CODE, HQR_ULB_CODE } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { ComplaintResponse } from '../../model/complaint/complaint';
import { CmnLookupService } from '../common/db/cmn-lookup.service';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isAccepted } from '../common/services/reply';

const REASONS_TO_REOPEN = '7600138';

/** An error text beside a good result does not undo it. */
export function readSaved(reply: Reply): ComplaintResponse {
  return isAccepted(reply) ? { result: reply, complainNumber: reply['complainNumber'] }
    : { result: '-1', errorMsg: reply['errorMsg'] };
}

/** Saves, changes and reopens complaints, and gives the lists to choose from. */
@Injectable({ providedIn: 'root' })
export class ComplaintService {
  private readonly backend = inject(Backend);
  private readonly database = inject(CmnLookupService);

  /** The request names the operation. Gives nothing usable when no good reply came. */
  saveComplaints(request: object): Observable<ComplaintResponse | undefined> {
    return this.backend.post(undefined, request, { operation: 'saveComplaints' })
      .pipe(read('saveComplaints', readSaved));
  }

  /**
   * What citizens of this municipality can complain about; the demo municipality has the list of headquarters. A
   * complaint keeps its present category on offer: it may have been lodged from another list.
   */
  async getCategories(ulbCode: string, langId: string, present = ''): Promise<DropDown[]> {
    const isPresent = ({ dropdownId }: DropDown) => String(dropdownId) === present;
    const offered = await ([HQR_ULB_CODE, DEMO_ULB_CODE].includes(ulbCode)
      ? this.getCategoryHqrFromDB(HQR_ULB_CODE, langId) : this.getCategoryFromDB(langId));
    return !present || offered.some(isPresent) ? offered
      : [...offered, ...(await this.database.getCmnLookUpMst('CATEGORY_MST', langId)).filter(isPresent)];
  }

  /** The categories of all municipalities, without those that one has for itself: nobody else resolves them. */
  getCategoryFromDB(langId: string): Promise<DropDown[]> {
    return this.database.getCommonLookUpMst('CATEGORY_MST', langId);
  }

  getCategoryHqrFromDB(ulbCode: string, langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstForUlb('CATEGORY_MST', langId, ulbCode);
  }

  getSubCategoryFromDB(parentLookupId: string, langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent('SUB_CATEGORY_MST', langId, parentLookupId);
  }

  getRemarkFromDB(langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, REASONS_TO_REOPEN);
  }
}

import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { toShownDay } from '../../common/util/days';
import { readTime } from '../../common/util/times';
import { listOf } from '../../common/util/rows';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { MarriageDetails, MarriageSearch, MarriageSearchreq, MarriagesFound } from '../../model/marriage/marriage';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isAccepted, isSuccess, recordIn, refusalIn } from '../common/services/reply';

const COPIED = ['applicationNumber', 'marriageRegNo', 'marriageDate', 'marriageRegDate', 'brideNameEng', 'brideNameVnd',
  'groomNameEng', 'groomGarNameEng', 'rbdMarriageMstId'];

/** Finds registered marriages, and opens one again. */
@Injectable({ providedIn: 'root' })
export class MarriageSearchService {
  private readonly backend = inject(Backend);

  searchMarriageDtls(criteria: MarriageSearchreq): Observable<MarriagesFound | undefined> {
    return this.backend.post(undefined, enveloped('MarriageRegistrationBean', criteria))
      .pipe(read('searchMarriageDtls', (reply): MarriagesFound => (isAccepted(reply) ? {
        result: 1, marrigedataList: listOf(reply['marriageRegCustomBean'].marriageRegistrationBeanList).map(foundOf),
      } : { marrigedataList: [], errorMsg: reply['errorMsg'] })));
  }

  /** The whole registration that the record names by its id and number. */
  loadmarriageform(record: MarriageDetails): Observable<MarriageDetails | undefined> {
    return this.backend.post(undefined, enveloped('marriageRegistrationBean', record))
      .pipe(read('loadmarriageform', (reply): MarriageDetails => {
        if (!isSuccess(reply)) {
          return Object.assign(new MarriageDetails(), { errorMsg: refusalIn(reply) || 'ERROR_WHILE_PROCESS' });
        }
        return recordIn(reply, 'marriageRegistrationBean');
      }));
  }
}

function enveloped(name: string, record: object): Reply {
  const { langId, ulbCode, userId, serviceName } = record as Reply;
  return { [name]: record, langId, ulbCode, userId, serviceName, requestIdentifire: REQUEST_IDENTIFIER };
}

/** A card names the place by its address, not by the kind of place. */
function foundOf(row: Reply): MarriageSearch {
  const copied = Object.fromEntries(COPIED.map((field) => [field, row[field]]));
  const { marriagePlaceAddressEng: marriagePlace, ...shown } = shownMarriage(row);
  return { ...copied, ...shown, marriagePlace };
}

/** What a card says of a registration: names in the script that there is, and days however the server writes them. */
export function shownMarriage(row: Reply): Reply {
  const names = Object.entries({
    // A search may name the bridegroom in this field alone.
    groomNameEng: row['groomNameEng'] || row['groomNameVnd'] || row['groomGarNameEng'],
    brideNameEng: row['brideNameEng'] || row['brideNameVnd'],
    marriagePlaceAddressEng: row['marriagePlaceAddressEng'] || row['marriagePlaceAddressVnd'],
  }).map(([field, name]) => [field, name || '-']);
  const days = ['marriageDate', 'marriageRegDate'].map((name) => {
    const day = readTime(row[name]);
    return [name, day ? toShownDay(day) : row[name] || '-'];
  });
  return Object.fromEntries([...names, ...days]);
}

import { heldRows, listOf } from '../../common/util/rows';
import { amountOf, toPaise } from '../../common/util/rupees';
import { HallFields } from '../../model/halls/hall-booking';
import { Hold } from './hold';

/** What a reply says of the hall, under the names by which the record keeps it. */
const TOLD: Record<string, string> = {
  mainMessage: 'mainMessage', blockHallMessage: 'blockHallMessage', shortlistedMessage: 'shortlistedMessage',
  hallCodeName: 'hallName', categoryCodeName: 'categoryName', purposeCodeName: 'purposeName', hallAddress: 'hallAddress',
};

const rowsIn = (reply: HallFields) => heldRows<HallFields>(reply['hbShortlistedTempBeanList'])
  .filter((row) => row['subsectionCodeName']);

const isConsent = (reply: HallFields) => String(reply['successFlag'] ?? '1') === '1';

/**
 * The shifts that the server holds for the citizen, or will tell of, until when, and what it says of their hall. Only
 * its newest list counts: a shift that this one doesn't name has gone.
 */
export class HeldShifts {
  /** Travels back with every request. */
  record: HallFields = {};
  rows: HallFields[] = [];
  /** Shifts that later answers have left out: they may be held all the same, so they are given back with the others. */
  private unnamed: HallFields[] = [];
  /** The server's consent: without it there is no way on. */
  isGranted = true;
  readonly time: Hold;

  /** See `Hold`. */
  constructor(ended: () => void, isBusy: () => boolean) {
    this.time = new Hold(ended, isBusy);
  }

  /** What has to be given back by who goes away; from then on nothing is held. */
  giveBack(): HallFields[] {
    const rows = [...this.rows, ...this.unnamed];
    [this.rows, this.unnamed] = [[], []];
    return rows;
  }

  get total(): number {
    return toPaise(this.rows.reduce((sum, row) => sum + (amountOf(row['totalFee']) ?? 0), 0));
  }

  /** Shift and day of each, as they go with a reservation. */
  get listed(): { shiftCodeList: string[]; bookingDateList: string[] } {
    return {
      shiftCodeList: this.rows.map((row) => String(row['shiftCode'])),
      bookingDateList: this.rows.map((row) => row['bookingDateStr']),
    };
  }

  /** Consent without shifts is none: a reservation of nothing could be saved and paid. */
  isEmptyConsent(reply: HallFields): boolean {
    return isConsent(reply) && !this.rows.length && !rowsIn(reply).length;
  }

  /** An empty list says that all shifts have gone; a missing one says nothing of them. */
  private haveGone({ hbShortlistedTempBeanList: list }: HallFields): boolean {
    return this.rows.length > 0 && Array.isArray(list) && !heldRows(list).length;
  }

  take(reply: HallFields): void {
    const { record } = this;
    record['groupCode'] = reply['HallRegistrationBean']?.groupCode ?? record['groupCode'];
    this.isGranted = isConsent(reply) && !this.haveGone(reply);
    if (this.isGranted && reply['sessionExpireTime']) {
      record['sessionExpireTime'] = reply['sessionExpireTime'];
      this.time.start(reply['sessionExpireTime']);
    }
    Object.entries(TOLD).forEach(([field, key]) => (record[field] = reply[key]));
    const [part] = listOf<HallFields>(reply['hbHallSubsectionMstBeanList']);
    if (part) {
      record['subsectionCapacity'] = part['subsectionCapacity'];
    }
    const named = rowsIn(reply);
    // Who consents need not name the shifts again.
    const rows = named.length || !this.isGranted ? named : this.rows;
    this.unnamed.push(...this.rows.filter((row) => !rows.some((one) => one['shortlistedId'] === row['shortlistedId'])));
    this.rows = rows;
  }

  /** The answer to the removal of one shift; it need not name those that are left. */
  takeWithout({ shortlistedId }: HallFields, reply: HallFields): void {
    const isLeft = (row: HallFields) => row['shortlistedId'] !== shortlistedId;
    this.rows = this.rows.filter(isLeft);
    const named = rowsIn(reply).filter(isLeft);
    this.take({ ...reply, hbShortlistedTempBeanList: named.length ? named : this.rows });
  }

  /** Nothing is held any more. The server's group stays, so that it knows whose shifts it held. */
  startOver(): void {
    const { groupCode, blockHallMessage } = this.record;
    this.record = { groupCode, blockHallMessage };
    [this.rows, this.unnamed] = [[], []];
    this.time.stop();
  }
}

import { heldRows, listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { HallFields } from '../../model/halls/hall-booking';

const NAMES = [
  'categoryName', 'hallName', 'purposeName', 'hallAddress', 'countryName', 'stateName', 'districtName', 'cityName',
];

/** All that a search has found of a reservation, in one record, under what the page sets itself. */
export function foundRecord(reply: HallFields | undefined, ulbCode: string, userId?: string): HallFields {
  const registration: HallFields = reply?.['hallRegistrationBean'] ?? {};
  return {
    ...Object.fromEntries(NAMES.map((name) => [name, reply?.[name]])), ...registration['hbAddressDtlsBean'], ...registration,
    hbBookingDtlsBeanList: listOf(registration['hbBookingDtlsBeanList']),
    selectedBookingId: [], requestIdentifire: REQUEST_IDENTIFIER, ulbCode, locationCode: '1', createdPostCode: '10',
    createdUserId: userId,
  };
}

/** The bookings that can be shown and chosen. */
export function bookingsOf(list: unknown): HallFields[] {
  return heldRows<HallFields>(list).filter((booking) => booking['subsectionCodeName']);
}

/** "yyyy-MM-dd"; a text that is no day stays as it is. */
export function bookedDay(booking: HallFields): string {
  return asIsoDay(booking['bookingDate']) ?? String(booking['bookingDate'] ?? '');
}

export function bookedTime(booking: HallFields): string {
  return booking['shiftTime'] ?? booking['shiftTiming'] ?? '';
}

/** How a shift of another day was found. */
export function availability(successFlag: unknown): 'Already Booked' | 'Blocked' | 'Available' | '' {
  const flag = String(successFlag ?? '');
  return flag === '-1' ? 'Already Booked' : flag === '0' ? 'Blocked' : flag ? 'Available' : '';
}

/*
 * Checks how a found reservation is merged into one record, and how bookings, their days and times
 * and the marks of shifts are read from differing forms.
 */
import { availability, bookedDay, bookedTime, bookingsOf, foundRecord } from './registration';

it('brings names, address and reservation together', () => {
  // `pincode` stands in both beans: the registration is spread after its address, so 7 wins over
  // '390046'. The reply's `selectedBookingId` and `ulbCode` lose to values set last.
  expect(foundRecord({ hallName: 'Town Hall', hallRegistrationBean: {
    regNo: 'HB1', pincode: 7, hbAddressDtlsBean: { houseName: '12', pincode: '390046' }, selectedBookingId: '5', ulbCode: '9',
  } }, '46', '700001')).toMatchObject({
    hallName: 'Town Hall', houseName: '12', regNo: 'HB1', pincode: 7, selectedBookingId: [], ulbCode: '46', createdUserId: '700001',
  });
  expect(foundRecord({}, '46')['regNo']).toBeUndefined();
  expect(foundRecord(undefined, '46')['regNo']).toBeUndefined();
});

it('shows bookings in whatever form the server tells of them', () => {
  expect(bookingsOf([{ subsectionCodeName: '' }, { subsectionCodeName: 'Lawn' }])).toHaveLength(1);
  expect(bookingsOf(undefined)).toEqual([]);
  // `Date` counts months from 0, so month 1 is February here.
  expect(['2027-02-13', '13/02/2027', new Date(2027, 1, 13).getTime(), 'soon'].map((bookingDate) => bookedDay({ bookingDate })))
    .toEqual(['2027-02-13', '2027-02-13', '2027-02-13', 'soon']);
  expect(bookedTime({ shiftTime: null, shiftTiming: '9 - 12' })).toBe('9 - 12');
});

it.each([['-1', 'Already Booked'], [0, 'Blocked'], ['1', 'Available'], ['', ''], [undefined, '']])(
  'calls a shift with the mark %s "%s"', (flag, status) => expect(availability(flag)).toBe(status));

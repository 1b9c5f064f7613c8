/*
 * Checks that a changed row drops or ignores answers for its former day and shift, and that rows
 * aiming at one shift can't both have it.
 */
import { ChangeRow } from './change-row';

it('never calls a shift available for which another one was tested', () => {
  const row = new ChangeRow({ bookingId: 1 });
  row.day.setValue('2027-03-05');
  row.shift.setValue('41');
  row.take({ successFlag: '1', dayCode: 6 }, '2027-03-05', '41');
  expect(row.status).toBe('Available');
  // The next one is chosen before the answer for this one has come.
  row.shift.setValue('42');
  row.take({ successFlag: '1', dayCode: 6 }, '2027-03-05', '41');
  expect([row.status, row.dayCode]).toEqual(['', undefined]);
  // This answer fits the row and is taken, so the new day has something to wipe.
  row.take({ successFlag: '1' }, '2027-03-05', '42');
  row.day.setValue('2027-03-06');
  expect(row.status).toBe('');
});

it('gives a free shift to one of two bookings only', () => {
  const rows = [111, 111, 112].map((subsectionCode) => new ChangeRow({ subsectionCode }));
  rows.forEach((row) => {
    row.day.setValue('2027-03-05');
    row.shift.setValue('43');
    row.take({ successFlag: '1' }, '2027-03-05', '43');
  });
  const states = () => rows.map((row) => row.statusAmong(rows));
  // The second row shares hall part, day and shift with the first; the third differs in its part,
  // 112.
  expect(states()).toEqual(['Available', 'Already Booked', 'Available']);
  rows[0].day.setValue('2027-03-06');
  expect(states()).toEqual(['', 'Available', 'Available']);
});

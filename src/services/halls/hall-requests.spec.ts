/*
 * Checks what leaves the app for hall reservations: the addresses of the two payment pages and the
 * record that is saved. The addresses are taken apart again, so the tests compare decoded values.
 */
import { HallBookingReg } from '../../model/halls/hall-booking';
import { changePayment, recordToSave, reservationPayment } from './hall-requests.service';

const user = { userId: '700001', mobileNo: '9000000001', emailId: 'a@example.com' };
/**
 * A list of pairs keeps order and repeated names, which an object would lose.
 */
const pairs = (address: string) => [...new URL(address, 'http://x').searchParams].map((pair) => pair.join('='));

it('tells the payment page of a reservation what is known, in its order', () => {
  // The empty `trackId` and the `regId` of 0 are left out as not filled. The name holds & and = to
  // show that values are encoded.
  const address = reservationPayment(
    { totalFee: 5300, applicantName: 'A & B=1 ', regNo: 'HB7', ulbCode: '46', trackId: '', regId: 0, groupCode: 9 }, user);
  expect(pairs(address)).toEqual([
    'actionFlag=loadPaymentGatewayForHallRegistration', 'regNo=HB7', 'ulbCode=46', 'applicantName=A & B=1 ', 'totalFee=5300',
    'groupCode=9', 'createdUserId=700001', 'receivedFrom=3', 'paymentStatus=0', 'mobileNo=9000000001', 'email=a@example.com',
  ]);
});

it('tells the payment page of a change every plain value of the saved record', () => {
  // The number 0, false and null are dropped, but the text '0' is truthy and stays. The list goes
  // because it is an object.
  const saved = { regNo: 'HB7', createdUserId: '5', netAmount: 0, adjustedAmount: '0', done: false, list: [{ a: 1 }], none: null };
  expect(pairs(changePayment(saved, user))).toEqual([
    'actionFlag=loadPaymentGatewayForHallChangeRequest', 'regNo=HB7', 'createdUserId=5', 'adjustedAmount=0', 'createdUserId=700001', 'receivedFrom=3', 'paymentStatus=0',
  ]);
});

it('saves a reservation without what only the page needs', () => {
  const record = Object.assign(new HallBookingReg(), {
    groupCode: 17, subsectionCode: '2', monthName: '0', remarks: '', selectedShortList: 'x', createdPostCode: '9', numOfGuest: '5',
  });
  // `createdPostCode` is set after the record's fields are spread, so '10' replaces '9'. The empty
  // lists and `receivedFrom` were not assigned above: they come with a new `HallBookingReg`.
  expect(recordToSave(record)).toEqual({
    receivedFrom: '3', shiftCodeList: [], bookingDateList: [], createdPostCode: '10', groupCode: '17', numOfGuest: '5',
  });
  expect(recordToSave(new HallBookingReg())['groupCode']).toBe('');
});

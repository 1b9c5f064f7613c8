/*
 * Runs the booking of halls, from the calendar to change and cancellation. A choice of shifts
 * becomes a hold in 'hallHold', which belongs to one citizen and has an end; reserve() turns its
 * rows into bookings of a record in 'hall' and deletes the hold. A change is first priced by
 * price() and then carried out by move(), which checks the shifts again. Wishes to be notified lie
 * apart in 'hallWish', one per citizen, and block nothing. Fees come from offer() for a
 * subsection, a day and a shift.
 */
import { Fields, bean, done, municipalityOf, refuse } from '../answers';
import {
  DAY_CODES, Hold, SHIFTS, categoriesOf, hallsOf, holdFor, holds, namesOf, offer, purposes, readIds, subsectionsOf,
  takenAs, takenShifts,
} from '../hall-calendar';
import { Context, Operation, Operations } from '../operation';
import { fileRequest } from '../requests';
import { State } from '../state';

const PLACE = { countryName: 'India', stateName: 'Vandara', districtName: 'Umrelpur', cityName: 'Kirankot' };
const UNKNOWN = 'No reservation has this number';
const GONE = 'One of the shifts is no longer free. Please choose again.';
const TRANSFER_CHARGES = 200;
/** Who holds shifts knows them: not every answer names them again. */
const UNNAMED = { hbShortlistedTempBeanList: null };
/**
 * Amounts sent as text are turned into numbers; a row without the field makes the whole sum NaN.
 */
const sumOf = (rows: Fields[], field: string) => rows.reduce((sum, row) => sum + Number(row[field]), 0);

/** A reservation, found before it is changed or cancelled. */
function load(name: string): Operation {
  // Changing and cancelling wrap the number in different beans, so the name of the bean is fixed
  // when the operation is made.
  return (request, { state }) => {
    const record = state.findIn(request['ulbCode'], 'hall', bean(request, name)['regNo'], UNKNOWN);
    return done({ ...namesOf(record), ...PLACE, hallRegistrationBean: record });
  };
}

/** What a citizen holds, with the minutes that are left. The codes of the shifts are not repeated. */
function shown(hold: Hold, more: Fields = {}): Fields {
  // The rows are copied before the shift code is blanked, because the hold still needs it for the
  // booking. The extra fields come last, so UNNAMED can replace the list of rows.
  return done({
    HallRegistrationBean: { groupCode: hold.groupCode }, successFlag: '1', shortlistedMessage: 'Held for you for a short time',
    ...namesOf(hold), hbHallSubsectionMstBeanList: [{ subsectionCapacity: '300' }],
    hbShortlistedTempBeanList: hold.rows.map((row) => ({ ...row, shiftCode: undefined })), ...more,
  });
}

function holdOf(request: Fields, { state, citizen }: Context): Hold {
  const group = String(bean(request, 'hallRegistrationBean')['groupCode']);
  // A hold is found only by its own citizen; one that holds() does not list is refused as over.
  return holds(state).find((one) => one.groupCode === group && one.userId === citizen.userId)
    ?? refuse('The time for these shifts is over. Please choose again.');
}

function shortlistRows(state: State, ids: unknown): Fields[] {
  // Each row gets an id of its own, by which it can later be taken out again.
  return readIds(ids).map(({ subsection, day, shiftCode }) => (
    { ...offer(subsection, day, shiftCode), shortlistedId: state.number('5') }));
}

function shortlist(request: Fields, context: Context): Fields {
  const { state, citizen } = context;
  const choice = bean(request, 'hallRegistrationBean');
  // All shifts are checked before any is held, so one that is taken refuses the whole choice.
  if (readIds(choice['selectedShortList']).some((one) => takenAs(state, one.subsection, one.day, one.shiftCode))) {
    refuse(GONE);
  }
  // Choosing again within the same group adds to the hold; without a matching one a new group
  // begins.
  const former = holds(state).find(({ groupCode, userId }) => groupCode === choice['groupCode'] && userId === citizen.userId);
  const groupCode = former?.groupCode ?? state.number('6');
  const { until, sessionExpireTime } = holdFor();
  const { categoryCode, hallCode, purposeCode } = choice;
  // Two rows held and one chosen make three, and the new end applies to all of them.
  const rows = [...(former?.rows ?? []), ...shortlistRows(state, choice['selectedShortList'])];
  const hold = { groupCode, userId: citizen.userId, until, categoryCode, hallCode, purposeCode, rows };
  // Stored under the group's code, this replaces the former hold.
  return shown(state.keep('hallHold', groupCode, hold) as Hold, { sessionExpireTime });
}

function withoutRow(rows: Fields[], request: Fields): Fields[] {
  const { shortlistedId } = bean(request, 'hallRegistrationBean');
  // An id that is not in the list leaves the rows as they are.
  return rows.filter((row) => row['shortlistedId'] !== shortlistedId);
}

function reserve(request: Fields, context: Context): Fields {
  const { state, citizen } = context;
  const sent: Fields = JSON.parse(String(request['hallRegistrationBean']));
  // The form comes as JSON text, so it is wrapped again in the shape that holdOf reads. An expired
  // hold is thus refused before the form is checked.
  const hold = holdOf({ hallRegistrationBean: sent }, context);
  if (!sent['docAttachmentId'] || !sent['applicantName']) {
    refuse('The form is not complete');
  }
  const regNo = state.number('HB');
  // The address lines come flat among the other fields and are moved into a bean of their own. The
  // number and the bookings are set after the form's fields and override them.
  const { houseName, streetName, landmarkName, areaName, pincode, ...own } = sent;
  state.keep('hall', regNo, {
    ...own, regNo, hbAddressDtlsBean: { houseName, streetName, landmarkName, areaName, pincode },
    hbBookingDtlsBeanList: hold.rows.map((row) => booking(row, state)),
  });
  // From here on the shifts count as booked through the reservation, so the hold is no longer
  // needed.
  state.all('hallHold').delete(hold.groupCode);
  fileRequest(state, citizen, 'hall', regNo, { ulbCode: String(request['ulbCode']) });
  // The total adds up totalFee, whereas each booking keeps only hallFee as its amount.
  return done({ HallRegistrationBean: {
    regNo, trackId: state.number('T'), regId: state.number(), totalFee: sumOf(hold.rows, 'totalFee'),
  } });
}

function booking(row: Fields, state: State): Fields {
  // The row's shiftTiming and hallFee become shiftTime and amount here; price and the refund
  // estimate rely on that amount. The new bookingId is what later requests choose by.
  const { subsectionCode, subsectionCodeName, bookingDate, shiftCode, shiftTiming, hallFee } = row;
  return {
    bookingId: state.number(), subsectionCode, subsectionCodeName, bookingDate, shiftCode, shiftTime: shiftTiming,
    amount: hallFee,
  };
}

/** The bookings of a reservation that a request names. */
function chosen(record: Fields, ids: unknown[]): Fields[] {
  // The comparison is strict, so the ids have to come in the same type as they are stored.
  return record['hbBookingDtlsBeanList'].filter((one: Fields) => ids.includes(one['bookingId']));
}

function offered(row: Fields): Fields {
  // The row is built anew, so its fee comes from offer and not from the request. With a time but
  // no zone the date is read as local time, which keeps the day of the week right.
  return offer(String(row['subsectionCode']), new Date(`${row['bookingDate']}T00:00`), String(row['shiftCode']));
}

/**
 * This only calculates: the reservation stays as it is and the new shifts are not held.
 */
function price(request: Fields, { state }: Context): Fields {
  const sent = bean(request, 'hallChangeRegistrationBean');
  const record = state.findIn(request['ulbCode'], 'hall', sent['regNo'], UNKNOWN);
  const old = chosen(record, sent['oldBookingIdList']);
  const rows: Fields[] = sent['hbShortlistedTempBeanList'];
  const adjustedAmount = sumOf(old, 'amount');
  // What was paid counts towards the new shifts, but nothing is given back. From 500 to 700 costs
  // 200 + 200 = 400; from 500 to 300 costs just the transfer charge of 200.
  return done({
    transferCharges: TRANSFER_CHARGES, adjustedAmount,
    netAmount: Math.max(0, sumOf(rows.map(offered), 'hallFee') - adjustedAmount) + TRANSFER_CHARGES,
    hallChangeRegistrationBean: { hbShortlistedTempBeanList: rows, groupCode: Number(state.number('6')) },
  });
}

function move(request: Fields, { state }: Context): Fields {
  const sent: Fields = JSON.parse(String(request['hallChangeRegistrationBean']));
  const record = state.findIn(request['ulbCode'], 'hall', sent['regNo'], UNKNOWN);
  const rows: Fields[] = sent['hbShortlistedTempBeanList'];
  const isTaken = (row: Fields) => takenAs(
    state, row['subsectionCode'], new Date(`${row['bookingDate']}T00:00`), row['shiftCode']);
  // As pricing holds nothing, somebody may have taken a shift since, so each is checked again
  // before the record changes.
  if (!rows.length || !sent['groupCode'] || rows.some(isTaken)) {
    refuse(GONE);
  }
  const old = chosen(record, sent['oldBookingIdList']);
  // The old bookings go and the new ones come in a single step; bookings that were not named keep
  // their ids and amounts.
  record['hbBookingDtlsBeanList'] = [
    ...record['hbBookingDtlsBeanList'].filter((one: Fields) => !old.includes(one)), ...rows.map((row) => booking(offered(row), state)),
  ];
  const { regNo, ulbCode, applicantName, netAmount, groupCode } = sent;
  return done({ hallChangeRegistrationBean: { regNo, ulbCode, applicantName, netAmount, groupCode, trackId: state.number('T') } });
}

export const halls: Operations = {
  loadHallReservationPortalApp: (request) => done({ categoryCodeList: categoriesOf(municipalityOf(request)) }),
  loadHallListFromCategory_AJAX: (request) => done({ hallComboList: hallsOf(request['categoryCode']) }),
  loadPurposeListFromHall_AJAX: () => done({ purposeComboList: purposes() }),
  loadSubsectionListFromHall_AJAX: (request) => done({ subsectionList: subsectionsOf(request['hallCode']) }),

  /** The calendar of a hall, or a hold on some of its shifts. */
  saveHallShortlistedShift: (request, context) => {
    const choice = bean(request, 'hallRegistrationBean');
    // The same call does two jobs: with chosen shifts it holds them, without them it only shows
    // the calendar.
    return choice['selectedShortList'] ? shortlist(request, context) : done({
      daysCodeList: DAY_CODES, hbShiftMstBeanList: SHIFTS, shiftIdListString: takenShifts(context.state, choice),
    });
  },
  getshiftStatusDetails_AJAX: (request, { state }) => done(
    { shiftStatusString: takenShifts(state, bean(request, 'hallRegistrationBookingBean')) }),
  getShortlistedShiftRemovePortalApp: (request, context) => {
    const hold = holdOf(request, context);
    // The hold itself is changed, so the shift is free for others, while the end of the hold stays
    // the same.
    hold.rows = withoutRow(hold.rows, request);
    return shown(hold, UNNAMED);
  },
  getFinalAvailabilityAndLockPortalApp: (request, context) => {
    const { until, sessionExpireTime } = holdFor();
    // The new end is written into the hold itself, giving the citizen fresh time to fill in the
    // form.
    return shown(Object.assign(holdOf(request, context), { until }), { ...UNNAMED, sessionExpireTime });
  },
  loadHallBookingRegistrationFormPortalApp: (request, context) => shown(holdOf(request, context)),

  saveSelectedHallShiftForNotifyPortalApp: (request, { state, citizen }) => {
    const choice = bean(request, 'hallRegistrationBean');
    // The citizen's id is the key, so a new choice replaces the former wish. Whether the shifts
    // are taken is not asked here.
    const wish = state.keep('hallWish', citizen.userId, { rows: shortlistRows(state, choice['selectedShortList']) });
    return done({ ...namesOf(choice), hbShortlistedTempBeanList: wish['rows'] });
  },
  getSelectedHallShiftForNotifyRemovePortalApp: (request, { state, citizen }) => {
    const wish = state.find('hallWish', citizen.userId, 'No shift was chosen');
    wish['rows'] = withoutRow(wish['rows'], request);
    return done({ hbShortlistedTempBeanList: wish['rows'] });
  },
  saveHbNotifyDetailsPortalApp: (request, { state, citizen }) => {
    const { applicantName, mobileNo, email } = bean(request, 'hallRegistrationBean');
    // The contact details join the chosen shifts, so a wish has to exist first.
    Object.assign(state.find('hallWish', citizen.userId, 'No shift was chosen'), { applicantName, mobileNo, email });
    return done();
  },

  saveHallReservationFromMobileApp: reserve,

  loadHallChangeRegistrationPortalApp: load('hallChangeRegistrationBean'),
  loadHallRegCancellationPortalApp: (request, context) => {
    const found = load('hallRegCancellationBean')(request, context);
    const record = found['hallRegistrationBean'];
    // The estimate is 80 percent of the amount, 400 for 500. It is put on copies, so the stored
    // bookings don't carry it.
    const rows = record['hbBookingDtlsBeanList'].map((one: Fields) => ({ ...one, estimatedRefundAmount: one['amount'] * .8 }));
    return { ...found, hallRegistrationBean: { ...record, hbBookingDtlsBeanList: rows } };
  },
  saveHallRegCancellationPortalApp: (request, { state }) => {
    const sent: Fields = JSON.parse(String(request['hallRegCancellationBean']));
    const record = state.findIn(request['ulbCode'], 'hall', sent['regNo'], UNKNOWN);
    const gone = chosen(record, sent['selectedBookingId']);
    if (!gone.length || !sent['reason']) {
      refuse('Nothing was chosen');
    }
    // Only the chosen bookings go; the reservation stays, even when none is left.
    record['hbBookingDtlsBeanList'] = record['hbBookingDtlsBeanList'].filter((one: Fields) => !gone.includes(one));
    return done();
  },

  loadSelectedHallChangeRegPortalApp: (request, { state }) => {
    const { regNo, selectedBookingId } = bean(request, 'hallChangeRegistrationBean');
    return done({ hbBookingDtlsBeanList: chosen(state.findIn(request['ulbCode'], 'hall', regNo, UNKNOWN), selectedBookingId) });
  },
  GetHallbookingShiftList_AJAX: () => done({ hbShiftMstBeanList: SHIFTS }),
  getAvailabilityOfHallByAjax: (request, { state }) => {
    // Just the first date and the first shift of the lists are read.
    const { subsectionCode, bookingDateList: [date], shiftCodeList: [shiftCode] } = bean(request, 'hallRegistrationBookingBean');
    const day = new Date(`${date}T00:00`);
    const taken = takenAs(state, subsectionCode, day, shiftCode);
    // The flag is '-1' for a booked shift, '0' for one taken in another way and '1' for a free
    // one. The fee is told in each case.
    return done({
      successFlag: taken === 'booked' ? '-1' : taken ? '0' : '1', dayCode: DAY_CODES[day.getDay()],
      amount: offer(subsectionCode, day, shiftCode)['hallFee'],
    });
  },
  getShortlistChangeRegistrationAjax: price,
  saveHallChangeRegistrationMobileApp: move,
};

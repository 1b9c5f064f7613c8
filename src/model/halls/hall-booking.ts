import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** What the server says of halls and reservations. Its fields travel back as they came. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type HallFields = Record<string, any>;

/** A reservation while it is made. A field that was never set is absent. */
export class HallBookingReg {
  requestIdentifire = REQUEST_IDENTIFIER;
  receivedFrom = '3';
  /** Shift and day of every locked shift, in the same order. */
  shiftCodeList: string[] = [];
  bookingDateList: string[] = [];
  createdPostCode = '10';
  [field: string]: unknown;
}

/** A reservation whose bookings move to other days. */
export class HallBookingChange {
  selectedBookingId: unknown[] = [];
  requestIdentifire = REQUEST_IDENTIFIER;
  [field: string]: unknown;
}

/** A reservation of which bookings are cancelled. */
export class HallBookingCancel {
  selectedBookingId: unknown[] = [];
  hbShortlistedTempBeanList: HallFields[] = [];
  hbBookingDtlsBeanList: HallFields[] = [];
  requestIdentifire = REQUEST_IDENTIFIER;
  [field: string]: unknown;
}

/** One of the times of day for which a hall can be had. */
export interface Shift {
  shiftCode: string;
  fromTime: string;
  toTime: string;
}

/** What shall be booked: the codes that stand in the id of every shift. */
export interface HallChoice {
  categoryCode?: unknown;
  hallCode?: unknown;
  subsectionCode?: unknown;
  purposeCode?: unknown;
}

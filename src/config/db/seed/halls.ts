import { Department } from './department';

/** Hall booking: the searches before a change or a cancellation. */
export const HALLS: Department = {
  tile: '8 | Hall Booking | हॉल बुकिंग | 4',
  applications: `
43 | Hall Reservation | हॉल आरक्षण | module 8; static; opens hallbookingreg; button none
44 | Change Reservation Date | आरक्षण की तारीख बदलें | order 2; page HallBookingChangePage; button none
45 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें | order 3; page HallBookingCancelPage; button none
60 | Change Reservation Date | आरक्षण की तारीख बदलें | module 8; order 2; save loadHallChangeRegistrationPortalApp; bean hallChangeRegistrationBean; ulb ulbCode; next 44
61 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें | module 8; order 3; save loadHallRegCancellationPortalApp; bean hallRegCancellationBean; ulb ulbCode; next 45
`,
  controls: `
@ 60 | ulbCode
# 220 | Change Reservation Date | आरक्षण की तारीख बदलें
921 | 1 | ulbCode | municipality*
922 | 2 | regNo | text* | Registration No. | आवेदन नंबर
@ 61 | ulbCode
# 221 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें
923 | 1 | ulbCode | municipality*
924 | 2 | regNo | text* | Registration No. | आवेदन नंबर
`,
  found: '43 60 61',
};

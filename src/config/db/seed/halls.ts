import { Department } from './department';

/** Hall booking: the searches before a change or a cancellation. */
export const HALLS: Department = {
  controls: `
@ 60 | ulbCode
# 220 | Change Reservation Date | आरक्षण की तारीख बदलें
921 | 1 | ulbCode | municipality*
922 | 2 | regNo | text* | Registration No. | पंजीकरण नंबर
@ 61 | ulbCode
# 221 | Cancel Hall Reservation | हॉल आरक्षण रद्द करें
923 | 1 | ulbCode | municipality*
924 | 2 | regNo | text* | Registration No. | पंजीकरण नंबर
`,
  found: '43 60 61',
};

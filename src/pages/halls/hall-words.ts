/*
 * Holds the fixed words of the hall pages in two languages and picks one set by the language id.
 * Both sets have the same shape, so a page reads the same keys in either. The two holdEnds are the
 * text before and after a number of minutes.
 */
import { ShiftStatus } from '../../services/halls/shifts';

/** Words of the hall pages that stand in no table of texts. */
const WORDS = {
  en: {
    locale: 'en-GB',
    states: {
      booked: 'Booked', blocked: 'Blocked', available: 'Available', inprogress: 'In Progress', shortlist: 'Shortlisted',
    },
    statuses: { 'Already Booked': 'Already Booked', Blocked: 'Blocked', Available: 'Available' },
    holdEnds: ['Session will expire in ', ' minutes.'],
    fees: { hallFee: 'Hall', applicationFee: 'Application', administrationFee: 'Administration', depositFee: 'Deposit' },
    rows: ['Subsection Name', 'Date', 'Shift Timing'],
    total: 'Total Amount',
    remark: 'Remark',
    refund: 'Estimated Refund Amount',
  },
  vd: {
    locale: 'hi-IN',
    states: { booked: 'बुक', blocked: 'बंद', available: 'खाली', inprogress: 'काम जारी', shortlist: 'किसी की सूची में' },
    statuses: { 'Already Booked': 'पहले से बुक', Blocked: 'बंद', Available: 'खाली' },
    holdEnds: ['आपकी पालियाँ ', ' मिनट तक रुकी हैं।'],
    fees: { hallFee: 'हॉल', applicationFee: 'आवेदन', administrationFee: 'प्रशासन', depositFee: 'जमा राशि' },
    rows: ['उप-भाग का नाम', 'तारीख', 'पाली का समय'],
    total: 'कुल राशि',
    remark: 'टिप्पणी',
    refund: 'अनुमानित वापसी राशि',
  },
};

/**
 * Taken from the English set. As hallWords may return either one, a key missing from the other set
 * fails to compile there.
 */
export type HallWords = (typeof WORDS)['en'];
/** "inprogress" stands in the legend only. */
export type ShownState = ShiftStatus | 'inprogress';

/**
 * 1 and '1' both give the English words; any other value, undefined included, gives the other set.
 */
export function hallWords(langId: unknown): HallWords {
  return WORDS[String(langId) === '1' ? 'en' : 'vd'];
}

import { Reply } from '../../services/common/http/backend';
import { byHand } from './kinds';
import { tryGaps } from './try-record';

// Sums, and names of what is paid, are made of what the dues say. One that lacks a part of its amount isn't paid.
const DUES = { ruled: /checkedVales|dueRent|Total|total|Calc|amtTopay/i, gaps: ['UlbCode'] };

/** Ticks the oldest due and pays it. */
const payFirst = async (page: Reply) => {
  if (!page['run']) {
    page['calculateAmtToPay'](0, {});
  }
  await page['proceedToPay']();
};

tryGaps([
  {
    name: 'rent of an estate', ...byHand('RentEstateSearchPage', 'onSubmit', 'RA1'), ...DUES,
    keys: ['renAmt', 'cgst', 'sgst', 'penalty'], gaps: ['UlbCode', 'category'], send: payFirst,
  },
  {
    name: 'instalments of a hoarding', ...byHand('HoardingEstateSearchPage', 'onSubmit', 'HC1'), ...DUES,
    keys: ['instalmnttotalAmount'], send: payFirst,
  },
]);

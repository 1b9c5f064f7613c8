import { byHand, tile, DAY } from './kinds';
import { tryGaps } from './try-record';

const TAX = { keys: ['pfsnlTaxId'], ruled: /areOtherTenemnetDtls|TenementDtls/ };

tryGaps([
  { name: 'name of a tax payer, from the tile', ...tile(17, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [] },
  { name: 'name of a tax payer, by hand', ...byHand('nameaddressupdatesearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [] },
  { name: 'bank of a tax payer, from the tile', ...tile(21, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [] },
  { name: 'bank of a tax payer, by hand', ...byHand('bankdetailsupdatesearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [] },
  {
    name: 'tax registration that is cancelled, from the tile', ...tile(23, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [],
    answers: { cancelRemarks: 'Moved', cancelEffectDate: DAY },
  },
  {
    name: 'tax registration that is cancelled, by hand', ...byHand('registrationcancellationsearchPage', 'onSubmit', 'PEC1'),
    ...TAX, gaps: [], answers: { cancelRemarks: 'Moved', cancelEffectDate: DAY },
  },
  {
    name: 'tax payer who is exempt, from the tile', ...tile(25, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: ['mobileNo'],
    answers: { finYear: '27', disabilityPerc: '50', cancelRemarks: 'Old' },
  },
  {
    name: 'tax payer who is exempt, by hand', ...byHand('exemptionsearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [],
    answers: { finYear: '27', disabilityPerc: '50', remarks: 'Old' },
  },
]);

import { LICENCE_FEES } from '../../config/module/shops/licence.config';
import { WATER_DRAINAGE_RATES, WaterDrainageRate } from '../../config/module/water/waterdrainage.config';

/** Fees that are the same everywhere, each with the key of its text. */
export const FIXED_FEES: Record<string, [what: string, rupees: number][]> = {
  SHOP_ESTABLISMENT: Object.values(LICENCE_FEES),
  MARRIAGE_REGISTRATION: [
    ['Registration date is less than 30 days from marriage date', 5],
    ['Registration date is between 1 and 2 months from marriage date', 15],
    ['Registration date is greater than 2 months from marriage date', 25],
  ],
};

/** The charges of a municipality, as far as the app knows them. */
export function waterRatesOf(ulbCode: string): WaterDrainageRate[] {
  return WATER_DRAINAGE_RATES.filter((row) => row.ULBName === ulbCode);
}

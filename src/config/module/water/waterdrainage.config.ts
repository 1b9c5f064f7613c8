export interface WaterDrainageRate {
  /** The municipality's code. */
  ULBName: string;
  type: 'Water' | 'Drainage';
  /** The building group, in the words of the municipalities. */
  BG: string;
  rate: string;
  size: string;
}

/** "municipality | connection | building group | rupees | size". Only these charges are known to the app. */
const RATES = `
9 | Water | अ–१ | 600 | 1/2 INCH
9 | Water | अ–१ | 1000 | 3/4 INCH
9 | Water | अ–१ | 2250 | 1 INCH
9 | Water | धर्मार्थ | 240 | 1/2 INCH
9 | Water | धर्मार्थ | 240 | 3/4 INCH
9 | Water | धर्मार्थ | 240 | 1 INCH
9 | Drainage | अ-४१ | 465 | 100MM
9 | Drainage | फ़्लैट | 120 | 100MM
44 | Water | अ–५ | 12500 | 3/2 INCH
46 | Drainage | अ–३५ | 50000 | 100MM
46 | Drainage | अ–३६ | 0 | 100MM
167 | Drainage | अ–१ | 1320 | 100MM
167 | Drainage | अ–१ | 2200 | 150MM
167 | Drainage | अ–१ | 6000 | 200MM
167 | Drainage | अ–१ | 22055 | 300MM
`;

export const WATER_DRAINAGE_RATES = RATES.trim().split('\n').map((line) => {
  const [ULBName, type, BG, rate, size] = line.split(' | ');
  return { ULBName, type, BG, rate, size } as WaterDrainageRate;
});

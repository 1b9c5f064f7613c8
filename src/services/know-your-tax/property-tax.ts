import { toPaise } from '../../common/util/rupees';
import {
  Factor, PropertyBaseTax, PropertyFactors, PropertyTaxRate,
} from '../../config/module/property-tax/propertytaxrate.config';

/** What the citizen says of a building: ids of options, and figures as they were typed. */
export interface KnowYourPropertyTax {
  propertyType: string;
  locationType: string;
  constructionYear: string;
  totalArea: string;
  occupancyType: string;
  buildingGroup: string;
  waterTax: string;
  cleaningTax: string;
  otherTax: string;
}

/** The rates that belong to it, empty until they are known, and what they make. */
export interface PropertyTaxEstimate {
  taxRate: string;
  locationRate: string;
  propertyAge: string;
  ageFactorRate: string;
  occupancyRate: string;
  usageRate: string;
  /** The values that were multiplied, once all are there. */
  working: string;
  generalTax: number;
  totalOther: number;
  total: number;
}

/** The last age of each group of buildings; older ones are "other". */
const AGE_GROUPS: [lastAge: number, type: string][] = [[10, '0to10'], [20, '11to20'], [30, '21to30'], [40, '31to40']];

/** The types of property with their base rates; none where the rates are not known. */
export function baseRatesOf(ulbCode: string): Factor[] {
  return PropertyBaseTax.find((one) => one.ulbCode === ulbCode)?.baseRate ?? [];
}

export function factorsOf(propertyType: string): PropertyFactors | undefined {
  return PropertyTaxRate.find((one) => one.propertyType === propertyType);
}

export function ageGroup(age: number): string {
  return AGE_GROUPS.find(([lastAge]) => age <= lastAge)?.[1] ?? 'other';
}

/** Area and rates multiplied; a value that is missing makes it 0. */
export function estimatePropertyTax(
  building: KnowYourPropertyTax, baseRates: Factor[], factors: PropertyFactors | undefined, thisYear: number,
): PropertyTaxEstimate {
  const age = building.constructionYear && thisYear - Number(building.constructionYear);
  const rates = {
    taxRate: rateOf(baseRates, building.propertyType),
    locationRate: rateOf(factors?.locationType, building.locationType),
    ageFactorRate: age === '' ? '' : rateOf(factors?.ageFactor, ageGroup(age)),
    occupancyRate: rateOf(factors?.occupancyFactor, building.occupancyType),
    usageRate: rateOf(factors?.buildingUsageFactor, building.buildingGroup),
  };
  const values = [building.totalArea, ...Object.values(rates)];
  const working = values.every(Boolean) ? values.join(' × ') : '';
  const generalTax = toPaise(values.reduce((product, value) => product * Number(value), 1));
  const totalOther = toPaise(Number(building.waterTax) + Number(building.cleaningTax) + Number(building.otherTax));
  return {
    ...rates, propertyAge: String(age), working, generalTax, totalOther, total: toPaise(generalTax + totalOther),
  };
}

function rateOf(options: { type: string; rate: string }[] | undefined, type: string): string {
  return options?.find((option) => option.type === type)?.rate ?? '';
}

/*
 * Answers two questions about a property from a fixed table: its full details and its dues. Both
 * go through the same lookup, which needs the home municipality and a tenement number that the
 * table holds. Nothing is stored or changed.
 */
import { Fields, done, refuse } from '../answers';
import { Operations } from '../operation';
import { HOME_ULB } from '../state';

interface Property {
  owner: string;
  house: string;
  street: string;
  zone: string;
  ward: string;
  /** Type of property, building group and usage: ids of the app's lists. */
  types: [string, string, string];
  /**
   * An amount as text; "0" means that nothing is owed.
   */
  dues: string;
}

/** Properties of Kirankot by tenement number. */
const PROPERTIES: Record<string, Property> = {
  '4600101': {
    owner: 'Asha Mohan Verma', house: '12 Lake View', street: 'Station Road', zone: '46001', ward: '460011',
    types: ['140210879', '150310902', '150310913'], dues: '1840',
  },
  '4600102': {
    owner: 'Ravi Joshi', house: 'Shop 4', street: 'Market Road', zone: '46002', ward: '460021',
    types: ['140210881', '150310903', '150310915'], dues: '0',
  },
  // Names and addresses as offices write them.
  '4600103': {
    owner: 'A. K. Sharma', house: "Sharma's, Plot #12/A", street: 'Market Road', zone: '46002', ward: '460021',
    types: ['140210879', '150310902', '150310913'], dues: '0',
  },
};

function property(request: Fields): Property {
  // For another municipality the left side is false, so the refusal below covers that case as well
  // as an unknown number.
  const found = String(request['ulbCode']) === HOME_ULB && PROPERTIES[String(request['tenementNumber']).trim()];
  return found || refuse('No property has this tenement number');
}

/** The same address for the property and for letters to its owner. */
function address(prefix: string, { house, street }: Property): Fields {
  // The prefix becomes part of each key: "Postal " turns "Street Name" into "Postal Street Name".
  // It must end in a space, and the empty prefix gives the names of the property itself.
  return {
    [`${prefix}Apartment or Building number or Shop number`]: house,
    [`${prefix}Street Name`]: street,
    [`${prefix}Landmark`]: 'Near the library',
    [`${prefix}Area`]: 'Old Town',
    [`${prefix}Country`]: '100000',
    [`${prefix}State`]: '11',
    [`${prefix}District`]: '300013',
    [`${prefix}City`]: '301046',
  };
}

export const propertyRegister: Operations = {
  getPropertyTaxDtlsByTenementNo: (request) => {
    const found = property(request);
    // The order of types matters here: type of property, building group, usage. The answer wraps
    // each in a list of one.
    const [type, group, usage] = found.types;
    return done({
      Zone: found.zone,
      Ward: found.ward,
      Remarks: '',
      ...address('', found),
      'Property Pin Code': '390046',
      ...address('Postal ', found),
      'Postal Pin Code': '390046',
      'Property Type': [type],
      'Building Group': [group],
      'Building Type': [usage],
      'Owner Details': [{
        'Owner Name': found.owner, 'Country Code': '91', 'Mobile No.': '9000000001',
        'Current Owner email id': 'citizen1@example.com',
      }],
    });
  },

  getPtDues: (request) => done({ DUES: property(request).dues }),
};

import { Operations } from '../operation';
import { account } from './account';
import { common } from './common';
import { documents } from './documents';
import { information } from './information';
import { payments } from './payments';
import { professionalTax } from './professional-tax';
import { propertyRegister } from './property-register';

export const operations: Operations = {
  ...common,
  ...account,
  ...documents,
  ...information,
  ...payments,
  ...professionalTax,
  ...propertyRegister,
};

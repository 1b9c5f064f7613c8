import { Operations } from '../operation';
import { account } from './account';
import { building } from './building';
import { common } from './common';
import { complaints } from './complaints';
import { documents } from './documents';
import { estate } from './estate';
import { fire } from './fire';
import { halls } from './halls';
import { information } from './information';
import { marriage } from './marriage';
import { payments } from './payments';
import { professionalTax } from './professional-tax';
import { propertyRegister } from './property-register';
import { shops } from './shops';
import { water } from './water';

export const operations: Operations = {
  ...common,
  ...account,
  ...building,
  ...complaints,
  ...documents,
  ...estate,
  ...fire,
  ...halls,
  ...information,
  ...marriage,
  ...payments,
  ...professionalTax,
  ...propertyRegister,
  ...shops,
  ...water,
};

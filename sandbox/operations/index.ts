/*
 * Merges the tables of operations exported by the neighbouring modules into a single one, keyed by
 * the name of the operation. A module's handlers can be reached through this table only once its
 * export is both imported and spread here.
 */
import { Operations } from '../operation';
import { account } from './account';
import { building } from './building';
import { buildingDevelopment } from './building-development';
import { buildingLookUps } from './building-lookups';
import { buildingUse } from './building-use';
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
import { propertyTax } from './property-tax';
import { shops } from './shops';
import { water } from './water';

/**
 * common comes first, so a department that uses the same name replaces its entry; after that the
 * later spread wins, silently.
 */
export const operations: Operations = {
  ...common,
  ...account,
  ...building,
  ...buildingDevelopment,
  ...buildingLookUps,
  ...buildingUse,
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
  ...propertyTax,
  ...shops,
  ...water,
};

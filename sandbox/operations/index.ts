import { Operations } from '../operation';
import { account } from './account';
import { common } from './common';
import { documents } from './documents';

export const operations: Operations = { ...common, ...account, ...documents };

import { Fields } from './answers';
import { Citizen, State } from './state';

export interface Context {
  state: State;
  /** The citizen whose token came with the request; operations that need none must not ask. */
  citizen: Citizen;
}

export type Operation = (request: Fields, context: Context) => Fields;
export type Operations = Record<string, Operation>;

import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { EFFECT_DAYS, EffectDay } from './shop-rules';

/** What can be done with a licence by hand. */
export interface LicenceAction {
  /** Key of the title. */
  title: string;
  /** The operation that finds the licence; a new one needs none. */
  load?: string;
  save: string;
  /** The process that lists the documents; without it, none are asked for. */
  process?: string;
  /** Key of the message of success. */
  success: string;
  /** The licence is only shown. */
  isLocked?: boolean;
  /** The action has a fee, without which it can't be sent. */
  hasFee?: boolean;
  /** The day from which it holds, and the keys of its heading and its name. */
  effect?: { day: EffectDay; heading: string; label: string };
  /** Fields of other actions, which are sent empty. */
  unsent: string[];
}

/** By the type of the application. */
export const LICENCE_ACTIONS: Record<string, LicenceAction> = {
  [APPLICATION_TYPE.new]: {
    title: 'NEW_LICENCE_REG', save: 'saveNewShopsAndEstRegMobApp', process: 'NewShopsandEstablishmnetRegistration1',
    success: 'NEW_LICENCE_MSG', hasFee: true,
    unsent: ['renewDuration', 'renewalDate', 'renewValidFromDate', 'renewValidToDate', 'cancelEffectiveDate',
      'modEffectiveDate'],
  },
  [APPLICATION_TYPE.duplicate]: {
    title: 'DUPLICATE_LICENCE_REG', load: 'handleLoadDuplicateShopsAndEstReg', save: 'saveDuplicateShopsAndEstRegMobApp',
    process: 'DuplicateShopsandEstablishmnetRegistration', success: 'DUPLICATE_LICENCE_MSG', isLocked: true,
    unsent: ['renewDuration', 'renewValidToDate', 'fees', 'cancelEffectiveDate', 'modEffectiveDate'],
  },
  [APPLICATION_TYPE.renewal]: {
    title: 'RENEW_LICENCE_REG', load: 'handleLoadRenewShopsAndEstReg', save: 'saveRenewShopsAndEstRegMobApp',
    process: 'RenewShopsandEstablishmnetRegistration', success: 'RENEW_LICENCE_MSG', isLocked: true, hasFee: true,
    unsent: ['cancelEffectiveDate', 'modEffectiveDate'],
  },
  [APPLICATION_TYPE.cancellation]: {
    title: 'CANCEL_LICENCE_REG', load: 'handleLoadCancelShopsAndEstReg', save: 'saveCancelShopsAndEstRegMobApp',
    success: 'CANCEL_LICENCE_MSG', isLocked: true,
    effect: { day: 'cancelEffectiveDate', heading: 'CANCEL_REG_DETAIL', label: EFFECT_DAYS.cancelEffectiveDate },
    unsent: ['renewDuration', 'renewValidToDate', 'fees', 'modEffectiveDate'],
  },
  [APPLICATION_TYPE.modification]: {
    title: 'MODIFY_LICENCE_REG', load: 'handleLoadNewModShopsAndEstReg', save: 'saveNewModifyShopsAndEstRegMobApp',
    process: 'ModifyShopsandEstablishmnetRegistration', success: 'MODIFY_LICENCE_MSG',
    effect: { day: 'modEffectiveDate', heading: 'MODIFY_REG_DETAIL', label: EFFECT_DAYS.modEffectiveDate },
    unsent: ['renewDuration', 'renewValidToDate', 'fees', 'cancelEffectiveDate'],
  },
};

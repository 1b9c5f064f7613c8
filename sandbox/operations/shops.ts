/*
 * Answers requests about shop licences and intimations: fees, loading a registration, filing a new
 * one and applying for changes. The table at the end builds its operations from a few factories,
 * which are told the register and the prefix of the numbers. Loading hands out licTxnPk, which a
 * later change must send back. Changes are written into the stored registration and filed as an
 * application with a number of its own.
 */
import { ALWAYS_NEEDED, LICENCE_FEES } from '../../src/config/module/shops/licence.config';
import { Fields, bean, done, refuse } from '../answers';
import { Context, Operation, Operations } from '../operation';
import { fileForm } from '../requests';
import { State } from '../state';

/** Fees are asked for by numbers of 15 signs. */
const numberOf = ({ state }: Context, prefix: string) => state.number(`${prefix}462026`, 9 - prefix.length);

const NATURES = {
  '1100201': 'Grocery', '1100202': 'Clothing', '1100203': 'Medicines', '1100204': 'Restaurant', '1100205': 'Repairs',
  '1100206': 'Office services', '1100207': 'Vegetables and fruit', '1100208': 'Milk and dairy',
  '1100209': 'Meat and fish', '1100210': 'Bakery', '1100211': 'Tea and juice', '1100212': 'Footwear',
  '1100213': 'Jewellery', '1100214': 'Tailoring', '1100215': 'Laundry', '1100216': 'Salon or beauty parlour',
  '1100217': 'Books and stationery', '1100218': 'Mobile phones and electronics', '1100219': 'Electrical goods',
  '1100220': 'Hardware and paint', '1100221': 'Building material', '1100222': 'Furniture', '1100223': 'Kitchenware',
  '1100224': 'Vehicles and spare parts', '1100225': 'Petrol pump', '1100226': 'Printing and photocopies',
  '1100227': 'Photo studio', '1100228': 'Clinic or laboratory', '1100229': 'Coaching class', '1100230': 'Hotel or lodge',
  '1100231': 'Gym or sports', '1100232': 'Bank or finance', '1100233': 'Transport or travel agency',
  '1100234': 'Workshop or small factory', '1100235': 'Other business',
};

/** A licence or an intimation of the municipality that has not been given up. */
function find(state: State, register: string, { ulbCode }: Fields, number: unknown): Fields {
  // The search needs both the municipality and the number. A cancelled registration stays in the
  // register but is refused here, so it can be neither loaded nor changed again.
  const found = state.findIn(ulbCode, register, number, 'No licence has this number');
  return found['isCancelled'] ? refuse('This registration has been cancelled') : found;
}

/**
 * Builds an operation that returns the stored registration. The second argument adds fixed fields
 * beside it, such as the durations that a renewal offers.
 */
function load(register: string, more: Fields = {}): Operation {
  return (request, { state }) => done({ lsGumLicTxnBean: find(state, register, request, request['licRegNo']), ...more });
}

function check(request: Fields): Fields {
  const record = bean(request, 'lsGumLicTxnBean');
  // The refusal names the first field that is missing, in the order of ALWAYS_NEEDED. An empty
  // text counts as missing.
  const missing = ALWAYS_NEEDED.find((field) => !record[field]);
  return missing ? refuse(`The application lacks ${missing}`) : record;
}

function feeOf(category: unknown): number {
  // The fee is the second element of the category's entry. A fee of 0 would pass, because ??
  // refuses just what is missing.
  return LICENCE_FEES[String(category)]?.[1] ?? refuse('This category is not known');
}

/** Numbers of intimations and licences are those under which they are found again. */
function register(kind: string, prefix: string): Operation {
  return (request, context) => {
    const record = check(request);
    // The fee in the form is compared with the one worked out here, as a number, so "500" and 500
    // are equal. Intimations skip this check.
    if (kind === 'licence' && Number(record['fees']) !== feeOf(record['estCategory'])) {
      refuse('The fee is not right');
    }
    // The number has 15 signs whatever the prefix: NSE and 462026 make 9 and leave 6 digits, SI
    // and 462026 make 8 and leave 7.
    const licRegNo = numberOf(context, prefix);
    return done({ ackReceiptNo: fileForm(context, 'shops', kind, licRegNo, {
      ...record, ulbCode: request['ulbCode'], licRegNo, licTxnPk: context.state.number(),
    }) });
  };
}

/** An application about a registration that exists: what it says replaces what was known. */
function change(kind: string, prefix: string, changesOf: (record: Fields) => Fields): Operation {
  // The order matters: the registration must exist, then the keys must agree, and changesOf may
  // still refuse. The stored record is written after that, so a refused application leaves it as
  // it was.
  return (request, context) => {
    const record = check(request);
    const known = find(context.state, kind, request, record['licRegNo']);
    // Both keys are compared as text, since a form may send the number back in either type. The
    // form has to come from a registration that was loaded before.
    if (String(record['licTxnPk']) !== String(known['licTxnPk'])) {
      refuse('This registration has been changed since');
    }
    // The fields that changesOf returns overwrite those of the same name and the others stay. A
    // duplicate returns none, so it is filed without any change.
    Object.assign(known, changesOf(record));
    return done({ ackReceiptNo: file(context, prefix, request) });
  };
}

function file(context: Context, prefix: string, { ulbCode }: Fields): string {
  // The application has its own number and keeps no more than the municipality; the changed values
  // are in the registration.
  return fileForm(context, 'shops', 'shopApplication', numberOf(context, prefix), { ulbCode });
}

/**
 * Sets the mark that find looks for, which closes the registration to later operations.
 */
function cancel(record: Fields): Fields {
  return { ...record, isCancelled: true };
}

function renew({ fees, estCategory, renewDuration, renewValidToDate }: Fields): Fields {
  // The fee is due for each unit of the duration: at a yearly fee of 500, a renewal for 3 must
  // send 1500. Of the whole form, just the new end date is taken over.
  return Number(fees) === feeOf(estCategory) * Number(renewDuration) ? { validToDate: renewValidToDate }
    : refuse('The fee is not right');
}

export const shops: Operations = {
  getNatureOfBusinessMobApp: () => done({ natOfBusMap: NATURES }),
  getNewShopsAndEstRegFees: ({ estCategoryValue }) => done({ fees: String(feeOf(estCategoryValue)) }),
  // Must multiply in the same way as renew, which compares the fee sent with its own product.
  getRenewShopsAndEstRegFeesMobApp: ({ estCategoryValue, renewDuration }) =>
    done({ fees: String(feeOf(estCategoryValue) * Number(renewDuration)) }),

  handleLoadNewModShopsAndEstReg: load('licence'),
  handleLoadCancelShopsAndEstReg: load('licence'),
  handleLoadDuplicateShopsAndEstReg: load('licence'),
  handleLoadRenewShopsAndEstReg: load('licence', { renewDurationMap: { 1: '1', 2: '2', 3: '3' } }),
  handleLoadCancelShopsAndEstInt: load('intimation'),

  saveNewShopsAndEstRegMobApp: register('licence', 'NSE'),
  saveRenewShopsAndEstRegMobApp: change('licence', 'RSE', renew),
  saveDuplicateShopsAndEstRegMobApp: change('licence', 'DSE', () => ({})),
  saveNewModifyShopsAndEstRegMobApp: change('licence', 'MSE', (record) => record),
  saveCancelShopsAndEstRegMobApp: change('licence', 'CSE', cancel),
  saveNewShopsAndEstIntMobApp: register('intimation', 'SI'),
  saveCancelShopsAndEstIntMobApp: change('intimation', 'CSI', cancel),

  // Spreads the finished answer of the licence lookup and adds the defaults of the form. An
  // unknown or cancelled licence is therefore refused by that lookup.
  handleLoadAnnualReturnTxn: (request, context) => done({
    ...load('licence')(request, context),
    lsAnnualReturnTxnBean: { existingRegNo: request['licRegNo'], noOfShifts: '1', workingHours: '8', weeklyHoliday: '1100064' },
  }),

  saveAnnualReturnTxn: (request, context) => {
    const annualReturn = bean(request, 'lsAnnualReturnTxnBean');
    // Called for its refusal alone: a return needs a licence that exists in this municipality and
    // has not been cancelled.
    find(context.state, 'licence', request, annualReturn['existingRegNo']);
    return done({ lsAnnualReturnTxnBean: {
      ackReceiptNo: fileForm(context, 'shops', 'annualReturn', context.state.number('AR'), {
        ...annualReturn, ulbCode: request['ulbCode'],
      }),
    } });
  },
};

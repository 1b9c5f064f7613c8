import { bean, done } from '../answers';
import { Operation, Operations } from '../operation';
import { fileForm } from '../requests';

const NATURES = {
  '1100201': 'Grocery', '1100202': 'Clothing', '1100203': 'Medicines', '1100204': 'Restaurant', '1100205': 'Repairs',
  '1100206': 'Office services',
};

/** Finds a licence or an intimation of the municipality by its number. */
function load(register: string): Operation {
  return (request, { state }) => done({
    lsGumLicTxnBean: state.findIn(request['ulbCode'], register, request['licRegNo'], 'No licence has this number'),
  });
}

function save(register: string, prefix: string): Operation {
  return (request, context) => {
    const licRegNo = context.state.number(prefix);
    return done({ ackReceiptNo: fileForm(context, 'shops', register, licRegNo, {
      ...bean(request, 'lsGumLicTxnBean'), ulbCode: request['ulbCode'], licRegNo, licTxnPk: context.state.number(),
    }) });
  };
}

export const shops: Operations = {
  getNatureOfBusinessMobApp: () => done({ natOfBusMap: NATURES }),

  handleLoadNewModShopsAndEstReg: load('licence'),
  handleLoadCancelShopsAndEstReg: load('licence'),
  handleLoadCancelShopsAndEstInt: load('intimation'),
  saveNewShopsAndEstRegMobApp: save('licence', 'SE'),
  saveNewShopsAndEstIntMobApp: save('intimation', 'SI'),

  handleLoadAnnualReturnTxn: (request, context) => done({
    ...load('licence')(request, context),
    lsAnnualReturnTxnBean: { existingRegNo: request['licRegNo'], noOfShifts: '1', workingHours: '8', weeklyHoliday: '1100064' },
  }),

  saveAnnualReturnTxn: (request, context) => done({ lsAnnualReturnTxnBean: {
    ackReceiptNo: fileForm(context, 'shops', 'annualReturn', context.state.number('AR'), {
      ...bean(request, 'lsAnnualReturnTxnBean'), ulbCode: request['ulbCode'],
    }),
  } }),
};

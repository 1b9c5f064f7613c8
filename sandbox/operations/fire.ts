import { bean, done, matches } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';

export const fire: Operations = {
  saveFneFireNoc: (request, context) => {
    const fireAckNo = context.state.number('FN');
    return done({ fneAckReceiptBean: { fireAckNo: fileForm(context, 'fire', 'fireCertificate', fireAckNo, {
      ...bean(request, 'fireemergencyservicesBean'), fireAckNo, ulbCode: request['ulbCode'],
      owner: context.citizen.userName, cmnApprFlag: '0',
    }) } });
  },

  /** The citizen's own certificates; pages read the list at one of two places. */
  handleGetSearchFireNoc: (request, { state, citizen }) => {
    const typed = bean(request, 'fireemergencyservicesBean');
    const fireemergencyservicesBeanList = [...state.all('fireCertificate').values()].filter((one) =>
      one['owner'] === citizen.userName && String(one['ulbCode']) === String(request['ulbCode'])
      && matches(one, typed, ['fireAckNo', 'ownershipTitle', 'applicantName', 'mobileNumber']));
    return done({ fireemergencyservicesBeanList, fireemergencyservicesCustomBean: { fireemergencyservicesBeanList } });
  },

  saveEmergencyReg: (request, context) => done({ emergencyAckReceiptBean: {
    emergencyAckNo: fileForm(context, 'fire', 'emergency', context.state.number('EM'), {
      ...bean(request, 'emergencyBean'), ulbCode: request['ulbCode'],
    }),
  } }),
};

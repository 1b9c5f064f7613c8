import { Fields, bean, done } from '../answers';
import { Context, Operations } from '../operation';
import { fileForm } from '../requests';

const BEAN = 'licenseRegistrationBean';
const GRADES = [['1300091', 'Engineer'], ['1300092', 'Structural Engineer grade - 1']]
  .map(([columnId, columnName]) => ({ columnId, columnName }));

function licence(request: Fields, { state }: Context): Fields {
  return state.findIn(
    request['ulbCode'], 'professional', bean(request, BEAN)['licenseRegistrationNo'], 'No licence has this number');
}

/** Licences of building professionals, and what belongs to building permissions. */
export const building: Operations = {
  handleLoadLicenseRegistrationRequest: (request, context) => done({
    [BEAN]: licence(request, context), licenseRegistrationCustomBean: { licenseTypeList: GRADES },
  }),

  handleSearchLicenseRegistration: (request, { state }) => {
    const typed = bean(request, BEAN);
    return done({ licenseRegistrationCustomBean: {
      licenseRegistrationBeanList: [...state.all('professional').values()].filter((one) =>
        String(one['ulbCode']) === String(request['ulbCode'])
        && String(one['licenseRegistrationNo']).includes(typed['licenseRegistrationNo'] ?? '')),
    } });
  },

  handleSaveLicenseRegistrationRequest: (request, context) => {
    const licenseRegistrationNo = context.state.number('BL');
    return done({ bpmCommonReceiptBean: {
      applicationNumber: fileForm(context, 'building', 'professional', licenseRegistrationNo, {
        ...bean(request, BEAN), licenseRegistrationNo, ulbCode: request['ulbCode'],
      }),
    } });
  },

  handleLoadLicenseCancellationRequest: (request, context) => done({ [BEAN]: licence(request, context) }),

  handleSaveLicenseCancellation: (request, context) => {
    const found = licence(request, context);
    const { cancellationType, cancellationRemarks, cancellationDate } = bean(request, BEAN);
    Object.assign(found, { cancellationType, cancellationRemarks, cancellationDate });
    return done({ [BEAN]: { licenseRegistrationNo: found['licenseRegistrationNo'] } });
  },

  handleSaveBuildingPlanRequest: (request, context) => done({ buildingPlanBean: {
    applicationNumber: fileForm(context, 'building', 'plan', context.state.number('BP'), {
      ...bean(request, 'buildingPlanBean'), ulbCode: request['ulbCode'],
    }),
  } }),

  updateZELPChecklistNumber: (request, { state }) => {
    const found = state.findIn(request['ulbCode'], 'developmentPermission', request['zelpApplicationId'],
      'No application has this number');
    found[String(request['checkListType'])] = request['checklistId'];
    return done();
  },
};

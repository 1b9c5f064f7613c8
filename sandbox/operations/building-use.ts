import { bean, done } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';

/** Use certificates, reports of progress, and plans of plots. */
export const buildingUse: Operations = {
  handleSaveBuildingPlanRequest: (request, context) => done({ buildingPlanBean: {
    applicationNumber: fileForm(context, 'building', 'plan', context.state.number('BP'), {
      ...bean(request, 'buildingPlanBean'), ulbCode: request['ulbCode'],
    }),
  } }),
};

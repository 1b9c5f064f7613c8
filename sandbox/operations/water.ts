import { bean, done } from '../answers';
import { Operation, Operations } from '../operation';
import { fileForm } from '../requests';

function save(name: string, register: string, prefix: string): Operation {
  return (request, context) => {
    const applicationNumber = context.state.number(prefix, 8);
    fileForm(context, 'water', register, applicationNumber, {
      ...bean(request, name), applicationNumber, ulbCode: request['ulbCode'],
    });
    return done({ [name]: { applicationNumber } });
  };
}

export const water: Operations = {
  handleSavePlumberLicenseRequest: save('plumberLicenseBean', 'plumber', 'PL462026'),
  handleSaveWaterConnectionPortalApp: save('waterConnectionBean', 'connection', 'WD462026'),
};

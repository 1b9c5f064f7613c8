import { bean, done } from '../answers';
import { Operations } from '../operation';
import { fileForm, fileRequest } from '../requests';

export const complaints: Operations = {
  /** Tracking finds the complaint at once, with its pictures. */
  saveCngMobileApp: (request, { state, citizen }) => {
    const sent = bean(request, 'cngComplainAndGrievanceTxnBean');
    const complainNumber = state.number('CMP');
    fileRequest(state, citizen, 'complaint', complainNumber, {
      ulbCode: String(request['ulbCode']),
      complaint: {
        ...sent, category: sent['complainCategoryIdName'], subCategory: sent['complainSubCategoryIdName'],
        ward: sent['wardIdName'],
      },
    });
    return done({ complainNumber });
  },

  /** Requests and complaints about property tax. */
  processPTaxRequest: (request, context) => done({
    wfRefNo: fileForm(context, 'propertyTax', 'propertyTaxRequest', context.state.number('PT'), {
      ...bean(request, 'paramMap'), ulbCode: request['ulbCode'],
    }),
  }),
};

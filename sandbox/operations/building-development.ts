import { done } from '../answers';
import { Operations } from '../operation';

/** Permissions to develop a building or a piece of land. */
export const buildingDevelopment: Operations = {
  /** The reason is the key of one of the app's texts. */
  checkZELPNumberExists: (request, { state }) => {
    state.findIn(request['ulbCode'], 'developmentPermission', request['zelpApplicationId'], 'NO_RECORD');
    return done();
  },

  updateZELPChecklistNumber: (request, { state }) => {
    const found = state.findIn(request['ulbCode'], 'developmentPermission', request['zelpApplicationId'],
      'No application has this number');
    found[String(request['checkListType'])] = request['checklistId'];
    return done();
  },
};

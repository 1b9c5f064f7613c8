/*
 * Reads development permissions, notes checklist ids in them and files new applications. The first
 * three operations find a permission by the municipality's code and the application's id, each
 * with its own text for a failed search. A new application is checked in full before it gets a
 * number and is filed.
 */
import { Fields, bean, done, refuse } from '../answers';
import { developmentLists } from '../known-developments';
import { Operations } from '../operation';
import { fileForm } from '../requests';

/**
 * A box counts as ticked only when its value is the number 1; the text '1' or the value true does
 * not count.
 */
const isOneTicked = (form: Fields, start: string) => Object.entries(form)
  .some(([name, value]) => name.startsWith(start) && name.endsWith('_boolean') && value === 1);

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
    // The checklist's type is itself the name of the field, so each type keeps one id and a later
    // call replaces it.
    found[String(request['checkListType'])] = request['checklistId'];
    return done();
  },

  getAllZELPApplicationData: (request, { state }) => done({
    buildingDevelopmentBean: state.findIn(request['ulbCode'], 'developmentPermission', request['ZELPApplicationId'],
      'No application has this number'),
    buildingDevelopmentCustomBean: developmentLists(request['langId']),
  }),

  handleSaveBuildingDevelopmentMobileAppRequest: (request, context) => {
    const form = bean(request, 'buildingDevelopmentBean');
    if (!form['bdpMinx'] || !isOneTicked(form, 'waterSupply') || !isOneTicked(form, 'drainage')) {
      refuse('The application lacks its place on the map, its water or its drains');
    }
    // Documents and ids belong together by position, so three types with two ids are refused.
    if (form['checkListType']?.length !== form['checklistId']?.length) {
      refuse('The lists of documents don\'t fit their ids');
    }
    fileForm(context, 'building', 'development', context.state.number('BD'), form);
    return done();
  },
};

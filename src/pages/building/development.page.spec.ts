import { DEVELOPMENTS, developmentLists } from '../../../sandbox/known-developments';
import { openPage } from '../../testing/open-form';
import { BuildingDevelopmentPage } from './development.page';

it.each([
  ['ULB', 12, '12'], ['AUTHORITY', 12, '12'], ['AUTHORITY', undefined, '201'],
])('sends an application for "%s" with the code %s under %s', async (applicationFor, ulbCode, sent) => {
  const form = await openPage(BuildingDevelopmentPage, { answers: {
    getAllZELPApplicationData: {
      Result: '1', buildingDevelopmentBean: { ...DEVELOPMENTS['ZELP1'], applicationFor, ulbCode, authorityCode: 1303801 },
      buildingDevelopmentCustomBean: developmentLists('1'),
    },
    handleSaveBuildingDevelopmentMobileAppRequest: { Result: '1' },
  } });
  await form.type('zelpApplicationId', 'ZELP1', form.page.slideGroups[0]);
  Object.assign(form.page, { isComplete: () => true, sendDocuments: async () => true });
  await form.submit();
  const zones = form.requests.find(({ serviceName }) => serviceName === 'handleGetZoneForUlb')!;
  expect([zones['ulbCode'], form.requests.at(-1)!['ulbCode']]).toEqual([applicationFor === 'ULB' ? '12' : '201', sent]);
});

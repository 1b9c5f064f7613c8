/*
 * Checks that the fee request adds up the floors of the ticked blocks, even when a floor spells
 * its block's name differently. Each case loads a permission with two blocks and two floors and
 * ticks the blocks one after the other.
 */
import { PERMISSIONS } from '../../../sandbox/known-permissions';
import { openPage } from '../../testing/open-form';
import { ApplyBuildingUsePermissionPage } from './use-certificate.page';

const FEE = 'handleCalculateBuildingUseScrutinyAmt';

it.each([
  [[1, 2], [1, 2], ['1', '2']],
  [['Mango', 'NEEM'], ['mango ', ' Neem'], ['Mango', 'NEEM']],
  // One that has no name has the floors that no other one claims.
  [['Mango', undefined], ['Mango', 'Neem'], ['Mango', '']],
])('asks for the fee of the blocks %j, whose floors call them %j', async (blocks, claimed, names) => {
  const form = await openPage(ApplyBuildingUsePermissionPage, { answers: {
    [FEE]: { Result: '1', buildingDevelopmentBean: {} },
    handleLoadUseCertificate: { Result: '1', useCertificateBean: {
      ...PERMISSIONS['BPL1'],
      bpmBuildingBlockDtlsBean: blocks.map((buildingBlockName) => ({ buildingBlockName, noOfFloors: '1' })),
      bpmBuildFloorDtlsTxnBean: claimed.map((blockName, i) => ({ blockName, areaOfResidentUnit: [80.5, 120][i] })),
    } },
  } });
  const { page } = form;
  page.generalDetails.patchValue({ rajachithhiNumber: 'BPL1' });
  await page.getPermissionDetails();
  // Counted from zero, this is the slide of the blocks.
  page['frame'].slides.slideTo(5);
  expect([page.isSlideInvalid(), page.building.names]).toEqual([false, names]);
  for (const name of names) {
    page.fee.tick(name, true);
    await form.settle();
  }
  // The floors measure 80.5 and 120. The first tick sends 80.5, the second 80.5 + 120 = 200.5, so
  // there is one request for each tick.
  expect(form.requests.filter(({ serviceName }) => serviceName === FEE).map((one) => one['totalAreaResiScrutinyAmt']))
    .toEqual([80.5, 200.5]);
});

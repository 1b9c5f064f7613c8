import { openPage } from '../../testing/open-form';
import { ApplyBuildingProgressPage } from './progress-entry.page';

it.each([[[], true], [[{ columnId: '46001', columnName: 'East Zone' }], false]])(
  'a place with the zones %j is asked for none: %s', async (zoneList, isComplete) => {
    const { page } = await openPage(ApplyBuildingProgressPage, { answers: { handleGetZoneForUlb: { Result: '1', zoneList } } });
    expect(page.plotDetails.controls['administrativeZone'].valid).toBe(isComplete);
  });

/*
 * These tests open the progress page with canned server replies, keyed by service name, and check
 * what becomes of the zone and the ward. They cover a place without zones, a list of zones that
 * arrives after the permission, and a change of zone and back.
 */
import { Reply } from '../../services/common/http/backend';
import { extractDropDownData } from '../../services/common/services/option-lists';
import { openPage } from '../../testing/open-form';
import { ApplyBuildingProgressPage } from './progress-entry.page';

// The zone is a needed field, so with one zone on offer and none chosen it is invalid; with an
// empty list it has to count as valid, or the citizen could not go on.
it.each([[[], true], [[{ columnId: '46001', columnName: 'East Zone' }], false]])(
  'a place with the zones %j is asked for none: %s', async (zoneList, isComplete) => {
    const form = await openPage(ApplyBuildingProgressPage, { answers: { handleGetZoneForUlb: { Result: '1', zoneList } } });
    const { page } = form;
    // Index 2 is the place of plotDetails in the page's slideGroups.
    page['frame'].slides.slideTo(2);
    await form.settle();
    expect(page.plotDetails.controls['administrativeZone'].valid).toBe(isComplete);
  });

it.each([
  ['without the one', { Result: '1', zoneList: [{ columnId: '46002', columnName: 'West Zone' }] }], ['that fails', undefined],
])('keeps the zone and ward of a permission when a late list comes %s', async (_, zones) => {
  // Holds the resolver of the pending request for zones, so the test decides when the list
  // arrives. It is set only once changePermission has asked for zones.
  let answer!: (reply?: Reply) => void;
  const form = await openPage(ApplyBuildingProgressPage, { answers: { getBuildingProgressEntryForLoad: {
    Result: '1', buildingProgressEntryBean: { administrativeZone: '46001', administrativeWard: '460011' } } } });
  const { page } = form;
  // Replaced before changePermission, which asks for the zones again; an undefined reply is passed
  // on as it is and stands for the failed request.
  page['places'].zones = () => new Promise((found) => (answer = (reply) => found(reply && extractDropDownData(reply, 'zoneList'))));
  page.changePermission();
  await form.type('applicationNumber', 'BPL1', page.generalDetails);
  await page.getPermissionDetails();
  answer(zones);
  await form.settle();
  expect(page.plotDetails.value).toMatchObject({ administrativeZone: '46001', administrativeWard: '460011' });
});

it('brings back the ward of a permission with its zone', async () => {
  const list = (...names: string[]) => names.map((columnId) => ({ columnId, columnName: columnId }));
  const form = await openPage(ApplyBuildingProgressPage, { answers: {
    handleGetZoneForUlb: { Result: '1', zoneList: list('1', '2') },
    // Wards are named after their zone: zone 1 has 11 and 12, zone 2 has 21 and 22. Ward 12 thus
    // fits zone 1 alone, which is why it must go when zone 2 is chosen.
    getWardListByZoneForMobileApp: ({ zone }: Reply) => ({ Result: '1', wardList: list(`${zone}1`, `${zone}2`) }),
    getBuildingProgressEntryForLoad: {
      Result: '1', buildingProgressEntryBean: { administrativeZone: '1', administrativeWard: '12' } },
  } });
  const { generalDetails, plotDetails } = form.page;
  await form.type('applicationNumber', 'BPL1', generalDetails);
  await form.page.getPermissionDetails();
  await form.type('administrativeZone', '2', plotDetails);
  expect(plotDetails.value.administrativeWard).toBe('');
  await form.type('administrativeZone', '1', plotDetails);
  expect(plotDetails.value.administrativeWard).toBe('12');
});

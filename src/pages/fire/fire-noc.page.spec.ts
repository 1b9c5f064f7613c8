import { openPage } from '../../testing/open-form';
import { FireNocPage } from './fire-noc.page';

describe('the application for a fire certificate', () => {
  it.each([['those of its municipality, also when it has none', [], 0], ['the known ones when nobody has asked', undefined, 3]])(
    'offers %s', async (_, fireStationCodeList, count) => {
      const { page } = await openPage(FireNocPage, { params: { fireStationCodeList } });
      expect(page.fireStationCodeList).toHaveLength(count);
    });
});

/*
 * Checks which number a complaint is closed and updated by: the one on its receipt, or the tapped
 * one when the receipt has none. Each case opens the page with a receipt, runs both actions and
 * compares what was sent and what was handed to the next page.
 */
import { Type } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { openPage } from '../../testing/open-form';
import { TrackStatusDetailsPage } from './track-status-details.page';

// Each row gives a title, the receipt, whether it is a dynamic form, and the number expected. The
// tapped number is CMP1 throughout, so CMP7 can only come from the receipt.
it.each([
  ['the number of its receipt', { number: 'CMP7' }, false, 'CMP7'],
  ['the number of its receipt, opened from the tile', { 'Complain Number': 'CMP7' }, true, 'CMP7'],
  ['the tapped number when its receipt has none', { number: null }, false, 'CMP1'],
])('a complaint is closed and updated by %s', async (_, trackSearchDetail, isDynamicForm, expected) => {
  type Page = TrackStatusDetailsPage & { form: FormGroup };
  const { page, requests } = await openPage(TrackStatusDetailsPage as unknown as Type<Page>, {
    params: { citizenWorklistDetails: { result: '1', trackSearchDetail }, isDynamicForm, registrationNumber: 'CMP1' },
    answers: { handleLoadUpdateMobileApp: {}, closeCngMobileApp: {} },
  });
  // Stands in for the navigation, so no other page is opened and the parameters can be read from
  // the call.
  const replace = vi.spyOn(page['navCtrl'], 'replace').mockResolvedValue(true);
  await page.onAction('closeCngMobileApp');
  await page.onAction('handleLoadUpdateMobileApp');
  expect(requests.map(({ registrationNumber }) => registrationNumber)).toEqual([expected, expected]);
  // The first call to `replace` belongs to the update, because closing pops the page instead.
  expect(replace.mock.calls[0][1]).toMatchObject({ complaintDetail: { complainNumber: expected } });
});

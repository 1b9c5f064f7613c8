/*
 * Checks what takePicture gives when its file input is cancelled, depending on whether the app was
 * hidden meanwhile.
 */
import { TestBed } from '@angular/core/testing';
import { Camera } from './camera';
import { Device } from './device';

it.each<[string, boolean, boolean, unknown]>([
  ['never came, where it would have hidden the app', true, false, 'barred'],
  ['was open', true, true, undefined],
  ['never hides the app', false, false, undefined],
])('a choice is cancelled whose camera %s', async (_, hidesForCamera, hides, expected) => {
  TestBed.configureTestingModule({ providers: [{ provide: Device, useValue: { hidesForCamera } }] });
  // Not awaited yet: the call has already added its listener and its input, which the events below
  // need.
  const choice = TestBed.inject(Camera).takePicture();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(hides);
  document.dispatchEvent(new Event('visibilitychange'));
  hidden.mockRestore();
  document.querySelector('input')!.dispatchEvent(new Event('cancel'));
  expect(await choice).toBe(expected);
});

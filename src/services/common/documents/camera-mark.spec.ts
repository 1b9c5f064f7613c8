/*
 * Fakes the clock around performance.timeOrigin, so that the camera seems opened a minute before
 * this run began, and checks when and to whom that is news.
 */
import { TestBed } from '@angular/core/testing';
import { CameraMark } from './camera-mark';

const MINUTE = 60_000;

it.each<[string, boolean, (mark: CameraMark) => unknown, string, number]>([
  ['told to the citizen who was taking a photo', true, () => undefined, '7', 2],
  ['not told to another citizen', false, () => undefined, '8', 2],
  ['not told after a long time', false, () => undefined, '7', 30],
  ['not told when the camera had answered', false, (mark) => mark.remove(), '7', 2],
  ['not told when the citizen went on without a picture', false, () => {
    // The listener for the tap is added by a timer one second after set; without this step nothing
    // would hear the tap.
    vi.advanceTimersByTime(MINUTE);
    dispatchEvent(new Event('pointerdown'));
  }, '7', 2],
  ['not told while the app runs on', false, (mark) => {
    vi.setSystemTime(performance.timeOrigin + MINUTE);
    mark.set('7');
  }, '7', 2],
])('a new start after the camera was opened is %s', (_, isTold, then, citizen, minutes) => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'] });
  localStorage.clear();
  const mark = TestBed.inject(CameraMark);
  vi.setSystemTime(performance.timeOrigin - MINUTE);
  mark.set('7');
  then(mark);
  vi.setSystemTime(performance.timeOrigin + minutes * MINUTE);
  // The second answer is false in each case: a first call that gets past the time check has
  // emptied the mark.
  expect([mark.isNews(citizen), mark.isNews(citizen)]).toEqual([isTold, false]);
  vi.useRealTimers();
});

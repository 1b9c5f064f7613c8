/*
 * Checks with real date inputs when pages hear of a day, with and without a phone that opens it
 * with today. The window listeners of holdDays are not removed, so those of the first test also
 * run in the second; its years don't start with 0, so they stay idle.
 */
import { holdDays } from './hold-days';

it('tells pages of a typed day when its year is whole, and empties one that is left before', () => {
  holdDays(false);
  const day = document.body.appendChild(Object.assign(document.createElement('input'), { type: 'date' }));
  const heard: string[] = [];
  day.addEventListener('change', () => heard.push(day.value));
  const type = (value: string) => {
    day.value = value;
    day.dispatchEvent(new Event('change', { bubbles: true }));
  };
  // Years that start with 0 are stopped on the way down; the last one leaves the field unfinished
  // for the focusout.
  ['0002-06-15', '0020-06-15', '0202-06-15', '2026-06-15', '0202-06-15'].forEach(type);
  expect(heard).toEqual(['2026-06-15']);
  day.dispatchEvent(new Event('focusout', { bubbles: true }));
  expect(heard).toEqual(['2026-06-15', '']);
  day.remove();
});

it('tells pages of a day when it is left, on a phone that opens it with today', () => {
  holdDays(true);
  const day = document.body.appendChild(Object.assign(document.createElement('input'), { type: 'date' }));
  const heard: string[] = [];
  ['input', 'change'].forEach((name) => day.addEventListener(name, () => heard.push(`${name} ${day.value}`)));
  const turnTo = (value: string) => {
    day.value = value;
    ['input', 'change'].forEach((name) => day.dispatchEvent(new Event(name, { bubbles: true })));
  };
  day.focus();
  ['2026-12-25', '2026-06-25', '1990-06-25'].forEach(turnTo);
  expect(heard).toEqual([]);
  day.blur();
  expect(heard).toEqual(['input 1990-06-25', 'change 1990-06-25']);
  day.focus();
  turnTo('1990-06-26');
  // The day still has the focus, so it is the tap elsewhere that tells of it.
  document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  // Takes these two out again, so that the slice below finds new entries only.
  expect(heard.splice(2)).toEqual(['input 1990-06-26', 'change 1990-06-26']);
  day.blur();
  // Nothing was chosen, or the phone has filled it in by itself.
  day.focus();
  day.blur();
  // Without the focus, the day passes at once.
  turnTo('1991-06-25');
  expect(heard.slice(2)).toEqual(['input 1991-06-25', 'change 1991-06-25']);
  day.remove();
});

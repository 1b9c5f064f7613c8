import { holdDays } from './hold-days';

it('tells pages of a typed day when its year is whole, and empties one that is left before', () => {
  holdDays();
  const day = document.body.appendChild(Object.assign(document.createElement('input'), { type: 'date' }));
  const heard: string[] = [];
  day.addEventListener('change', () => heard.push(day.value));
  const type = (value: string) => {
    day.value = value;
    day.dispatchEvent(new Event('change', { bubbles: true }));
  };
  ['0002-06-15', '0020-06-15', '0202-06-15', '2026-06-15', '0202-06-15'].forEach(type);
  expect(heard).toEqual(['2026-06-15']);
  day.dispatchEvent(new Event('focusout', { bubbles: true }));
  expect(heard).toEqual(['2026-06-15', '']);
  day.remove();
});

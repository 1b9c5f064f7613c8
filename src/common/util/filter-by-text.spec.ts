/*
 * Checks that a search ignores case and script of figures: '१९८' becomes 198, which 1985 holds.
 */
import { filterByText } from './filter-by-text';

it.each([
  ['१९८', ['1985']], ['wd४६', ['WD462026']], ['5', ['1985', 'वार्ड ५']], [' ', ['1985', 'WD462026', 'वार्ड ५']],
])('"%s" finds %j', (typed, found) =>
  expect(filterByText(['1985', 'WD462026', 'वार्ड ५'], typed, (one) => one)).toEqual(found));

/*
 * Checks the row builders with small forms written as text: the pattern made from a number range,
 * and the message thrown for a mistake in a line. Each case starts from a new, empty map, so an id
 * used in one can't clash with the same id in another.
 */
import { departmentRows, formRows } from './rows';

/**
 * Wraps the lines in form 1 and section 1, so that a case spells out only its controls.
 */
const rows = (...lines: string[]) => formRows({ controls: ['@ 1 | ulbCode', '# 1 | Tree | पेड़', ...lines].join('\n') }, new Map());

it.each([['1', true], ['07', true], ['20', true], ['0', false], ['21', false], ['2.5', false]])(
  '%s lies between 1 and 20: %s', (number, isFine) => {
    // One cell per language holds the pattern, hence two results below. The group makes ^ and $
    // hold for all alternatives; without it they would bind only to the first and the last.
    const patterns = rows('2 | 1 | trees | tel | Trees | पेड़ | range 1-20').flat()
      .filter((cell) => String(cell).includes('|20')).map((cell) => new RegExp(`^(?:${cell})$`));
    expect(patterns.map((pattern) => pattern.test(number))).toEqual([isFine, isFine]);
  });

describe('a slip in the lines of a form', () => {
  it.each([
    ['3 | 1 | height | tel | Height | ऊँचाई | patern digits', 'There is no note "patern": 3 | 1 | height'],
    ['3 | 1 | height | mobile* | require', 'There is no note "require": 3 | 1 | height'],
    ['3 | 1 | height | tel | Height | ऊँचाई | pattern digit', 'There is no pattern "digit": 3 | 1 | height'],
    ['3 | 1 | height | RADIO | Height | ऊँचाई | radio 1~Tall;2~No', 'LABELS has no Vandarai for "Tall": 3 | 1 | height'],
    ['3 | 1 | height | tel | Height | ऊँचाई | range 20-1', 'The range "20-1" holds no number: 3 | 1 | height'],
    ['3 | 1 | height | mobil*', 'There is no type or shared control "mobil*": 3 | 1 | height'],
    ['3 | 1 | mobile*', 'There is no type or shared control "": 3 | 1 | mobile*'],
    ['3 | 1 | height | tel | Height | pattern digits', 'The control lacks its name in Vandarai: 3 | 1 | height'],
    ['3 | 1 | height | tel | pattern digits', 'The control lacks its name in Vandarai: 3 | 1 | height'],
    ['3 | 1 | ward | ward | parent zne', 'No control of this form has the key "zne": 3 | 1 | ward'],
    ['3 | 1 | height | like 4', 'No control 4 stands above: 3 | 1 | height'],
    ['2 | 1 | height | hidden', 'The id 2 is taken by "Kind": 2 | 1 | height'],
  ])('%s', (line, message) => {
    // Control 2 comes first so that the case that reuses its id has something to clash with.
    expect(() => rows('2 | 1 | kind | text | Kind | किस्म', line)).toThrow(message);
  });

  it('names an event that nothing sends, and an application that is not there', () => {
    // The map of titles is empty and no foundAs is given, so application 4 has no name to fall
    // back on.
    const rest = (more: object) => () => departmentRows({ controls: '', ...more }, new Map());
    expect(rest({ events: '3 | clik | askForPhotograph' })).toThrow('There is no event "clik": 3 | clik');
    expect(rest({ found: '4' })).toThrow('No such application: found | 4');
  });
});

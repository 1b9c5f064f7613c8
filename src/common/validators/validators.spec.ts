/*
 * Runs the form validators on bare controls and calls the text checks directly, with accepted and
 * refused values side by side. No form or component is needed, since each check depends only on
 * the value it is given.
 */
import { FormControl } from '@angular/forms';
import { KelmoraValidators } from './kelmora-validators';
import { checkForCSS, checkForSpecialChrs, getLanguageCode, withPrintedApostrophes } from './text-checks';

describe('validators take or refuse the whole value', () => {
  // '2 Ravi' fails only because `wholeValue` groups the alternatives of a pattern; ungrouped, the
  // second would match the end of the text alone. 'रवि Kumar' fits neither alternative.
  it.each([
    ['validName', 'Ravi Kumar', true],
    ['validName', 'रवि कुमार', true],
    ['validName', '2 Ravi', false],
    ['validName', 'Ravi 2', false],
    ['validName', 'Mohan ', true],
    ['validName', 'रवि Kumar', false],
    ['validMobile', '9000000001', true],
    ['validMobile', '5000000001', false],
    ['validMobile', '90000 00001', false],
    ['validMobile', '', true],
    ['validEmail', 'a.b@c.org', true],
    ['validEmail', 'x@y.com&amountPayable=1', false],
    ['validEmail', 'a@b.museum', false],
    ['validDate', '2026-13-01', false],
    ['validDate', '2026-12-31 23:59:59', true],
    ['wholeYear', '0026-11-20', false],
    ['wholeYear', '2026-11-20', true],
    ['password', 'Citizen@123', true],
    ['password', 'citizen@123', false],
    ['requiredPositiveWholeNumber', '', false],
  ] as const)('%s: "%s" passes: %s', (name, value, passes) => {
    expect(KelmoraValidators[name](new FormControl(value)) === null).toBe(passes);
  });
});

describe('text checks', () => {
  // Figures count towards a script too, so 'घर 2' is a mix while 'घर २' is not.
  it.each([
    ['Plot 12', 1],
    ['घर २', 2],
    ['घर 2', false],
    ['( )', undefined],
  ])('the script of "%s" is %s', (text, code) => expect(getLanguageCode(text)).toBe(code));

  // '1 = 1' passes because the blanks beside the sign keep the two sides from meeting in the same
  // word. 'a=b\n;' passes because assignments are sought line by line.
  it.each([
    ["owner's house", false],
    ['a < b', true],
    ['a < b > c', false],
    ['< >', true],
    ['a=b;', false],
    ['a=b\n;', true],
    ['1=1', false],
    ['1 = 1', true],
    ['EXEC  xp_cmd', false],
    ['say; go', true],
  ])('"%s" may be sent: %s', (text, safe) => expect(checkForCSS(text)).toBe(safe));

  it.each(['<', '=', ' =', 'a', 'u003C'])('checks thousands of "%s" in a moment', (sign) => {
    const start = performance.now();
    checkForCSS(sign.repeat(6000));
    // A pattern that goes wrong takes minutes; a busy machine needs some tenths of a second.
    expect(performance.now() - start).toBeLessThan(2000);
  });

  // Only an apostrophe right behind a letter, or behind a letter with its combining marks, is
  // changed. In the last row one opens the text and the other follows '=', so both stay plain.
  it.each([
    ["St. Xavier's College, Verma's", 'St. Xavier’s College, Verma’s'],
    ["शर्मा'ज", 'शर्मा’ज'],
    ["' OR 1='1", "' OR 1='1"],
  ])('writes the apostrophe of a word in %s as %s', (text, printed) => expect(withPrintedApostrophes(text)).toBe(printed));

  it('takes a hyphen for punctuation, but not a semicolon', () => {
    expect([checkForSpecialChrs('a-b'), checkForSpecialChrs('a; b')]).toEqual([true, false]);
  });
});

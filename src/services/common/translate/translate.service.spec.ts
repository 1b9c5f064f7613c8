/*
 * Holds the two text tables against each other and against the sources of the screens, then tries
 * lookups through the service. The table checks gather offenders into a list and compare it with
 * the few known exceptions, so a failure names the keys. Screens are not rendered: their templates
 * and classes are read from disk as plain text and searched by pattern.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { TestBed } from '@angular/core/testing';
import { APPLICATION_LIST } from '../../../config/common/applicationList.config';
import { LANG_EN_TRANS } from '../../../config/localeconfig/lang-en';
import { LANG_VD_TRANS } from '../../../config/localeconfig/lang-vd';
import { REASONS } from '../../information/citizen-feedback';
import { FIXED_FEES } from '../../know-your-tax/fees';
import { TranslateService } from './translate.service';

/**
 * Sorted, because languages order their words differently: "%1 of %0" and "%0 of %1" both give
 * "%0,%1".
 */
const marks = (text: string) => (text.match(/%\d/g) ?? []).sort().join();

describe('the two text tables', () => {
  const sameInBoth = ['ENGLISH', 'VANDARAI'];
  const latinWords = /\([aAB+]+\)/g;

  it('hold the same keys with the same marks', () => {
    // Arrays compare in order, so a new key has to stand at the same place in both tables.
    expect(Object.keys(LANG_VD_TRANS)).toEqual(Object.keys(LANG_EN_TRANS));
    const differing = Object.keys(LANG_EN_TRANS)
      .filter((key) => marks(LANG_EN_TRANS[key]) !== marks(LANG_VD_TRANS[key]));
    expect(differing).toEqual(['ALLOWED_FILES', 'VALID_NAME']);
  });

  it('leave no text in the other language, but for the names that stay', () => {
    expect(Object.keys(LANG_EN_TRANS).filter((key) => LANG_EN_TRANS[key] === LANG_VD_TRANS[key]).sort())
      .toEqual([...sameInBoth].sort());
    // Latin letters pass only in bracketed runs such as "(AB+)", in line breaks and in "&lt;";
    // these are cut out before the test.
    const latin = Object.entries(LANG_VD_TRANS).filter(([key, text]) => !sameInBoth.includes(key)
      && /[A-Za-z]/.test(text.replace(latinWords, '').replace(/<\/?br?>|&lt;/g, '')));
    expect(latin).toEqual([]);
  });

  it('never show a key', () => {
    const shown = [LANG_EN_TRANS, LANG_VD_TRANS].flatMap((table) => Object.values(table))
      .filter((text) => text.includes('_') && text in LANG_EN_TRANS);
    expect(shown).toEqual([]);
    expect(LANG_VD_TRANS['CHECK_STATUS']).not.toBe(LANG_VD_TRANS['PAYMENT_RECEIPT']);
  });

  it('say in both languages in which script a name or address is typed', () => {
    const paired = Object.keys(LANG_EN_TRANS)
      .filter((key) => key !== 'LANDMARK_ENG' && LANG_EN_TRANS[key].endsWith('(English)'));
    // The fixed count keeps the next check from passing on an empty list.
    expect(paired).toHaveLength(10);
    expect(paired.filter((key) => !LANG_VD_TRANS[key].endsWith('(अंग्रेज़ी)'))).toEqual([]);
  });

  // The folders are relative, so the tests have to start in the project's root.
  const screens = ['src/pages', 'src/components'].flatMap((folder) => readdirSync(folder, { recursive: true })
    .map((file) => `${folder}/${file}`)).filter((file) => /\.(page|component)\.(html|ts)$/.test(file));
  // Each alternative of a pattern fills its own group, so the first filled one is the find. The
  // pattern needs its g flag, or matchAll throws.
  const foundIn = (files: string[], pattern: RegExp) => files.flatMap((file) =>
    [...readFileSync(file, 'utf8').replace(/\/\*[^]*?\*\//g, '').matchAll(pattern)]
      .map(([, ...parts]) => parts.find(Boolean)!));

  it('hold every key that a screen asks for', () => {
    const shownAsTheyAre = ['MYDOCUMENTS'];
    const asked = foundIn(screens, /'([\w.]+)' \| translate|translateKey\('([\w.]+)'/g);
    // Should the pattern stop matching, the check below would pass with next to nothing to look
    // at.
    expect(asked.length).toBeGreaterThan(100);
    const listed = [
      ...APPLICATION_LIST.flatMap((kind) => [kind, ...kind.statusList]).map(({ dropdownValue }) => dropdownValue),
      ...Object.values(REASONS).flatMap(({ reasons }) => reasons.map(({ label }) => label)),
      ...Object.values(FIXED_FEES).flatMap((fees) => fees.map(([what]) => what)),
    ];
    expect([...asked, ...listed].filter((key) => !(key in LANG_EN_TRANS) && !shownAsTheyAre.includes(key))).toEqual([]);
  });

  it('hold all words of the screens, but for a few pages that are English in both languages', () => {
    const english = /gateway|redirect|refund|cm-message|license-bp|\/(request-list|status|test)\.page/;
    // Finds text right before a closing tag with three Latin letters in a row, and plain
    // attributes of two words or more: label="Full name" is found, label="Name" and
    // [label]="title" are not.
    const words = foundIn(screens.filter((file) => !english.test(file)),
      />([^<>{}=;`]*[A-Za-z]{3}[^<>{}=;`]*)<\/| (?:heading|label|aria-label|placeholder)="([^" ]+ [^"]+)"/g);
    expect([...new Set(words)].sort()).toEqual(['Demo', 'English / वंदाराई']);
  });
});

describe('texts by key', () => {
  // "$&" has a meaning in string replacements, yet has to come out as typed. "constructor" comes
  // back unchanged because only the table's own keys count, not inherited ones.
  it.each([
    ['en', 'FIELD_REQUIRED', ['$& City'], '$& City is required'],
    ['en', 'AGE_VALIDATION_MSG', [17, 18], 'Your Age is 17 years, It must be above 18 years'],
    ['en', 'SURRENDER_LIC_VALIDATIN_MSG', [undefined, null], 'Surrender From Date must be between  & .'],
    ['en', 'SERVER SAYS NO', undefined, 'SERVER SAYS NO'],
    ['en', 'constructor', undefined, 'constructor'],
    ['vd', 'Error', undefined, 'ध्यान दें'],
    ['vd', 'Property Tax', undefined, 'संपत्ति कर'],
    ['vd', 'SERVER SAYS NO', undefined, 'SERVER SAYS NO'],
    ['vd', 'FIELD_REQUIRED', 'नाम', 'नाम भरना ज़रूरी है'],
  ])('%s %s with %j', (lang, key, words, text) => {
    const service = TestBed.inject(TranslateService);
    service.use(lang);
    expect(service.instant(key, words)).toBe(text);
  });
});

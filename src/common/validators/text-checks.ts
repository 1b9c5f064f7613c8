import { REGIONAL_SCRIPT } from './patterns';

const LATIN = /[A-Za-z0-9]/;
const REGIONAL = new RegExp(`\\p{Script=${REGIONAL_SCRIPT}}`, 'u');
const SPECIAL = /[!@#$%^&*()<>,./?|[\]{}'~+=_\-:`"]/;

const SQL_LIKE = [
  /#|'|--|%27|%23|u0027|u0023/i,
  /(=|%3D|u003D)[^\n]*(;|%3B|u003B)/i,
  /exec[\s+]+(sp|xp)\w+/i,
];
const MARKUP_LIKE = [
  /(<|u003C)[\s\S]*\S[\s\S]*(>|u003E)/i,
  /(<|u003C).[^()<>.]+(>|u003E)/i,
  /(\s*\w+\s*)=\1/,
];

/** 1 for Latin text, 2 for text in the regional script, false for a mix, nothing when there is neither. */
export function getLanguageCode(value: unknown): 1 | 2 | false | undefined {
  const text = String(value ?? '');
  const latin = LATIN.test(text);
  const regional = REGIONAL.test(text);
  if (latin && regional) {
    return false;
  }
  return latin ? 1 : regional ? 2 : undefined;
}

/** False for texts that read like a piece of SQL. */
export function sqlInjection(value: unknown): boolean {
  const text = String(value ?? '');
  return !SQL_LIKE.some((rule) => rule.test(text));
}

/** False for texts that read like markup or SQL. */
export function checkForCSS(value: unknown): boolean {
  const text = String(value ?? '');
  return !MARKUP_LIKE.some((rule) => rule.test(text)) && sqlInjection(text);
}

/** True when the text holds punctuation. */
export function checkForSpecialChrs(value: unknown): boolean {
  return SPECIAL.test(String(value ?? ''));
}

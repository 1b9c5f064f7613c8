import { REGIONAL_FIGURES, REGIONAL_SCRIPT } from './patterns';

const LATIN = /[A-Za-z0-9]/;
const REGIONAL = new RegExp(`\\p{Script=${REGIONAL_SCRIPT}}`, 'u');
const IN_REGIONAL_FIGURES = new RegExp(`[${REGIONAL_FIGURES}]`, 'g');
const SPECIAL = /[!@#$%^&*()<>,./?|[\]{}'~+=_\-:`"]/;
/** Signs of ordinary writing: addresses, remarks and the numbers that offices give out are full of them. */
const ORDINARY = /[,./\-:()[\]&?!%"+@*_]/g;

const SQL_LIKE = /#|'|--|%27|%23|u0027|u0023|exec[\s+]+(sp|xp)\w+/i;

// The checks below run with every key: each looks at a text once, however often its signs come.

/** What stands between the first sign of one kind and the last of the other. */
function between(text: string, opening: RegExp, closing: RegExp): string | undefined {
  const first = opening.exec(text);
  const start = first ? first.index + first[0].length : text.length;
  const end = [...text.slice(start).matchAll(closing)].pop()?.index;
  return end === undefined ? undefined : text.slice(start, start + end);
}

/** Something in angle brackets, if only two blanks. */
export function hasTag(text: string): boolean {
  const inside = between(text, /<|u003C/i, />|u003E/gi);
  return inside !== undefined && /\S|^.\s/.test(inside);
}

/** "1=1": a word that is said to equal itself. */
function hasTruism(text: string): boolean {
  const sides = text.split('=');
  return sides.slice(1).some((right, i) => {
    const left = /[\w\s]*$/.exec(sides[i])![0];
    for (let length = 1; length <= Math.min(left.length, right.length); length++) {
      const end = left.slice(-length);
      if (right.startsWith(end) && /^\s*\w+\s*$/.test(end)) {
        return true;
      }
    }
    return false;
  });
}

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

/** Phones write an apostrophe with its printed sign by themselves. The plain one ends a text in SQL. */
export function withPrintedApostrophes(text: string): string {
  return text.replace(/(\p{L}\p{M}*)'/gu, '$1’');
}

export function withRegionalFigures(text: string): string {
  return text.replace(/[0-9]/g, (figure) => REGIONAL_FIGURES[Number(figure)]);
}

export function withLatinFigures(text: string): string {
  return text.replace(IN_REGIONAL_FIGURES, (figure) => String(REGIONAL_FIGURES.indexOf(figure)));
}

/** Keyboards type the figures of either script: beside words they are written in the script of the words. */
export function inOneScript(text: string): string {
  const script = getLanguageCode(text.replace(/\p{Nd}/gu, ''));
  return script === 2 ? withRegionalFigures(text) : script === 1 ? withLatinFigures(text) : text;
}

function hasAssignment(text: string): boolean {
  return text.split('\n').some((line) => between(line, /=|%3D|u003D/i, /;|%3B|u003B/gi) !== undefined);
}

/** False for texts that read like a piece of SQL. */
export function sqlInjection(value: unknown): boolean {
  const text = String(value ?? '');
  return !SQL_LIKE.test(text) && !hasAssignment(text);
}

/** False for texts that read like markup or SQL. */
export function checkForCSS(value: unknown): boolean {
  const text = String(value ?? '');
  return !hasTag(text) && !hasTruism(text) && sqlInjection(text);
}

/** True when the text holds punctuation. */
export function checkForSpecialChrs(value: unknown): boolean {
  return SPECIAL.test(String(value ?? ''));
}

/**
 * The signs for which a text may not be sent, as the citizen can look for them. Latin text may hold only those of
 * ordinary writing besides, where that rule holds.
 */
export function refusedSigns(text: string, onlyOrdinary: boolean): string | undefined {
  const other = onlyOrdinary && getLanguageCode(text) === 1 ? SPECIAL.exec(text.replace(ORDINARY, '')) : null;
  return SQL_LIKE.exec(text)?.[0] ?? (hasTag(text) ? '< >' : hasTruism(text) || hasAssignment(text) ? '=' : other?.[0]);
}

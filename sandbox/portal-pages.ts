/*
 * Answers one address in three ways, by the pairs in its query: a closing note, a settled payment
 * with a redirect, or a table with a pay link that repeats the same pairs plus `paid=1`.
 */
import { settle } from './operations/payments';
import { State } from './state';

const CLOSE = '/KELMORA/kelmora.htm?pagedisp=static&mobileAction=close';

/**
 * Numeric references work in text and in quoted attributes alike: `&` becomes `&#38;`.
 */
function escape(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

function page(title: string, body: string): string {
  return `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>${title}</title>
    <meta name="viewport" content="width=device-width"></head>
    <body style="font-family: sans-serif; max-width: 32rem; margin: 1rem auto; padding: 0 1rem">
    <h1>${title}</h1>${body}</body></html>`;
}

/** The payment pages: they show what they were asked to collect, and both ways out lead to the close address. */
export function portalPage(pairs: URLSearchParams, state: State): string | { location: string } {
  if (pairs.get('mobileAction') === 'close') {
    return page('Closing', '<p>You can go back to Tovira.</p>');
  }
  // `settle` is called before the redirect to `CLOSE`, which has no `paid`, so following it does
  // not settle twice.
  if (pairs.has('paid')) {
    settle(Object.fromEntries(pairs), state);
    return { location: CLOSE };
  }
  const rows = [...pairs].map(([name, value]) => `<tr><th align="left">${escape(name)}</th><td>${escape(value)}</td></tr>`);
  return page('Pay online', `<table>${rows.join('')}</table>
    <p><a id="pay" href="?${escape(pairs.toString())}&amp;paid=1">Pay</a></p>
    <p><a id="leave" href="${escape(CLOSE)}">Leave without paying</a></p>`);
}

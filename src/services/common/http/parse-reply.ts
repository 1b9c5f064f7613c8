const LONG = /\d{16}/;
const LONG_VALUE = /[:,[]\s*-?\d{16}/;
const TEXT_OR_LONG_NUMBER = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.]{15,}(?![\d.eE])/g;

/**
 * Reads JSON. A whole number that would be rounded, of a receipt or an account, comes as text, figure by figure. Only
 * a reply that seems to have one is searched: it can be large, and the phone slow.
 */
export function parseReply(json: string): unknown {
  return JSON.parse(LONG.test(json) && LONG_VALUE.test(json) ? json.replace(TEXT_OR_LONG_NUMBER, kept) : json);
}

function kept(found: string): string {
  return /^"|\./.test(found) || Number.isSafeInteger(Number(found)) ? found : `"${found}"`;
}

const ESCAPED: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/**
 * Text for an alert or toast: everything is shown as text, but for the few marks that our own texts use
 * (bold, line break, and a written-out less-than sign).
 */
export function asMarkup(text: unknown): string {
  return String(text ?? '')
    .replace(/[&<>"']/g, (sign) => ESCAPED[sign])
    .replace(/&lt;(\/?b|br\s*\/?)&gt;/g, '<$1>')
    .replace(/&amp;lt;/g, '&lt;');
}

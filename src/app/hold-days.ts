/** The year is still being typed: browsers report "0002-06-15" on the way to 2026. */
function isUnfinished(target: EventTarget | null): target is HTMLInputElement {
  return target instanceof HTMLInputElement && target.type === 'date' && !target.readOnly && target.value.startsWith('0');
}

/**
 * With a keyboard, a day changes with every figure of its year. Pages judge a day when it changes, and may refuse and
 * empty it: so they hear of it when the year is whole. A day that is left unfinished is no day.
 */
export function holdDays(): void {
  addEventListener('change', (event) => {
    if (isUnfinished(event.target)) {
      event.stopPropagation();
    }
  }, { capture: true });
  addEventListener('focusout', ({ target }) => {
    if (isUnfinished(target)) {
      target.value = '';
      ['input', 'change'].forEach((name) => target.dispatchEvent(new Event(name, { bubbles: true })));
    }
  }, { capture: true });
}

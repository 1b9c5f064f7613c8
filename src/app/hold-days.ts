const isDay = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.type === 'date' && !target.readOnly;

/** The year is still being typed: browsers report "0002-06-15" on the way to 2026. */
const isUnfinished = (day: HTMLInputElement) => day.value.startsWith('0');

/**
 * With a keyboard, a day changes with every figure of its year. Pages judge a day when it changes, and may refuse and
 * empty it: so they hear of it when the year is whole. A day that is left unfinished is no day.
 *
 * `opensWithToday`: a day changes as soon as it opens, before anybody has chosen one. There, pages hear of it when it
 * is left.
 */
export function holdDays(opensWithToday: boolean): void {
  /** The open day, of which pages have yet to hear. */
  let held: HTMLInputElement | undefined;
  let isTelling = false;
  const tell = (day: HTMLInputElement) => {
    held = undefined;
    isTelling = true;
    ['input', 'change'].forEach((name) => day.dispatchEvent(new Event(name, { bubbles: true })));
    isTelling = false;
  };
  ['input', 'change'].forEach((name) => addEventListener(name, (event) => {
    const { target } = event;
    const isOpen = opensWithToday && !isTelling && isDay(target) && target === document.activeElement;
    if (isOpen) {
      held = target;
    }
    if (isOpen || (name === 'change' && isDay(target) && isUnfinished(target))) {
      event.stopPropagation();
    }
  }, { capture: true }));
  addEventListener('focusout', ({ target }) => {
    if (isDay(target) && (isUnfinished(target) || target === held)) {
      target.value = isUnfinished(target) ? '' : target.value;
      tell(target);
    }
  }, { capture: true });
  // There, a tap on a button need not take the focus from the day.
  addEventListener('pointerdown', ({ target }) => held && held !== target && tell(held), { capture: true });
}

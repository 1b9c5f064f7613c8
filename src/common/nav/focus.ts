import { openOverlays } from '../overlays/open-overlays';

const CONTROLS = 'input, select, textarea, .field-choice, button:not(.remove)';

/**
 * Puts the focus on a heading, a row, a slide or a control. What is no control takes it only now: keys don't stop there
 * on their way.
 */
export function focusOn(element: HTMLElement): void {
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    const leave = () => {
      // Another window has the focus for a while.
      if (document.activeElement !== element) {
        element.removeAttribute('tabindex');
        element.removeEventListener('blur', leave);
      }
    };
    element.addEventListener('blur', leave);
  }
  element.focus({ preventScroll: true });
}

/** A question or a loader has the focus to itself, and what it leaves is drawn after it. Another may follow at once. */
export function whenFree(run: () => void): void {
  void openOverlays.none().then(() => setTimeout(() => (openOverlays.size ? whenFree(run) : run())));
}

/** Shows a field that has to be looked at again. Its control has the focus as soon as nothing covers the page. */
export function leadTo(field: HTMLElement | undefined): void {
  const show = () => field?.scrollIntoView({ block: 'center' });
  show();
  whenFree(() => {
    const controls = [...field?.querySelectorAll<HTMLElement>(CONTROLS) ?? []];
    const next = controls.find((one) => !one.matches(':disabled')) ?? field;
    if (next) {
      focusOn(next);
      show();
    }
  });
}

/** Leads from the button that has searched to what was found, once it is drawn. */
export function leadToFound(page: HTMLElement, found: string): void {
  whenFree(() => {
    const result = page.querySelector<HTMLElement>(found);
    if (result) {
      focusOn(result);
      result.scrollIntoView();
    }
  });
}

/** Adds a row to the list that stands in `host`. The focus goes there, unless no row has come. */
export async function goOnInNewRow(host: HTMLElement, add: () => unknown): Promise<void> {
  const rows = () => host.querySelectorAll<HTMLElement>('fieldset[data-field]');
  const before = rows().length;
  await add();
  setTimeout(() => {
    const newest = [...rows()].pop();
    if (newest && rows().length > before) {
      focusOn(newest);
      newest.scrollIntoView({ block: 'nearest' });
    }
  });
}

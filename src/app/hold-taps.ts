import { BaseComponent } from '../common/overlays/base.component';

/** In milliseconds. Who taps twice on purpose, like on "back" to go back two pages, takes longer. */
const DOUBLE_TAP_TAKES = 250;
const OVERLAYS = 'ion-alert, ion-loading, ion-action-sheet, ion-toast';

/** Behind an open list of choices, alerts wait unseen. */
const isPageFree = () => !BaseComponent.alertShown || !!document.querySelector('.alert-hide');

/**
 * A question or a loader covers the page only when it has come, and on an old phone that takes a while. A tap before
 * does nothing: it would open or send something under a request that is already on its way.
 *
 * What counts is the moment when the finger goes down: the same tap makes a field lose the focus, which may ask the
 * server about it, and must still reach the button that it was meant for.
 *
 * Keys and screen readers have no finger. There it counts when the focus came to the button, for one press.
 *
 * Where the first half of a double tap has opened another page, the second half does nothing there.
 */
export function holdTaps(): void {
  const { classList } = document.documentElement;
  let lastTap: { page: Element | null; at: number } | undefined;
  addEventListener('pointerdown', () => classList.toggle('tapped', isPageFree()), { capture: true });
  addEventListener('pointercancel', () => classList.remove('tapped'), { capture: true });
  let reached: EventTarget | null = null;
  addEventListener('blur', ({ relatedTarget }) => (reached = isPageFree() ? relatedTarget : null), { capture: true });
  addEventListener('click', (event) => {
    const isReached = !!reached && reached === event.target;
    reached = null;
    const isOnOverlay = event.target instanceof Element && !!event.target.closest(OVERLAYS);
    const isByKey = event.detail === 0;
    const page = event.target instanceof Element ? event.target.closest('.ion-page') : null;
    const isLateHalf = event.detail > 1 && !!lastTap && page !== lastTap.page
      && event.timeStamp - lastTap.at < DOUBLE_TAP_TAKES;
    lastTap = { page, at: event.timeStamp };
    // What the app clicks by itself goes through.
    const isFree = !event.isTrusted || (!isLateHalf && (isPageFree() || isReached || (classList.contains('tapped') && !isByKey)));
    if (!isOnOverlay && !isFree) {
      event.preventDefault();
      event.stopPropagation();
    }
    // A tap on a label clicks its field too.
    setTimeout(() => classList.remove('tapped'));
  }, { capture: true });
}

import { BaseComponent } from '../common/overlays/base.component';

const OVERLAYS = 'ion-alert, ion-loading, ion-action-sheet, ion-toast';

/**
 * A question or a loader covers the page only when it has come, and on an old phone that takes a while. A tap before
 * does nothing: it would open or send something under a request that is already on its way.
 */
export function holdTaps(): void {
  addEventListener('click', (event) => {
    const isOnOverlay = event.target instanceof Element && !!event.target.closest(OVERLAYS);
    // Behind an open list of choices, alerts wait unseen; and what the app clicks by itself goes through.
    const isFree = !BaseComponent.alertShown || !!document.querySelector('.alert-hide') || !event.isTrusted;
    if (!isOnOverlay && !isFree) {
      event.preventDefault();
      event.stopPropagation();
    }
  }, { capture: true });
}

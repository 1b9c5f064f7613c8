import { NgZone } from '@angular/core';
import { focusOn } from '../common/nav/focus';
import { isShown } from '../common/nav/shown';
import { openOverlays } from '../common/overlays/open-overlays';

/** Where the citizen can go on when what had the focus has gone. Text fields would open the phone's keyboard. */
const GOES_ON = 'fieldset, button, a[href], select, input:is([type=checkbox], [type=radio]), h2, h3';
const TYPED_IN = 'textarea, input:not([type=checkbox], [type=radio])';
const OVERLAYS = 'ion-alert, ion-loading, ion-action-sheet, ion-toast';

/** What had the focus, and what stood around it from the inside out, each with its place there. */
interface Place {
  element: HTMLElement;
  around: { parent: Element; position: number }[];
}

/**
 * Whoever hears the app instead of seeing it is where the focus is. A page opens at its heading, and one that shows
 * again where it was left; what takes the place of something that has gone takes the focus too.
 */
export function keepFocus(zone: NgZone): void {
  const left = new WeakMap<Element, Place>();
  let last: Place | undefined;

  const goOn = (page: HTMLElement) => {
    const place = left.get(page);
    focusOn((place && nextTo(place, page)) ?? headingOf(page) ?? page);
  };
  const lookAfter = () => {
    if (last && document.activeElement === document.body && !openOverlays.size && !isSeen(last.element)) {
      const pages = [...document.querySelectorAll<HTMLElement>('.ion-page')].filter(isSeen);
      goOn(pages.at(-1) ?? document.body);
    }
  };
  const enter = ({ target }: Event) => {
    const [page, active] = [target as HTMLElement, document.activeElement!];
    const around = active.closest('.ion-page');
    // A tab keeps the focus when its page comes; a page of tabs hands it on to the first one.
    const isAround = around !== active && !!around?.contains(page);
    const isElsewhere = !page.contains(active) && !isAround && !active.closest(OVERLAYS);
    // Before the first key or tap, it is the browser that speaks; a question or a loader gives the focus back later.
    if (last && isElsewhere && !openOverlays.size) {
      goOn(page);
    }
  };
  const remember = ({ target }: Event) => {
    last = placeOf(target as HTMLElement);
    last.around.forEach(({ parent }) => parent.matches('.ion-page') && left.set(parent, last!));
  };

  zone.runOutsideAngular(() => {
    addEventListener('focusin', remember);
    addEventListener('focusout', () => setTimeout(lookAfter));
    addEventListener('ionViewDidEnter', enter, { capture: true });
    zone.onStable.subscribe(() => document.activeElement === document.body && setTimeout(lookAfter));
  });
}

const isSeen = (element: HTMLElement) => isShown(element) && element.getClientRects().length > 0
  && getComputedStyle(element).visibility === 'visible';

function placeOf(element: HTMLElement): Place {
  const around: Place['around'] = [];
  for (let one: Element = element; one.parentElement; one = one.parentElement) {
    around.push({ parent: one.parentElement, position: [...one.parentElement.children].indexOf(one) });
  }
  return { element, around };
}

/** The same control, else what stands in its place, else what stands nearest. */
function nextTo({ element, around }: Place, page: HTMLElement): HTMLElement | undefined {
  if (isSeen(element) && !element.matches(':disabled')) {
    const opensKeyboard = element.matches(TYPED_IN) && matchMedia('(pointer: coarse)').matches;
    return opensKeyboard ? element.closest<HTMLElement>('app-field') ?? undefined : element;
  }
  const left = around.filter(({ parent }) => page.contains(parent) && isSeen(parent as HTMLElement));
  for (const { parent, position } of left) {
    const children = [...parent.children];
    const found = [...children.slice(position), ...children.slice(0, position).reverse()]
      .flatMap((child) => (child.matches(GOES_ON) ? [child] : [...child.querySelectorAll(GOES_ON)]) as HTMLElement[])
      .find((one) => isSeen(one) && !one.matches(':disabled'));
    if (found) {
      return found;
    }
  }
  return undefined;
}

function headingOf(page: HTMLElement): HTMLElement | undefined {
  return [...page.querySelectorAll<HTMLElement>('h1')].find(isSeen);
}

const REACHED_BY_KEYS = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** A page of nothing but text takes the focus itself, so that keys can move it. */
export async function letKeysScroll(page: HTMLElement): Promise<void> {
  const contents = [...page.querySelectorAll('ion-content')].filter((one) => !one.querySelector(REACHED_BY_KEYS));
  for (const content of contents) {
    const scroller = await content.getScrollElement();
    scroller.tabIndex = 0;
    // What the page had asked for may have brought some.
    scroller.addEventListener('focus', () => {
      const first = content.querySelector<HTMLElement>(REACHED_BY_KEYS);
      // A tap on a text leads nowhere.
      if (first && scroller.matches(':focus-visible')) {
        scroller.removeAttribute('tabindex');
        first.focus();
      }
    });
  }
}

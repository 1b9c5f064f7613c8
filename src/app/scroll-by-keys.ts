const REACHED_BY_KEYS = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** A page of nothing but text takes the focus itself, so that keys can move it. */
export async function letKeysScroll(page: HTMLElement): Promise<void> {
  const contents = [...page.querySelectorAll('ion-content')].filter((one) => !one.querySelector(REACHED_BY_KEYS));
  for (const content of contents) {
    (await content.getScrollElement()).tabIndex = 0;
  }
}

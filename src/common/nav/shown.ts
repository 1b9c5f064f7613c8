/** Whether an element can be seen: it is there, no other page covers its own, and its tab is the open one. */
export function isShown(element: HTMLElement): boolean {
  return element.isConnected && !element.closest('.ion-page-hidden, .tab-hidden');
}

/** Whether another page is sliding in over the one that holds the element. */
export function isBeingCovered(element: HTMLElement): boolean {
  const page = element.closest('.ion-page');
  return !!page?.nextElementSibling?.matches('.ion-page') || (!!page?.parentElement && isBeingCovered(page.parentElement));
}

/** Waits while other pages cover the element: true when it can be seen again, false when it has gone for good. */
export async function showsAgain(element: HTMLElement): Promise<boolean> {
  while (element.isConnected && !isShown(element)) {
    await nextMove();
  }
  return element.isConnected;
}

function nextMove(): Promise<void> {
  const moves = ['ionViewDidEnter', 'ionViewWillUnload'];
  return new Promise((moved) => {
    const heard = () => {
      moves.forEach((move) => removeEventListener(move, heard, { capture: true }));
      // What the move brings with it happens right after it.
      setTimeout(moved);
    };
    moves.forEach((move) => addEventListener(move, heard, { capture: true }));
  });
}

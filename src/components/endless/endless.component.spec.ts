/*
 * Drives the list foot inside a small host component, with a stubbed observer that lets the test
 * decide when the foot comes into view. Each round calls `comeIntoView` and then `settle`, which
 * hands the new row count back to the foot.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Endless } from './endless.component';

@Component({ imports: [Endless], template: '<app-endless [loaded]="rows" [more]="more"></app-endless>' })
class List {
  rows = 10;
  /**
   * When false, `more` settles without new rows, so `loaded` stays the same and the button
   * remains.
   */
  works = true;
  readonly more = async () => {
    this.rows += this.works ? 10 : 0;
  };
}

it('asks at the end of the list, and again when the citizen taps after a failure', async () => {
  let comeIntoView: () => void = () => undefined;
  // Has to be in place before `createComponent`, as the foot builds its observer while it is
  // constructed.
  vi.stubGlobal('IntersectionObserver', class {
    constructor(seen: (entries: unknown[]) => void) {
      comeIntoView = () => seen([{ isIntersecting: true }]);
    }
    readonly observe = vi.fn();
    readonly disconnect = vi.fn();
  });
  const list = TestBed.createComponent(List);
  const settle = async () => {
    await new Promise((done) => setTimeout(done));
    list.changeDetectorRef.markForCheck();
    list.detectChanges();
  };
  const button = () => (list.nativeElement as HTMLElement).querySelector('button');
  list.detectChanges();
  comeIntoView();
  await settle();
  expect([list.componentInstance.rows, button()]).toEqual([20, null]);
  list.componentInstance.works = false;
  comeIntoView();
  await settle();
  comeIntoView();
  await settle();
  expect(list.componentInstance.rows).toBe(20);
  list.componentInstance.works = true;
  button()!.click();
  await settle();
  expect([list.componentInstance.rows, button()]).toEqual([30, null]);
  // Nobody scrolls through forty parts: the rest comes when it is wanted.
  for (let part = 0; part < 9; part++) {
    comeIntoView();
    await settle();
  }
  // The tap counted as part one, so four more load by themselves: 30 + 4 * 10 = 70. The other five
  // rounds are ignored.
  expect([list.componentInstance.rows, button()]).toEqual([70, expect.anything()]);
  vi.unstubAllGlobals();
});

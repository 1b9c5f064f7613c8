/*
 * Checks PageStack against a plain object in place of IonNav. First it looks at which pages go
 * when one closes itself, then at which of two pages that share a stack may open another.
 */
import type { IonNav } from '@ionic/angular/ion-nav';
import { PageFetching } from './page-fetching';
import { PageRegistry, PageStack } from './page-stack';

it.each([
  ['the page on top', 2, ['home', 'menu']],
  ['a page, with the list that was opened over it', 1, ['home']],
  ['the page on top, for one that has gone already', 3, ['home', 'menu']],
])('closes %s', async (_, own, left) => {
  const pages = ['home', 'menu', 'form'].map((id) => Object.assign(document.createElement('div'), { id }));
  const nav = {
    canGoBack: async () => true, getByIndex: async (i: number) => pages[i] && { element: pages[i] },
    pop: async () => !!pages.pop(), popTo: async (i: number) => !!pages.splice(i + 1),
  } as unknown as IonNav;
  // The third case asks for index 3 of three pages and gets an element that stands on none of
  // them, so close falls back to a plain pop.
  const element = pages[own] ?? document.createElement('div');
  const stack = new PageStack(nav, {} as PageRegistry, new PageFetching(), element);
  expect(await stack.close()).toBe(true);
  expect(pages.map(({ id }) => id)).toEqual(left);
});

it('lets a page that is covered neither open another nor hold up the one that shows', async () => {
  const [covered, top] = [document.createElement('div'), document.createElement('div')];
  covered.className = 'ion-page-hidden';
  document.body.append(covered, top);
  const opened: unknown[] = [];
  const nav = { push: async (page: unknown) => opened.push(page) } as unknown as IonNav;
  const registry = { load: async (name: string) => ({ name }) } as unknown as PageRegistry;
  const stackOf = (element: HTMLElement) => new PageStack(nav, registry, new PageFetching(), element);
  // Not awaited yet: the covered page asks while this one is still being fetched, and must not
  // take the place of its request.
  const asked = stackOf(top).push('ChangePasswordPage');
  await stackOf(covered).push('LoginPage');
  await asked;
  expect(opened).toEqual([{ name: 'ChangePasswordPage' }]);
});

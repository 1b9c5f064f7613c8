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
  const element = pages[own] ?? document.createElement('div');
  const stack = new PageStack(nav, {} as PageRegistry, new PageFetching(), element);
  expect(await stack.close()).toBe(true);
  expect(pages.map(({ id }) => id)).toEqual(left);
});

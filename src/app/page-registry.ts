import { Type } from '@angular/core';
import { PageRegistry } from '../common/nav/page-stack';

export interface PageEntry {
  /** The page's class name. */
  name: string;
  /** The end of the address that opens the page: http://localhost:8100/#/emergencycall.component */
  segment: string;
  load: () => Promise<Type<unknown>>;
  /** Rows of the local database may name this page. */
  byMetadata?: true;
}

/** Every page of the app, loaded on demand. One line a page, by department. */
export const PAGES: PageEntry[] = [
  // shell and account
  { name: 'SplashscreenPage', segment: 'splashscreen.component',
    load: () => import('../pages/splash/splashscreen.page').then((m) => m.SplashscreenPage) },

  // shared by departments
  { name: 'SearchDropDown', segment: 'searchdropdown.component',
    load: () => import('../pages/common/search-dropdown/search-dropdown.page').then((m) => m.SearchDropDown) },
];

const byName = new Map(PAGES.map((page) => [page.name, page]));

export const pageRegistry: PageRegistry = {
  load: async (name) => byName.get(name)?.load(),
  loadForMetadata: async (name) => (byName.get(name)?.byMetadata ? byName.get(name)!.load() : undefined),
};

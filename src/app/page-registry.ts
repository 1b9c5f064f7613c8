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
  { name: 'RegistrationPage', segment: 'registration.component',
    load: () => import('../pages/registration/registration.page').then((m) => m.RegistrationPage) },
  { name: 'ForgetPasswordPage', segment: 'forgetpassword.component',
    load: () => import('../pages/password/forget-password.page').then((m) => m.ForgetPasswordPage) },
  { name: 'ChangePasswordPage', segment: 'changepassword.component',
    load: () => import('../pages/password/change-password.page').then((m) => m.ChangePasswordPage) },
  { name: 'ProfilePage', segment: 'profile.component',
    load: () => import('../pages/profile/profile.page').then((m) => m.ProfilePage) },
  { name: 'ChangeUlbPage', segment: 'changeulb.component',
    load: () => import('../pages/changeulb/changeulb.page').then((m) => m.ChangeUlbPage) },

  // shared by departments
  { name: 'SearchDropDown', segment: 'searchdropdown.component',
    load: () => import('../pages/common/search-dropdown/search-dropdown.page').then((m) => m.SearchDropDown) },
];

const byName = new Map(PAGES.map((page) => [page.name, page]));

export const pageRegistry: PageRegistry = {
  load: async (name) => byName.get(name)?.load(),
  loadForMetadata: async (name) => (byName.get(name)?.byMetadata ? byName.get(name)!.load() : undefined),
};

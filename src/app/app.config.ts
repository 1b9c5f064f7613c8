/*
 * Sets up the providers with which the app starts: change detection, Ionic, the service worker and
 * the pages that can be opened by name.
 */
import { ApplicationConfig, inject, isDevMode, provideZoneChangeDetection } from '@angular/core';
import { provideServiceWorker } from '@angular/service-worker';
import { PAGE_REGISTRY } from '../common/nav/page-stack';
import { Keeping } from '../platform/keeping';
import { provideIonic } from './ionic';
import { pageRegistry } from './page-registry';

/**
 * Read once at load: a preference changed later counts from the next start.
 */
const wantsLessMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;

export const appConfig: ApplicationConfig = {
  providers: [
    provideZoneChangeDetection({ eventCoalescing: true }),
    // Every text of an overlay goes through asMarkup, which lets only our own marks through.
    provideIonic({ mode: 'md', innerHTMLTemplatesEnabled: true, animated: !wantsLessMotion }),
    provideServiceWorker('ngsw-worker.js', {
      enabled: !isDevMode(),
      // Angular registers the worker when what this returns first emits.
      registrationStrategy: () => inject(Keeping).wanted,
    }),
    { provide: PAGE_REGISTRY, useValue: pageRegistry },
  ],
};

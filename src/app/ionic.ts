import { EnvironmentProviders, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';
import { initialize } from '@ionic/core/components';
import { PageDelegate } from './page-delegate';

/**
 * What Ionic's own provider does, without the parts for a router, modal pages and popovers: the app has none of them,
 * and every citizen would load them before the first screen. For the same reason, files that the start needs import
 * from '@ionic/angular/ion-...': the package's root brings every component that any page uses.
 */
export function provideIonic(config: Record<string, unknown>): EnvironmentProviders {
  return makeEnvironmentProviders([
    { provide: AngularDelegate, useClass: PageDelegate },
    { provide: ConfigToken, useValue: config },
    provideAppInitializer(() => {
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}

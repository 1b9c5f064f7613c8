import { Component, inject } from '@angular/core';
import { IonApp, IonNav } from '@ionic/angular';
import { NETWORK } from '../config/common/common.config';
import { BackButton } from '../platform/back';
import { SplashscreenPage } from '../pages/splash/splashscreen.page';

/** The shell: owns the root stack, with the splash page at its bottom. */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonNav],
  template: '<ion-app><ion-nav [root]="rootPage"></ion-nav></ion-app>',
})
export class MyApp {
  readonly rootPage = SplashscreenPage;
  readonly backButton = inject(BackButton);

  constructor() {
    NETWORK.isNetworkAvailable = navigator.onLine;
  }
}

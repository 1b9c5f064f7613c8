import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';

@Component({
  selector: 'app-splashscreen',
  imports: [IonContent],
  template: '<ion-content><button type="button" (click)="login()">Tovira</button></ion-content>',
})
export class SplashscreenPage {
  private readonly navCtrl = injectPageStack();

  login(): void {
    void this.navCtrl.push('LoginPage');
  }
}

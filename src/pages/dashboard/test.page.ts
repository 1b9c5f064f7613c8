import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';

/** A demonstration of the payment gateway's button; no control leads here. */
@Component({
  selector: 'page-test',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="page">
        <h1>Payment gateway demonstration</h1>
        <button type="button" class="button">Payment gateway</button>
      </div>
    </ion-content>
  `,
})
export class TestPage {}

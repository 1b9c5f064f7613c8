/*
 * Entering the page and pressing the button run the same method, which opens a window and then
 * ties the table of reports to it. Each row pairs an event's name with the text of its alert, so a
 * further event needs only a further row.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { GATEWAY_TEST_URL, URL_TARGET_BLANK } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { BrowserEvent, InAppBrowser } from '../../platform/in-app-browser';

const REPORTS: [event: BrowserEvent, text: (url: string) => string][] = [
  ['loadstart', (url) => `start: ${url}`],
  ['loadstop', (url) => `stop: ${url}`],
  ['loaderror', (url) => `error: ${url}`],
  ['exit', () => 'exit'],
];

/** For developers: opens a gateway's test page and tells every event of its window. */
@Component({
  selector: 'page-paymentredirect',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="page">
        <h1 class="section-title">please wait we are redirecting to the payment page....</h1>
        <button type="button" class="button" (click)="openInAppBrowser()">Open In App Browser</button>
      </div>
    </ion-content>
  `,
})
export class PaymentRedirectPage implements OnInit {
  private readonly browser = inject(InAppBrowser);

  ngOnInit(): void {
    LogUtil.log('>> :: Payment Initilised :: <<');
    alert('>> :: Payment Initilised :: <<');
  }

  /**
   * Ionic calls this whenever the page becomes the active one, so coming back to it opens the
   * window again, while ngOnInit runs once for each instance.
   */
  ionViewDidEnter(): void {
    this.openInAppBrowser();
  }

  openInAppBrowser(): void {
    const page = this.browser.open(GATEWAY_TEST_URL, URL_TARGET_BLANK, (open) => open());
    REPORTS.forEach(([event, text]) => page.on(event, (url) => alert(text(url))));
  }
}

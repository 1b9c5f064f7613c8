import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';

/** Kept free for a list of requests by department. */
@Component({
  selector: 'page-requestlist',
  imports: [IonContent, PageHeader],
  template: '<app-page-header heading="Request List"></app-page-header><ion-content></ion-content>',
})
export class RequestListPage {}

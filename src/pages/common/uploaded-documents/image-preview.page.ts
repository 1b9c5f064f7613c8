/*
 * Turns the bytes given by the opener into a data address once, at the start, and shows it as an
 * image. The bytes must therefore be set before ngOnInit; bytes that arrive later change nothing
 * in the picture. Without bytes both the heading and the page body stay empty.
 */
import { Component, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../../common/nav/page-stack';
import { BaseComponent } from '../../../common/overlays/base.component';
import { PageHeader } from '../../../components/header/page-header.component';
import { pictureAddress } from './picture-address';

/** One picture from its bytes. */
@Component({
  selector: 'page-imagepreview',
  imports: [IonContent, PageHeader],
  template: `
    <app-page-header [heading]="byteArray ? fileName : ''"></app-page-header>
    <ion-content>
      @if (base64String) {
        <img [src]="base64String" [alt]="fileName">
      }
    </ion-content>
  `,
  styles: 'img { display: block; width: 100% }',
})
export class ImagePreviewPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  byteArray?: number[];
  fileName = '';
  base64String = '';

  ngOnInit(): void {
    if (this.byteArray) {
      this.base64String = pictureAddress(this.byteArray);
    }
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }
}

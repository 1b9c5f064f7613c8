import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';
import { SERVICES, ServiceRow } from './services.data';

/** Tells a visitor what the app offers after a login. */
@Component({
  selector: 'app-available-services',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'AVAILABLE_SERVICES' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <div class="languages" role="group" aria-label="English / वंदाराई">
          <button type="button" [attr.aria-pressed]="langId === '1'" (click)="onChangeLangId('1')">
            {{ 'ENGLISH' | translate }}</button>
          <button type="button" lang="hi" [attr.aria-pressed]="langId === '2'" (click)="onChangeLangId('2')">
            {{ 'VANDARAI' | translate }}</button>
        </div>
        @for (service of serviceList; track service) {
          <section class="card" [attr.lang]="langId === '2' ? 'hi' : 'en'">
            <h2><button type="button" (click)="service.IS_OPEN = !service.IS_OPEN" [attr.aria-expanded]="service.IS_OPEN">
              {{ service.MODULE_NAME }}<span aria-hidden="true">{{ service.IS_OPEN ? '−' : '+' }}</span>
            </button></h2>
            @if (service.IS_OPEN) {
              <p>{{ service.DESCRIPTION }}</p>
            }
          </section>
        }
      </div>
    </ion-content>
  `,
  styles: `
    .languages { display: flex; margin-bottom: 16px; border: 1px solid var(--app-deep-blue); border-radius: 8px; overflow: hidden }
    .languages button { flex: 1; min-height: 44px; border: 0; background: none; color: var(--app-deep-blue); font: inherit; font-weight: 600 }
    .languages [aria-pressed=true] { background: var(--app-deep-blue); color: #fff }
    .card { padding: 0 }
    h2 { margin: 0 }
    h2 button { display: flex; justify-content: space-between; gap: 12px; width: 100%; min-height: 56px; padding: 12px 16px;
      align-items: center; border: 0; background: none; text-align: start; color: var(--app-ink); font: inherit;
      font-size: 1rem; font-weight: 600 }
    h2 span { font-size: 1.5rem; color: var(--app-deep-blue); line-height: 1 }
    p { margin: 0; padding: 0 16px 16px; line-height: 1.5 }
  `,
})
export class AvailableServicesPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  /** Starts in the language of the screen. */
  langId = inject(TranslateService).currentLang === 'vd' ? '2' : '1';
  serviceList: ServiceRow[] = [];

  ngOnInit(): void {
    this.onChangeLangId(this.langId);
    void this.common.tell('NEED_LOGIN', 'INFO');
  }

  onChangeLangId(langId: string): void {
    this.langId = langId;
    this.serviceList = SERVICES.find((one) => one.LANG_ID === langId)!.AVAILABLE_SERVICE;
  }
}

/*
 * Turns a list of cards into a full menu screen and opens the page behind a tapped one. A card
 * either carries its parameters ready-made or fetches them at the tap, and that fetch can also
 * call the opening off. The push goes through the page stack, and its outcome is handed to the
 * common service.
 */
import { Component, Input, OnInit, ViewChild, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronForward } from 'ionicons/icons';
import { PageParams, injectPageStack } from '../../common/nav/page-stack';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { PageHeader } from '../header/page-header.component';

export interface MenuCard {
  /** Key of the text. */
  label: string;
  page: string;
  /**
   * Ignored when the card has a prepare function, whose result is passed instead.
   */
  params?: PageParams;
  /** Fetches what the page needs first; without it the menu stays. */
  prepare?: () => Promise<PageParams | undefined>;
}

/**
 * The whole screen of a department's hand-written menu, with a card for each page that it opens:
 * `<app-menu-cards heading="COMPLAINT" [cards]="cards"></app-menu-cards>`
 */
@Component({
  selector: 'app-menu-cards',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="heading | translate"></app-page-header>
    <ion-content>
      <ul class="page menu">
        @for (card of cards; track card.label) {
          <li>
            <button type="button" class="card menu-card" (click)="open(card)">
              <span>{{ card.label | translate }}</span><ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
  styles: ':host { display: contents }',
})
export class MenuCards implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  /** Key of the title. */
  @Input({ required: true }) heading = '';
  @Input({ required: true }) cards: MenuCard[] = [];
  /**
   * Static, so it is already there in ngOnInit, and readable from outside for a page that needs to
   * set the header's back action.
   */
  @ViewChild(PageHeader, { static: true }) readonly header!: PageHeader;

  constructor() {
    addIcons({ chevronForward });
  }

  ngOnInit(): void {
    this.common.translate();
  }

  async open(card: MenuCard): Promise<void> {
    // If the fetch rejects, nothing is pushed and the error goes on to the caller.
    const params = card.prepare ? await card.prepare() : card.params;
    // A card without prepare opens even when it has no params. With prepare, undefined keeps the
    // menu, while an empty object still counts as an answer and opens the page.
    if (params || !card.prepare) {
      await this.common.tellUnlessOpened(this.navCtrl.push(card.page, params));
    }
  }
}

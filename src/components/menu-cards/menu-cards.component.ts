import { Component, Input, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronForward } from 'ionicons/icons';
import { PageParams, injectPageStack } from '../../common/nav/page-stack';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

export interface MenuCard {
  /** Key of the text. */
  label: string;
  page: string;
  params?: PageParams;
  /** Fetches what the page needs first; without it the menu stays. */
  prepare?: () => Promise<PageParams | undefined>;
}

/** The hand-written menu of a department: one card for each page that it opens. */
@Component({
  selector: 'app-menu-cards',
  imports: [IonIcon, TranslatePipe],
  template: `
    <ul class="page menu">
      @for (card of cards; track card.label) {
        <li>
          <button type="button" class="card menu-card" (click)="open(card)">
            <span>{{ card.label | translate }}</span><ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
          </button>
        </li>
      }
    </ul>
  `,
})
export class MenuCards {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  @Input({ required: true }) cards: MenuCard[] = [];

  constructor() {
    addIcons({ chevronForward });
  }

  async open(card: MenuCard): Promise<void> {
    const params = card.prepare ? await card.prepare() : card.params;
    if (params || !card.prepare) {
      await this.common.tellUnlessOpened(this.navCtrl.push(card.page, params));
    }
  }
}

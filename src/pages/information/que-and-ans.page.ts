/*
 * Loads the questions once when the page opens and shows each as a card that folds out. Whether a
 * card is open is kept on the question object itself, so several can be open at once and a new
 * load brings new states. The page tells three situations apart: before the first load ends it
 * shows nothing, an undefined list offers `load` again, and an empty list shows the same block
 * without that offer.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { add, remove } from 'ionicons/icons';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FAQService, Question } from '../../services/information/faq.service';

/** Questions that are asked often; a tap shows the answer. */
@Component({
  selector: 'page-queandans',
  imports: [IonContent, IonIcon, Nothing, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'QANDA' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        @for (entry of questions; track entry) {
          <div class="card">
            <button type="button" (click)="entry.open = !entry.open" [attr.aria-expanded]="entry.open">
              <span>{{ entry.question }}</span>
              <ion-icon [name]="entry.open ? 'remove' : 'add'" aria-hidden="true"></ion-icon>
            </button>
            @if (entry.open) {
              @for (line of entry.answer; track $index) { <p>{{ line }}</p> }
            }
          </div>
        } @empty {
          @if (answered) {
            <app-nothing [again]="questions ? undefined : load"></app-nothing>
          }
        }
      </div>
    </ion-content>
  `,
  styles: `
    .card { padding: 4px 16px }
    button { display: flex; justify-content: space-between; align-items: center; gap: 12px; width: 100%; min-height: 52px;
      border: 0; padding: 0; background: none; color: var(--app-ink); font: inherit; font-weight: 600; text-align: start }
    ion-icon { flex: none; font-size: 1.5rem; color: var(--app-deep-blue) }
    p { margin: 0 0 10px }
  `,
})
export class QueAndAnsPage implements OnInit {
  private readonly service = inject(FAQService);
  /** Nothing when they could not be fetched. */
  questions?: Question[];
  /**
   * Stays true after the first load; until then the empty block is held back, so that waiting does
   * not look like having no questions.
   */
  answered = false;

  constructor() {
    addIcons({ add, remove });
  }

  /**
   * The promise is dropped on purpose: the page is drawn at once and fills when the load ends.
   */
  ngOnInit(): void {
    void this.load();
  }

  /**
   * An arrow function in a field, because the template passes it on as a value and `this` must
   * still be the page when it is called from there.
   */
  protected readonly load = async () => {
    this.questions = await this.service.getFAQs();
    this.answered = true;
  };
}

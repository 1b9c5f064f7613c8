import { Component, ElementRef, Input, OnChanges, OnDestroy, inject } from '@angular/core';
import { IonSpinner } from '@ionic/angular';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** So many parts come by themselves; a search that finds nothing in them would else load the whole list. */
const BY_ITSELF = 5;

/**
 * The foot of a list that has more: asks for the next part whenever it comes into view, also on a screen so tall that
 * nothing scrolls. `loaded` is the number of rows so far. A part that brought nothing new can be asked for again, and
 * after some parts the citizen says whether more shall come.
 */
@Component({
  selector: 'app-endless',
  imports: [IonSpinner, TranslatePipe],
  template: `
    @if (waits) {
      <button type="button" class="button button-quiet" (click)="goOn()">{{ 'LOAD_MORE_AGAIN' | translate }}</button>
    } @else {
      <ion-spinner name="bubbles" aria-hidden="true"></ion-spinner>
      <span role="status">{{ 'LOADING_DATA_PW' | translate }}</span>
    }
  `,
  styles: `
    :host { display: flex; align-items: center; justify-content: center; gap: 12px; padding: 16px;
      color: var(--app-quiet-ink) }
  `,
})
export class Endless implements OnChanges, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly watch = new IntersectionObserver((seen) => {
    if (!this.waits && seen.some((one) => one.isIntersecting)) {
      void this.ask();
    }
  });
  private asking = false;
  private parts = 0;
  /** For a tap. */
  protected waits = false;

  @Input({ required: true }) loaded = 0;
  /** Asks for the next part; settles when its answer, or none, has come. */
  @Input({ required: true }) more: () => Promise<unknown> = async () => undefined;

  /** Watched anew after every part: the foot may still be in view. */
  ngOnChanges(): void {
    this.waits = this.parts >= BY_ITSELF;
    this.watch.disconnect();
    this.watch.observe(this.host);
  }

  ngOnDestroy(): void {
    this.watch.disconnect();
  }

  protected goOn(): void {
    this.parts = 0;
    void this.ask();
  }

  private async ask(): Promise<void> {
    if (this.asking) {
      return;
    }
    this.asking = true;
    this.waits = false;
    this.parts++;
    try {
      await this.more();
    } finally {
      this.asking = false;
      // New rows take this back before it can be seen.
      this.waits = true;
    }
  }
}

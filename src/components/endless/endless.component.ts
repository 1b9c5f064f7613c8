import { Component, ElementRef, EventEmitter, Input, OnChanges, OnDestroy, Output, inject } from '@angular/core';
import { IonSpinner } from '@ionic/angular';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/**
 * The foot of a list that has more: asks for the next part whenever it comes into view, also on a screen so tall that
 * nothing scrolls. `loaded` is the number of rows so far.
 */
@Component({
  selector: 'app-endless',
  imports: [IonSpinner, TranslatePipe],
  template: `
    <ion-spinner name="bubbles" aria-hidden="true"></ion-spinner>
    <span>{{ 'LOADING_DATA_PW' | translate }}</span>
  `,
  styles: `
    :host { display: flex; align-items: center; justify-content: center; gap: 12px; padding: 16px;
      color: var(--app-quiet-ink) }
  `,
})
export class Endless implements OnChanges, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly watch = new IntersectionObserver((seen) => {
    if (seen.some((one) => one.isIntersecting)) {
      this.reached.emit();
    }
  });

  @Input({ required: true }) loaded = 0;
  @Output() readonly reached = new EventEmitter<void>();

  /** Watched anew after every part: the foot may still be in view. */
  ngOnChanges(): void {
    this.watch.disconnect();
    this.watch.observe(this.host);
  }

  ngOnDestroy(): void {
    this.watch.disconnect();
  }
}

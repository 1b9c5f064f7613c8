import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { arrowBack, arrowForward, checkmark } from 'ionicons/icons';
import { SlideSet } from '../../common/overlays/base.component';
import { openQuestions } from '../../services/common/services/look-up';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Back, next and, on the last slide, submit. */
@Component({
  selector: 'app-slide-buttons',
  imports: [IonIcon, TranslatePipe],
  template: `
    @if (slides && slides.getActiveIndex() > 0) {
      <button type="button" class="button button-quiet" (click)="back.emit()">
        <ion-icon name="arrow-back" aria-hidden="true"></ion-icon> {{ 'BACK' | translate }}</button>
    }
    @if (slides && !slides.isEnd()) {
      <button type="button" class="button" [attr.aria-disabled]="held || null" (click)="goOn(forward)">
        {{ 'NEXT' | translate }} <ion-icon name="arrow-forward" aria-hidden="true"></ion-icon></button>
    } @else if (hasSubmit) {
      <button type="button" class="button" (click)="goOn(finished)">
        <ion-icon name="checkmark" aria-hidden="true"></ion-icon> {{ 'SUBMIT' | translate }}</button>
    }
  `,
  styles: `
    :host { display: flex; flex-wrap: wrap; gap: 12px; padding-bottom: 16px }
    .button { flex: 1; display: flex; align-items: center; justify-content: center; gap: 8px }
    ion-icon { font-size: 1.25rem }
  `,
})
export class SlideButtons {
  @Input() slides?: SlideSet;
  /** The form whose slides these are. */
  @Input() form?: FormGroup;
  @Input() hasSubmit = true;
  /** The next slide is shut. A tap still counts: it can tell why. */
  @Input() held = false;
  @Output() readonly back = new EventEmitter<void>();
  @Output() readonly forward = new EventEmitter<void>();
  @Output() readonly finished = new EventEmitter<void>();

  private isWaiting = false;

  constructor() {
    addIcons({ arrowBack, arrowForward, checkmark });
  }

  /**
   * The tap that leaves a number has the server asked about it: it counts once the answer is there, and only once. When
   * the answer is none that helps, the citizen reads why and stays.
   */
  protected async goOn(step: EventEmitter<void>): Promise<void> {
    if (this.isWaiting) {
      return;
    }
    const open = this.form && openQuestions(this.form);
    if (open) {
      this.isWaiting = true;
      const mayGo = await open.catch(() => false);
      this.isWaiting = false;
      if (!mayGo) {
        return;
      }
    }
    step.emit();
  }
}

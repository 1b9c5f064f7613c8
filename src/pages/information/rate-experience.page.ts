/*
 * Collects a star rating, ticked reasons and a remark for one request, and sends them together.
 * The rating steers the rest: at 0 the reasons, the remark and the button are not drawn, and its
 * value decides which reasons are offered. Submitting checks the input first, then sends it, and
 * leaves the page only when the feedback was saved. The class reads `item` but does not fill it,
 * so it has to be set before the feedback is sent.
 */
import { Component, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { star, starOutline } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { CitizenRequestListBean } from '../../model/information/citizen-request';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { reasonsFor } from '../../services/information/citizen-feedback';
import { CitizenRequestListService } from '../../services/information/citizen-request-list.service';

/**
 * The limit itself is still allowed: 500 characters pass, 501 are refused. The message for a
 * remark that is too long names this number too.
 */
const LONGEST_COMMENT = 500;

/** Stars, reasons and a remark for a request that was completed. */
@Component({
  selector: 'page-rateexperience',
  imports: [Field, IonContent, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'RATE_EXPERIENCE' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <div class="card">
          <h2 class="section-title">{{ 'THANKS_FOR_USE' | translate }}</h2>
          <p>{{ 'RATING_MESSAGE' | translate }}</p>
          <div class="stars" role="group" [attr.aria-label]="'RATE_EXPERIENCE' | translate">
            @for (position of [1, 2, 3, 4, 5]; track position) {
              <button type="button" (click)="onStar(position)" [attr.aria-pressed]="rating >= position"
                [attr.aria-label]="position">
                <ion-icon [name]="rating >= position ? 'star' : 'star-outline'" aria-hidden="true"></ion-icon>
              </button>
            }
          </div>
          @if (rating) {
            <p>{{ 'THANK_YOU_NOTE' | translate }} {{ (rating === 5 ? 'LIKE_SERVICE' : 'IMPROVE_SERVICE') | translate }}</p>
            @for (reason of reasons; track reason.field) {
              <label class="check">
                <input type="checkbox" [checked]="ticked.has(reason.field)" (change)="onTick(reason.field)">
                {{ reason.label | translate }}
              </label>
            }
            <app-field [label]="'SPECIFY_OTHERS' | translate" required>
              <textarea #remark [value]="otherComment" (input)="otherComment = remark.value"></textarea>
            </app-field>
            <div class="actions">
              <button type="button" class="button" (click)="onSubmitFeedback()">{{ 'SUBMIT_FEEDBACK' | translate }}</button>
            </div>
          }
        </div>
      </div>
    </ion-content>
  `,
  styles: `
    .stars { display: flex; justify-content: center; gap: 4px; margin: 8px 0 16px }
    .stars button { width: 52px; height: 52px; border: 0; background: none; color: #c77700; font-size: 2.25rem; padding: 0 }
  `,
})
export class RateExperiencePage extends BaseComponent {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(CitizenRequestListService);

  /** The request to rate. */
  item: CitizenRequestListBean = {};
  /**
   * 0 stands for no star chosen; the stars give 1 to 5.
   */
  rating = 0;
  /**
   * Holds the `field` of each ticked reason, not its label, so the choice does not depend on the
   * language.
   */
  readonly ticked = new Set<string>();
  otherComment = '';

  constructor() {
    super();
    addIcons({ star, starOutline });
  }

  /**
   * Worked out from the rating at each read, so a tap on another star changes the reasons without
   * a copy that has to be kept in step.
   */
  get reasons() {
    return reasonsFor(this.rating).reasons;
  }

  /** A second tap on a single star takes it back. */
  onStar(position: number): void {
    // With a rating of 3, a tap on the first star gives 1 and a second tap gives 0, which hides
    // the form again. A second tap on any other star changes nothing: 4 stays 4.
    this.rating = position === 1 && this.rating === 1 ? 0 : position;
  }

  onTick(field: string): void {
    // `delete` returns true when the field was in the set, so this one call both removes a tick
    // and tells whether one has to be added instead.
    if (!this.ticked.delete(field)) {
      this.ticked.add(field);
    }
  }

  async onSubmitFeedback(): Promise<void> {
    // The first rule that is broken gives the message: a reason must be ticked, then a remark must
    // be there, then it must not be too long. An empty string means that all three hold.
    const missing = !this.ticked.size ? 'Select Appropriate Checkbox' : !this.otherComment ? 'Enter Other/Remarks'
      : this.otherComment.length > LONGEST_COMMENT
        ? this.common.translateKey('TOO_LONG', [this.common.translateKey('SPECIFY_OTHERS'), LONGEST_COMMENT]) : '';
    if (missing) {
      void this.common.tell(missing, 'Required');
      return;
    }
    // The outcome has three cases, not two: a true value is saved, exactly false is a refusal, and
    // anything else means that no answer is known.
    const saved = await this.common.waitFor(
      this.service.submitRateExperience(this.item, this.rating, this.ticked, this.otherComment));
    if (saved) {
      // The message is not awaited, so the page closes without waiting for it to be dismissed.
      void this.common.tell('FEEDBACK_SUBMITTED', 'INFO');
      await this.navCtrl.pop();
    } else if (saved === false) {
      // The page stays open with its input, so the citizen can send it once more.
      void this.common.tellFailure();
    } else {
      // Without an answer the feedback may still have arrived, so this case has words of its own
      // instead of being called a failure.
      void this.common.tellUnanswered('SENT_UNANSWERED_LOOK');
    }
  }
}

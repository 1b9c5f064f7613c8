/*
 * Shows a list of dues as slides, with a progress bar and buttons for going back and forth. The
 * buttons only ask the slides to move; position changes when the slides report it, and the
 * template derives the bar and the choice of buttons from it. Labels and values come from separate
 * lists and are joined by line index.
 */
import { Component, ViewChild } from '@angular/core';
import { IonContent, IonFab, IonFabButton, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { arrowBack, arrowForward } from 'ionicons/icons';
import { PageHeader } from '../../components/header/page-header.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** One due in lines; each line has its value at its own position in every list of `subFldData`. */
interface DueDetail {
  ptSubFieldDtlsBeanList: { lbl: string }[];
  subFldData: Record<string, { fieldValue: unknown }[]>;
}

/** The details of property-tax dues, one due a slide. */
@Component({
  selector: 'page-propertyduedetail',
  imports: [FormSlide, FormSlides, IonContent, IonFab, IonFabButton, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'DUE_DETAIL' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        @if (payableDue.length) {
          <progress [value]="position + 1" [max]="payableDue.length" [attr.aria-label]="'DUE_DETAIL' | translate">
          </progress>
        }
        <app-form-slides #slides (slideChanged)="position = $event">
          @for (due of payableDue; track due) {
            <ng-template appSlide>
              <dl class="card facts">
                @for (line of due.ptSubFieldDtlsBeanList; track $index; let i = $index) {
                  <div><dt>{{ line.lbl }}</dt><dd>{{ getFieldVal(due, i) }}</dd></div>
                }
              </dl>
            </ng-template>
          }
        </app-form-slides>
      </div>
      @if (position > 0) {
        <ion-fab slot="fixed" vertical="bottom" horizontal="start">
          <ion-fab-button size="small" (click)="loadPrev()" [attr.aria-label]="'BACK' | translate">
            <ion-icon name="arrow-back" aria-hidden="true"></ion-icon>
          </ion-fab-button>
        </ion-fab>
      }
      @if (position < payableDue.length - 1) {
        <ion-fab slot="fixed" vertical="bottom" horizontal="end">
          <ion-fab-button size="small" (click)="loadNext()" [attr.aria-label]="'NEWSHOPS_EST_NEXT' | translate">
            <ion-icon name="arrow-forward" aria-hidden="true"></ion-icon>
          </ion-fab-button>
        </ion-fab>
      }
    </ion-content>
  `,
  styleUrl: './payments.css',
})
export class PropertyDueDetailPage {
  @ViewChild('slides') private readonly slides!: FormSlides;
  payableDue: DueDetail[] = [];
  /**
   * Counts from zero, so the bar adds one: with three dues, position 2 reads 3 of 3 and the
   * forward button goes, as 2 < 2 fails. Without dues neither button is there.
   */
  position = 0;

  constructor() {
    addIcons({ arrowBack, arrowForward });
  }

  loadNext(): void {
    this.slides.slideNext();
  }

  loadPrev(): void {
    this.slides.slidePrev();
  }

  /** The last list decides. */
  getFieldVal({ subFldData }: DueDetail, line: number): unknown {
    // Text keys keep the order in which they were added, but keys that look like whole numbers
    // come first, ascending. pop shortens only the new array, so the due stays as it is.
    const values = Object.values(subFldData ?? {}).pop();
    return values && (values[line] ? values[line].fieldValue : '-');
  }
}

/*
 * Surrounds a form's slides with header, slide area and buttons, and links them to the page. The
 * slides written between the tags are collected and handed to the slide component. Going back
 * moves the slides directly, while going forward and finishing are left to the page, which may
 * refuse.
 */
import { Component, ContentChildren, Input, QueryList, ViewChild, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../../components/header/page-header.component';
import { FormSlide, FormSlides } from '../../../components/slides/form-slides.component';
import { SlideButtons } from '../../../components/slides/slide-buttons.component';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import type { WizardPage } from './wizard-page';

/**
 * What surrounds the slides of every hand-written form: title, way, buttons. The page only writes its slides:
 *
 *     <app-wizard heading="EXEMPTION" [formGroup]="form" [page]="this">
 *       <ng-template appSlide>...</ng-template>
 *     </app-wizard>
 */
@Component({
  selector: 'app-wizard',
  imports: [FormSlides, IonContent, PageHeader, SlideButtons, TranslatePipe],
  template: `
    <app-page-header [heading]="heading | translate">
      @if (common.isTestingEnabled) {
        <button type="button" (click)="page.fillForDemonstration()">Demo</button>
      }
    </app-page-header>
    <ion-content>
      <form class="page" (submit)="$event.preventDefault()">
        <app-form-slides [from]="content"></app-form-slides>
        <app-slide-buttons [slides]="slides" [form]="page.form" [held]="page.isSlideInvalid()"
          (back)="slides.slidePrev()" (forward)="page.goToNextSlide()"
          (finished)="page.onClickSubmit()"></app-slide-buttons>
      </form>
    </ion-content>
  `,
  styles: ':host { display: contents }',
})
export class WizardFrame {
  protected readonly common = inject(cmnServices);
  /** Key of the title. */
  @Input({ required: true }) heading = '';
  /**
   * The template calls its `isSlideInvalid()` at each check of the view, so that must stay cheap
   * and change nothing.
   */
  @Input({ required: true }) page!: WizardPage;
  @ViewChild(PageHeader, { static: true }) readonly header!: PageHeader;
  /**
   * The page moves the slides through this and leads to a faulty field with it.
   */
  @ViewChild(FormSlides, { static: true }) readonly slides!: FormSlides;
  @ContentChildren(FormSlide) protected readonly content!: QueryList<FormSlide>;
}

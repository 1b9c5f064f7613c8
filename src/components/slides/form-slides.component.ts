import { NgTemplateOutlet } from '@angular/common';
import {
  AfterContentInit, Component, ContentChildren, Directive, ElementRef, EventEmitter, Input, Output, QueryList,
  TemplateRef, inject,
} from '@angular/core';
import { focusOn, leadTo, whenFree } from '../../common/nav/focus';
import { SlideSet } from '../../common/overlays/base.component';
import { Toasts } from '../../services/common/services/toasts';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';
import { findField, namesInOrder } from './find-field';

/**
 * One slide of a form: `<ng-template appSlide="OWNER_DETAILS">...</ng-template>` stands on a card under that heading;
 * without the key of a heading, the slide draws all itself. A slide that an answer hides is skipped.
 */
@Directive({ selector: '[appSlide]' })
export class FormSlide {
  readonly content = inject<TemplateRef<unknown>>(TemplateRef);
  @Input('appSlide') heading = '';
  @Input('appSlideShown') shown = true;
  /** Drawn before it is reached: something in it has to be at work from the start. */
  @Input('appSlideAhead') ahead = false;
}

/**
 * The slides of a long form, one in view at a time. Numbers count the slides that are shown. A slide is drawn when it
 * is first reached and stays, so that what stands in it is kept.
 */
@Component({
  selector: 'app-form-slides',
  imports: [NgTemplateOutlet, TranslatePipe],
  template: `
    @if (length() > 1) {
      <div class="way" role="progressbar" aria-valuemin="1" [attr.aria-valuenow]="getActiveIndex() + 1"
        [attr.aria-valuemax]="length()" [attr.aria-label]="getActiveIndex() + 1 + ' / ' + length()">
        <span [style.width.%]="((getActiveIndex() + 1) * 100) / length()"></span>
      </div>
    }
    @for (slide of visible(); track slide; let i = $index) {
      @if (drawn.has(slide) || slide.ahead || whole || i === getActiveIndex()) {
        <section class="slide" [hidden]="i !== getActiveIndex() && !whole" [attr.data-slide]="i" tabindex="-1">
          @if (slide.heading) {
            <h2 class="section-title">{{ slide.heading | translate }}</h2>
            <div class="card"><ng-container [ngTemplateOutlet]="slide.content"></ng-container></div>
          } @else {
            <ng-container [ngTemplateOutlet]="slide.content"></ng-container>
          }
        </section>
      }
    }
  `,
  styles: `
    :host { display: block }
    .slide { outline: none }
    .way { height: 6px; border-radius: 3px; background: #d5dde5; overflow: hidden; margin-bottom: 12px }
    .way span { display: block; height: 100%; background: var(--app-blue); transition: width .2s }
    @media (forced-colors: active) { .way { border: 1px solid } .way span { forced-color-adjust: none; background: Highlight } }
  `,
})
export class FormSlides implements SlideSet, AfterContentInit {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  @ContentChildren(FormSlide) private readonly own!: QueryList<FormSlide>;
  /** Slides that another component was given: this one only shows them. */
  @Input() from?: QueryList<FormSlide>;
  @Output() readonly slideChanged = new EventEmitter<number>();
  protected readonly drawn = new Set<FormSlide>();
  /** Tests look at all slides of a form at once. */
  protected readonly whole = document.documentElement.classList.contains('whole-forms');
  /** The slide in view, not its number: an answer may hide or show slides before it. */
  private current?: FormSlide;
  private lastIndex = 0;

  ngAfterContentInit(): void {
    this.current = this.visible()[0];
  }

  visible(): FormSlide[] {
    return (this.from ?? this.own)?.filter((slide) => slide.shown) ?? [];
  }

  getActiveIndex(): number {
    const slides = this.visible();
    const index = this.current ? slides.indexOf(this.current) : -1;
    if (index >= 0) {
      this.lastIndex = index;
      return index;
    }
    return Math.max(0, Math.min(this.lastIndex, slides.length - 1));
  }

  length(): number {
    return this.visible().length;
  }

  isEnd(): boolean {
    return this.getActiveIndex() >= this.length() - 1;
  }

  slideTo(index: number): void {
    const slides = this.visible();
    const before = this.getActiveIndex();
    const next = Math.max(0, Math.min(index, slides.length - 1));
    if (slides[before]) {
      this.drawn.add(slides[before]);
    }
    this.current = slides[next];
    if (next !== before) {
      void (this.host.closest('ion-content') as HTMLIonContentElement | null)?.scrollToTop(0);
      this.slideChanged.emit(next);
    }
  }

  /** Leads to a field that has to be looked at again, on whatever slide it stands. */
  showField(name: string): void {
    const field = findField(this.host, name);
    const slide = field?.closest<HTMLElement>('[data-slide]')?.dataset['slide'];
    if (slide !== undefined) {
      this.slideTo(Number(slide));
      setTimeout(() => leadTo(field));
    }
  }

  /** These fields of a form as the citizen meets them; those that no slide shows come last. */
  inOrder(names: string[]): string[] {
    return [...new Set([...namesInOrder(this.host), ...names])].filter((name) => names.includes(name));
  }

  slideNext(): void {
    this.turn(1);
  }

  slidePrev(): void {
    this.turn(-1);
  }

  /** A notice speaks of the slide that it was shown on. */
  private turn(step: 1 | -1): void {
    this.toasts.pageChanged();
    const before = this.getActiveIndex();
    this.slideTo(before + step);
    if (this.getActiveIndex() !== before) {
      whenFree(() => this.goOnHere());
    }
  }

  /** The focus comes along, to the slide as a whole: it says its heading and how far the way goes. */
  private goOnHere(): void {
    const index = this.getActiveIndex();
    const slide = this.host.querySelector<HTMLElement>(`[data-slide="${index}"]`);
    if (slide) {
      const place = this.translations.instant('POSITION_OF', [index + 1, this.length()]);
      slide.ariaLabel = [slide.querySelector('h2, h3')?.textContent.trim(), place].filter(Boolean).join(', ');
      focusOn(slide);
    }
  }
}

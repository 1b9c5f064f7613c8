import { NgTemplateOutlet } from '@angular/common';
import {
  AfterContentInit, Component, ContentChildren, Directive, ElementRef, EventEmitter, Input, Output, QueryList,
  TemplateRef, inject,
} from '@angular/core';
import { SlideSet } from '../../common/overlays/base.component';

/** One slide of a form: `<ng-template appSlide>...</ng-template>`. A slide that an answer hides is skipped. */
@Directive({ selector: '[appSlide]' })
export class FormSlide {
  readonly content = inject<TemplateRef<unknown>>(TemplateRef);
  @Input('appSlideShown') shown = true;
}

/**
 * The slides of a long form, one in view at a time. Numbers count the slides that are shown. A slide is drawn when it
 * is first reached and stays, so that what stands in it is kept.
 */
@Component({
  selector: 'app-form-slides',
  imports: [NgTemplateOutlet],
  template: `
    @for (slide of visible(); track slide; let i = $index) {
      @if (drawn.has(slide) || i === active) {
        <section class="slide" [hidden]="i !== active" tabindex="-1">
          <ng-container [ngTemplateOutlet]="slide.content"></ng-container>
        </section>
      }
    }
  `,
  styles: ':host { display: block } .slide { outline: none }',
})
export class FormSlides implements SlideSet, AfterContentInit {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  @ContentChildren(FormSlide) private readonly all!: QueryList<FormSlide>;
  @Output() readonly slideChanged = new EventEmitter<number>();
  protected readonly drawn = new Set<FormSlide>();
  protected active = 0;

  ngAfterContentInit(): void {
    this.all.changes.subscribe(() => this.slideTo(this.active));
  }

  visible(): FormSlide[] {
    return this.all?.filter((slide) => slide.shown) ?? [];
  }

  getActiveIndex(): number {
    return this.active;
  }

  length(): number {
    return this.visible().length;
  }

  isEnd(): boolean {
    return this.active >= this.length() - 1;
  }

  slideTo(index: number): void {
    const slides = this.visible();
    const next = Math.max(0, Math.min(index, slides.length - 1));
    if (slides[this.active]) {
      this.drawn.add(slides[this.active]);
    }
    const changed = next !== this.active;
    this.active = next;
    if (changed) {
      void (this.host.closest('ion-content') as HTMLIonContentElement | null)?.scrollToTop(0);
      this.slideChanged.emit(next);
    }
  }

  slideNext(): void {
    this.slideTo(this.active + 1);
  }

  slidePrev(): void {
    this.slideTo(this.active - 1);
  }
}

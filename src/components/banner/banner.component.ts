/*
 * Stacks all pictures in one frame and makes only the one at `shown` opaque, with its dot marked.
 * The timer and the swipe both change that index through `move`, which wraps at either end. The
 * timer lives from `ngOnInit` to `ngOnDestroy`.
 */
import { Component, Input, OnDestroy, OnInit } from '@angular/core';

/**
 * Pictures that follow each other, one in view. A swipe or a dot chooses one; the others still follow, unless the phone
 * is set to less motion.
 */
@Component({
  selector: 'app-banner',
  template: `
    <div class="frame" [class.whole]="whole" (touchstart)="from = $event.touches[0].clientX"
      (touchend)="swipe($event.changedTouches[0].clientX)">
      @for (picture of pictures; track picture; let i = $index) {
        <img [src]="picture" alt="" [class.shown]="i === shown" width="390" height="150">
      }
    </div>
    <div class="dots" aria-hidden="true">
      @for (picture of pictures; track picture; let i = $index) {
        <span [class.on]="i === shown"></span>
      }
    </div>
  `,
  styles: `
    :host { display: block; position: relative; max-width: 640px; margin: 0 auto }
    .frame { position: relative; aspect-ratio: 390 / 150; overflow: hidden }
    img { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: cover; opacity: 0; transition: opacity .4s }
    img.shown { opacity: 1 }
    .dots { position: absolute; bottom: 8px; left: 0; right: 0; display: flex; justify-content: center; gap: 6px }
    .dots span { width: 8px; height: 8px; border-radius: 50%; background: #fff; opacity: .55 }
    .dots .on { opacity: 1; background: var(--app-deep-blue) }
    .whole { aspect-ratio: auto; display: grid; align-items: center }
    .whole img { position: static; grid-area: 1 / 1; height: auto }
    .whole + .dots { position: static; margin-top: 8px }
    .whole + .dots span:not(.on) { background: #8a9bab; opacity: 1 }
    /* On a phone that lies on its side, pictures alone would fill the screen. */
    @media (max-height: 480px) { .frame:not(.whole), .frame:not(.whole) + .dots { display: none } }
    @media (prefers-reduced-motion: reduce) { img { transition: none } }
  `,
})
export class Banner implements OnInit, OnDestroy {
  @Input({ required: true }) pictures: string[] = [];
  /** In milliseconds. */
  @Input() every = 4000;
  /** As high as the highest picture, instead of a strip that cuts them. */
  @Input() whole = false;
  /**
   * Index into `pictures`; it stays 0 while the list is empty.
   */
  protected shown = 0;
  /**
   * Where the finger went down, in pixels; `touchstart` must set it before `swipe` measures
   * against it.
   */
  protected from = 0;
  /**
   * Stays undefined under reduced motion, which `clearInterval` accepts.
   */
  private timer?: ReturnType<typeof setInterval>;

  /**
   * The motion setting and `every` are read once here, so a later change of either leaves the
   * running timer as it is.
   */
  ngOnInit(): void {
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
      this.timer = setInterval(() => this.move(1), this.every);
    }
  }

  ngOnDestroy(): void {
    clearInterval(this.timer);
  }

  protected swipe(to: number): void {
    // Moves of 40 pixels or less count as a tap. From 200 to 150 is 50 to the left, so the next
    // picture comes.
    if (Math.abs(to - this.from) > 40) {
      this.move(to < this.from ? 1 : -1);
    }
  }

  private move(step: number): void {
    // Adding the length keeps a step back from going below zero: with three pictures, 0 - 1 + 3
    // gives 2. The `|| 1` avoids a remainder by zero, which would be NaN.
    this.shown = (this.shown + step + this.pictures.length) % (this.pictures.length || 1);
  }
}

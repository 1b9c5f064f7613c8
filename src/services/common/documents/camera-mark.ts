import { Injectable, inject } from '@angular/core';
import { digestOf } from '../../../common/util/digest';
import { SmallTexts } from '../../../platform/small-texts';

const MARK = 'camera';
const CLOSED_APP = 'cameraClosedApp';
/** In milliseconds. */
const SOME_MINUTES = 10 * 60_000;
/** Within this time, another tap belongs to the one that has opened the camera. */
const DOUBLE_TAP = 1000;

/**
 * A phone with little memory may close the app while its camera is open. So the app marks that it has opened the
 * camera, and when, until it hears of the camera again. What is kept is too short to tell who the citizen was.
 */
@Injectable({ providedIn: 'root' })
export class CameraMark {
  private readonly texts = inject(SmallTexts);

  /** The camera has answered, with a picture or without. */
  readonly remove = () => this.texts.set(MARK, '');

  set(userId?: string): void {
    this.texts.set(MARK, `${shortFor(userId)} ${Date.now()}`);
    // Older browsers don't tell when the citizen comes back without a picture.
    setTimeout(() => addEventListener('pointerdown', this.remove, { once: true, capture: true }), DOUBLE_TAP);
  }

  /** On this phone, a photo may have to be there before the app opens. */
  get hasClosedApp(): boolean {
    return !!this.texts.get(CLOSED_APP);
  }

  /** Whether the last run of the app ended so, a short time ago, for this citizen. True once. */
  isNews(userId?: string): boolean {
    const [citizen, time] = (this.texts.get(MARK) ?? '').split(' ');
    const opened = Number(time);
    // This run may have its own camera open, while the session is renewed.
    if (!(opened < performance.timeOrigin)) {
      return false;
    }
    this.remove();
    this.texts.set(CLOSED_APP, 'yes');
    return citizen === shortFor(userId) && Date.now() - opened < SOME_MINUTES;
  }
}

const shortFor = (userId?: string) => digestOf(userId).slice(0, 3);

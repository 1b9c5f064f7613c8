import { inject } from '@angular/core';
import type { AlertInput } from '@ionic/angular';
import { AlertController } from '@ionic/angular/alert-controller';
import { LoadingController } from '@ionic/angular/loading-controller';
import { DropDown } from '../../model/common/drop-down';
import { LogUtil } from '../util/log-util';
import { asMarkup } from '../util/markup';
import { Loader } from './loader';
import { openOverlays } from './open-overlays';

/** What a page with several slides shows them in (`FormSlides`). */
export interface SlideSet {
  slideTo(index: number): void;
  slideNext(): void;
  slidePrev(): void;
  getActiveIndex(): number;
  isEnd(): boolean;
}

/** Alerts that wait for an answer, by what they say; each settles when it has one. */
const openAlerts = new Map<string, Promise<void>>();

/**
 * The base of nearly every page and of the common service: alerts, prompts and loaders, and the steppers of
 * pages with several parts. Buttons name their handler by method name; it runs on the object that raised the alert.
 */
export class BaseComponent {
  protected readonly alertCtrl = inject(AlertController);
  protected readonly loadingCtrl = inject(LoadingController);
  readonly activeLoader: Loader[] = [];
  slides?: SlideSet;
  dispalySegmentNumber = 1;
  totalSegments = 1;

  /** Name of the control that failed the last check: pages with several slides lead there. */
  static slideTo: string | undefined;

  /** True while any alert, prompt or loader is open: back does nothing then. */
  static get alertShown(): boolean {
    return openOverlays.size > 0;
  }

  showAlert(title: string, message: unknown, okText: string, okHandler?: string, okArgument?: unknown): void {
    void this.presentAlert(title, message, [this.button(okText, 'Ok clicked', okHandler, okArgument)]);
  }

  /**
   * Shows a text with these buttons, the last one the way on; settles with the position of the one that was tapped.
   * Where the question may stay open, a tap beside it closes it too, and settles with -1.
   */
  showButtons(title: string, message: unknown, buttons: string[], mayStayOpen = false): Promise<number> {
    return new Promise((chosen, failed) => {
      const choices = buttons.map((text, position) => ({ text, handler: () => chosen(position) }));
      this.presentAlert(title, message, choices, [], mayStayOpen)
        .then((alert) => alert?.onDidDismiss()).then(() => chosen(-1)).catch(failed);
    });
  }

  showPrompt(
    title: string, message: unknown, okText: string, cancelText: string,
    okHandler?: string, cancelHandler?: string, okArgument?: unknown, cancelArgument?: unknown,
  ): void {
    void this.presentAlert(title, message, [
      this.button(cancelText, 'Cancel clicked', cancelHandler, cancelArgument),
      this.button(okText, 'Ok clicked', okHandler, okArgument),
    ]);
  }

  /** The handlers receive the ids of the ticked options. */
  showCheckbox(
    title: string, options: DropDown[] | undefined, okText: string, cancelText: string,
    okHandler?: string, cancelHandler?: string,
  ): Promise<HTMLIonAlertElement | undefined> | undefined {
    if (!options) {
      return undefined;
    }
    const inputs = options.map((option): AlertInput => ({
      type: 'checkbox',
      label: option.dropdownValue,
      value: option.dropdownId,
      checked: !!option.checked,
    }));
    const button = (text: string, line: string, handler?: string) => ({
      text,
      handler: (ticked: unknown) => {
        LogUtil.log(line);
        this.callByName(handler, [ticked]);
      },
    });
    return this.presentAlert(title, '', [
      button(cancelText, 'Cancel clicked', cancelHandler),
      button(okText, 'Ok clicked', okHandler),
    ], inputs);
  }

  /** The loader stays until it is dismissed, or for `duration` ms when that is not -1. */
  presentLoading(message: string, duration = -1): Loader {
    const loader = new Loader(this.loadingCtrl, message, duration);
    this.activeLoader.push(loader);
    void loader.closed.then(() => this.activeLoader.splice(this.activeLoader.indexOf(loader), 1));
    return loader;
  }

  initializeSegment(segment: number, segments: number): void {
    this.dispalySegmentNumber = segment;
    this.totalSegments = segments;
  }

  goNext(): void {
    this.dispalySegmentNumber++;
  }

  goPrevious(): void {
    this.dispalySegmentNumber--;
  }

  initializeSlides(slides: SlideSet): void {
    this.slides = slides;
  }

  goNextSlide(): void {
    this.slides?.slideNext();
  }

  goPreviousSlide(): void {
    this.slides?.slidePrev();
  }

  checkForsubmit(): boolean {
    return this.slides?.isEnd() ?? false;
  }

  scrollToEle(index?: number): void {
    this.slides?.slideTo(index || 0);
  }

  /**
   * A second tap on the same button must not ask again: whoever says yes to both would send everything twice. So what
   * is open already is not opened once more; there is nothing then, as soon as the open one has its answer.
   */
  private async presentAlert(
    title: string, message: unknown, buttons: { text: string; handler: (value?: unknown) => void }[],
    inputs: AlertInput[] = [], backdropDismiss = false,
  ): Promise<HTMLIonAlertElement | undefined> {
    const text = `${title}\n${String(message ?? '')}`;
    if (openAlerts.has(text)) {
      await openAlerts.get(text);
      return undefined;
    }
    const uncount = openOverlays.add();
    let answered!: () => void;
    const answer = new Promise<void>((done) => (answered = done));
    openAlerts.set(text, answer);
    const closes = () => {
      uncount();
      answered();
      if (openAlerts.get(text) === answer) {
        openAlerts.delete(text);
      }
    };
    try {
      const alert = await this.alertCtrl.create({
        header: title,
        message: asMarkup(message),
        backdropDismiss,
        inputs,
        buttons: buttons.map((button) => ({
          text: button.text,
          handler: (value: unknown) => {
            closes();
            button.handler(value);
          },
        })),
      });
      void alert.onDidDismiss().then(closes);
      await alert.present();
      return alert;
    } catch (error) {
      closes();
      throw error;
    }
  }

  private button(text: string, line: string, handler?: string, argument?: unknown) {
    return {
      text,
      handler: () => {
        LogUtil.log(line);
        this.callByName(handler, argument ? [argument] : []);
      },
    };
  }

  private callByName(name: string | undefined, args: unknown[]): void {
    const method = name ? (this as unknown as Record<string, unknown>)[name] : undefined;
    if (typeof method === 'function') {
      method.apply(this, args);
    }
  }
}

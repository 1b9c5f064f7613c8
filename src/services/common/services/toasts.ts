import { Injectable, inject } from '@angular/core';
import { ToastController } from '@ionic/angular/toast-controller';
import { isShown } from '../../../common/nav/shown';
import { openOverlays } from '../../../common/overlays/open-overlays';
import { Events } from '../../../common/util/events';
import { asMarkup } from '../../../common/util/markup';
import { TranslateService } from '../translate/translate.service';

const SHOWN_FOR = 3000;
/** Of its own, a notice keeps its buttons from those who use keys. */
const WITHIN_REACH = { tabindex: undefined };

export interface ToastOptions {
  position?: 'top' | 'bottom' | 'middle';
  cssClass?: string;
  /** The toast stays until it is closed. */
  closeButton?: boolean;
  closeText?: string;
  /** The notice stands above or below this element instead of over it. */
  anchor?: HTMLElement | null;
}

/**
 * Short notices. One stands below the bar of the page that shows, goes with that page, and makes room for the next one.
 */
@Injectable({ providedIn: 'root' })
export class Toasts {
  private readonly toastCtrl = inject(ToastController);
  private readonly translations = inject(TranslateService);
  private readonly open = new Map<string, { message: string; toast: Promise<HTMLIonToastElement> }>();
  private readonly offers = new Set<Promise<HTMLIonToastElement>>();
  /** Settles when no notice is on its way out: of two on top of each other, neither can be read. */
  private gone: Promise<unknown> = Promise.resolve();

  constructor() {
    // A receipt or a payment of one citizen is not offered to the next.
    inject(Events).subscribe('stopSession', () => {
      this.offers.forEach((offer) => void offer.then((toast) => toast.dismiss()));
      this.offers.clear();
    });
  }

  show(message: string, options: ToastOptions = {}): Promise<HTMLIonToastElement> {
    const position = options.position ?? 'top';
    const before = this.open.get(position);
    if (before?.message === message) {
      return before.toast;
    }
    this.close(before);
    const notice = { message, toast: this.present(message, position, options) };
    this.open.set(position, notice);
    void notice.toast.then((toast) => toast.onDidDismiss()).then(() => this.forget(position, notice));
    return notice.toast;
  }

  /**
   * Browsers open a window only for a tap: this notice asks for one, and stays until it has an answer or a logout.
   * Gives what takes it back. With `address`, the button is a link to it.
   */
  offer(key: string, open: () => void, cancelled?: () => void, address?: string): () => void {
    const created = this.toastCtrl.create({
      message: asMarkup(this.translations.instant(key)),
      position: 'bottom',
      cssClass: 'offer',
      htmlAttributes: WITHIN_REACH,
      buttons: [
        { text: this.translations.instant('Cancel'), role: 'cancel', handler: cancelled },
        ...(address ? [] : [{ text: this.translations.instant('OPEN'), handler: open }]),
      ],
    });
    const offer = address ? created.then((toast) => this.withLink(toast, address, open)) : created;
    this.offers.add(offer);
    const shown = offer.then((toast) => toast.present());
    void Promise.all([offer, shown, openOverlays.none()])
      .then(([toast]) => [...toast.shadowRoot?.querySelectorAll<HTMLElement>('button, a') ?? []].pop()?.focus());
    return () => void Promise.all([offer, shown]).then(([toast]) => toast.dismiss());
  }

  /** The framework knows no links among the buttons of a notice. This one opens one window, also for a double tap. */
  private withLink(toast: HTMLIonToastElement, address: string, open: () => void): HTMLIonToastElement {
    const link = document.createElement('a');
    Object.assign(link, {
      href: address, target: '_blank', rel: 'noopener', className: 'toast-button',
      textContent: this.translations.instant('OPEN'),
    });
    link.setAttribute('part', 'button');
    link.style.cssText = 'text-decoration: none; -webkit-touch-callout: none';
    link.onclick = () => {
      link.onclick = () => false;
      open();
      void toast.dismiss();
    };
    toast.shadowRoot?.querySelector('.toast-button-group')?.append(link);
    return toast;
  }

  /** For the shell and for pages that leave: a notice speaks of the page that it was shown on. */
  pageChanged(): void {
    this.open.forEach((notice, position) => {
      this.forget(position, notice);
      this.close(notice);
    });
  }

  private close(notice?: { toast: Promise<HTMLIonToastElement> }): void {
    this.gone = Promise.all([this.gone, notice?.toast.then((toast) => toast.dismiss())]);
  }

  private forget(position: string, notice: object): void {
    if (this.open.get(position) === notice) {
      this.open.delete(position);
    }
  }

  private async present(
    message: string, position: 'top' | 'bottom' | 'middle', options: ToastOptions,
  ): Promise<HTMLIonToastElement> {
    await this.gone;
    const toast = await this.toastCtrl.create({
      message: asMarkup(message),
      position,
      positionAnchor: options.anchor ?? barAt(position),
      cssClass: options.cssClass,
      htmlAttributes: WITHIN_REACH,
      ...(options.closeButton
        ? { buttons: [{ text: options.closeText ?? this.translations.instant('Ok'), role: 'cancel' }] }
        : { duration: SHOWN_FOR }),
    });
    await toast.present();
    return toast;
  }
}

/** The bar of the page that shows, at its top or bottom; of two, the one that is coming in. */
function barAt(position: 'top' | 'bottom' | 'middle'): HTMLElement | undefined {
  const bar = { top: 'ion-header', bottom: 'ion-footer', middle: '' }[position];
  return bar ? [...document.querySelectorAll<HTMLElement>(bar)].filter(isShown).pop() : undefined;
}

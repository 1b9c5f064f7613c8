import { Injectable, inject } from '@angular/core';
import { ToastController } from '@ionic/angular/toast-controller';
import { asMarkup } from '../../../common/util/markup';
import { TranslateService } from '../translate/translate.service';

const SHOWN_FOR = 3000;

export interface ToastOptions {
  position?: 'top' | 'bottom' | 'middle';
  cssClass?: string;
  /** The toast stays until it is closed. */
  closeButton?: boolean;
  closeText?: string;
  dismissOnPageChange?: boolean;
  /** The notice stands above or below this element instead of over it. */
  anchor?: HTMLElement | null;
}

@Injectable({ providedIn: 'root' })
export class Toasts {
  private readonly toastCtrl = inject(ToastController);
  private readonly translations = inject(TranslateService);
  private readonly untilPageChange = new Set<HTMLIonToastElement>();

  async show(message: string, options: ToastOptions = {}): Promise<HTMLIonToastElement> {
    const toast = await this.toastCtrl.create({
      message: asMarkup(message),
      position: options.position ?? 'top',
      positionAnchor: options.anchor ?? undefined,
      cssClass: options.cssClass,
      ...(options.closeButton
        ? { buttons: [{ text: options.closeText ?? this.translations.instant('Ok'), role: 'cancel' }] }
        : { duration: SHOWN_FOR }),
    });
    if (options.dismissOnPageChange) {
      this.untilPageChange.add(toast);
    }
    void toast.onDidDismiss().then(() => this.untilPageChange.delete(toast));
    await toast.present();
    return toast;
  }

  /** Browsers open a window only for a tap: this notice asks for one. */
  offer(key: string, open: () => void, cancelled?: () => void): void {
    void this.toastCtrl.create({
      message: asMarkup(this.translations.instant(key)),
      position: 'bottom',
      buttons: [
        { text: this.translations.instant('Cancel'), role: 'cancel', handler: cancelled },
        { text: this.translations.instant('OPEN'), handler: open },
      ],
    }).then((toast) => toast.present());
  }

  /** For the shell and for pages that leave: closes the notices that belong to the page that was open. */
  pageChanged(): void {
    this.untilPageChange.forEach((toast) => void toast.dismiss());
  }
}

import { Injectable, inject } from '@angular/core';
import { ActionSheetController, type ActionSheetButton } from '@ionic/angular';

/** A few choices that slide in from below. One set at a time: a second tap opens no other over it. Back closes it. */
@Injectable({ providedIn: 'root' })
export class ChoiceSheet {
  private readonly sheets = inject(ActionSheetController);
  private isOpen = false;

  /** Settles when it has closed. */
  async show(header: string, buttons: ActionSheetButton[]): Promise<void> {
    if (this.isOpen) {
      return;
    }
    this.isOpen = true;
    try {
      const sheet = await this.sheets.create({ header, buttons });
      const closed = sheet.onWillDismiss();
      await sheet.present();
      await closed;
    } finally {
      this.isOpen = false;
    }
  }
}

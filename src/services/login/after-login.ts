import { Injectable, inject } from '@angular/core';
import { Device } from '../../platform/device';
import { SmallTexts } from '../../platform/small-texts';
import { SqlStorage } from '../common/db/sql-storage';

const REMEMBERED = 'loginList';
/** Filling an empty database takes well under a second; a phone in trouble, or on a slow line, gets a minute. */
const PATIENCE = 60_000;

/** What has to stand before the first screen of a citizen can open. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  private readonly storage = inject(SqlStorage);
  private readonly device = inject(Device);
  private readonly texts = inject(SmallTexts);

  /** Fetches ahead what `prepare` needs. What does not come is asked for again there. */
  fetch(): void {
    this.storage.prepare(!this.rememberedNames().length).catch(() => undefined);
  }

  /** False when the local database can't be used. */
  async prepare(userName: string): Promise<boolean> {
    if (!await this.openDatabase()) {
      return false;
    }
    const version = await this.device.getVersionNumber();
    this.storage.query('UPDATE SYSTEMCONFIG SET APP_VERSION = ?', [version]).catch(() => undefined);
    this.remember(userName);
    return true;
  }

  /** False when notices and waiting requests go with the page. */
  get keepsData(): boolean {
    return this.storage.lasting;
  }

  rememberedNames(): string[] {
    return this.texts.get(REMEMBERED)?.split('|') ?? [];
  }

  private remember(userName: string): void {
    const names = this.rememberedNames();
    if (!names.includes(userName)) {
      this.texts.set(REMEMBERED, [...names, userName].join('|'));
    }
  }

  private async openDatabase(): Promise<boolean> {
    try {
      // Its largest part has a limit of its own: that it moves.
      await this.storage.prepare();
    } catch {
      return false;
    }
    const opened = this.storage.createDB().then((isOpen) => isOpen === 'true' && this.storage.ready());
    const late = new Promise<boolean>((resolve) => setTimeout(() => resolve(false), PATIENCE));
    return Promise.race([opened, late]);
  }
}

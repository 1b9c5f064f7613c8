import { Injectable, inject } from '@angular/core';
import { Device } from '../../platform/device';
import { fetchFile } from '../../platform/http';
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

  /**
   * Fetches ahead what `prepare` and the home need, and tells whether it came. Some browsers never ask again for a part
   * of the app that was lost when they were to run it. So these come as mere files first, and none of them runs before
   * all are there; what is lost here is asked for again after the login.
   */
  async fetch(): Promise<boolean> {
    try {
      const names = JSON.parse(await (await fetchFile('after-login.json')).text()) as string[];
      await Promise.all(names.map((name) => fetchFile(name)));
    } catch {
      return false;
    }
    this.storage.prepare(!this.rememberedNames().length).catch(() => undefined);
    return true;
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

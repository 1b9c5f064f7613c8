import { Injectable, inject } from '@angular/core';
import { Device } from '../../platform/device';
import { SmallTexts } from '../../platform/small-texts';
import { SqlStorage } from '../common/db/sql-storage';

const REMEMBERED = 'loginList';
/** Filling an empty database takes well under a second; a phone in trouble gets a minute. */
const PATIENCE = 60_000;

/** What has to stand before the first screen of a citizen can open. */
@Injectable({ providedIn: 'root' })
export class AfterLogin {
  private readonly storage = inject(SqlStorage);
  private readonly device = inject(Device);
  private readonly texts = inject(SmallTexts);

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
    if (await this.storage.createDB() !== 'true') {
      return false;
    }
    const late = new Promise<boolean>((resolve) => setTimeout(() => resolve(false), PATIENCE));
    return Promise.race([this.storage.ready(), late]);
  }
}

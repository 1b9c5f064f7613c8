import { Injectable, inject } from '@angular/core';
import { digestOf } from '../../../common/util/digest';
import { SmallTexts } from '../../../platform/small-texts';
import { LoginService } from '../../login/login.service';

const KEPT = 'payments';
/** In milliseconds. So long the portal may list what was paid. */
const MAY_TAKE = 20 * 60_000;

/**
 * For which dues of this citizen a payment page was open of late. It outlasts a new start of the app, and other tabs
 * know it too. What is kept is too short to tell which due it was, or whose.
 */
@Injectable({ providedIn: 'root' })
export class RecentPayments {
  private readonly texts = inject(SmallTexts);
  private readonly login = inject(LoginService);
  /** For browsers that keep nothing. */
  private known = '';

  has(due: string): boolean {
    return this.entries().some((entry) => entry.startsWith(this.markOf(due)));
  }

  note(due: string): void {
    this.known = [...this.entries(), `${this.markOf(due)} ${Date.now()}`].join('|');
    this.texts.set(KEPT, this.known);
  }

  private entries(): string[] {
    const all = `${this.texts.get(KEPT) ?? ''}|${this.known}`.split('|');
    // A clock that was set right meanwhile may show an earlier time.
    return [...new Set(all)].filter((entry) => Math.abs(Date.now() - Number(entry.split(' ')[1])) < MAY_TAKE);
  }

  private markOf(due: string): string {
    return digestOf(`${this.login.getUserDetails().userId} ${due}`).slice(0, 8);
  }
}

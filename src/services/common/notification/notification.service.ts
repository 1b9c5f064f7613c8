import { Injectable } from '@angular/core';

/** The local inbox of notices. */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  /** Fetches new notices into the inbox; the outcome is only logged. */
  async getNewNotifications(): Promise<void> {
    // The inbox is not connected yet.
  }
}

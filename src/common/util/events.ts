import { Injectable } from '@angular/core';

/** Topics with which pages, services and the shell call each other without knowing each other. */
export type Topic =
  | 'startSession' | 'stopSession' | 'renewSession' | 'beforeLogout' | 'onLogoutClick' | 'resetandExit'
  | 'registerBackButtonAction' | 'unsubscribeEvents' | 'refreshNotificationCount' | 'onSearchClick' | 'duesOutdated'
  | 'cameBack' | (string & {});
type Handler = (...args: unknown[]) => void;

@Injectable({ providedIn: 'root' })
export class Events {
  private readonly handlers = new Map<Topic, Set<Handler>>();

  subscribe(topic: Topic, handler: Handler): void {
    if (!this.handlers.has(topic)) {
      this.handlers.set(topic, new Set());
    }
    this.handlers.get(topic)!.add(handler);
  }

  /** Without a handler, every handler of the topic goes. */
  unsubscribe(topic: Topic, handler?: Handler): void {
    if (handler) {
      this.handlers.get(topic)?.delete(handler);
    } else {
      this.handlers.delete(topic);
    }
  }

  publish(topic: Topic, ...args: unknown[]): void {
    [...(this.handlers.get(topic) ?? [])].forEach((handler) => handler(...args));
  }
}

import { Injectable } from '@angular/core';

interface Connection extends EventTarget {
  effectiveType?: string;
}

const PATIENCE = 5000;

/** The phone's connection: its type ("none", "2g", "3g", "4g", "unknown") and a notice of every change. */
@Injectable({ providedIn: 'root' })
export class Network {
  private readonly connection = (navigator as { connection?: Connection }).connection;

  get type(): string {
    if (!navigator.onLine) {
      return 'none';
    }
    const type = this.connection?.effectiveType;
    return type === 'slow-2g' ? '2g' : type ?? 'unknown';
  }

  /** Whether the address of the app answers: a phone may be connected to something that leads nowhere. */
  reachesApp(): Promise<boolean> {
    const asked = new AbortController();
    setTimeout(() => asked.abort(), PATIENCE);
    return fetch('?ngsw-bypass', { method: 'HEAD', cache: 'no-store', signal: asked.signal })
      .then(({ ok }) => ok, () => false);
  }

  /** Gives back how to stop listening. */
  onChange(changed: () => void): () => void {
    const sources: [EventTarget, string][] = [[window, 'online'], [window, 'offline']];
    if (this.connection?.addEventListener) {
      sources.push([this.connection, 'change']);
    }
    sources.forEach(([source, name]) => source.addEventListener(name, changed));
    return () => sources.forEach(([source, name]) => source.removeEventListener(name, changed));
  }
}

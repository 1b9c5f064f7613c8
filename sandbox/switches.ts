import { Fields } from './answers';

/** Makes one operation misbehave, for tests. */
export interface Switch {
  serviceName: string;
  /** "lost" does what was asked, and its answer never arrives. */
  mode: 'slow' | 'silent' | 'lost' | 'refuse' | 'broken' | 'reply';
  /** How long a slow answer takes. */
  ms?: number;
  errorMsg?: string;
  reply?: Fields;
  /** How many requests it lasts; without it, until it is taken back. */
  times?: number;
}

export class Switches {
  private list: Switch[] = [];

  set(one: Switch): void {
    this.list = this.list.filter((other) => other.serviceName !== one.serviceName);
    this.list.push({ ...one });
  }

  clear(): void {
    this.list = [];
  }

  /** The switch for this request, which uses it up by one. */
  take(serviceName: string): Switch | undefined {
    const one = this.list.find((other) => other.serviceName === serviceName);
    if (one?.times !== undefined && --one.times < 0) {
      this.list = this.list.filter((other) => other !== one);
      return undefined;
    }
    return one;
  }
}

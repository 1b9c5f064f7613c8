/** Seconds as "hh:mm:ss". */
export function clock(seconds: number): string {
  return [seconds / 3600, seconds / 60 % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}

/**
 * The time for which the server holds shifts. It is told by the moment at which it ends, so a phone that slept shows
 * what is really left.
 */
export class Hold {
  private endsAt?: number;
  private ticking?: ReturnType<typeof setInterval>;
  /** "hh:mm:ss"; empty when nothing is held. */
  left = '';

  /** `ended` runs once, and not before what `isBusy` tells of is over. */
  constructor(private readonly ended: () => void, private readonly isBusy: () => boolean) {}

  get isRunning(): boolean {
    return Date.now() < (this.endsAt ?? 0);
  }

  start(minutes: unknown): void {
    this.stop();
    const length = Number(minutes) * 60_000;
    if (length > 0) {
      this.endsAt = Date.now() + length;
      this.ticking = setInterval(() => this.tick(), 1000);
      this.show();
    }
  }

  stop(): void {
    clearInterval(this.ticking);
    this.endsAt = undefined;
    this.left = '';
  }

  private tick(): void {
    this.show();
    if (Date.now() >= this.endsAt! && !this.isBusy()) {
      this.stop();
      this.ended();
    }
  }

  private show(): void {
    this.left = clock(Math.max(0, Math.round((this.endsAt! - Date.now()) / 1000)));
  }
}

/** Counts seconds down to 0 and tells each one. Starting it again starts it afresh. */
export class Countdown {
  secondsRemaining = 0;
  private timerID?: ReturnType<typeof setInterval>;

  constructor(private readonly seconds: number) {}

  get runTimer(): boolean {
    return this.secondsRemaining > 0;
  }

  /** "01:59" */
  get displayTime(): string {
    return [Math.floor(this.secondsRemaining / 60), this.secondsRemaining % 60]
      .map((part) => String(part).padStart(2, '0')).join(':');
  }

  startTimer(): void {
    this.stop();
    const end = Date.now() + this.seconds * 1000;
    this.secondsRemaining = this.seconds;
    // Measured by the clock: a phone that slept has waited too.
    this.timerID = setInterval(() => {
      this.secondsRemaining = Math.max(0, Math.round((end - Date.now()) / 1000));
      if (!this.runTimer) {
        this.stop();
      }
    }, 1000);
  }

  stop(): void {
    clearInterval(this.timerID);
  }
}

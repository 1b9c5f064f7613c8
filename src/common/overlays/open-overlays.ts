/** Counts the alerts, prompts and loaders that are open. */
class OpenOverlays {
  private readonly open = new Set<symbol>();
  private waiting: (() => void)[] = [];

  get size(): number {
    return this.open.size;
  }

  /** Gives back how to take this one off the count; calling that twice does no harm. */
  add(): () => void {
    const one = Symbol();
    this.open.add(one);
    this.mark();
    return () => {
      this.open.delete(one);
      this.mark();
      if (!this.open.size) {
        this.waiting.splice(0).forEach((go) => go());
      }
    };
  }

  /** What lies under them takes no taps from the first moment on, before they can be seen. */
  private mark(): void {
    document.documentElement.classList.toggle('covered', this.open.size > 0);
  }

  /** Settles when none is open: a choice that comes unasked waits for its turn. */
  async none(): Promise<void> {
    if (this.open.size) {
      await new Promise<void>((go) => this.waiting.push(go));
    }
  }
}

export const openOverlays = new OpenOverlays();

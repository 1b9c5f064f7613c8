/** Counts the alerts, prompts and loaders that are open. */
class OpenOverlays {
  private readonly open = new Set<symbol>();

  get size(): number {
    return this.open.size;
  }

  /** Gives back how to take this one off the count; calling that twice does no harm. */
  add(): () => void {
    const one = Symbol();
    this.open.add(one);
    return () => void this.open.delete(one);
  }
}

export const openOverlays = new OpenOverlays();

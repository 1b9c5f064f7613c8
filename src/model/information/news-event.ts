/** A news item or an event of the municipality. */
export interface NewsEvent {
  contentName: string;
  /** Shown as sent; news have none. */
  evntDt?: string;
  evntDesc: string;
  /** Pictures as Base64 text. */
  imageList?: string[];
}

export function pictureOf(base64: string): string {
  return `data:image/jpg;base64,${base64}`;
}

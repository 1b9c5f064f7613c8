/** A news item or an event of the municipality. */
export interface NewsEvent {
  contentName: string;
  /** Shown as sent; news have none. */
  evntDt?: string;
  evntDesc: string;
  /** Pictures as Base64 text; a single one may come as itself. */
  imageList?: string[] | string;
}

export function picturesOf(item?: NewsEvent): string[] {
  return [item?.imageList ?? []].flat().filter(Boolean).map((base64) => `data:image/jpg;base64,${base64}`);
}

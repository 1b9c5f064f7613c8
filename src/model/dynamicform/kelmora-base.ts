/** A general description of a field. */
export class KelmoraBase<T> {
  value: T | undefined;
  key: string;
  label: string;
  required: boolean;
  order: number;
  controlType: string;
  modelObject: unknown;

  /**
   * Nothing is mandatory: a missing text becomes empty and a missing order 1, but an order of 0
   * stays, since ?? replaces only null and undefined.
   */
  constructor(options: Partial<KelmoraBase<T>> = {}) {
    this.value = options.value;
    this.key = options.key ?? '';
    this.label = options.label ?? '';
    this.required = !!options.required;
    this.order = options.order ?? 1;
    this.controlType = options.controlType ?? '';
    this.modelObject = options.modelObject;
  }
}

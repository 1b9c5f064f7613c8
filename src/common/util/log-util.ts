/* eslint-disable no-console */
/** The one place that writes to the console. */
export class LogUtil {
  static log(message: unknown, ...extra: unknown[]): void {
    console.log(message, extra);
  }

  static info(message: unknown, ...extra: unknown[]): void {
    console.info(message, extra);
  }

  static warn(message: unknown, ...extra: unknown[]): void {
    console.warn(message, extra);
  }

  static error(message: unknown, ...extra: unknown[]): void {
    console.error(message, extra);
  }
}

import { Observable, of } from 'rxjs';
import { LogUtil } from './log-util';

/** Turns every failure of a call into one empty value, so that callers test for a value instead of catching. */
export class ErrorHandler {
  handleError(operation = 'operation'): (error: unknown) => Observable<undefined> {
    return (error) => {
      LogUtil.error(error instanceof Error ? error.message : 'no reply');
      LogUtil.log(`${operation} failed: ${error instanceof Error ? error.message : String(error)}`);
      return of(undefined);
    };
  }
}

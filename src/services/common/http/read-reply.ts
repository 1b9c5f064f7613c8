import { Observable, catchError, map, of, switchMap } from 'rxjs';
import { ErrorHandler } from '../../../common/util/error-handler';
import { Reply } from './backend';

/** Reads a reply on its way to the caller. One that cannot be read is like none. */
export function read<T>(operation: string, reader: (reply: Reply) => T) {
  return (replies: Observable<Reply | undefined>): Observable<T | undefined> => replies.pipe(switchMap((reply) =>
    (reply ? of(reply).pipe(map(reader), catchError(new ErrorHandler().handleError(operation))) : of(undefined))));
}

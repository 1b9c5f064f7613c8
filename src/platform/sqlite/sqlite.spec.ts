/*
 * Replaces `fetch` and `Worker` with fakes, breaks the first worker after the database was opened,
 * and checks what the second one is sent, and in which order.
 */
import { TestBed } from '@angular/core/testing';
import { Sqlite } from './sqlite';

it('a worker that takes the place of a broken one opens the database before it is asked', async () => {
  vi.stubGlobal('fetch', async () => new Response('the engine'));
  const workers: { asked: object[]; onerror: () => void; terminate: () => void }[] = [];
  vi.stubGlobal('Worker', class {
    asked: object[] = [];
    onmessage?: (event: object) => void;
    onerror = () => undefined;
    terminate = vi.fn();
    constructor() {
      workers.push(this);
    }
    postMessage(question: { id?: number }): void {
      this.asked.push(question);
      // One answer fits every question: `lasting` for the opening, `rows` with one empty list for
      // the single statement. It comes in a microtask, as a real worker never answers within
      // postMessage.
      queueMicrotask(() => this.onmessage?.({ data: { id: question.id, lasting: true, rows: [[]] } }));
    }
  });
  const database = await TestBed.inject(Sqlite).openDatabase('app.db');
  workers[0].onerror();
  await database.transaction().executeSql('SELECT 1');
  expect(workers[0].terminate).toHaveBeenCalled();
  // The opening is repeated from what the first one left behind, and goes out before the statement
  // that caused the new worker.
  expect(workers[1].asked).toEqual([
    expect.objectContaining({ open: 'app.db', how: 'kept' }), expect.objectContaining({ statements: [expect.anything()] }),
  ]);
  vi.unstubAllGlobals();
});

/*
 * Runs an HTTP server that answers the app's JSON services, shows the payment pages, serves the
 * built app and lets tests steer it. `handle` picks the route; a service call goes through
 * `answer`, which records it and applies a switch if one is set, then to `run`, which checks the
 * token and calls the operation. State, recorded requests and switches are held in the closure of
 * `startServer`, so each server has its own. Errors thrown on the way end in a 400 or 500.
 */
import { IncomingMessage, Server, ServerResponse, createServer } from 'node:http';
import { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { Fields, Refusal } from './answers';
import { operations } from './operations';
import { WITHOUT_TOKEN } from './operations/account';
import { portalPage } from './portal-pages';
import { State } from './state';
import { serveFile } from './static-files';
import { Switch, Switches } from './switches';
import { inLanguage } from './words';

// The day is that of the state's municipalities, wherever the machine is.
process.env['TZ'] = 'Asia/Kolkata';

const JSON_ADDRESS = /^\/(tovira|KELMORA)\/webService\/GenericService\/executeProcessWithJson\//;

export interface Sandbox {
  port: number;
  address: string;
  /**
   * Read it anew after a reset: it is a getter in the returned object, and a copy taken before
   * still points to the old state.
   */
  state: State;
  /** Everything that was asked, in order. */
  requests: Fields[];
  switch(one: Switch): void;
  close(): Promise<void>;
}

/** Starts a back end of its own, with a memory of its own. Port 0 picks a free one. */
export async function startServer({ port = 0, appFolder = 'dist/tovira/browser' } = {}): Promise<Sandbox> {
  let state = new State();
  const switches = new Switches();
  const requests: Fields[] = [];
  const folder = resolve(appFolder);

  // A photo takes more than the usual five minutes on a slow line.
  const server: Server = createServer({ requestTimeout: 0 }, (request, response) => {
    handle(request, response).catch((error: unknown) => {
      // A body that is not JSON or a path with broken percent signs is the caller's mistake and
      // gives 400; the rest gives 500 and a log entry.
      const isUnreadable = error instanceof URIError || error instanceof SyntaxError;
      if (!isUnreadable) {
        console.error(error);
      }
      response.writeHead(isUnreadable ? 400 : 500).end();
    });
  });

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    if (request.method === 'OPTIONS') {
      response.writeHead(204, crossOrigin()).end();
    } else if (pathname.endsWith('/pension/myDocuments')) {
      response.writeHead(200, { 'Content-Type': 'application/json', ...crossOrigin() }).end(
        JSON.stringify([{ attachmentName: 'Sample', mpgId: '1', attachmentId: '1', docTypeId: '1' }]));
    } else if (JSON_ADDRESS.test(pathname) && request.method === 'POST') {
      await answer(await readJson(request), request, response);
    } else if (pathname === '/KELMORA/kelmora.htm') {
      const page = portalPage(searchParams, state);
      if (typeof page === 'string') {
        response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
      } else {
        response.writeHead(302, { Location: page.location }).end();
      }
    } else if (pathname.startsWith('/sandbox/')) {
      await control(pathname, searchParams.get('serviceName'), request, response);
    } else {
      serveFile(folder, pathname, request, response);
    }
  }

  /** For tests that run in another process. */
  async function control(
    pathname: string, serviceName: string | null, request: IncomingMessage, response: ServerResponse,
  ): Promise<void> {
    const action = `${request.method} ${pathname}`;
    if (action === 'GET /sandbox/requests') {
      const asked = requests.filter((one) => !serviceName || one['serviceName'] === serviceName);
      response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(asked));
    } else if (action === 'POST /sandbox/switch') {
      switches.set(await readJson(request) as Switch);
      response.writeHead(204).end();
    } else if (action === 'POST /sandbox/reset') {
      // The state is replaced, but the list of requests is emptied in place, because callers hold
      // that very array.
      state = new State();
      switches.clear();
      requests.length = 0;
      response.writeHead(204).end();
    } else {
      response.writeHead(404).end();
    }
  }

  async function answer(fields: Fields, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const serviceName = String(fields['serviceName']);
    // Recorded before the switch is applied, so calls that fail or get no answer are listed too.
    requests.push(fields);
    const switched = switches.take(serviceName);
    // The response stays open without a word, and the operation does not run. With `lost` below it
    // does run and only its answer is missing.
    if (switched?.mode === 'silent') {
      return;
    }
    if (switched?.mode === 'slow') {
      await new Promise((wake) => setTimeout(wake, switched.ms ?? 3000));
    }
    if (switched?.mode === 'broken') {
      response.writeHead(500, crossOrigin()).end('<html>');
      return;
    }
    // Replies given by a switch go out as they are; only the answers of `run` are translated.
    const reply = switched?.mode === 'refuse' ? { Result: '-1', errorMsg: switched.errorMsg }
      : switched?.mode === 'reply' ? switched.reply : inLanguage(run(serviceName, fields, request), fields['LANGID'] ?? fields['langId']);
    if (switched?.mode === 'lost') {
      return;
    }
    response.writeHead(200, { 'Content-Type': 'application/json', ...crossOrigin() }).end(JSON.stringify(reply));
  }

  function run(serviceName: string, fields: Fields, request: IncomingMessage): Fields {
    // An own key is required, so that a name such as `constructor` does not reach what objects
    // inherit.
    const operation = Object.hasOwn(operations, serviceName) ? operations[serviceName] : undefined;
    if (!operation) {
      console.warn(`unknown operation ${serviceName}`);
      return { Result: '-1', errorMsg: `This service is not available here: ${serviceName}` };
    }
    const token = /^Bearer (\w+)$/.exec(request.headers.authorization ?? '')?.[1];
    const citizen = state.tokens.get(token ?? '');
    if (!citizen && !WITHOUT_TOKEN.includes(serviceName)) {
      return { Result: '-1', errorMsg: 'Please log in again' };
    }
    try {
      // `citizen` can be undefined here for the services in `WITHOUT_TOKEN`. Operations must
      // answer synchronously: the rejection of a promise would slip past this catch.
      return operation(fields, { state, citizen: citizen! });
    } catch (error) {
      // A refusal is an ordinary answer with status 200; other errors go up to the catch around
      // `handle`.
      if (error instanceof Refusal) {
        return { Result: '-1', successFlag: '0', errorMsg: error.message };
      }
      throw error;
    }
  }

  await new Promise<void>((listening, failed) => {
    // A port already in use makes `startServer` reject.
    server.once('error', failed);
    server.listen(port, listening);
  });
  const taken = (server.address() as AddressInfo).port;
  return {
    port: taken,
    address: `http://localhost:${taken}`,
    get state() {
      return state;
    },
    requests,
    switch: (one) => switches.set(one),
    close: () => new Promise((closed) => {
      // Ends unanswered connections, such as those of `silent`; `server.close` alone would wait
      // for them.
      server.closeAllConnections();
      server.close(() => closed());
    }),
  };
}

function crossOrigin(): Record<string, string> {
  return {
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Headers': 'Content-Type, Authorization',
    'Access-Control-Allow-Methods': 'POST, OPTIONS',
  };
}

async function readJson(request: IncomingMessage): Promise<Fields> {
  const parts: Buffer[] = [];
  for await (const part of request) {
    parts.push(part as Buffer);
  }
  // Joined before decoding, since a character of several bytes can be split between two parts. An
  // empty body counts as no fields.
  return JSON.parse(Buffer.concat(parts).toString('utf8') || '{}');
}

/*
 * Answers a request for one file of a built app from disk. The path is joined to the folder and
 * checked, the headers follow from the file's extension and name, and the content is then
 * streamed, through Brotli where type and browser allow it. Nothing is remembered between
 * requests.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { createBrotliCompress, constants } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
};
const COMPRESSED = ['.html', '.js', '.css', '.json', '.webmanifest', '.svg', '.txt', '.wasm'];

/** What the page that brings the app has to come with; docs/operating.md tells a real server the same. */
const PAGE_HEADERS = {
  'Content-Security-Policy': "frame-ancestors 'self'",
  'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
};

/** Serves the built app, whose page is the answer to its folder's address. */
export function serveFile(folder: string, path: string, request: IncomingMessage, response: ServerResponse): void {
  const file = normalize(join(folder, decodeURIComponent(path), path.endsWith('/') ? 'index.html' : ''));
  // By now normalize has resolved any "..", so a path that climbs out no longer begins with the
  // folder. The separator keeps a sibling such as "app-old" from passing for "app". The folder
  // itself has to come normalized and without a trailing separator, or no file matches.
  if (!file.startsWith(folder + sep) || !existsSync(file) || !statSync(file).isFile()) {
    response.writeHead(404).end();
    return;
  }
  const type = extname(file);
  // Matches names such as main-AB12CD34.js, which a browser may then keep for a year without
  // asking. Others, index.html among them, are asked for again, so that a new build shows.
  const hashed = /-[A-Z0-9]{8}\.\w+$/.test(file);
  const headers: Record<string, string> = {
    'Content-Type': TYPES[type] ?? 'application/octet-stream',
    'Cache-Control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    'X-Content-Type-Options': 'nosniff',
    ...(type === '.html' ? PAGE_HEADERS : {}),
  };
  if (COMPRESSED.includes(type) && String(request.headers['accept-encoding']).includes('br')) {
    response.writeHead(200, { ...headers, 'Content-Encoding': 'br' });
    const compress = createBrotliCompress({ params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
    createReadStream(file).pipe(compress).pipe(response);
  } else {
    response.writeHead(200, headers);
    createReadStream(file).pipe(response);
  }
}

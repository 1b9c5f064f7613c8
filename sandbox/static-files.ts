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
  '.wasm': 'application/wasm',
};
const COMPRESSED = ['.html', '.js', '.css', '.json', '.webmanifest', '.svg', '.wasm'];

/** Serves the built app; an address without a file is one of its pages. */
export function serveFile(folder: string, path: string, request: IncomingMessage, response: ServerResponse): void {
  const asked = normalize(join(folder, decodeURIComponent(path)));
  const inside = asked.startsWith(folder + sep) && existsSync(asked) && statSync(asked).isFile();
  if (!inside && extname(path)) {
    response.writeHead(404).end();
    return;
  }
  const file = inside ? asked : join(folder, 'index.html');
  const type = extname(file);
  const hashed = /-[A-Z0-9]{8}\.\w+$/.test(file);
  const headers: Record<string, string> = {
    'Content-Type': TYPES[type] ?? 'application/octet-stream',
    'Cache-Control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    'X-Content-Type-Options': 'nosniff',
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

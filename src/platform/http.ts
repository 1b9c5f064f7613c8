import { Injectable } from '@angular/core';
import { SERVER_TIMEOUT } from '../config/common/common.config';

export interface HttpReply {
  status: number;
  data: string;
}

export interface PostOptions {
  /** Called whenever a part of the request has gone out, or one of the reply has come. */
  onProgress?: () => void;
  /** Ends the request; it then fails. */
  signal?: AbortSignal;
}

/**
 * Our service worker lets requests pass that have this in their address. Those that go through it report no progress,
 * and wait while it is busy.
 */
const PAST_THE_WORKER = 'ngsw-bypass';

/** Runs a request, and ends it when it stands still for so long. While it moves it may take any time. */
export async function whileItMoves<T>(limit: number, run: (options: PostOptions) => Promise<T>): Promise<T> {
  const giveUp = new AbortController();
  let timer = setTimeout(() => giveUp.abort(), limit);
  const onProgress = () => {
    clearTimeout(timer);
    timer = setTimeout(() => giveUp.abort(), limit);
  };
  try {
    return await run({ onProgress, signal: giveUp.signal });
  } finally {
    clearTimeout(timer);
  }
}

/** Gets one of the app's own files, unless it stands still on its way. What the citizen has asked for goes first. */
export function fetchFile(name: string): Promise<Blob> {
  return whileItMoves(SERVER_TIMEOUT, async ({ onProgress, signal }) => {
    const { ok, body } = await fetch(new URL(name, document.baseURI).href, { priority: 'low', signal });
    if (!ok || !body) {
      throw new Error('no file');
    }
    const reader = body.getReader();
    const parts: BlobPart[] = [];
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      onProgress?.();
      parts.push(part.value);
    }
    return new Blob(parts);
  });
}

/** Posts JSON and gives back status and text, whatever the status says. Fails only when no reply comes. */
@Injectable({ providedIn: 'root' })
export class HttpClient {
  post(url: string, body: unknown, headers: Record<string, string>, options: PostOptions = {}): Promise<HttpReply> {
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('POST', `${url}${url.includes('?') ? '&' : '?'}${PAST_THE_WORKER}`);
      Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
      request.onload = () => resolve({ status: request.status, data: request.responseText });
      request.onerror = () => reject(new Error('no connection'));
      request.onabort = () => reject(new Error('given up'));
      if (options.onProgress) {
        request.upload.onprogress = options.onProgress;
        request.onprogress = options.onProgress;
      }
      options.signal?.addEventListener('abort', () => request.abort());
      request.send(typeof body === 'string' ? body : JSON.stringify(body));
    });
  }
}

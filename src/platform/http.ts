import { Injectable } from '@angular/core';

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

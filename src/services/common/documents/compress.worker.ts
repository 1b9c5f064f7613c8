/*
 * Answers each message with its text, compressed to UTF-16 by LZ-String.
 */
import { compressToUTF16 } from 'lz-string';

addEventListener('message', ({ data }: MessageEvent<string>) => postMessage(compressToUTF16(data)));

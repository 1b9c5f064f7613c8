import { DOT, validFileExtentionList } from '../../config/common/common.config';

const PICTURES = ['.JPG', '.JPEG', '.BMP', '.GIF', '.PNG', '.TIF', '.PPM'];

/** From the last dot on, in capitals; the whole name when it has none. */
export function extensionOf(name: string): string {
  return name.slice(Math.max(0, name.lastIndexOf(DOT))).toUpperCase();
}

export function isPicture(name: string): boolean {
  return PICTURES.includes(extensionOf(name));
}

export function mayBeAttached(name: string): boolean {
  return validFileExtentionList.includes(extensionOf(name));
}

/**
 * A name from outside as the name of a file: its last part without separators and control characters. Nothing when
 * no usable name is left.
 */
export function safeFileName(name: unknown): string | undefined {
  const last = String(name ?? '').split(/[/\\]/).pop()!.replace(/[\u0000-\u001f\u007f]/g, '').trim();
  return last === '' || last === '.' || last === '..' ? undefined : last;
}

/** Bytes as the server writes them: signed or not. */
export function toBytes(numbers: number[]): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(numbers, (number) => number & 255);
}

export function toBase64(bytes: Uint8Array): string {
  const part = 0x8000;
  let text = '';
  for (let i = 0; i < bytes.length; i += part) {
    text += String.fromCharCode(...bytes.subarray(i, i + part));
  }
  return btoa(text);
}

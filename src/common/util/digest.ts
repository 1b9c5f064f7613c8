import { md5 } from 'js-md5';

/** The form in which passwords leave the app: 32 lower-case hexadecimal digits. */
export function digestOf(text: string | null | undefined): string {
  return md5(text ?? '');
}

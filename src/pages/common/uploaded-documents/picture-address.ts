import { toBase64, toBytes } from '../../../common/util/file-names';

/** The address of a picture from its bytes, signed or not. */
export function pictureAddress(byteArray: number[]): string {
  return `data:image/*;base64,${toBase64(toBytes(byteArray))}`;
}

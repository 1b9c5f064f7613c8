import { toBase64, toBytes } from '../../../common/util/file-names';

/** The address of a picture from its bytes, signed or not. */
export function pictureAddress(byteArray: number[]): string {
  return `data:image/*;base64,${toBase64(toBytes(byteArray))}`;
}

/** Its address, unless this browser can't draw it: few know ".TIF". */
export async function drawnPicture(byteArray: number[]): Promise<string | undefined> {
  const picture = new Image();
  picture.src = pictureAddress(byteArray);
  return picture.decode().then(() => picture.src, () => undefined);
}

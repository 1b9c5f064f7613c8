import { mayBeAttached } from '../common/util/file-names';
import { PickedFile, picked } from './camera';

/** Longest sides in pixels, tried in turn. A photographed page of small print can be read at each of them. */
const SIDES = [2400, 1900, 1500];
const QUALITY = 0.85;

/** Some phones give pictures a name without an ending, or write kinds that not every browser knows. */
export function isPhoto({ name, content }: PickedFile): boolean {
  return content.type.startsWith('image/') || /\.(heic|heif|webp|avif)$/i.test(name);
}

/**
 * A picture of a kind that the server takes, of as many bytes at most: drawn anew where it isn't that already. What
 * can't be drawn stays as it came.
 */
export async function fitted(file: PickedFile, mostBytes: number): Promise<PickedFile> {
  if (!isPhoto(file) || (file.content.size <= mostBytes && mayBeAttached(file.name))) {
    return file;
  }
  const picture = await createImageBitmap(file.content).catch(() => undefined);
  if (!picture) {
    return file;
  }
  try {
    for (const side of SIDES) {
      const smaller = await drawn(picture, Math.min(1, side / Math.max(picture.width, picture.height)));
      if (smaller && smaller.size <= mostBytes) {
        return picked(`${file.name.replace(/\.[^.]*$/, '')}.jpg`, smaller);
      }
    }
  } finally {
    picture.close();
  }
  return file;
}

function drawn(picture: ImageBitmap, scale: number): Promise<Blob | null> {
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const pen = canvas.getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  // What the picture leaves clear is paper.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve) => canvas.toBlob(resolve, 'image/jpeg', QUALITY));
}

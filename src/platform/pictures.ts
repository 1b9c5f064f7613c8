import { PickedFile, picked } from './camera';

/** Longest sides in pixels, tried in turn. A photographed page of small print can be read at each of them. */
const SIDES = [2400, 1900, 1500];
const QUALITY = 0.85;

/** A picture of more bytes than allowed, drawn smaller; as it came when it fits already or can't be drawn. */
export async function fitted(file: PickedFile, mostBytes: number): Promise<PickedFile> {
  if (file.content.size <= mostBytes) {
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
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve) => canvas.toBlob(resolve, 'image/jpeg', QUALITY));
}

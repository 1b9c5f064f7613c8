import { Injectable, inject } from '@angular/core';
import { Device } from './device';

/** A file that the citizen took or chose. */
export interface PickedFile {
  /** "file://" and the name. */
  address: string;
  name: string;
  content: Blob;
  /** The whole file as a data address: "data:", its type, ";base64," and the content. */
  read(): Promise<string>;
}

/** The camera and the device's files. Both give nothing when the citizen goes back without a file. */
@Injectable({ providedIn: 'root' })
export class Camera {
  private readonly device = inject(Device);

  /** "barred": the camera never came, because the browser has no right to it. */
  async takePicture(): Promise<PickedFile | 'barred' | undefined> {
    let hasCome = !this.device.hidesForCamera;
    const look = () => (hasCome ||= document.hidden);
    document.addEventListener('visibilitychange', look);
    const picture = await pick((input) => {
      input.accept = 'image/*';
      input.capture = 'environment';
    });
    document.removeEventListener('visibilitychange', look);
    return picture ?? (hasCome ? undefined : 'barred');
  }

  choosePicture(): Promise<PickedFile | undefined> {
    return pick((input) => (input.accept = 'image/*'));
  }

  chooseFile(): Promise<PickedFile | undefined> {
    return pick(() => undefined);
  }
}

export function picked(name: string, content: Blob): PickedFile {
  return { address: `file://${name}`, name, content, read: () => readAsDataAddress(content) };
}

function pick(prepare: (input: HTMLInputElement) => unknown): Promise<PickedFile | undefined> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.hidden = true;
    prepare(input);
    const end = () => {
      input.remove();
      const file = input.files?.[0];
      resolve(file && picked(file.name, file));
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });
}

function readAsDataAddress(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error ?? new Error('the file could not be read'));
    reader.readAsDataURL(file);
  });
}

/*
 * Keeps files in the browser's private storage for this origin, below one root folder named
 * "files". Each public method finds its folder through folder(), and both ways of writing share
 * put(). Reading or listing rejects when the folder is missing, while exists() turns that into
 * false.
 */
import { Injectable } from '@angular/core';

/** Folders of the app that outlast the run. Paths are joined by "/"; a missing folder is made by writing into it. */
@Injectable({ providedIn: 'root' })
export class Files {
  async write(folder: string, name: string, content: Blob | string): Promise<void> {
    await this.put(folder, name, content, false);
  }

  async append(folder: string, name: string, content: string): Promise<void> {
    await this.put(folder, name, content, true);
  }

  async read(folder: string, name: string): Promise<File> {
    return (await (await this.folder(folder, false)).getFileHandle(name)).getFile();
  }

  async list(folder: string): Promise<string[]> {
    const names: string[] = [];
    const found = await this.folder(folder, false) as FileSystemDirectoryHandle & { keys(): AsyncIterable<string> };
    for await (const name of found.keys()) {
      names.push(name);
    }
    return names;
  }

  async exists(folder: string): Promise<boolean> {
    return this.folder(folder, false).then(() => true, () => false);
  }

  private async put(folder: string, name: string, content: Blob | string, keep: boolean): Promise<void> {
    const file = await (await this.folder(folder, true)).getFileHandle(name, { create: true });
    const stream = await file.createWritable({ keepExistingData: keep });
    if (keep) {
      // Keeping the data does not move the writing position, which starts at 0. For a file of 5
      // bytes this moves it to 5; without it, the new content would overwrite the old.
      await stream.seek((await file.getFile()).size);
    }
    await stream.write(content);
    // The file changes only when the stream closes.
    await stream.close();
  }

  private async folder(path: string, create: boolean): Promise<FileSystemDirectoryHandle> {
    let folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('files', { create: true });
    // Empty parts are dropped: "a//b/" leads to a, then b, and an empty path gives the root
    // itself.
    for (const name of path.split('/').filter(Boolean)) {
      folder = await folder.getDirectoryHandle(name, { create });
    }
    return folder;
  }
}

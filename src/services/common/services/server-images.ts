import { Injectable, inject } from '@angular/core';
import { LogUtil } from '../../../common/util/log-util';
import { DropDown } from '../../../model/common/drop-down';
import { Files } from '../../../platform/files';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { SavedFiles } from './saved-files';

/** Banners and icons that came with the local database as Base64: writes them out as files, and notes where. */
@Injectable({ providedIn: 'root' })
export class ServerImages {
  private readonly database = inject(CmnLookupService);
  private readonly files = inject(Files);
  private readonly savedFiles = inject(SavedFiles);

  readonly storageDir = '';
  readonly imagePath = `${this.storageDir}serverImage`;
  /** Paths of the banners. */
  imageArray: string[] = [];
  /** How many the last run found (-1 before the first), and how many of them it has dealt with. */
  totalImages = -1;
  totalIcons = -1;
  ImageWritten = 0;
  IconWritten = 0;

  async chkForNewImageFromDB(): Promise<void> {
    const rows = await this.getImagesFromDB().catch(() => []);
    [this.totalImages, this.ImageWritten] = [rows.length, 0];
    await this.writeOut(rows, '.png', true);
  }

  async chkForNewIconsFromDB(): Promise<void> {
    const rows = await this.getIconsFromDB().catch(() => []);
    [this.totalIcons, this.IconWritten] = [rows.length, 0];
    await this.writeOut(rows, '-ic.png', false);
  }

  /** A picture that can't be read ends the run. */
  private async writeOut(rows: DropDown[], ending: string, isImage: boolean): Promise<void> {
    for (const { dropdownId, dropdownValue } of rows) {
      const picture = this.savedFiles.b64toBlob(dropdownValue, 'image/png');
      await this.saveFileToLocalDir(`${dropdownId}${ending}`, picture, dropdownId, this.storageDir, isImage);
    }
  }

  async saveFileToLocalDir(
    newFileName: string, blobfile: Blob, id: string | number, storageDir: string, isImage = true,
  ): Promise<void> {
    const folder = `${storageDir}serverImage`;
    try {
      await this.files.write(folder, newFileName, blobfile);
      await (isImage ? this.database.setImageValue([folder, id])
        : this.database.setIconValue([`${folder}/${newFileName}`, id]));
    } catch (error) {
      LogUtil.error('a picture could not be written', error);
    }
    this[isImage ? 'ImageWritten' : 'IconWritten']++;
  }

  isAllImageFlushed(): boolean {
    LogUtil.log(`images: ${this.ImageWritten} of ${this.totalImages}`);
    return this.ImageWritten === this.totalImages;
  }

  isAllIconFlushed(): boolean {
    LogUtil.log(`icons: ${this.IconWritten} of ${this.totalIcons}`);
    return this.IconWritten === this.totalIcons;
  }

  async getTotalImage(): Promise<string[]> {
    const { res } = await this.database.getTotalImages();
    if (res.rows.length) {
      const count = Number(res.rows.item(0)['TOTAL_IMAGES']);
      this.imageArray = Array.from({ length: count }, (_, i) => `${this.imagePath}/${i + 1}.png`);
    }
    return this.imageArray;
  }

  getImagesFromDB(): Promise<DropDown[]> {
    return this.database.getImages();
  }

  getIconsFromDB(): Promise<DropDown[]> {
    return this.database.getIcons();
  }

  getImagesFromDBWithULB(ulbCode: string | number, langId: string | number): Promise<DropDown[]> {
    return this.database.getImagesFromLangIdandULB(ulbCode, langId);
  }
}

import { TestBed } from '@angular/core/testing';
import { LogUtil } from '../../../common/util/log-util';
import { FileOpener } from '../../../platform/file-opener';
import { Files } from '../../../platform/files';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { SavedFiles } from './saved-files';
import { ServerImages } from './server-images';
import { Toasts } from './toasts';

describe('files from the server', () => {
  const written: unknown[][] = [];
  const opened: unknown[][] = [];
  const told: string[] = [];
  let full: boolean;

  beforeEach(() => {
    written.length = opened.length = told.length = 0;
    full = false;
    vi.spyOn(LogUtil, 'log').mockReturnValue();
    vi.spyOn(LogUtil, 'error').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        { provide: Files, useValue: { write: async (folder: string, name: string, content: Blob) => {
          if (full) {
            throw new Error('full');
          }
          written.push([folder, name, content.size]);
        } } },
        { provide: FileOpener, useValue: {
          open: (_: Blob, name: string, type?: string) => {
            opened.push([name, type]);
            return type === 'application/pdf';
          },
        } },
        { provide: Toasts, useValue: { show: async (text: string) => told.push(text) } },
      ],
    });
  });

  it.each([
    ['../../x.PDF', 'x.PDF', 'application/pdf', []],
    ['photo.jpg', 'photo.jpg', undefined, [expect.stringContaining('photo.jpg')]],
  ])('%s is opened by its type; the citizen is told of what went to the downloads', async (given, name, type, words) => {
    await TestBed.inject(SavedFiles).downloadFileandOpen(given, [-1, 2, 3]);
    expect([opened, told, written]).toEqual([[[name, type]], words, []]);
  });

  it.each(['', '..', 'folder/'])('refuses the name %j', async (name) => {
    await TestBed.inject(SavedFiles).savebase64AsImageFile(name, btoa('x'), 'application/pdf');
    expect([written, opened]).toEqual([[], []]);
  });

  it('writes the pictures of the database out, each run with its own count', async () => {
    const noted: unknown[] = [];
    const note = async (argument: unknown) => noted.push(argument);
    const rows = (...ids: number[]) => async () => ids.map((id) => ({ dropdownId: id, dropdownValue: btoa('png') }));
    TestBed.overrideProvider(CmnLookupService, { useValue: {
      getImages: rows(1, 2), getIcons: rows(7), setImageValue: note, setIconValue: note,
    } });
    const images = TestBed.inject(ServerImages);
    await images.chkForNewImageFromDB();
    expect([images.isAllImageFlushed(), images.isAllIconFlushed()]).toEqual([true, false]);
    full = true;
    await images.chkForNewIconsFromDB();
    expect([images.ImageWritten, images.IconWritten]).toEqual([2, 1]);
    expect(written.map(([folder, name]) => `${folder}/${name}`)).toEqual(['serverImage/1.png', 'serverImage/2.png']);
    expect(noted).toEqual([['serverImage', 1], ['serverImage', 2]]);
  });
});

import { isPicture, mayBeAttached, safeFileName, toBase64, toBytes } from './file-names';

describe('names of files from outside', () => {
  it.each([
    ['../../x.pdf', 'x.pdf'],
    ['C:\\docs\\x.pdf', 'x.pdf'],
    ['a\u0000b\n.pdf', 'ab.pdf'],
    ['folder/', undefined],
    ['..', undefined],
    ['', undefined],
    [undefined, undefined],
  ])('%j is written as %j', (name, safe) => expect(safeFileName(name)).toBe(safe));

  it.each([
    ['photo.jpeg', true, true],
    ['scan.Pdf', true, false],
    ['x.jpe', false, false],
    ['noextension', false, false],
    ['archive.pdf.zip', false, false],
  ])('%s: may be attached %s, is a picture %s', (name, allowed, picture) => {
    expect([mayBeAttached(name), isPicture(name)]).toEqual([allowed, picture]);
  });
});

it('reads signed and unsigned bytes alike', () => {
  expect(toBase64(toBytes([-1, 255, -128, 65]))).toBe('//+AQQ==');
});

/*
 * Builds small JPEG, PNG and WebP files byte by byte and checks that `withoutOrigin` gives back
 * exactly the expected bytes. The helpers nest: numbers and texts form Exif data, these go into a
 * segment, part or chunk, and those into a whole file. Sizes and checksums are worked out apart
 * from the code under test, so a wrong one in its output shows up as a difference.
 */
import { crc32 } from 'node:zlib';
import { expect, test } from 'vitest';
import { withoutOrigin } from './picture';

type Part = string | Buffer;
/** Texts stand for their letters' bytes. */
const join = (...parts: Part[]) =>
  Buffer.concat(parts.map((part) => (typeof part === 'string' ? Buffer.from(part, 'latin1') : part)));
const number = (value: number, length = 4) => Buffer.from(value.toString(16).padStart(2 * length, '0'), 'hex');
const little = (value: number, length = 4) => number(value, length).reverse();

/** What a camera writes: its name, which way up, and where. */
function exif(way: number, order = number) {
  // This entry comes before the orientation, so the reader has to step over 12 bytes to find what
  // it needs.
  const make = join(order(0x010f, 2), order(2, 2), order(4), 'Pix\0');
  const orientation = join(order(0x0112, 2), order(3, 2), order(1), order(way, 2), order(0, 2));
  const start = join(order === little ? 'II' : 'MM', order(42, 2), order(8), order(2, 2));
  return join(start, make, orientation, order(0), 'at home: 52.2297 N');
}
/**
 * The 26 bytes that `wayUp` writes, big-endian whatever the camera used. The last six zeros fill
 * up the value and say that no further directory follows.
 */
const only = (way: number) =>
  join('MM', number(42, 2), number(8), number(1, 2), number(0x0112_0003), number(1), number(way, 2), number(0, 6));

const segment = (kind: number, ...data: Part[]) =>
  join(Buffer.of(0xff, kind), number(join(...data).length + 2, 2), ...data);
const jpegExif = (data: Buffer) => segment(0xe1, 'Exif\0\0', data);
const jpeg = (...remarks: Buffer[]) => join('\xff\xd8', segment(0xe0, 'JFIF\0\x01'), ...remarks);
const colours = join(segment(0xe2, 'ICC_PROFILE\0\x01\x01P3'), segment(0xee, 'Adobe\0d'));
/**
 * 0xff before 0 or 0xd0 belongs to the pixels and must not be taken for a new segment. The segment
 * 0xc4 between two scans has to stay, too.
 */
const scans = join(segment(0xdb, 'table'), segment(0xda, 'a'), 'x\xff\0\xff\xd0y', segment(0xc4, 'b'));
const pixels = join(scans, segment(0xda, 'c'), 'z\xff\xff\xd9');
const jpegRemarks = join(
  segment(0xe1, 'http://ns.adobe.com/xap/1.0/\0<gps/>'),
  segment(0xe2, 'MPF\0home'),
  segment(0xed, 'Photoshop'),
  segment(0xfe, '-home'),
);

const part = (name: string, ...data: Part[]) =>
  join(number(join(...data).length), name, ...data, number(crc32(join(name, ...data))));
const png = (...parts: Buffer[]) => join('\x89PNG\r\n\x1a\n', part('IHDR', 'size'), ...parts);
const pngEnd = join(part('iCCP', 'P3'), part('IDAT', 'xyz'), part('IEND'));

const chunk = (name: string, ...data: Part[]) => {
  const { length } = join(...data);
  // An odd length gets a padding byte that the length does not count: 'odd' is written with 3 and
  // takes 4 bytes.
  return join(name, little(length), ...data, '\0'.repeat(length % 2));
};
const webp = (flags: number, ...chunks: Buffer[]) => {
  const all = join('WEBP', chunk('VP8X', Buffer.of(flags), '\0\0\0size'), ...chunks);
  return join('RIFF', little(all.length), all);
};
const webpPixels = [chunk('ICCP', 'odd'), chunk('VP8 ', 'xyz')] as const;

const cleaned = async (content: Buffer) => {
  const file = new File([new Uint8Array(content)], 'zdjęcie', { type: 'image/x' });
  const clean = await withoutOrigin(file);
  expect([clean.name, clean.type]).toEqual([file.name, file.type]);
  return Buffer.from(await clean.arrayBuffer()).toString('latin1');
};

// In the first WebP row the flags 0x2c lose 8 and 4 and become 0x20; the short Exif data put 8
// back, which gives 0x28. In the second JPEG row only the first Exif segment counts: it says
// upright, so the 6 in the next one is ignored.
test.each<[string, Buffer, Buffer]>([
  [
    'JPEG',
    join(jpeg(jpegExif(exif(6)), jpegRemarks, colours), pixels, 'film'),
    join(jpeg(jpegExif(only(6)), colours), pixels),
  ],
  ['JPEG, upright', jpeg(jpegExif(exif(1, little)), jpegExif(exif(6)), pixels), jpeg(pixels)],
  ['JPEG without its end', jpeg(jpegExif(exif(8, little)), scans), jpeg(jpegExif(only(8)), scans)],
  ['JPEG whose Exif data are cut short', jpeg(jpegExif(exif(6).subarray(0, 12)), pixels), jpeg(pixels)],
  [
    'PNG',
    join(png(part('eXIf', exif(3, little)), part('tIME', 'now'), part('iTXt', 'gps'), pngEnd), 'the whole picture'),
    png(part('eXIf', only(3)), pngEnd),
  ],
  [
    'PNG without its end',
    png(part('tEXt', 'home'), part('IDAT', 'xyz')).subarray(0, -5),
    png(part('IDAT', 'xyz')).subarray(0, -5),
  ],
  ['PNG, upright', png(part('eXIf', exif(1)), pngEnd), png(pngEnd)],
  [
    'WebP',
    join(webp(0x2c, ...webpPixels, chunk('EXIF', 'Exif\0\0', exif(6)), chunk('XMP ', 'gps')), 'film'),
    webp(0x28, ...webpPixels, chunk('EXIF', only(6))),
  ],
  ['WebP, upright', webp(0x2c, ...webpPixels, chunk('EXIF', exif(1))), webp(0x20, ...webpPixels)],
])('%s: place, time and device go, the picture stays', async (_, taken, sent) => {
  expect(await cleaned(taken)).toBe(sent.toString('latin1'));
});

test('what cannot be read goes as it is', async () => {
  const whole = [jpeg(jpegExif(exif(6)), pixels), png(part('eXIf', exif(6)), pngEnd), webp(8, chunk('EXIF', exif(6)))];
  // 60 bytes end inside the Exif data of all three, so each cut gives up and the file itself is
  // returned.
  const files = [
    ...whole.map((file) => file.subarray(0, 60)),
    join('%PDF-1.7 ', exif(6)),
    join('\xff\xd8\xff'),
    join(),
  ];
  for (const file of files) expect(await cleaned(file)).toBe(file.toString('latin1'));
});

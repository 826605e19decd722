/*
 * Pins the finished symbols by digest, so that a change of mask, layout or encoding shows as a
 * different value even when version and size stay the same. The texts sit on the borders between
 * versions and at the upper limit, and the path drawing is checked on a tiny hand-made matrix.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { encodeQrMatrix, type QrMatrix, qrSvgPath } from './qr';

/**
 * Rows become lines of 0 and 1 joined by line breaks, without a quiet zone; the first 16
 * hexadecimal digits of their SHA-256 are kept.
 */
function digest({ dark }: QrMatrix): string {
  const picture = dark.map((row) => row.map(Number).join('')).join('\n');
  return createHash('sha256').update(picture).digest('hex').slice(0, 16);
}

// Each of these symbols was drawn and read back with a common barcode reader, and its mask compared with a slower,
// separately written calculation. Whoever changes a digest does the same again.
test.each([
  { name: 'nothing', text: '', version: 1, expected: 'e6551c4c35f5661e' },
  { name: 'two masks that are equally good', text: 'orvano 72', version: 1, expected: 'bd2719da53f79eea' },
  { name: 'the most for version 1', text: 'x'.repeat(14), version: 1, expected: '948367ed70765267' },
  { name: 'one byte more', text: 'x'.repeat(15), version: 2, expected: 'be1f4b93f39e9f2b' },
  {
    name: 'two blocks',
    text: 'https://orvano.example/panel/obecnosci?kod=12345678',
    version: 4,
    expected: '7e27ea885e76054d',
  },
  { name: 'version information', text: 'x'.repeat(122), version: 7, expected: '91c925bdfb77e72b' },
  { name: 'blocks of two lengths', text: 'Zajecia '.repeat(18), version: 8, expected: '75b75993510cf9ef' },
  { name: 'letters of two bytes', text: 'ł'.repeat(90), version: 9, expected: 'b8e3c582e4c3d191' },
  { name: 'a count of two bytes', text: '0'.repeat(181), version: 10, expected: '6a0dd51f0b059c36' },
  { name: 'the most of all', text: 'Grupa 7, '.repeat(24).slice(0, 213), version: 10, expected: '0329133900692a3b' },
])('encodes $name', ({ text, version, expected }) => {
  const matrix = encodeQrMatrix(text);
  expect(matrix.version).toBe(version);
  // Each version adds four modules a side: version 7 gives 4 * 7 + 17 = 45.
  expect(matrix.size).toBe(4 * version + 17);
  expect(digest(matrix)).toBe(expected);
});

test('refuses what does not fit', () => {
  expect(() => encodeQrMatrix('x'.repeat(214))).toThrow(new RangeError('QR payload too long'));
  // The limit counts bytes, not letters: 107 letters of two bytes make 214.
  expect(() => encodeQrMatrix('ł'.repeat(107))).toThrow(RangeError);
});

test('draws every run of dark modules once, beside the quiet zone', () => {
  const dark = [
    [true, true, false],
    [false, false, false],
    [true, false, true],
  ];
  const matrix = { size: 3, version: 1, dark };
  // The first row is one run two wide, the empty row adds nothing, and the last row gives two
  // runs. A quiet zone shifts only the starting points, because the rest of each run is relative.
  expect(qrSvgPath(matrix, 0)).toBe('M0 0h2v1h-2zM0 2h1v1h-1zM2 2h1v1h-1z');
  expect(qrSvgPath(matrix)).toBe('M4 4h2v1h-2zM4 6h1v1h-1zM6 6h1v1h-1z');
});

/*
 * Writes one line of Polish text in five encodings and expects the same string from each.
 */
import { expect, test } from 'vitest';
import { decodeText } from './text-file';

const text = 'Michał Żuk;2017-05-12';
const utf16 = Buffer.from(`\uFEFF${text}`, 'utf16le');

// swap16 works in place, so it gets a copy and leaves utf16 as it is.
test.each([
  ['UTF-8', Buffer.from(text)],
  ['UTF-8 with its mark', Buffer.from(`\uFEFF${text}`)],
  ['UTF-16, as "Unicode text" is saved', utf16],
  ['UTF-16 with the bytes the other way round', Buffer.from(utf16).swap16()],
  ['windows-1250', Buffer.from('Micha\xb3 \xafuk;2017-05-12', 'latin1')],
])('reads %s', (_, bytes) => {
  expect(decodeText(new Uint8Array(bytes))).toBe(text);
});

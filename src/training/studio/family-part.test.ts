/*
 * Checks that a material gets a link only for a full web address: a script, a path, a bare scheme
 * and null give none.
 */
import { expect, test } from 'vitest';
import { materialLink } from './family-part';

test.each([
  ['https://nuty.example/walc?strona=2', 'nuty.example'],
  ['http://nuty.example', 'nuty.example'],
  ['javascript:alert(1)', undefined],
  ['/panel/konto', undefined],
  ['https://', undefined],
  [null, undefined],
])('a material at %s leads to %s', (url, host) => {
  expect(materialLink(url)?.host).toBe(host);
});

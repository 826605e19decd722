/*
 * Pins down which links get a new tab, which get the server's base put before them, and which
 * addresses documentLink refuses.
 */
import { expect, test } from 'vitest';
import { publicHost } from '../../../core/settings';
import { documentLink, rewriteLinks } from './links';

const apart = (address: string) => `<a target="_blank" rel="noreferrer" href="${address}">`;
const plain = (address: string) => `<a href="${address}">`;

// The third case only begins with the own host, so comparing by prefix would wrongly set it apart.
test.each([
  ['own', '/regulamin', apart('https://api.test/regulamin')],
  ['own', `https://${publicHost}/ai`, apart(`https://${publicHost}/ai`)],
  ['own', `https://${publicHost}.obcy.test/`, plain(`https://${publicHost}.obcy.test/`)],
  ['own', 'mailto:iod@przyklad.test', plain('mailto:iod@przyklad.test')],
  ['all', 'https://obcy.test/', apart('https://obcy.test/')],
] as const)('%s links: %s', (which, address, expected) => {
  // Two anchors in a row show that the rewrite goes on after the first.
  expect(rewriteLinks(plain(address).repeat(2), which, 'https://api.test')).toBe(expected.repeat(2));
});

test.each([
  ['/regulamin', 'https://host/regulamin'],
  ['javascript:alert(1)', null],
  [undefined, null],
])('the document at %s', (path, link) => expect(documentLink(path, 'https://host')).toBe(link));

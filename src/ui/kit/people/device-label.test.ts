/*
 * Compares the whole label that deviceLabel gives for a range of user agents, program first and
 * system after the dot. Several rows lean on the order of its tables: the Edge agent also names
 * Chrome and Safari, the Android one also names Linux. Without a known system the program stands
 * alone.
 */
import { expect, test } from 'vitest';
import { deviceLabel } from './device-label';

test.each([
  ['', 'Aplikacja Orvano'],
  [
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0 Safari/537.36 Edg/126.0',
    'Edge · Windows',
  ],
  [
    'Mozilla/5.0 (Linux; Android 14; Pixel 8; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/126.0 Mobile Safari/537.36',
    'Aplikacja mobilna · Android',
  ],
  [
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Mobile/15E148 Safari/604.1',
    'Safari · iOS',
  ],
  [
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 14.5) AppleWebKit/605.1.15 Mobile/15E148 Orvano/2.1',
    'Aplikacja mobilna · macOS',
  ],
  ['Mozilla/5.0 (X11; Linux x86_64; rv:127.0) Gecko/20100101 Firefox/127.0', 'Firefox · Linux'],
  ['undici', 'Klient API'],
  ['curl/8.5', 'Przeglądarka'],
])('the device of %j', (userAgent, label) => {
  expect(deviceLabel(userAgent)).toBe(label);
});

/*
 * Checks that promotionFile keeps addresses below the public root and gives an empty string for
 * the rest.
 */
import { expect, test } from 'vitest';
import { promotionFile } from './api';

// The URL parser drops tabs, reads backslashes as slashes and takes %2E for a dot, so these rows
// all climb out; x/promotions fails because no slash follows the root.
test.each([
  ['/promotions/media/a1?v=2', '/promotions/media/a1?v=2'],
  ['/../../v1/me', ''],
  ['/promotions/%2E%2e/..\\..\\me', ''],
  ['/.\t./me', ''],
  ['x/promotions', ''],
  [null, ''],
])('the file at %j is asked for at %j', (media_url, path) => {
  expect(promotionFile({ media_url })).toBe(path);
});

/*
 * Checks which topic a query preselects when the server offers two titles.
 */
import { expect, test } from 'vitest';
import { contactPreset } from './preset';

// 'mobile' is a known key, but its title is not offered; 'constructor' must not find an inherited
// property; titles are compared with case.
test.each([
  ['?topic=payments', 'Płatności i faktury'],
  ['topic=%20Pomoc+techniczna%20', 'Pomoc techniczna'],
  ['topic=mobile', ''],
  ['topic=pomoc+techniczna', ''],
  ['topic=constructor', ''],
  ['', ''],
])('the query "%s" preselects "%s"', (search, topic) => {
  expect(contactPreset(search, ['Płatności i faktury', 'Pomoc techniczna'])).toEqual({ topic });
});

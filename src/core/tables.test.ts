/*
 * Checks that inherited names, unknown keys and missing keys all find nothing.
 */
import { expect, it } from 'vitest';
import { entryOf } from './tables';

it.each(['constructor', 'toString', 'unknown', '', null, undefined])('knows nothing under %s', (key) => {
  expect(entryOf({ known: 1 }, key)).toBeUndefined();
});

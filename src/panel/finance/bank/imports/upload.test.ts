/*
 * Checks `fileRefusal` at the edges: exactly 3 × 1,048,576 bytes passes, one byte more does not,
 * and only the last extension counts.
 */
import { expect, test } from 'vitest';
import { defaultFileLimit, fileRefusal } from './upload';

test.each([
  ['wyciag.940', 3_145_728, /^$/],
  ['wyciag.pdf.sta', 1, /^$/],
  ['wyciag.csv', 3_145_729, /limit 3 MB/],
  ['wyciag.csv', 0, /pusty/],
  ['wyciag.PDF', 1, /PDF i Excel/],
  ['wyciag.xls', 1, /PDF i Excel/],
])('%s of %d bytes', (name, size, refusal) => expect(fileRefusal({ name, size }, defaultFileLimit)).toMatch(refusal));

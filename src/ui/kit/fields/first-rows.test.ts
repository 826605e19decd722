/*
 * Checks through three draws of one mounted hook which rows come first, and when an unticked one
 * leaves.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { useFirstRows } from './first-rows';

test('what is chosen below the drawn rows stands before them, and stays there until the next search', async () => {
  const rows = [...'abcdef'];
  const list = await runHook(
    ({ chosen, search }: { chosen: string[]; search: string }) =>
      useFirstRows(rows, 3, { chosen, idOf: (row) => row, search }).join(''),
    { chosen: ['e', 'b'], search: '' },
  );
  // "e" lies below the three drawn rows and moves up; "b" is already among them, so it is not
  // repeated.
  expect(list.current).toBe('eabc');
  await list.draw({ chosen: ['c'], search: '' });
  expect(list.current).toBe('eabc');
  await list.draw({ chosen: ['c'], search: 'x' });
  expect(list.current).toBe('abc');
});

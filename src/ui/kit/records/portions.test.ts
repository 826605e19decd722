/*
 * Drives `useShowMore` through a reload and two changes of the choice, and checks which rows stay
 * shown.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { useShowMore } from './portions';

test('a list keeps its length over a reload, and begins again with every change of the choice', async () => {
  const input = { rows: [1, 2, 3, 4, 5], choice: 'all' };
  const list = await runHook(() => useShowMore(input.rows, 2, input.choice), undefined);
  // Adds no rows, but makes the hook run again and read the changed `input`.
  const redraw = () => list.step(() => list.current.showMore(0));
  await list.step(() => list.current.showMore());
  input.rows = [...input.rows, 6];
  await redraw();
  expect(list.current).toMatchObject({ shown: [1, 2, 3, 4], hidden: 2 });

  // The length reached under `all` is not remembered: coming back to it starts at two rows again.
  for (const choice of ['open', 'all']) {
    input.choice = choice;
    await redraw();
    expect(list.current.shown).toEqual([1, 2]);
  }
});

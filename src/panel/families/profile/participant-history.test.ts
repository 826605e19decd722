/*
 * Runs the hook against a mocked loader that knows one id, then switches to an id that fails to
 * load.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { useParticipantHistory } from './participant-history';

vi.mock('./api', () => ({
  loadParticipantHistory: async (id: string) => {
    if (id !== 'ala') throw new Error('Nie znaleziono wpisu.');
    return { participant: { id, name: 'Ala' } };
  },
}));

test("one person's record never stands in for another's, even when that one cannot be loaded", async () => {
  const drawer = await runHook(useParticipantHistory, 'ala');
  await drawer.step(drawer.current.reload);
  expect(drawer.current.history?.participant.name).toBe('Ala');

  // Marks where the draws for the second id begin.
  const before = drawer.drawn.length;
  await drawer.draw('olek');
  await drawer.step(drawer.current.reload);
  expect(drawer.current.error).toBe('Nie znaleziono wpisu.');
  // Looks at each draw since the switch, because a stale record could show for one draw and be
  // gone by the last.
  expect(drawer.drawn.slice(before).filter(({ history }) => history)).toEqual([]);
});

/*
 * Tests saving over a version when answers get lost. A small server in memory refuses any version
 * but its own, and can carry out a write yet answer with a failure. The tests then check whether
 * the next save goes on from the person's own lost write or is refused because the record holds
 * something else.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError } from '../api';
import { isHeld, useOwnChanges } from './own-changes';

interface Plan {
  version: number;
  title: string;
}

/** An editor over a server that refuses every version but its own. */
async function openEditor() {
  const server = { plan: { version: 1, title: 'A' } as Plan, silent: false };
  const load = vi.fn(async () => server.plan);
  const editor = await runHook(() => useOwnChanges({ version: 1 }, load), undefined);
  const save = (title: string) =>
    editor.current({ title }, async (version) => {
      if (version !== server.plan.version) throw new ApiError('Zmieniono.', { status: 409 });
      server.plan = { version: version + 1, title };
      // Thrown after the plan was stored: the write counts, but the editor does not learn its
      // version.
      if (server.silent) throw new ApiError('Awaria', { status: 502 });
      return server.plan;
    });
  return { server, load, save };
}

test("what was typed after one's own lost write is saved over it", async () => {
  const { server, save } = await openEditor();
  server.silent = true;
  await expect(save('B')).rejects.toThrow('Awaria');
  server.silent = false;
  // B made version 2 unnoticed, so C is first refused over 1. The loaded plan holds the lost B, so
  // C is sent again over 2 and makes 3.
  expect(await save('C')).toEqual({ version: 3, title: 'C' });
  // The page's form is still open, and its record has not been loaded again.
  expect(await save('D')).toEqual({ version: 4, title: 'D' });
});

test("somebody else's change is never saved over, also after a lost write", async () => {
  const { server, load, save } = await openEditor();
  server.plan = { version: 2, title: 'Cudza' };
  await expect(save('B')).rejects.toThrow(/^Zmieniono\. Aby zapisać zmiany, otwórz edycję ponownie/);
  // With no unanswered try there is nothing to recognise, so the conflict is thrown without
  // loading.
  expect(load).not.toHaveBeenCalled();

  server.plan = { version: 1, title: 'A' };
  server.silent = true;
  await expect(save('B')).rejects.toThrow('Awaria');
  server.plan = { version: 3, title: 'Cudza' };
  // The lost B is compared with the stored title Cudza, does not match, and C is not sent again.
  await expect(save('C')).rejects.toThrow('Zmieniono.');
  expect(server.plan.title).toBe('Cudza');
});

test('a try that was followed by a save proves nothing any more', async () => {
  const { server, save } = await openEditor();
  server.silent = true;
  await expect(save('B')).rejects.toThrow('Awaria');
  server.silent = false;
  await save('C');
  // The title equals the lost B again. Had the save of C not emptied the list of tries, D would
  // overwrite version 9.
  server.plan = { version: 9, title: 'B' };
  await expect(save('D')).rejects.toThrow('Zmieniono.');
  expect(server.plan.title).toBe('B');
});

test('an editor that stays open saves over its last save, and over its own lost write', async () => {
  const server = { version: 3, title: 'A', silent: false };
  const editor = await runHook((source: { version: number }) => useOwnChanges(source, async () => server), {
    version: 3,
  });
  const save = (title: string) =>
    editor.current({ title }, async (version) => {
      if (version !== server.version) throw new ApiError('Zmieniono.', { status: 409, code: 'VERSION_CONFLICT' });
      Object.assign(server, { version: version + 1, title });
      if (server.silent) throw new ApiError('Awaria', { status: 502 });
    });
  await save('B');
  // This send returns no record, so the new version reaches the hook through the redrawn source.
  await editor.draw({ version: 4 });
  server.silent = true;
  await expect(save('C')).rejects.toThrow('Awaria');
  server.silent = false;
  await save('D');
  // C was lost as version 5; D is refused over 4, finds C and goes over 5 to 6.
  expect(server).toMatchObject({ version: 6, title: 'D' });

  server.version = 9;
  await expect(save('E')).rejects.toThrow(/otwórz edycję ponownie/);
});

test('a conflict over a taken name does not send the person to open the editor again', async () => {
  const editor = await runHook(() => useOwnChanges({ version: 1 }, vi.fn()), undefined);
  const refusal = new ApiError('Nazwa jest zajęta.', { status: 409, code: 'SLUG_TAKEN' });
  // The very same error object comes out, so no advice was added to it.
  await expect(editor.current({}, () => Promise.reject(refusal))).rejects.toBe(refusal);
});

// Only the keys that were sent are compared, so a stored id does no harm. Empty text, null, false,
// 0 and a missing value count as equal, and an empty list equals null. The length check makes an
// empty list differ from one with a stage.
test.each([
  [
    { title: ' A ', note: '', stages: [{ name: 'x' }] },
    { title: 'A', note: null, stages: [{ name: 'x', id: 1 }] },
    true,
  ],
  [{ stages: [] }, { stages: [{ name: 'x' }] }, false],
  [{ stages: [], hidden: false, order: 0 }, { stages: null }, true],
  [{ hidden: false }, { hidden: true }, false],
  [{ title: 'A' }, { title: 'B' }, false],
  [{ title: 'A' }, null, false],
])('%j held as %j: %s', (sent, stored, held) => {
  expect(isHeld(sent, stored)).toBe(held);
});

import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError } from '../api';
import { useDraft, useDraftChanges } from './draft';

const record = (version: number, email: boolean) => ({ version, email, push: true });
const openForm = () =>
  runHook(
    (loaded: ReturnType<typeof record>) => useDraft(loaded, ({ email, push }) => ({ email, push })),
    record(1, true),
  );

test('changes outlast a quiet reload, and are saved over the record that they were made to', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  await form.draw(record(2, false));
  expect(form.current).toMatchObject({ values: { email: true, push: false }, changed: true, source: { version: 1 } });
  await form.step(() => form.current.undo());
  expect(form.current).toMatchObject({ values: { email: false, push: true }, changed: false, source: { version: 2 } });
});

test('what was taken back is no change when another record is loaded', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  await form.step(() => form.current.edit({ push: true }));
  await form.draw(record(2, false));
  expect(form.current).toMatchObject({ values: { email: false, push: true }, changed: false, source: { version: 2 } });
});

test('what is typed just as the saved changes are loaded stays', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  await form.step(() => {
    void form.draw({ version: 2, email: true, push: false });
    form.current.edit({ email: false });
  });
  expect(form.current).toMatchObject({ values: { email: false, push: false }, source: { version: 2 } });
});

test('several fields can change before anything is drawn', async () => {
  const form = await openForm();
  await form.step(() => {
    form.current.edit({ email: false });
    form.current.edit({ push: false });
  });
  expect(form.current.values).toEqual({ email: false, push: false });
});

test('an editor that stays open saves over its last save, and over its own lost write', async () => {
  const server = { version: 3, title: 'A', silent: false };
  const editor = await runHook((source: { version: number }) => useDraftChanges(source, async () => server), {
    version: 3,
  });
  const save = (title: string) =>
    editor.current({ title }, async (version) => {
      if (version !== server.version) throw new ApiError('Zmieniono.', { status: 409, code: 'VERSION_CONFLICT' });
      Object.assign(server, { version: version + 1, title });
      if (server.silent) throw new ApiError('Awaria', { status: 502 });
    });
  await save('B');
  await editor.draw({ version: 4 });
  server.silent = true;
  await expect(save('C')).rejects.toThrow('Awaria');
  server.silent = false;
  await save('D');
  expect(server).toMatchObject({ version: 6, title: 'D' });

  server.version = 9;
  await expect(save('E')).rejects.toThrow(/otwórz edycję ponownie/);
});

test('a conflict over a taken name does not send the person to open the editor again', async () => {
  const editor = await runHook(() => useDraftChanges({ version: 1 }, vi.fn()), undefined);
  const refusal = new ApiError('Nazwa jest zajęta.', { status: 409, code: 'SLUG_TAKEN' });
  await expect(editor.current({}, () => Promise.reject(refusal))).rejects.toBe(refusal);
});

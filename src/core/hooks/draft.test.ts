/*
 * Checks how `useDraft` weighs typed changes against a record that is loaded again. `step` edits
 * or undoes, and `draw` hands the hook a newer record as a quiet reload would. A draft counts as
 * changed while its JSON differs from the copy of the record loaded last, and it keeps the
 * `source` it was made from.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { askOnLeaving, leave } from '../unsaved';
import { useDraft } from './draft';

/**
 * `version` stays out of the copied values, so it shows which record a draft belongs to without
 * counting as a change.
 */
const record = (version: number, email: boolean) => ({ version, email, push: true });
const openForm = async () => {
  const form = await runHook(
    (loaded: ReturnType<typeof record>) => useDraft(loaded, ({ email, push }) => ({ email, push })),
    record(1, true),
  );
  onTestFinished(form.close);
  return form;
};

test('changes outlast a quiet reload, and are saved over the record that they were made to', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  await form.draw(record(2, false));
  // `email` stays true although record 2 says false: the draft is kept whole, with the values of
  // record 1.
  expect(form.current).toMatchObject({ values: { email: true, push: false }, changed: true, source: { version: 1 } });
  await form.step(() => form.current.undo());
  expect(form.current).toMatchObject({ values: { email: false, push: true }, changed: false, source: { version: 2 } });
});

test('what was taken back is no change when another record is loaded', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  // The draft equals record 1 again and is forgotten. If it were kept, its `email: true` would
  // look like a change beside record 2.
  await form.step(() => form.current.edit({ push: true }));
  await form.draw(record(2, false));
  expect(form.current).toMatchObject({ values: { email: false, push: true }, changed: false, source: { version: 2 } });
});

test('what is typed just as the saved changes are loaded stays', async () => {
  const form = await openForm();
  await form.step(() => form.current.edit({ push: false }));
  await form.step(() => {
    // Not awaited, so the next edit comes before the effect that forgets the saved draft. That
    // effect clears the state only if it still holds the same object, and the edit has put a new
    // one there. The edit starts from record 2, which the old draft matches.
    void form.draw({ version: 2, email: true, push: false });
    form.current.edit({ email: false });
  });
  expect(form.current).toMatchObject({ values: { email: false, push: false }, source: { version: 2 } });
});

test('nobody is asked about a saved text that the server has trimmed', async () => {
  vi.stubGlobal('document', { body: { querySelectorAll: () => [] } });
  const ask = vi.fn();
  askOnLeaving(ask);
  const form = await runHook((site: { title: string }) => useDraft(site, ({ title }) => ({ title })), {
    title: 'Klub',
  });
  await form.step(() => form.current.edit({ title: 'Latawiec ' }));
  leave(() => {});
  expect(ask).toHaveBeenCalledOnce();
  // Without `undo` the typed "Latawiec " with its trailing space would differ from the trimmed
  // title and still count as unsaved.
  await form.step(() => form.current.undo());
  await form.draw({ title: 'Latawiec' });
  leave(() => {});
  // Still the one call from before: the second `leave` asks nothing.
  expect(ask).toHaveBeenCalledOnce();
});

test('several fields can change before anything is drawn', async () => {
  const form = await openForm();
  await form.step(() => {
    form.current.edit({ email: false });
    // Builds on the result of the first edit through the state updater; values taken from the last
    // drawing would bring `email: true` back.
    form.current.edit({ push: false });
  });
  expect(form.current.values).toEqual({ email: false, push: false });
});

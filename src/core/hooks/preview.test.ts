/*
 * Takes `usePreview` through preparing, applying and going back, with a single letter for
 * everything typed into the form. Each preparation waits in `answers` until the test gives it a
 * preview, so the form can change in between. `apply` is a spy that answers at once and shows
 * which preview reached it, if one did.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { usePreview } from './preview';

async function openForm() {
  const answers: ((preview: string) => void)[] = [];
  const apply = vi.fn(async (preview: string) => `applied ${preview}`);
  const form = await runHook(
    (inputs: string) =>
      usePreview<string, string>(inputs, { prepare: () => new Promise((resolve) => answers.push(resolve)), apply }),
    'a' as string,
  );
  const prepare = () => form.step(() => void form.current.prepare());
  // Answers the oldest preparation that still waits, and takes it off the list so that it is
  // answered once.
  const answer = (preview: string) => form.step(() => answers.shift()?.(preview));
  return { form, prepare, answer, apply };
}

test('applies exactly what is on screen', async () => {
  const { form, prepare, answer, apply } = await openForm();
  expect(await form.current.apply()).toBe(false);
  await prepare();
  expect([form.current.busy, await form.current.apply()]).toEqual(['prepare', false]);
  await answer('A');
  expect(form.current).toMatchObject({ preview: 'A', busy: '' });
  await form.step(() => form.current.apply());
  expect(apply.mock.calls).toEqual([['A']]);
  expect(form.current.result).toBe('applied A');
  // The old result goes as soon as a new preparation starts; this one is left without an answer.
  await prepare();
  expect(form.current.result).toBeUndefined();
});

test('a changed form outdates the preview and an answer under way', async () => {
  const { form, prepare, answer, apply } = await openForm();
  await prepare();
  await answer('A');
  await form.draw('b');
  expect([form.current.preview, await form.current.apply()]).toEqual([undefined, false]);
  await prepare();
  await form.draw('c');
  // Drawing "c" has moved the turn on, so the answer prepared for "b" is dropped when it comes.
  await answer('B');
  expect(form.current).toMatchObject({ preview: undefined, busy: '' });
  // Nothing was kept for "b" either: the same inputs need a new preparation.
  await form.draw('b');
  expect(form.current.preview).toBeUndefined();
  expect(apply).not.toHaveBeenCalled();
});

test('a refused change is shown with the preview, and going back clears both', async () => {
  const { form, prepare, answer, apply } = await openForm();
  const error = new Error('Plan się zmienił');
  apply.mockRejectedValueOnce(error);
  await prepare();
  await answer('A');
  // The error is added to the progress instead of replacing it, which is why "A" is still there
  // beside it.
  await form.step(() => form.current.apply());
  expect(form.current).toMatchObject({ preview: 'A', error, busy: '' });
  await form.step(() => form.current.back());
  expect(form.current).toMatchObject({ preview: undefined, error: undefined });
});

test('an input that is changed and changed back brings nothing back', async () => {
  const { form, prepare, answer } = await openForm();
  // Both states have to be drawn, because the hook compares the inputs while it renders.
  const changeAndBack = async () => {
    await form.draw('b');
    await form.draw('a');
  };
  await prepare();
  await changeAndBack();
  // The request is still open, but the progress that called it `preparing` has been replaced, so
  // the form is free.
  expect(form.current.busy).toBe('');
  await answer('late');
  expect(form.current.preview).toBeUndefined();

  await prepare();
  await answer('A');
  expect(form.current.preview).toBe('A');
  await changeAndBack();
  expect(form.current.preview).toBeUndefined();
});

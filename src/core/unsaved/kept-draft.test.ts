/*
 * Exercises drafts through the hook and `askAboutDrafts`, which work on one memory in the module.
 * Opening the hook again stands for coming back to the screen, and another stored text for what a
 * colleague has saved. The memory outlives each test, so who signs in decides whether it starts
 * empty. A stubbed `window` carries the event that has open hooks drawn again.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { clearSession } from '../session';
import { expireSession, setSessionOwner } from '../session/state';
import { askAboutDrafts, useKeptDraft } from './kept-draft';

const signIn = (id: string) => setSessionOwner({ id, tenant_id: 'klub' }, null);
const openThread = () => runHook(() => useKeptDraft('reply in 1', ''), undefined);

test('a reply waits for its writer through an expired session, and for nobody else', async () => {
  vi.stubGlobal('window', new EventTarget());
  signIn('anna');
  const thread = await openThread();
  // `false` marks a mere choice; writing the same text again as typed replaces it.
  await thread.step(() => thread.current.write('Do zobaczenia', false));
  expect(askAboutDrafts({ forGood: true })).toBe(false);
  await thread.step(() => thread.current.write('Do zobaczenia'));
  expireSession();
  expect(askAboutDrafts({ forGood: true })).toBe(true);
  signIn('anna');
  expect((await openThread()).current.draft).toBe('Do zobaczenia');

  // The expired session has no owner, yet the memory stays until the next one is known: "jan" is
  // not "anna", so it is replaced.
  expireSession();
  signIn('jan');
  expect((await openThread()).current.draft).toBe('');

  const other = await openThread();
  await other.step(() => other.current.write('Do jutra'));
  expect(askAboutDrafts({ forGood: true })).toBe(true);
  await clearSession();
  expect(askAboutDrafts({ forGood: true })).toBe(false);
});

test('a draft that is on its way can be neither changed nor sent again, and only its success drops it', async () => {
  vi.stubGlobal('window', new EventTarget());
  signIn('ola');
  const first = await openThread();
  await first.step(() => first.current.write('Do zobaczenia'));
  let answer = (_: Promise<void>) => {};
  const sending = () => first.current.send(() => new Promise<void>((done) => (answer = done)));
  // `send` runs up to its first `await` at once, so the reply is marked as on its way and `answer`
  // is set in the same turn. The expectation is attached now, so that the rejection below does not
  // go unhandled.
  const refused = expect(sending()).rejects.toThrow('Zajęte');

  // Whoever comes back meanwhile finds it there.
  const again = await openThread();
  await again.step(() => again.current.write('Do jutra'));
  expect(again.current).toMatchObject({ draft: 'Do zobaczenia', sending: true });
  answer(Promise.reject(new Error('Zajęte')));
  await refused;
  await again.step(() => {});
  expect(again.current).toMatchObject({ draft: 'Do zobaczenia', sending: false });

  await again.step(() => void again.current.send(async () => {}));
  expect(again.current.draft).toBe('');
  expect(askAboutDrafts({ forGood: true })).toBe(false);
});

test("a colleague's text stands first, and the draft that was begun before it beside", async () => {
  vi.stubGlobal('window', new EventTarget());
  signIn('ola');
  const open = async (stored: string) => {
    const notes = await runHook(() => useKeptDraft('notes', stored), undefined);
    return { ...notes, shown: () => [notes.current.draft, notes.current.beside] };
  };
  const notes = await open('Gwiazda');
  await notes.step(() => notes.current.write('Gwiazda, mostek'));
  expect((await open('Gwiazda')).shown()).toEqual(['Gwiazda, mostek', undefined]);
  // One's own text, stored without an answer, is no draft any more.
  expect((await open('Gwiazda, mostek')).shown()).toEqual(['Gwiazda, mostek', undefined]);

  const changed = await open('Salto');
  expect(changed.shown()).toEqual(['Salto', 'Gwiazda, mostek']);
  // This adds a second draft, begun on "Salto": `write` replaces only the one begun on the same
  // stored text. The older stays beside it until `drop` removes both by their `thing`.
  await changed.step(() => changed.current.write('Salto, mostek'));
  expect(changed.shown()).toEqual(['Salto, mostek', 'Gwiazda, mostek']);
  await changed.step(() => changed.current.drop());
  expect(askAboutDrafts({ forGood: true })).toBe(false);
});

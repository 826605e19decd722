/*
 * Follows a draft of `useKeptDraft` through changes of session. Drafts live in module memory under
 * one owner, so a newly opened thread finds what an earlier one wrote.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { clearSession } from '../session';
import { expireSession, setSessionOwner } from '../session/state';
import { hasKeptDrafts, useKeptDraft } from './kept-draft';

const signIn = (id: string) => setSessionOwner({ id, tenant_id: 'klub' }, null);
const openThread = () => runHook(() => useKeptDraft('reply in 1', ''), undefined);

test('a reply waits for its writer through an expired session, and for nobody else', async () => {
  vi.stubGlobal('window', new EventTarget());
  signIn('anna');
  const thread = await openThread();
  await thread.step(() => thread.current.write('Do zobaczenia'));
  // The owner is empty now, but the session counts as expired, so the memory stays.
  expireSession();
  expect(hasKeptDrafts()).toBe(true);
  signIn('anna');
  expect((await openThread()).current.draft).toBe('Do zobaczenia');

  expireSession();
  // Another owner replaces the whole memory.
  signIn('jan');
  expect((await openThread()).current.draft).toBe('');

  const other = await openThread();
  await other.step(() => other.current.write('Do jutra'));
  expect(hasKeptDrafts()).toBe(true);
  // No owner and no expired session: signing out drops the drafts.
  await clearSession();
  expect(hasKeptDrafts()).toBe(false);
});

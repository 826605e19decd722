/*
 * Walks a sole owner through the whole path: blocked, closure requested, deletion scheduled,
 * deletion cancelled. The steps share one session and build on each other, so their order matters.
 */
import { expect, test } from 'vitest';
import { seedId } from '../../seed/random';
import { signIn } from '../../testing';
import { commonPassword } from '../account/paths';

test('a sole owner deletes the account only after asking for the closure, and cancels by its version', async () => {
  const owner = await signIn('owner');
  const password = commonPassword();
  const schedule = () => owner('/auth/account-deletion', { password, confirm: true });
  expect((await schedule()).answer.code).toBe('DELETION_BLOCKED');

  // The closure is filed for the organization in context, so the session first moves to the one
  // that blocks.
  await owner('/auth/context', { tenant_id: seedId('organization', 2) });
  expect((await owner('/auth/organization-closure', { password: 'wrong' })).status).toBe(403);
  await owner('/auth/organization-closure', { password });
  const { answer: planned } = await schedule();
  expect(planned).toMatchObject({ status: 'scheduled', days_left: 30, blockers: [] });

  const cancel = (expected_version: number) => owner('/auth/account-deletion/cancel', { expected_version });
  // The refused attempt must leave the deletion in place, or the next line would have nothing to
  // cancel.
  expect((await cancel(planned.request.version + 1)).status).toBe(409);
  expect((await cancel(planned.request.version)).answer.status).toBe('none');
});

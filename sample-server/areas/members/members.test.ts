import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { seedId } from '../../seed/random';
import { browser, signIn } from '../../testing';
import { commonPassword } from '../account/paths';

const consents = { terms: true, privacy: true, age_adult: true };

test('nobody changes the access of an owner, of the operator or their own', async () => {
  const admin = await signIn('admin');
  for (const [name, status] of [
    ['owner', 403],
    ['admin', 403],
    ['platform', 404],
  ] as const) {
    expect((await admin(`/members/${seedId('account', name)}/deactivate`, {})).status).toBe(status);
  }
  expect((await admin(`/members/${seedId('account', 'manager')}/role`, { role: 'owner' })).status).toBe(422);
});

test('a new role ends the sessions, and without access nobody signs in', async () => {
  const app = createApp();
  const [owner, before] = [await signIn('owner', app, 'one'), await signIn('reception', app, 'one')];
  const member = `/members/${seedId('account', 'reception')}`;
  await owner(`${member}/role`, { role: 'manager' });
  expect((await before('/me')).status).toBe(401);
  expect((await (await signIn('reception', app, 'one'))('/me')).answer.role).toBe('manager');
  await owner(`${member}/deactivate`, {});
  await expect(signIn('reception', app, 'one')).rejects.toThrow('nie ma już dostępu');
});

test('an existing account joins another organization with its password and second factor, once', async () => {
  const app = createApp();
  const owner = await signIn('owner', app, 'one');
  await owner('/auth/context', { tenant_id: seedId('organization', 2) });
  const { url } = (await owner('/members/invite', { email: 'mfa@przyklad.test', role: 'reception' })).answer;
  const accept = async (proof: object) =>
    (await browser(app, 'one')('/public/invite/accept', { token: url.split('token=')[1], ...consents, ...proof }))
      .answer.code;
  const existing_password = commonPassword();
  expect(await accept({ password: 'a-new-long-password' })).toBe('EXISTING_IDENTITY');
  expect(await accept({ existing_password })).toBe('MFA_REQUIRED');
  expect(await accept({ existing_password, otp: '123456' })).toBeUndefined();
  expect(await accept({ existing_password, otp: '123456' })).toBe('INVITATION_EXPIRED');
  expect((await owner('/members')).answer.items).toMatchObject([
    { role: 'owner' },
    { name: 'Bożena Kłos', role: 'reception' },
  ]);
});

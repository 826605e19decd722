/*
 * Drives the settings through their HTTP paths on a small club. Each step saves or tests a
 * connection and then reads the list again, so the expectations cover what was stored, and also
 * what invoicing and the assistant make of it.
 */
import { expect, test } from 'vitest';
import { smallClub } from '../../small-club';
import type { Send } from '../../testing';
import { paymentServicesOf } from '../payments/state';

const listed = async (owner: Send, wanted: string) =>
  (await owner('/settings/integrations')).answer.items.find(({ key }: { key: string }) => key === wanted);

test('a secret is kept by the marker and removed by the empty text, and invoicing follows', async () => {
  const { owner, world } = await smallClub();
  // Gives the token as the list shows it, with a missing one as empty text, and whether invoicing
  // is switched on.
  const save = async (token: string) => {
    await owner('/settings/integrations/fakturownia', { account: 'klub', department_id: '1', token, enabled: true });
    return [(await listed(owner, 'fakturownia')).values.token || '', !!paymentServicesOf(world).invoicing];
  };
  // Nothing is stored yet, so the marker has no secret to keep and the connection stays
  // incomplete.
  expect(await save('__configured__')).toEqual(['', false]);
  expect(await save('a-long-enough-token')).toEqual(['__configured__', true]);
  expect(await save('__configured__')).toEqual(['__configured__', true]);
  expect(await save('')).toEqual(['', false]);
});

test('a cloud provider opens the assistant, and a new key must be verified anew', async () => {
  const { owner } = await smallClub();
  const path = '/settings/integrations/openai';
  const settings = {
    secret: 'a-long-enough-key',
    model: 'model-przykladowy',
    monthly_limit: '20',
    pricing_checked_at: '2026-02-24',
    pricing_confirmed: true,
    cloud_opt_in: true,
    enabled: true,
  };
  // Both faults come back from one save, in the order of the catalogue's fields.
  const refused = await owner(path, { ...settings, monthly_limit: '0', input_rate: '-1' });
  expect(refused.answer.fields).toMatchObject([{ field: 'monthly_limit' }, { field: 'input_rate' }]);

  // One day older than the date in the settings is already outside the 14 days that readiness
  // allows.
  await owner(path, { ...settings, pricing_checked_at: '2026-02-23' });
  expect((await listed(owner, 'openai')).readiness.reason).toBe('pricing_stale');
  await owner(path, settings);
  await owner(`${path}/test`, {});
  expect((await listed(owner, 'openai')).status).toBe('connection_verified');
  expect((await owner('/ai/assistant')).answer.available).toBe(true);

  // Five characters are below the shortest accepted secret, so the test call fails; the earlier
  // verification was dropped by the save.
  await owner(path, { ...settings, secret: 'short' });
  expect((await owner(`${path}/test`, {})).answer.code).toBe('PROVIDER_AUTH');
  expect((await listed(owner, 'openai')).status).toBe('configured_unverified');
});

/*
 * Checks the rules for changing a campaign and the right to hide promotions, signed in as operator
 * and owner. Versions run on from call to call, so the order of the calls matters.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { organization } from '../../seed/accounts';
import { signIn } from '../../testing';

const studio = '/platform-center/promotions';

test('a change needs the present version and the declaration, and a published file stays', async () => {
  const operator = await signIn('platform');
  const [campaign] = (await operator(studio)).answer.items;
  const path = `${studio}/${campaign.id}`;
  const pause = { ...campaign, state: 'paused', expected_version: 1, rights: true };
  const remove = (version: number) => operator(`${path}/media?version=${version}&rights=yes`, undefined, 'DELETE');

  // Version and declaration are right here; the campaign's scheduled state alone keeps the file.
  expect((await remove(1)).answer.code).toBe('CAMPAIGN_PUBLISHED');
  expect((await operator(path, { ...pause, rights: false }, 'PUT')).status).toBe(422);
  expect((await operator(path, pause, 'PUT')).answer.version).toBe(2);
  // The same body again: the first call raised the version to 2, so expecting 1 now conflicts.
  expect((await operator(path, pause, 'PUT')).status).toBe(409);
  expect((await operator(`/public${campaign.media_url}`)).status).toBe(404);
  expect((await remove(1)).answer.code).toBe('VERSION_CONFLICT');
  expect((await remove(2)).answer).toMatchObject({ version: 3, media_type: null });
});

test('promotions come back to an organization that loses the right to hide them', async () => {
  // Both sign in to the same app with the same copy, so the operator's change reaches the owner.
  const [app, copy] = [createApp(), crypto.randomUUID()];
  const [operator, owner] = [await signIn('platform', app, copy), await signIn('owner', app, copy)];
  const hide = (expected_version: number) =>
    owner('/promotions/preference', { tenant_id: organization.id, hidden: true, expected_version }, 'PUT');
  expect((await owner('/promotions')).answer).toMatchObject({ items: [], can_edit: true });
  // The seeded choice is at version 1, so 0 is refused.
  expect((await hide(0)).status).toBe(409);

  await operator(`${studio}/enterprise/${organization.id}`, { allowed: false, expected_version: 1 }, 'PUT');
  const { answer } = await owner('/promotions');
  // Three of the six seeded campaigns are scheduled, running and meant for staff.
  expect([answer.items.length, answer.can_edit]).toEqual([3, false]);
  // The version would fit, but the missing right is checked first.
  expect((await hide(1)).status).toBe(403);
});

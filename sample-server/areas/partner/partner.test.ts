/*
 * Checks partner keys and webhooks through their HTTP paths, moving the clock forward in place of
 * waiting. Expiry and delivery attempts are worked out when the lists are read, so each move of
 * the clock is followed by a request.
 */
import { expect, test } from 'vitest';
import { hours, minutes } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';
import type { Send } from '../../testing';
import { classCancelled } from '../calendar/happenings';

const keys = async (owner: Send) => (await owner('/partner-keys')).answer.items;
const webhooks = async (owner: Send) => (await owner('/partner-webhooks')).answer;

test('a key is handed out once, and a rotated one works on for its grace period', async () => {
  const { owner, reception } = await smallClub();
  const order = { name: 'Strona', scopes: ['offers:read'], request_key: 'a' };
  expect((await reception('/partner-keys', order)).status).toBe(403);
  expect((await owner('/partner-keys', order)).answer.secret).toMatch(/^orv_live_/);
  // The same request_key makes no second key, and the secret is not shown again.
  expect((await owner('/partner-keys', order)).answer).toEqual({});

  const [{ id }] = await keys(owner);
  const rotate = (expected_version: number) =>
    owner(`/partner-keys/${id}/rotate`, { expected_version, grace_hours: 24 });
  await rotate(1);
  // The first rotation raised the version to 2. Repeating it with 1 fails on the version, and with
  // 2 on the status.
  expect([(await rotate(1)).answer.code, (await rotate(2)).answer.code]).toEqual([
    'VERSION_CONFLICT',
    'KEY_NOT_ACTIVE',
  ]);
  // The new key stands first and has taken over the scopes of the old one.
  expect(await keys(owner)).toMatchObject([{ status: 'active', scopes: order.scopes }, { status: 'rotating' }]);
  aheadBy(hours(24));
  expect(await keys(owner)).toMatchObject([{ status: 'active' }, { status: 'expired' }]);
});

test('only a public HTTPS address is taken', async () => {
  const { owner } = await smallClub();
  // In turn: no HTTPS, no dot in the name, a last label made of digits, an IPv6 address, and a
  // suffix for local networks.
  for (const url of [
    'http://crm.example',
    'https://localhost',
    'https://10.0.0.1',
    'https://[::1]',
    'https://nas.local',
  ]) {
    expect((await owner('/partner-webhooks', { url, events: ['lead.created'] })).status, url).toBe(422);
  }
});

test('a failing receiver is tried six times, and switched off after a series of lost events', async () => {
  const { owner, world, addClass } = await smallClub();
  await owner('/partner-webhooks', { url: 'https://awaria.example', events: ['class.changed', 'class.cancelled'] });
  const [{ id }] = (await webhooks(owner)).items;
  // The cancellation queues two deliveries, class.changed and class.cancelled. The test event
  // below adds the third, and three dead ones are what it takes to switch the endpoint off.
  classCancelled.tell(world, { occurrence: addClass('c', '2026-03-12', '16:00'), change_id: 'c', reason: '' });
  await owner(`/partner-webhooks/${id}/test`, {});

  // The sixth attempt falls due 2 + 30 + 120 + 480 + 1920 + 7680 seconds after queuing, which is
  // 170 minutes and 32 seconds. So five attempts have been made now and the last follows within
  // the next minute.
  aheadBy(minutes(170));
  expect((await webhooks(owner)).deliveries).toMatchObject(Array(3).fill({ status: 'pending', attempts: 5 }));
  aheadBy(minutes(1));
  expect(await webhooks(owner)).toMatchObject({
    deliveries: Array(3).fill({ status: 'dead', attempts: 6, last_status: 500 }),
    items: [{ status: 'disabled', disabled_reason: 'TOO_MANY_FAILURES' }],
  });

  // Switching off raised the version from 1 to 2, and switching on makes it 3, so the first
  // deletion below is outdated.
  await owner(`/partner-webhooks/${id}`, { expected_version: 2, active: true }, 'PATCH');
  await owner(`/partner-webhooks/${id}/test`, {});
  expect((await owner(`/partner-webhooks/${id}`, { expected_version: 2 }, 'DELETE')).status).toBe(409);
  await owner(`/partner-webhooks/${id}`, { expected_version: 3 }, 'DELETE');
  // Deleting skips only the test event that was still waiting; the three dead deliveries keep
  // their status.
  expect((await owner('/partner-webhooks/deliveries?status=skipped')).answer.items).toHaveLength(1);
});

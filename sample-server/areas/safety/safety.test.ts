/*
 * Exercises reporting, deciding, appealing and blocking through the app's routes, with two
 * operators because the one who decided may not judge the appeal. The setup files one report and
 * hands out the signed-in clients along with the very world the app serves, so a test can change
 * content directly and read the stored state. The versions sent follow the case: 1 as filed, 2
 * once decided.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { Copies } from '../../copies';
import { sampleWorld } from '../../seed';
import { accountOf } from '../../seed/accounts';
import { signIn } from '../../testing';
import { announcementsOf } from '../announcements/state';
import { isBlocked, isHidden, safetyCasesOf } from './state';

const rationale = 'Uzasadnienie tej decyzji.';

/** The parent has just reported an announcement of the manager's. */
async function reported() {
  const world = sampleWorld();
  // With the seeded cases gone, the lists compared below hold just what the test has created. That
  // matters because toMatchObject also compares the length of arrays.
  safetyCasesOf(world).length = 0;
  const app = createApp(new Copies(() => world));
  const [parent, author, first, second] = await Promise.all([
    signIn('parent', app),
    signIn('manager', app),
    signIn('platform', app),
    signIn('platform2', app),
  ]);
  const announcement = announcementsOf(world).find(({ published_at }) => published_at)!;
  // The manager has to be the author, so that this client may appeal and the parent's report is
  // not refused as one on their own content.
  Object.assign(announcement, { author_id: accountOf(world, 'manager').id, content_version: 1 });
  const report = { kind: 'announcement', reference_id: announcement.id, reason: 'privacy', content_version: 1 };
  const { id } = (await parent('/community-safety/reports', report)).answer;
  const paths = { own: `/community-safety/reports/${id}/appeal`, queue: `/platform-center/safety-reports/${id}` };
  return { world, parent, author, first, second, announcement, report, ...paths };
}

test('hidden content comes back only when another operator accepts its author’s appeal', async () => {
  const { world, parent, author, first, second, announcement, own, queue } = await reported();
  // The announcement changes after the report, so a hide that names version 1 is refused, and the
  // same hide with version 2 goes through.
  announcement.content_version = 2;
  const hide = { decision: 'hide', expected_version: 1, rationale };
  expect((await parent(queue, { ...hide, content_version: 2 }, 'PUT')).status).toBe(403);
  expect((await first(queue, { ...hide, content_version: 1 }, 'PUT')).status).toBe(409);
  await first(queue, { ...hide, content_version: 2 }, 'PUT');
  expect(isHidden(world, announcement.id)).toBe(true);

  // The reporter may not contest a hiding. The author's three tries after this are one with an
  // outdated version, one that succeeds and one too many.
  expect((await parent(own, { decision_version: 2, rationale })).status).toBe(409);
  expect((await author(own, { decision_version: 1, rationale })).status).toBe(409);
  expect((await author(own, { decision_version: 2, rationale })).status).toBe(201);
  expect((await author(own, { decision_version: 2, rationale })).status).toBe(409);

  const accept = { outcome: 'accepted', decision_version: 2, expected_version: 1, content_version: 2, rationale };
  expect((await first(`${queue}/appeal`, accept, 'PUT')).status).toBe(403);
  await second(`${queue}/appeal`, accept, 'PUT');
  expect(isHidden(world, announcement.id)).toBe(false);
  expect((await author('/community-safety/reports')).answer).toMatchObject({
    items: [],
    restrictions: [{ active: false, may_appeal: false, appeal: { state: 'accepted', resolution: rationale } }],
  });
  expect((await author('/notifications')).answer.items.slice(0, 2)).toMatchObject([
    { title: 'Rozpatrzono Twoje odwołanie' },
    { title: 'Operator ukrył Twoją treść' },
  ]);
});

test('a report sent twice is one case, and its reporter’s accepted appeal opens it again', async () => {
  const { parent, first, second, report, own, queue } = await reported();
  // The same content version makes this a repeat. A second case would show up as another item in
  // the active view.
  await parent('/community-safety/reports', report);
  await first(queue, { decision: 'dismissed', expected_version: 1, rationale }, 'PUT');
  await parent(own, { decision_version: 2, rationale });
  const accept = { outcome: 'accepted', decision_version: 2, expected_version: 1, content_version: 1, rationale };
  await second(`${queue}/appeal`, accept, 'PUT');
  const { items } = (await first('/platform-center/safety-reports?view=active&offset=0')).answer;
  // Reopening raised the version to 3, so the appeal against 2 is now listed among the earlier
  // ones.
  expect(items).toMatchObject([{ state: 'open', appeals: [{ state: 'accepted' }] }]);
});

test('a block holds both ways, and only who set it can lift it', async () => {
  const { world, parent, author } = await reported();
  const [blocker, blocked] = [accountOf(world, 'parent').id, accountOf(world, 'manager').id];
  await parent(`/community-safety/blocks/${blocked}`, undefined, 'PUT');
  // The manager has set no block on the parent, so this removes nothing and the parent's block
  // stands.
  await author(`/community-safety/blocks/${blocker}`, undefined, 'DELETE');
  // The ids are passed in the reverse of the order in which the block was set, to show that it
  // holds both ways.
  expect(isBlocked(world, blocked, blocker)).toBe(true);
  await parent(`/community-safety/blocks/${blocked}`, undefined, 'DELETE');
  expect(isBlocked(world, blocked, blocker)).toBe(false);
});

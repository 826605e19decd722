/*
 * Tests announcements from the outside: members of a small club send requests, and the answers,
 * chiefly the unread counts, show who was reached. Some tests reach into the world's records
 * between two requests, to let a person leave a group or a group change hands. Time is moved with
 * aheadBy, never waited for.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours, iso } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';
import type { Send } from '../../testing';

// Puts the real clock back, so that hours skipped in one test do not leak into the next.
afterEach(() => void vi.useRealTimers());

const to = (group: string, ...roles: string[]) => ({ scope: 'groups', group_ids: [group], roles });
/**
 * Values replace whole fields: a test that gives an audience gives all of it, not just another
 * group.
 */
const post = (send: Send, values: object = {}) =>
  send('/announcements', {
    title: 'Pokaz',
    body: 'W sobotę',
    audience: to('dance', 'parents'),
    mode: 'publish',
    ...values,
  });
const unread = async (send: Send) => (await send('/announcements/unread-count')).answer.unread;

test('an announcement reaches its audience alone, and its sender sees who has read it', async () => {
  const { owner, reception, parent, instructor, otherInstructor } = await smallClub();
  const { id, version } = (await post(owner, { audience: to('dance', 'parents', 'instructors') })).answer.announcement;
  // The counts stand for the parent, the instructor, the other instructor and the reception, in
  // this order.
  expect(await Promise.all([parent, instructor, otherInstructor, reception].map(unread))).toEqual([1, 1, 0, 0]);
  // Whoever was not addressed gets 404, as if the announcement did not exist.
  expect((await otherInstructor(`/announcements/${id}/read`, {})).status).toBe(404);
  expect((await parent(`/announcements/${id}/read`, {})).answer).toEqual({ unread: 0 });
  expect((await owner(`/announcements/${id}`)).answer.announcement.stats).toMatchObject({
    total: 2,
    by_role: { parent: { read: 1 }, instructor: { read: 0 } },
  });

  // Sends the version from the first answer each time, which the three calls below rely on.
  const amend = (values: object) => owner(`/announcements/${id}`, { version, ...values }, 'PATCH');
  expect((await amend({ audience: to('chess', 'parents') })).answer.code).toBe('AUDIENCE_LOCKED');
  // Passes with the first version, so the refused change of audience has not raised it. This
  // change does, and the next call therefore meets a conflict.
  expect((await amend({ body: 'W niedzielę' })).answer.announcement).toMatchObject({ content_version: 2 });
  expect((await amend({ pinned: true })).answer.code).toBe('VERSION_CONFLICT');

  // One change has succeeded so far, hence version + 1; archiving adds another.
  await owner(`/announcements/${id}/archive`, { version: version + 1, archived: true });
  // The instructor has not read it, so archiving alone takes the count to 0 and restoring brings
  // it back.
  expect(await unread(instructor)).toBe(0);
  await owner(`/announcements/${id}/archive`, { version: version + 2, archived: false });
  expect(await unread(instructor)).toBe(1);
});

test('an instructor writes to the own groups and looks after the own announcements; a parent does neither', async () => {
  const { owner, parent, instructor } = await smallClub();
  const { id } = (await post(owner)).answer.announcement;
  // In turn: the own group, a group of somebody else, the whole organization, the owner's
  // announcement, and a parent who writes.
  const answers = [
    await post(instructor),
    await post(instructor, { audience: to('chess', 'parents') }),
    await post(instructor, { audience: { scope: 'organization', roles: ['parents'] } }),
    await instructor(`/announcements/${id}`),
    await post(parent),
  ];
  expect(answers.map(({ status }) => status)).toEqual([200, 403, 403, 404, 403]);
});

test('a planned announcement goes out in its time, fails without recipients, and expires', async () => {
  const { world, owner, parent } = await smallClub();
  // All three plans share these times: out after one hour, gone after three.
  const plan = { mode: 'schedule', schedule_at: iso(Date.now() + hours(1)), expires_at: iso(Date.now() + hours(3)) };
  await post(owner, plan);
  await post(owner, { ...plan, audience: to('chess', 'parents') });
  const paused = (await post(owner, plan)).answer.announcement;
  // Takes the third plan back to a draft, so its hour passes without effect.
  await owner(`/announcements/${paused.id}/unschedule`, { version: paused.version });
  // Removed after planning, so the second announcement had recipients when it was accepted and has
  // none when it is due.
  world.data.enrollments = world.data.enrollments.filter(({ group_id }) => group_id !== 'chess');
  expect(await unread(parent)).toBe(0);

  aheadBy(hours(2));
  expect(await unread(parent)).toBe(1);
  const { items } = (await owner('/announcements?status=all')).answer;
  expect(items.map(({ status }: { status: string }) => status)).toEqual(['published', 'failed', 'draft']);

  // Adds to the two hours before. Four hours lie behind the plan now, past the expiry at three.
  aheadBy(hours(2));
  expect((await parent('/announcements/feed')).answer).toEqual({ items: [], unread: 0 });
  // Expired is not deleted: the archive still shows it, marked as expired.
  expect((await parent('/announcements/feed?archive=1')).answer.items).toMatchObject([{ expired: true }]);
});

test('a moved class is remembered for those who may announce it; a described change moves nothing', async () => {
  const { addClass, owner, instructor, otherInstructor } = await smallClub();
  const lesson = addClass('lesson', '2026-03-12', '16:00');
  const move = { occurrence_id: 'lesson', expected_version: 1, target_day: '2026-03-13', scope: 'one' };
  // A move takes two steps, and the change_id that an announcement refers to comes from the
  // second.
  const { id } = (await owner('/calendar/changes/preview', move)).answer;
  const { change_id } = (await owner(`/calendar/changes/${id}/apply`, { version: 1, reason: 'Zawody' })).answer;
  const describe = (send: Send, change_source: object) =>
    send('/announcements/schedule-change/preview', { change_source });

  // 16:00 in Warsaw is 15:00 UTC in March before the clocks change.
  expect((await describe(instructor, { change_id })).answer.change).toMatchObject({
    kind: 'moved',
    reason: 'Zawody',
    group_ids: ['dance'],
    items: [{ before: { start: '2026-03-12T15:00:00.000Z' }, after: { start: '2026-03-13T15:00:00.000Z' } }],
  });
  expect((await describe(otherInstructor, { change_id })).status).toBe(404);

  // Describes the class with the hours it already has, so there is no change to announce and the
  // answer is 422.
  const same = { occurrence_ids: ['lesson'], new_start: '16:00', new_end: '17:00' };
  expect((await describe(owner, same)).status).toBe(422);
  const { change } = (await describe(owner, { ...same, new_end: '17:30', new_room_id: 'closet' })).answer;
  // The preview names the time and the room as changed, yet the class itself stays in the hall.
  expect([change.items[0].changes, lesson.room_id]).toEqual([['time', 'room'], 'hall']);
});

test('nobody is counted whom nobody has entered', async () => {
  const { world, owner } = await smallClub();
  // A name and an email on a third participant add no recipient: the total remains 1.
  Object.assign(world.data.participants[2]!, { name: 'Ewa Lis', email: 'lis@zuraw.test' });
  const { stats } = (await post(owner)).answer.announcement;
  expect(stats).toMatchObject({ total: 1 });
});

test('what was sent stays sent, but new words are not for whoever has left the group', async () => {
  const { world, owner, parent } = await smallClub();
  const { id, version } = (await post(owner)).answer.announcement;
  const [place] = world.data.enrollments;
  // Cancelled after sending, so the parent is already among the recipients.
  place!.status = 'cancelled';
  const amend = (values: object, version: number) => owner(`/announcements/${id}`, { version, ...values }, 'PATCH');
  // Pinning raises the version but not the words, and the parent keeps the announcement.
  await amend({ pinned: true }, version);
  expect(await unread(parent)).toBe(1);
  // New words are matched with the group as it is now, so the announcement is gone for the parent.
  await amend({ body: 'W niedzielę' }, version + 1);
  expect(await unread(parent)).toBe(0);
});

test('whoever has lost a group announces nothing to it any more, not even what was planned or sent', async () => {
  const { world, owner, parent, instructor, iga } = await smallClub();
  const sent = (await post(instructor)).answer.announcement;
  await post(instructor, { mode: 'schedule', schedule_at: iso(Date.now() + hours(1)) });
  // The group passes to another instructor while one announcement is out and one is still waiting.
  world.data.groups[0]!.instructor_id = iga;
  const change = { version: sent.version, body: 'Zapraszam do siebie' };
  expect((await instructor(`/announcements/${sent.id}`, change, 'PATCH')).status).toBe(403);
  aheadBy(hours(2));
  // The 1 is the announcement sent before the change. The planned one has come due and would make
  // it 2, had it gone out.
  expect(await unread(parent)).toBe(1);
  const { items } = (await owner('/announcements?status=failed')).answer;
  // The reason is stored with the failed announcement, where the owner can read it.
  expect(items).toMatchObject([{ failure: 'Autor nie może już pisać do tych odbiorców.' }]);
});

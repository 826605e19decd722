/*
 * Takes one goal through three versions in a small club and watches what the instructor and the
 * parent see at each. The calls build on one another, so their order matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

/**
 * The first `done` steps are finished: `steps(2)` gives a and b, which makes level 67.
 */
const steps = (done: number) => ['a', 'b', 'c'].map((id, place) => ({ id, name: id, done: place < done }));
/**
 * The level of 90 gives way to the steps: one of three is 33.
 */
const draft = { name: 'Piruet', participant_id: 'ala', level: 90, milestones: steps(1), request_key: 'key' };

test('a goal grows by versions, and a guardian sees and confirms only shared ones', async () => {
  const { world, owner, instructor, otherInstructor, parent } = await smallClub();
  expect((await otherInstructor('/progress', draft)).status).toBe(403);
  expect((await owner('/progress', { ...draft, group_id: 'chess' })).status).toBe(422);
  await instructor('/progress', draft);
  // The same request key again: the answer names the goal already made, and the list still holds
  // one.
  const path = `/progress/${(await instructor('/progress', draft)).answer.id}`;
  expect(world.data.skills).toMatchObject([{ version: 1, level: 33 }]);
  expect([(await parent(path)).status, (await parent('/progress')).answer.items]).toEqual([404, []]);

  const share = (version: number, done: number) =>
    instructor(path, { ...draft, version, approved: true, milestones: steps(done) }, 'PATCH');
  await share(1, 2);
  // The goal is at version 2 by now, so an edit based on version 1 is refused.
  expect((await share(1, 3)).answer.code).toBe('VERSION_CONFLICT');
  expect((await parent(`${path}/achievement.pdf`)).status).toBe(409);
  await parent(`${path}/acknowledge`, { version: 2 });
  await share(2, 3);
  expect((await parent(`${path}/acknowledge`, { version: 2 })).status).toBe(409);
  expect((await parent(path)).answer).toMatchObject({
    skill: { version: 3, level: 100 },
    receipts: [{ version: 2 }],
    events: [{ version: 3 }, { version: 2, level: 67 }],
  });
  // The instructor also sees the private first version, which the parent's two events leave out.
  expect((await instructor(path)).answer.events).toHaveLength(3);
  expect((await parent(`${path}/achievement.pdf`)).answer).toMatch(/^%PDF/);
});

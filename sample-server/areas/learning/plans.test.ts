/*
 * Runs the lesson plan routes against a small club, signed in as different people. The first test
 * follows one plan through creation, a repeated request and a partial edit; the second follows it
 * through publishing, editing, confirming and withdrawing. The steps build on each other, because
 * the version numbers sent depend on what came before.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

const spins = { id: 'taniec.technique.obroty-spotting', minutes: 12 };
/**
 * The second exercise is not in the library: it still counts towards the 12 + 5 = 17 minutes, but
 * is listed as missing.
 */
const stage = { id: 's', name: 'Obroty', minutes: 20, exercises: [spins, { id: 'gone', minutes: 5 }] };
const draft = { name: 'Obroty', group_id: 'dance', body: 'Dla kadry', homework: 'Dwa obroty', request_key: 'k' };

test('a plan is made once, changed in parts, and only by those who lead its group', async () => {
  const { instructor, otherInstructor, parent } = await smallClub();
  const { id } = (await instructor('/learning', draft)).answer;
  expect((await instructor('/learning', draft)).answer.id).toBe(id);
  // Always sends version 1, so it succeeds once and conflicts when the instructor repeats it.
  const addStage = (who: typeof instructor) => who(`/learning/${id}`, { version: 1, stages: [stage] }, 'PATCH');
  expect((await addStage(otherInstructor)).status).toBe(404);
  expect((await addStage(parent)).status).toBe(403);
  expect((await addStage(instructor)).answer).toMatchObject({
    version: 2,
    homework: 'Dwa obroty',
    exercise_plan: { exercise_count: 2, exercise_minutes: 17, missing: ['gone'] },
  });
  expect((await addStage(instructor)).answer.code).toBe('VERSION_CONFLICT');
  expect((await instructor('/learning')).answer.items).toHaveLength(1);
});

test('a family sees the shared version alone, and each version has its own confirmations', async () => {
  const { instructor, parent } = await smallClub();
  const path = `/learning/${(await instructor('/learning', draft)).answer.id}`;
  const decide = (step: string, version: number) => instructor(`${path}/${step}`, { version, confirm: true });
  const seen = async () => (await parent('/learning')).answer.items;
  const confirm = async (participant_id: string, publication_version: number, version: number) =>
    (await parent(`${path}/completion`, { participant_id, publication_version, version, status: 'done' })).status;

  expect(await seen()).toEqual([]);
  await decide('publish', 1);
  // Raises the plan to version 2 while families keep reading version 1.
  await instructor(path, { version: 1, homework: 'Trzy obroty' }, 'PATCH');
  expect(await seen()).toMatchObject([{ version: 1, homework: 'Dwa obroty', children: [{ participant_id: 'ala' }] }]);
  expect((await seen())[0]).not.toHaveProperty('body');
  // The child ewa is not this parent's. The first mark for ala moves it from 0 to 1, so sending 0
  // again conflicts.
  expect([await confirm('ewa', 1, 0), await confirm('ala', 1, 0), await confirm('ala', 1, 0)]).toEqual([404, 200, 409]);

  expect((await decide('publish', 1)).answer.code).toBe('VERSION_CONFLICT');
  await decide('publish', 2);
  // Version 2 is now the shared one, so a confirmation aimed at version 1 is stale.
  expect(await confirm('ala', 1, 0)).toBe(409);
  await decide('withdraw', 2);
  expect(await seen()).toEqual([]);
  // The team sees both children. The mark given for version 1 did not carry over to version 2, and
  // withdrawing touched only the latter.
  expect((await instructor(`${path}/publications`)).answer.items).toMatchObject([
    { version: 2, active: false, children: [{ status: 'todo' }, { status: 'todo' }] },
    { version: 1, active: true, children: [{ name: 'ala', status: 'done' }, { status: 'todo' }] },
  ]);
});

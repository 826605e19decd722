/*
 * Takes one rule through checking, publishing, editing and pausing, and watches which enrollments
 * it acts on.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

const task = (title: string) => ({ type: 'create_task', title, message: '', due_days: 1, priority: 'normal' });
const definition = {
  name: 'Szachy',
  event: 'participant.enrolled',
  match: 'all',
  conditions: [{ field: 'group_id', operator: 'equals', value: 'chess' }],
  actions: [task('Pierwsza')],
  enabled: true,
};

test('only the checked content is published, and only what is published and not paused runs', async () => {
  const { owner, world } = await smallClub();
  const { answer: rule } = await owner('/workflow-studio', { ...definition, expected_version: 0 });
  const path = `/workflow-studio/${rule.id}`;
  const publishAfterChecking = async (checked: object) => {
    const trial = { definition: { ...checked, expected_version: 0 }, payload: {} };
    const { fingerprint } = (await owner('/workflow-studio/preview', trial)).answer;
    return (await owner(`${path}/publish`, { expected_version: 1, fingerprint, confirm: true })).status;
  };
  const enrol = (participant_id: string, group_id: string) => owner('/enrollments', { participant_id, group_id });

  // The checked content differs from the stored rule in `enabled`, so publishing must be refused.
  expect(await publishAfterChecking({ ...rule, enabled: false })).toBe(409);
  expect(await publishAfterChecking(rule)).toBe(200);
  // The draft moves on to 'Druga' while version 1 with 'Pierwsza' stays live.
  const { answer: draft } = await owner(path, { ...rule, actions: [task('Druga')], expected_version: 1 });
  expect(draft).toMatchObject({ version: 2, published_version: 1 });

  await enrol('ala', 'chess');
  await enrol('olek', 'dance');
  await owner(`${path}/control`, { paused: true, expected_version: 0 });
  await enrol('ewa', 'chess');
  // Three enrollments, one task: 'chess' meets the condition, 'dance' doesn't, and the last one
  // comes during the pause.
  expect(world.data.tasks.map(({ name }) => name)).toEqual(['Pierwsza']);
  // Newest first: the skipped run is that of 'dance', and the paused rule left none.
  expect((await owner('/workflow-studio')).answer.runs).toMatchObject([{ status: 'skipped' }, { status: 'completed' }]);
  // The pause raised the control counter to 1, so 0 is outdated.
  expect((await owner(`${path}/control`, { paused: false, expected_version: 0 })).status).toBe(409);
});

/*
 * Checks the AI area through its paths: figures without a provider, consent and allowance, the
 * spending limit, proposals and outlines. Each test takes a new small club and sends requests as
 * its people; where paths cannot bring about a state, it is written straight into the world. Most
 * then follow one request through refusal and success, so the order of the steps matters.
 */
import { expect, test } from 'vitest';
import { iso } from '../../clock';
import { sumOf } from '../../lists';
import { smallClub } from '../../small-club';
import type { Send } from '../../testing';
import { reservation } from './billing';
import { providersOf, requestsOf } from './state';

const consent = (send: Send, granted = true) =>
  send('/legal/consents', { key: 'ai_processing', granted, age_adult: true });

/**
 * Makes the first provider ready by hand, with a limit that a test can choose; the small club by
 * itself offers no assistant.
 */
async function connectedClub(limit_micro = 5_000_000) {
  const club = await smallClub();
  Object.assign(providersOf(club.world)[0]!, { reason: 'ready', limit_micro });
  return club;
}

test('an organization without providers has its figures, but no assistant and no notice', async () => {
  const { owner, instructor } = await smallClub();
  expect((await owner('/ai/insights')).answer.metrics).toMatchObject({ participants: 3, attendance: null });
  expect((await instructor('/ai/insights')).answer.metrics.participants).toBe(2);
  expect((await owner('/ai/assistant')).answer.available).toBe(false);
  expect((await owner('/ai/studio/core-notice')).answer.core).toBeNull();
});

test('the gate follows the consent, and a question needs it, the revision and an allowance', async () => {
  const { parent } = await connectedClub();
  const { revision } = (await parent('/ai/assistant')).answer;
  const ask = async (values = {}) => {
    const question = { messages: [{ role: 'user', content: 'Co dalej?' }], revision, confirm: true };
    // A new key makes each question a separate one. `values` comes last, so a test can replace any
    // field, such as the revision.
    return (await parent('/ai/assistant', { ...question, requestKey: crypto.randomUUID(), ...values })).answer;
  };
  expect((await ask()).code).toBe('AI_CONSENT_REQUIRED');
  await consent(parent);
  expect((await ask({ revision: 'old' })).code).toBe('AI_REVISION_CHANGED');
  // Twenty answers use up the allowance and the next question is refused. The two refusals above
  // did not count towards it.
  for (let asked = 0; asked < 20; asked++) expect((await ask()).text).toContain('przykładowa');
  expect((await ask()).code).toBe('AI_ALLOWANCE_USED');
  await consent(parent, false);
  // Withdrawing consent brings the gate back but keeps the declaration of age.
  expect((await parent('/ai/assistant')).answer).toMatchObject({ gate: true, adult_declared: true });
});

test.each([
  ['release', 200],
  ['settle', 409],
])('an uncertain request takes up the limit; after %s the next one gets %i', async (resolution, status) => {
  // The limit is exactly one reservation, so the uncertain request leaves 0 for the next.
  // Releasing it frees the whole amount and the answer is 200; settling keeps it taken and the
  // answer is 409.
  const { world, owner } = await connectedClub(reservation);
  const uncertain = { id: 'r1', user_id: '', provider: 'openai', status: 'unknown', reserved: reservation, charged: 0 };
  requestsOf(world).push({ ...uncertain, created_at: iso(Date.now()) });
  await consent(owner);
  // The key stays the same in both calls, so the first refusal must not be kept as its answer.
  const ask = () => owner('/ai/reply', { provider: 'auto', prompt: 'Plan', request_key: 'one' });
  expect((await ask()).answer.code).toBe('AI_BUDGET_EXCEEDED');
  await owner('/ai/requests/r1/resolve', { resolution });
  expect((await ask()).status).toBe(status);
  expect((await owner('/ai/requests/r1/resolve', { resolution })).status).toBe(409);
});

test('only an approval makes the record, once, and only of what the person may write', async () => {
  const { world, owner, instructor } = await smallClub();
  // The instructor may propose for the dance group but not for chess, so the group alone decides
  // the outcome.
  const lesson = (group_id: string) => ({ kind: 'lesson_plans', data: { name: 'Obroty', body: 'Treść', group_id } });
  const task = { kind: 'tasks', data: { name: 'Sale', description: 'Sprawdź', due: '2026-03-17' } };
  expect((await instructor('/ai/proposals', task)).status).toBe(403);
  expect((await instructor('/ai/proposals', lesson('chess'))).status).toBe(403);

  const path = `/ai/proposals/${(await instructor('/ai/proposals', lesson('dance'))).answer.id}/decision`;
  const approval = { version: 1, decision: 'approve' };
  // A proposal is hidden from everyone but its author here, even from the owner, and the attempt
  // writes nothing.
  expect((await owner(path, approval)).status).toBe(404);
  expect(world.data.lesson_plans).toEqual([]);
  await instructor(path, approval);
  // The first approval used up version 1, so repeating it conflicts and the plan is not written
  // twice.
  expect((await instructor(path, approval)).answer.code).toBe('VERSION_CONFLICT');
  expect(world.data.lesson_plans).toMatchObject([{ name: 'Obroty' }]);
});

// A short, an uneven and a long class: rounding the stages must not lose or add a minute.
test.each([15, 50, 180])('the stages of an outline fill %i minutes', async (minutes) => {
  const { instructor } = await smallClub();
  const order = { recipe_id: 'builtin-konspekt', group_id: 'dance', topic: 'Obroty', minutes };
  const stages: { minutes: number }[] = (await instructor('/ai/studio/draft', order)).answer.stages;
  expect(sumOf(stages, (stage) => stage.minutes)).toBe(minutes);
});

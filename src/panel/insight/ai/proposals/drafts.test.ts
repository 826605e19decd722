/*
 * Checks how due dates are counted and which content may become which proposal.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { contentProposal, taskDraft } from './drafts';

// Clock and time zone are shared by the tests, so both are put back.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const written = { name: 'Pokaz', body: 'Treść', group_id: 'g1' };

test("a task is due by the device's calendar, a checklist by UTC", () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // This is 18:00 on 9 January in Los Angeles, so a week later is the 16th there and the 17th in
  // UTC.
  vi.setSystemTime('2026-01-10T02:00:00Z');
  expect(taskDraft().data).toMatchObject({ due: '2026-01-16' });
  expect(contentProposal({ ...written, kind: 'checklist' }, true)?.data).toMatchObject({ due: '2026-01-17' });
});

test.each([
  ['lesson', false, 'lesson_plans'],
  ['checklist', true, 'tasks'],
  ['checklist', false, undefined],
  ['message', true, undefined],
  ['description', true, undefined],
] as const)('a %s, staff %s, is proposed as %s', (kind, admin, proposed) => {
  expect(contentProposal({ ...written, kind }, admin)?.kind).toBe(proposed);
});

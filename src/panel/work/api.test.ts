/*
 * Plays through a tick on a checklist step that the server refuses because the task has changed
 * since it was seen. `sendWorkChange` then loads the task again and gives it back as saved if the
 * same step already has the wanted state; otherwise the refusal goes on to the caller.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { ChecklistStep, WorkItem } from '../../core/records';
import { sendWorkChange, stepToggle } from './api';

/** "Balls, +Bibs": the second step is ticked. Ids go by place, as the editor gives them. */
const task = (version: number, steps: string): WorkItem => ({
  id: '1',
  version,
  name: 'Camp',
  checklist: steps
    .split(', ')
    .map((step, place): ChecklistStep => ({ id: `step-${place}`, text: step.replace('+', ''), done: step[0] === '+' })),
});

beforeEach(() => {
  vi.stubGlobal('window', new EventTarget());
});

test.each([
  ['together with another one', 'Balls, Bibs, Cones', 1, '+Balls, +Bibs, Cones', true],
  ['and has moved it', 'Balls, Bibs, Cones', 1, 'Keys, Balls, +Bibs, Cones', true],
  ['and it was to be taken back', 'Balls, +Bibs, Cones', 1, '+Balls, Bibs, Cones', true],
  ['of two that are called alike', 'Call, Bibs, Call', 2, 'Call, +Bibs, +Call', true],
  ['but its namesake', 'Call, Bibs, Call', 2, '+Call, +Bibs, Call', false],
  ['but other ones', 'Balls, Bibs, Cones', 1, '+Balls, Bibs, +Cones', false],
  ['but what stands in its place now', 'Balls, Bibs, Cones', 1, 'Balls, +Keys, Cones', false],
])('a step counts as ticked when a colleague has ticked it: %s', async (_, seen, place, stored, isDone) => {
  const newest = task(3, stored);
  // A PATCH is always refused and any other request gets the newest task, so the outcome rests on
  // comparing the steps.
  vi.stubGlobal('fetch', async (_path: string, { method }: RequestInit) =>
    method === 'PATCH'
      ? Response.json({ code: 'VERSION_CONFLICT', message: 'Zmieniono.' }, { status: 409 })
      : Response.json({ item: newest }),
  );
  // In the second row Bibs was seen at place 1 and is stored at place 2: its id now names Balls,
  // so it is found by its text.
  const sent = sendWorkChange(stepToggle(task(1, seen), place), { version: 1, request_key: 'key' });
  await (isDone ? expect(sent).resolves.toEqual(newest) : expect(sent).rejects.toThrow('Zmieniono.'));
});

/*
 * Drives the work paths through a small club, calling them as the owner and as a parent, and
 * checks repeated requests, visibility and alerts. Each test builds its own club and shares no
 * items with the others.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';

// Undoes any faked time, even after a failed test, so that the next one starts from the real
// clock.
afterEach(() => void vi.useRealTimers());

test('a repeated conversion enrolls and charges once; a refused one changes nothing', async () => {
  const { owner, world } = await smallClub();
  const { answer: lead } = await owner('/work/leads', { name: 'Jan', email: 'jan@przyklad.test', request_key: 'a' });
  const convert = (participant_id: string, request_key: string, version = 1) =>
    owner(`/work/leads/${lead.id}/convert`, { participant_id, group_id: 'chess', version, request_key });

  // Each attempt has its own key, so each is judged afresh. That 'd' still passes with version 1
  // shows that the two refusals didn't raise the lead's version.
  expect((await convert('olek', 'b')).answer.code).toBe('ALREADY_ENROLLED');
  expect((await convert('jan', 'c', 7)).answer.code).toBe('VERSION_CONFLICT');
  expect((await convert('jan', 'd')).answer).toMatchObject({ status: 'won', version: 2 });
  // Version 1 is outdated by now, so only a recognised repeat can answer with version 2 instead of
  // a conflict.
  expect((await convert('jan', 'd')).answer).toMatchObject({ status: 'won', version: 2 });
  expect(world.data.invoices).toMatchObject([{ participant_id: 'jan', amount: 10_000 }]);
});

test('the requester sees neither internal notes nor the tickets of others', async () => {
  const { owner, parent } = await smallClub();
  const { answer: other } = await owner('/work/support', { name: 'Drukarka', request_key: 'a' });
  const { answer: ticket } = await parent('/work/support', { name: 'Kalendarz', request_key: 'a' });
  const path = `/work/support/${ticket.id}`;

  const note = await owner(`${path}/replies`, { body: 'Poufne', internal: true, version: 1, request_key: 'b' });
  expect(note.answer.first_response_at).toBeUndefined();
  // Version 2 is right here because the internal note raised it, although it doesn't count as a
  // response.
  await owner(`${path}/replies`, { body: 'Sprawdzamy', internal: false, version: 2, request_key: 'c' });

  const { answer } = await parent(path);
  expect(answer.item.first_response_at).toBeDefined();
  expect(answer.events).toMatchObject([{ event: 'created' }, { body: 'Sprawdzamy' }]);
  expect((await parent(`/work/support/${other.id}`)).status).toBe(404);
  // Version 3 is the current one, so the refusal comes from the role and not from a conflict.
  expect((await parent(path, { status: 'progress', version: 3, request_key: 'd' }, 'PATCH')).status).toBe(403);
  expect((await parent('/work/leads')).status).toBe(403);
});

test('an alert has one open task at a time', async () => {
  const { owner, parent, world } = await smallClub();
  await parent('/work/support', { name: 'Pilne', priority: 'high', request_key: 'a' });
  expect((await owner('/work/overview')).answer.alerts).toEqual([]);
  aheadBy(hours(25));
  const [{ key }] = (await owner('/work/overview')).answer.alerts;
  // Sends no request key: the second call must get the same task because the first is still open,
  // and a new one once that is done.
  const makeTask = async () => (await owner('/work/alert-task', { alert_key: key })).answer;

  const { id } = await makeTask();
  expect((await makeTask()).id).toBe(id);
  await owner(`/work/tasks/${id}`, { status: 'done', version: 1, request_key: 'b' }, 'PATCH');
  await makeTask();
  expect(world.data.tasks.map(({ status }) => status)).toEqual(['done', 'todo']);
});

/*
 * Checks what a repeated write does after a first try that got a 502, so that nobody knows whether
 * it was stored. The stubbed `fetch` hands out prepared answers to POST requests in order, and
 * answers the other requests with a tournament.
 */
import { expect, test, vi } from 'vitest';
import { addEntrants, checkIn } from './api';
import type { Tournament } from './records';

test('a team is not taken for added because another one has its name', async () => {
  const cup = { id: 'cup', version: 1, entrants: [{ id: 'a', label: 'Orły' }] } as Tournament;
  // The second press is refused for the name. The stored team looks just like the wanted one, yet
  // both presses must fail.
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'NAME_TAKEN' }, { status: 409 })];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json(cup),
  );
  const add = () => addEntrants(cup, { name: 'Orły', member_ids: ['ola', 'jan'] });
  await expect(add()).rejects.toThrow();
  await expect(add()).rejects.toThrow();
});

test.each([
  ['absent', 'may have been put back by a colleague, and is not marked unseen', 2],
  [undefined, 'has kept no mark, and gets it beside those of others', 3],
])('a child that stands as before a lost mark (%s) %s', async (state, _, sent) => {
  // With no state `checkins` is undefined, which stands for a child without a mark.
  const seen = {
    id: `${state}`,
    version: 1,
    entrants: [],
    checkins: state && { ola: { state } },
  } as unknown as Tournament;
  const answers = [new Response('', { status: 502 }), Response.json({}, { status: 409 }), Response.json(seen)];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json({ ...seen, version: 3 }),
  );
  for (let press = 0; press < 2; press++) await checkIn(seen, 'ola', 'present').catch(() => {});
  // The answers used up are the writes sent: one a press for 'absent', and a third over version 3
  // for the child without a mark.
  expect(3 - answers.length).toBe(sent);
});

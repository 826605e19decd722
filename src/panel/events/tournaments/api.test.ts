import { expect, test, vi } from 'vitest';
import { addEntrants } from './api';
import type { Tournament } from './records';

test('a team is not taken for added because another one has its name', async () => {
  const cup = { id: 'cup', version: 1, entrants: [{ id: 'a', label: 'Orły' }] } as Tournament;
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'NAME_TAKEN' }, { status: 409 })];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json(cup),
  );
  const add = () => addEntrants(cup, { name: 'Orły', member_ids: ['ola', 'jan'] });
  await expect(add()).rejects.toThrow();
  await expect(add()).rejects.toThrow();
});

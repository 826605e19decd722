import { beforeEach, expect, test, vi } from 'vitest';
import { bumpSessionGeneration } from '../../../core/session';
import { addPickupPerson, type PersonDetails } from './api';
import type { PickupPerson } from './records';

const ewa = { name: 'Ewa Kruk', relation: 'ciocia', phone: '600 100 200', note: '' };
const guardians = [
  { user_id: 'mother', name: 'Anna', is_me: true },
  { user_id: 'father', name: 'Marek', is_me: false },
];

/** It makes a person of whatever is sent, and trims it. */
const server = {
  persons: [] as Partial<PickupPerson>[],
  lose: false,
  isDown: false,
  slow: '',
};
const enter = (details: PersonDetails, added_by_name = 'Anna') => {
  const person = { name: details.name.trim(), relation: details.relation, phone: details.phone.replaceAll(' ', '') };
  return server.persons.push({ ...person, id: `${server.persons.length}`, version: 1, active: true, added_by_name });
};

beforeEach(() => {
  Object.assign(server, { persons: [], lose: false, isDown: false, slow: '' });
  vi.stubGlobal('window', new EventTarget());
  bumpSessionGeneration();
  vi.stubGlobal('fetch', async (path: string, { body, method }: RequestInit) => {
    if (method === server.slow) await new Promise((done) => setTimeout(done, 20));
    if (server.isDown) return Response.json({}, { status: 503 });
    const pickup = { persons: server.persons };
    if (method === 'GET') return Response.json({ children: [{ id: 'ala', guardians, pickup }] });
    const person = server.persons.find(({ id }) => path.endsWith(`/${id}`));
    if (person) Object.assign(person, JSON.parse(String(body)));
    else enter(JSON.parse(String(body)));
    return server.lose ? Response.error() : Response.json({});
  });
});

const loseAnswer = async () => {
  server.lose = true;
  await expect(addPickupPerson('ala', ewa)).rejects.toThrow('Nie dotarła odpowiedź');
  server.lose = false;
};

test.each<[string, PersonDetails, number]>([
  ['the same, written a little otherwise', { ...ewa, name: 'Ewa Kruk ', phone: '600-100-200' }, 1],
  ['somebody else', { ...ewa, name: 'Jan Kruk', relation: 'wujek' }, 2],
])('after a lost answer, the form enters %s', async (_, details, count) => {
  await loseAnswer();
  await addPickupPerson('ala', details);
  expect(server.persons).toHaveLength(count);
});

test('whom the father has entered does not stand for whom the mother enters', async () => {
  enter(ewa, 'Marek');
  await loseAnswer();
  server.persons.pop();
  await addPickupPerson('ala', ewa);
  expect(server.persons).toMatchObject([{ added_by_name: 'Marek' }, { added_by_name: 'Anna' }]);
});

test('a repeat waits until somebody can look, and brings nobody back who was withdrawn', async () => {
  await loseAnswer();
  server.isDown = true;
  await expect(addPickupPerson('ala', ewa)).rejects.toThrow();
  server.isDown = false;
  Object.assign(server.persons[0] ?? {}, { active: false });
  await expect(addPickupPerson('ala', ewa)).rejects.toThrow('Upoważnienie tej osoby zostało wycofane. Sprawdź');
  expect(server.persons).toHaveLength(1);
  // Whoever has looked may enter her anew.
  await addPickupPerson('ala', ewa);
  expect(server.persons).toMatchObject([{ active: false }, { active: true }]);
});

test('a form that is filled in anew while the first one is being saved enters her once', async () => {
  server.slow = 'POST';
  await Promise.all([addPickupPerson('ala', ewa), addPickupPerson('ala', ewa)]);
  expect(server.persons).toHaveLength(1);
});

test('nobody is entered in the name of whoever signs in during a repeat', async () => {
  await loseAnswer();
  server.persons.pop();
  server.slow = 'GET';
  const repeat = addPickupPerson('ala', ewa);
  bumpSessionGeneration();
  await expect(repeat).rejects.toThrow();
  expect(server.persons).toHaveLength(0);
});

/*
 * Tests that addPickupPerson enters a person once even when the answer to a save is lost. An
 * in-memory server replaces fetch, and its switches lose, drop, delay or refuse calls. Most cases
 * begin with loseAnswer, which leaves somebody entered but unconfirmed; a repeat then has to look
 * at the list and choose between sending nothing, a PATCH and a POST. The checks read the server's
 * persons afterwards.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { isHeld } from '../../../core/api';
import { bumpSessionGeneration } from '../../../core/session';
import type { PersonDetails } from './api';
import * as api from './api';
import type { ChildPickup, PickupPerson } from './records';

/**
 * The list is copied because it becomes the try's record of who was known before. Sharing the
 * array would let enter add the new person to it, and she would no longer count as made by that
 * try. Calls share one form key unless they name another.
 */
const addPickupPerson = (id: string, details: PersonDetails, form = 'form') =>
  api.addPickupPerson({ id, pickup: { persons: [...server.persons] } as ChildPickup }, details, form);
const ewa = { name: 'Ewa Kruk', relation: 'ciocia', phone: '600 100 200', note: '' };

/** It makes a person of whatever is sent, and trims it. */
const server = {
  persons: [] as Partial<PickupPerson>[],
  lose: false,
  isDown: false,
  slow: '',
  isFull: false,
  /** Calls of this method never arrive. */
  drop: '',
};
/**
 * The list holds '600100200' where '600 100 200' was typed, so plain equality between the form and
 * the server would fail.
 */
const tidy = ({ name, relation, phone, note }: PersonDetails) => ({
  name: name.trim(),
  relation,
  phone: phone.replaceAll(' ', ''),
  note,
});
/**
 * Ids follow the length of the list, so the first person is '0'. Passing added_by_name enters
 * somebody on behalf of the other parent.
 */
const enter = (details: PersonDetails, added_by_name = 'Anna') =>
  server.persons.push({ ...tidy(details), id: `${server.persons.length}`, version: 1, active: true, added_by_name });

beforeEach(() => {
  Object.assign(server, { persons: [], lose: false, isDown: false, isFull: false, slow: '', drop: '' });
  vi.stubGlobal('window', new EventTarget());
  // A new session generation gives addPickupPerson an empty memory, so no unconfirmed person
  // passes from one test to the next.
  bumpSessionGeneration();
  vi.stubGlobal('fetch', async (path: string, { body, method }: RequestInit) => {
    // The delay comes before any effect: a slow POST has entered nobody yet while other calls are
    // answered.
    if (method === server.slow) await new Promise((done) => setTimeout(done, 20));
    // A dropped call changes nothing, unlike one under lose, which takes effect before its answer
    // fails.
    if (method === server.drop) return Response.error();
    if (server.isDown) return Response.json({}, { status: 503 });
    const pickup = { persons: server.persons };
    if (method === 'GET') return Response.json({ children: [{ id: 'ala', pickup }] });
    // The path of a POST ends in no person's id, so finding nobody means a new person. A PATCH
    // must carry the current version, and raises it by one.
    const person = server.persons.find(({ id }) => path.endsWith(`/${id}`));
    const sent = JSON.parse(String(body));
    if (server.isFull) return Response.json({ message: 'Osiągnięto limit.' }, { status: 409 });
    if (!person) enter(sent);
    else if (sent.expected_version !== person.version) return Response.json({}, { status: 409 });
    else Object.assign(person, tidy(sent), { version: sent.expected_version + 1 });
    return server.lose ? Response.error() : Response.json({});
  });
});

/**
 * The switch affects writes only, as a GET has returned before it is read. Looking at the list
 * therefore still works.
 */
const loseAnswer = async (details: PersonDetails = ewa) => {
  server.lose = true;
  await expect(addPickupPerson('ala', details)).rejects.toThrow(/Nie dotarła odpowiedź|Serwer nie zwrócił/);
  server.lose = false;
};

// The number is how many persons stand there in the end. Within one form, two matching fields of
// name, relation and phone make the same person: another name still leaves relation and phone, so
// 1. The namesake shares only the name, so 2.
test.each<[string, PersonDetails, number]>([
  ['the same, written a little otherwise', { ...ewa, name: 'Ewa Kruk ', phone: '600-100-200' }, 1],
  ['her with another name', { ...ewa, name: 'Ewa Kruk-Lis' }, 1],
  ['her with another number', { ...ewa, phone: '600 100 201' }, 1],
  ['her with another relation', { ...ewa, relation: 'siostra mamy' }, 1],
  ['her with a note', { ...ewa, note: 'Odbiera w piątki.' }, 1],
  ['somebody else', { ...ewa, name: 'Jan Kruk', relation: 'wujek' }, 2],
  ['a namesake', { ...ewa, relation: 'sąsiadka', phone: '700 100 200' }, 2],
])('after a lost answer, the form enters %s', async (_, details, count) => {
  await loseAnswer();
  await addPickupPerson('ala', details);
  expect(server.persons).toHaveLength(count);
  expect(isHeld(details, server.persons.at(-1))).toBe(true);
});

// Relation and number match, but across forms the name must match as well, so the second is
// posted. The third has the same details for another child, which never makes the same person.
test('in another form, the same relation and number may be another aunt at home with the first', async () => {
  await loseAnswer();
  await addPickupPerson('ala', { ...ewa, name: 'Anna Kruk' }, 'another form');
  await addPickupPerson('jan', ewa, 'another form');
  expect(server.persons).toMatchObject([{ name: 'Ewa Kruk' }, { name: 'Anna Kruk' }, { name: 'Ewa Kruk' }]);
});

// The last version shares only the name with the first, so it is not alike by itself. It reaches
// her through the middle one: name and phone match that, and its name and relation match the
// first.
test.each([true, false])(
  'after three lost answers she stands there as she was typed last (arrived: %s)',
  async (arrives) => {
    await loseAnswer();
    const corrected = { ...ewa, phone: '600 100 201' };
    const again = { ...corrected, relation: 'siostra mamy' };
    // Only the corrections may be dropped; the first POST has arrived in both runs.
    server.drop = arrives ? '' : 'PATCH';
    await loseAnswer(corrected);
    await loseAnswer(again);
    server.drop = '';
    await addPickupPerson('ala', again);
    expect(server.persons).toMatchObject([{ phone: '600100201', relation: 'siostra mamy' }]);
    // Once she is confirmed, the next one is another.
    await addPickupPerson('ala', ewa);
    expect(server.persons).toHaveLength(2);
  },
);

// The first details were sent before, but the list now shows 201 at the end of the number. The
// repeat is compared with the list, so a PATCH sets it back to 200.
test('a correction that is taken back is taken back on the server', async () => {
  await loseAnswer();
  await loseAnswer({ ...ewa, phone: '600 100 201' });
  await addPickupPerson('ala', ewa);
  expect(server.persons).toMatchObject([{ phone: '600100200' }]);
});

// A refusal is a definite answer, so the try is forgotten. The next call has no earlier try to
// follow and posts straight away, leaving the older entry untouched.
test('what was refused is not what stands there already', async () => {
  enter(ewa);
  server.isFull = true;
  await expect(addPickupPerson('ala', ewa)).rejects.toThrow('Osiągnięto limit.');
  server.isFull = false;
  await addPickupPerson('ala', { ...ewa, phone: '600 100 201' });
  expect(server.persons).toMatchObject([{ phone: '600100200' }, { phone: '600100201' }]);
});

test.each([
  { phone: '600100200', note: 'Nie w piątki.' },
  { phone: '700800900', note: '' },
])('a correction leaves alone what the father has written about her meanwhile: $phone $note', async (word) => {
  await loseAnswer();
  // Whoever changes her vouches for her.
  Object.assign(server.persons[0] ?? {}, word, { version: 2, added_by_name: 'Marek' });
  // The entry matches no try that was sent, so there is nothing this form may overwrite. The last
  // number is refused twice, because the first try stays unconfirmed and the list is looked at
  // again.
  for (const phone of [ewa.phone, '600 100 201', '600 100 201']) {
    await expect(addPickupPerson('ala', { ...ewa, phone })).rejects.toThrow('Sprawdź aktualny stan');
  }
  expect(server.persons).toMatchObject([word]);
});

test('when both parents name her at once, the mother hears that she is saved, and corrects nobody by chance', async () => {
  await loseAnswer();
  // Reversing puts the other parent's entry first, so a check of the first match alone would miss
  // the mother's own, which already holds what she typed.
  enter({ ...ewa, note: 'W piątki.' }, 'Marek');
  server.persons.reverse();
  await addPickupPerson('ala', ewa);
  expect(server.persons).toHaveLength(2);

  const ola = { ...ewa, name: 'Ola Kruk' };
  // Now two entries equal the earlier try, and nothing tells which one is hers. The correction is
  // refused instead of landing on either.
  await loseAnswer(ola);
  enter(ola, 'Marek');
  await expect(addPickupPerson('ala', { ...ola, phone: '600 100 201' })).rejects.toThrow(
    'Wpis zmienił się w międzyczasie. Sprawdź aktualny stan',
  );
  expect(server.persons.map(({ phone }) => phone)).not.toContain('600100201');
});

// The earlier entry was in the list when the form was sent, so it is not a result of that try.
// Removing the last person makes the lost POST one that never arrived, and the repeat has to send
// it again.
test('whom the father has entered does not stand for whom the mother enters', async () => {
  enter(ewa, 'Marek');
  await loseAnswer();
  server.persons.pop();
  await addPickupPerson('ala', ewa);
  expect(server.persons).toMatchObject([{ added_by_name: 'Marek' }, { added_by_name: 'Anna' }]);
});

// While the list cannot be read, nothing is posted. Finding her withdrawn clears the tries before
// the error is thrown, which is why the call after it enters her as a new person.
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

// The second call finds the first in memory, waits for it to settle and then sees her in the list,
// so it sends no POST.
test('a form that is filled in anew while the first one is being saved enters her once', async () => {
  server.slow = 'POST';
  await Promise.all([addPickupPerson('ala', ewa), addPickupPerson('ala', ewa, 'another form')]);
  expect(server.persons).toHaveLength(1);
});

// The first save succeeds while a later correction is pending, so it must not clear its own try.
// Otherwise the second correction would have nothing that leads to her, and would post another
// person.
test('a form that corrects her while the first one is being saved finds her, also after a lost answer', async () => {
  Object.assign(server, { slow: 'POST', drop: 'PATCH' });
  const first = addPickupPerson('ala', ewa);
  const correct = () => addPickupPerson('ala', { ...ewa, phone: '600 100 201' }, 'another form');
  await expect(correct()).rejects.toThrow();
  await first;
  server.drop = '';
  await correct();
  expect(server.persons).toMatchObject([{ phone: '600100201' }]);
});

// With the person gone, the lookup would lead to a POST. The session changes while the GET is
// under way, and the repeat must reject before sending anything.
test('nobody is entered in the name of whoever signs in during a repeat', async () => {
  await loseAnswer();
  server.persons.pop();
  server.slow = 'GET';
  const repeat = addPickupPerson('ala', ewa);
  bumpSessionGeneration();
  await expect(repeat).rejects.toThrow();
  expect(server.persons).toHaveLength(0);
});

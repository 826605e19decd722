/*
 * Drives the resource endpoints as signed-in callers and checks who may read or write what, which
 * input is refused, and how versions and schedule conflicts stop a write. A test takes its ids and
 * versions from `/bootstrap`, from an earlier answer or from the world that `smallClub` returns,
 * then judges the status or the `answer` of the next call. The tests built on `smallClub` also
 * change or read `world.data` directly, around the endpoints. Within a test the order matters,
 * since an accepted write raises the version that the next one has to send.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createApp } from '../../app';
import { smallClub } from '../../small-club';
import { signIn } from '../../testing';

// A test that fakes the clock cannot leave it to the next one. `void` keeps the hook from
// returning the `vi` object.
afterEach(() => void vi.useRealTimers());

const app = createApp();

/**
 * Holds valid values apart from the branch, so a refusal can be traced to the caller's role or to
 * the field that a test overrides.
 */
const room = (branch_id: string) => ({ name: 'Sala nowa', branch_id, capacity: 20, hourly_cost: 0 });

test('what each role sees and may write', async () => {
  const copy = 'roles';
  const names = ['owner', 'reception', 'instructor', 'parent'] as const;
  // `Promise.all` keeps the order of `names`, so each caller lands in the variable of its own
  // role.
  const [owner, reception, instructor, parent] = await Promise.all(names.map((name) => signIn(name, app, copy)));
  const all = (await owner!('/bootstrap')).answer;
  const led = (await instructor!('/bootstrap')).answer;
  const family = (await parent!('/bootstrap')).answer;
  const branch = all.branches[0].id;

  expect(family.participants).toHaveLength(3);
  expect(family.invoices.length).toBeLessThan(all.invoices.length);
  // One participant can have many marks, so the set counts distinct children: the same 3 as in
  // `participants`.
  expect(new Set(family.attendance.map((mark: { participant_id: string }) => mark.participant_id)).size).toBe(3);
  // The key has to be absent; an empty list would fail here.
  expect(led.invoices).toBeUndefined();
  expect(led.participants.length).toBeLessThan(all.participants.length);
  // Searching the serialized text catches the field at any depth, whatever the shape of the rows.
  expect(JSON.stringify([led.staff, family.staff])).not.toContain('hourly_rate');
  expect(JSON.stringify(family.groups)).not.toContain('https://');

  expect((await reception!('/resources/rooms', room(branch))).status).toBe(200);
  expect((await instructor!('/resources/rooms', room(branch))).status).toBe(403);
  expect((await parent!('/resources/rooms', room(branch))).status).toBe(403);
  // The last participant stands for a child of another family. The current version goes along, so
  // the 403 cannot come from a stale one.
  const stranger = all.participants.at(-1);
  const rename = { name: 'Inna osoba', version: stranger.version };
  expect((await parent!(`/resources/participants/${stranger.id}`, rename, 'PATCH')).status).toBe(403);

  // A child that the parent adds belongs to the family from then on.
  await parent!('/resources/participants', { name: 'Łucja Wójcicka', birth_date: '2020-05-05' });
  expect((await parent!('/bootstrap')).answer.participants.at(-1)).toMatchObject({
    name: 'Łucja Wójcicka',
    version: 1,
  });
});

test('a write names every wrong field, and an older version loses', async () => {
  const owner = await signIn('owner', app);
  const { branches, groups } = (await owner('/bootstrap')).answer;
  // Three faults in one body: a branch that does not exist, a fractional capacity and a blank
  // name. The answer has to list them all, in the order compared below.
  const wrong = await owner('/resources/rooms', { ...room('nowhere'), capacity: 1.5, name: ' ' });
  expect(wrong.status).toBe(422);
  expect(wrong.answer.fields.map(({ field }: { field: string }) => field)).toEqual(['name', 'branch_id', 'capacity']);

  const created = (await owner('/resources/rooms', room(branches[0].id))).answer;
  const patch = (values: object) => owner(`/resources/rooms/${created.id}`, values, 'PATCH');
  // A patch changes just what it carries: the capacity goes from 20 to 9, the name stays, and the
  // version moves from 1 to 2.
  expect((await patch({ capacity: 9, version: 1 })).answer).toMatchObject({
    capacity: 9,
    name: 'Sala nowa',
    version: 2,
  });
  // Version 1 is sent again while the room is already at 2.
  expect((await patch({ capacity: 8, version: 1 })).answer.code).toBe('VERSION_CONFLICT');

  const group = `/resources/groups/${groups[0].id}`;
  // Going online needs an address. The refused write leaves the version alone, which is why the
  // next patch can send the same one.
  const online = await owner(group, { delivery: 'online', online_url: '', version: groups[0].version }, 'PATCH');
  expect(online.answer.fields[0].field).toBe('online_url');
  expect((await owner(group, { online_url: '', version: groups[0].version }, 'PATCH')).status).toBe(200);
});

test('an unknown field is refused by its name, and a whole record can be sent back', async () => {
  const { world, owner } = await smallClub();
  // One of the two values is empty, yet both names must be reported: an empty value does not
  // excuse an unknown field.
  const unknown = { no_such: 'M', nor_this: '' };
  const added = await owner('/resources/participants', { name: 'Iga', ...unknown });
  const changed = await owner('/resources/participants/ala', { ...unknown, version: 1 }, 'PATCH');
  for (const { status, answer } of [added, changed]) {
    expect([status, answer.message]).toEqual([400, 'Serwer przykładowy nie zna tych pól: no_such, nor_this']);
  }
  // The stored record goes back whole, with its `id` and `version`, so fields that a form would
  // not edit must not count as unknown.
  expect(
    (await owner('/resources/participants/ala', { ...world.data.participants[0], name: 'Alicja' }, 'PATCH')).answer,
  ).toMatchObject({ name: 'Alicja', version: 2 });
});

test('a class cannot be put where another one is', async () => {
  const owner = await signIn('owner', app);
  const { occurrences } = (await owner('/bootstrap')).answer;
  const taken = occurrences.findLast(({ status }: { status: string }) => status === 'scheduled');
  // Without its identity, version and series, the rest describes a new class at exactly the time
  // and place of the taken one.
  const { id, version, series_id, ...values } = taken;
  const add = (other: object) => owner('/resources/occurrences', { ...values, ...other });
  expect((await add({})).answer.code).toBe('SCHEDULE_CONFLICT');
  // A class that ends when it starts is refused for its `end`, not as a conflict, although the
  // slot is taken.
  expect((await add({ end: taken.start })).answer.fields[0].field).toBe('end');
  // Shifts by 365 days of 86,400,000 ms each, far enough for the same room and instructor to be
  // free.
  const nextYear = (time: string) => new Date(Date.parse(time) + 365 * 86_400_000).toISOString();
  expect((await add({ start: nextYear(taken.start), end: nextYear(taken.end) })).status).toBe(200);
  // A word about the class itself is no move.
  const topic = await owner(`/resources/occurrences/${id}`, { topic: 'Próba', version }, 'PATCH');
  expect(topic.answer).toMatchObject({ topic: 'Próba', version: version + 1 });
});

test('a parent adds no child that the organization knows already, whichever way', async () => {
  const { world, parent, reception } = await smallClub();
  const ewa = { name: 'Ewa Żuk', birth_date: '2018-04-02' };
  // Plants a known child directly in the world, without passing the checks under test.
  Object.assign(world.data.participants[2]!, ewa);
  const add = async (values: object) => (await parent('/resources/participants', { ...ewa, ...values })).answer;
  // The variants differ in case, spacing, diacritics, word order, punctuation and an invisible
  // zero-width space; each must still match.
  const names = [' ewa  zuk', 'Żuk Ewa', 'Ewa Żuk.', 'ŻUK, Ewa', 'Ewa\u200b Żuk'].map((name) => ({ name }));
  // With the full name matching, an empty birth date or one that is a day off does not help
  // either.
  for (const same of [{}, ...names, { birth_date: '' }, { birth_date: '2018-04-03' }]) {
    expect((await add(same)).code).toBe('PARTICIPANT_KNOWN');
  }
  // The first name alone gets through, even with the same birth date. This entry is then used to
  // try the same thing by renaming.
  const { id, version } = await add({ name: 'Ewa' });
  const path = `/resources/participants/${id}`;
  const renamed = { ...ewa, birth_date: '2018-04-03', version };
  expect((await parent(path, renamed, 'PATCH')).answer.code).toBe('PARTICIPANT_KNOWN');
  // The refused rename did not use up the version, and a patch that leaves the name alone is not
  // held up.
  expect((await parent(path, { phone: '600 000 000', version }, 'PATCH')).status).toBe(200);
  // The rule binds parents; reception may enter the same name and date.
  expect((await reception('/resources/participants', ewa)).status).toBe(200);
  // Not even one of the own family: whoever is about to lose a child could keep the second entry.
  for (const birth_date of [ewa.birth_date, '1990-01-01']) {
    expect((await add({ name: 'Ewa', birth_date })).code).toBe('PARTICIPANT_KNOWN');
  }

  const [ala, , , jan] = world.data.participants;
  // Two participants now share a name, so the patch below repeats a name that someone else has
  // too. As it renames nobody, it must pass.
  for (const namesake of [ala, jan]) Object.assign(namesake!, { name: 'Jan Nowak' });
  const dated = { name: 'Jan Nowak', birth_date: '2018-01-01', version: 1 };
  expect((await parent('/resources/participants/ala', dated, 'PATCH')).status).toBe(200);
});

test('an account stands on one staff card, and whoever gets a class to lead has a card', async () => {
  const { world, owner, natalia, addClass } = await smallClub();
  const card = { name: 'Natalia', role: 'Instruktorka', hourly_rate: 9000, public_profile: false };
  // This account already stands on a card, so a second card for it is refused.
  expect((await owner('/resources/staff', { ...card, user_id: natalia })).status).toBe(422);
  const { version } = addClass('dance', '2026-03-12', '17:00');
  const { id: me, name } = (await owner('/me')).answer;
  await owner('/resources/occurrences/dance', { instructor_id: me, version }, 'PATCH');
  // Giving the owner a class has to leave their account on a card, and the last card bears the
  // account's name.
  expect(world.data.staff.map(({ user_id }) => user_id)).toContain(me);
  expect(world.data.staff.at(-1)).toMatchObject({ name });
});

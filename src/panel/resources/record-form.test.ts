/*
 * Follows a record through its form: initialValues fills the fields that editorFields lists, the
 * functions for options, notes, required fields and class choices guide the person meanwhile, and
 * recordBody turns the values into what is sent. The shared user is an owner; cases about
 * restricted access use a copy with a policy, or another role. Some rules compare a date with the
 * present clock, so those cases use years such as 2099 to stay in the future.
 */
import { describe, expect, test } from 'vitest';
import type { BootstrapData, Category, ClassOccurrence, Group, StaffProfile } from '../../core/records';
import type { SessionUser, UserRole } from '../../core/session';
import { type ResourceField, resourceKinds } from './kinds';
import {
  broughtToClass,
  concernsFamilies,
  editorFields,
  fieldNote,
  fieldOptions,
  initialValues,
  isFieldRequired,
  recordBody,
} from './record-form';

const user = { id: 'u1', name: 'Anna Wiśniewska', role: 'owner' } as SessionUser;
/**
 * Closing 'schedule' makes the groups field a typed one, as fieldOptions then returns undefined.
 * Closing 'staff' makes it add the ids tied to a class under general labels instead of names.
 * Rooms belong to no such area, so they stay a list.
 */
const policy = { deny_read: ['schedule', 'staff'], deny_write: [], branch_ids: [], group_ids: [], version: 1 };
const limited = { ...user, access_policy: policy } as typeof user;
const swimming: Category = {
  id: 'c1',
  version: 1,
  name: 'Pływanie',
  slug: 'plywanie',
  path: ['Sport', 'Pływanie'],
  effective_enabled: false,
};
const dance: Category = { id: 'c2', version: 1, name: 'Taniec', slug: 'taniec', effective_enabled: true };
const categories = [swimming, dance];

describe('what a form starts with', () => {
  test('a new group has the defaults of its kind', () => {
    // With no row, a value comes from the field's own default, or else from its type: false for a
    // checkbox, 0 for a number, '' for the rest.
    expect(initialValues(editorFields('groups'), undefined, categories)).toEqual({
      name: '',
      category: '',
      instructor_id: '',
      room_id: '',
      capacity: 12,
      price: 14900,
      age_min: 6,
      age_max: 16,
      level: 'Początkujący',
      description: '',
      image: 'sport',
      delivery: 'stationary',
      online_url: '',
      published: false,
    });
  });

  test('a record keeps what it has, zeros too, and nothing that the form does not show', () => {
    const group = {
      id: 'g1',
      version: 3,
      name: 'Delfiny',
      category: 'plywanie',
      price: 0,
      level: null,
      aliases: ['D'],
    };
    // The slug 'plywanie' is resolved to the id c1, since the options carry ids. A price of 0 is a
    // real value and stays, while a level of null counts as missing and takes the default.
    const values = initialValues(editorFields('groups'), group, categories);
    expect(values).toMatchObject({ name: 'Delfiny', category: 'c1', price: 0, level: 'Początkujący' });
    expect(values).not.toHaveProperty('aliases');
  });
});

describe('what is sent', () => {
  test('the category by name and id, and numbers as numbers', () => {
    const fields = editorFields('programs');
    const row = { id: 'p1', version: 7, name: 'Kraul', category: 'Taniec' };
    // The age is text here, as an input would hand it over, and recordBody makes it 8. It also
    // replaces the category id c2 with the name and puts the id beside it. The row's id and
    // version stay out, because the body is built from the form values.
    const values = { ...initialValues(fields, row, categories), age_min: '8' };
    expect(recordBody(fields, values, row, categories)).toEqual({
      name: 'Kraul',
      category: 'Taniec',
      category_id: 'c2',
      description: '',
      age_min: 8,
      age_max: 16,
      level: 'Początkujący',
    });
  });

  test('the times of a class return as the same instants', () => {
    const fields = editorFields('occurrences');
    // European clocks go forward on 29 March 2026, between these two instants. On a device set to
    // Warsaw time they show as 17:00 and 18:00, and each has to be converted back with its own
    // offset.
    const prefill = { start: '2026-03-28T16:00:00.000Z', end: '2026-03-29T16:00:00.000Z' };
    const body = recordBody(fields, initialValues(fields, prefill, []), prefill, []);
    expect(body).toMatchObject(prefill);
  });
});

test.each([
  ['a new one', undefined, {}],
  ['one who never had any', { id: 's1', version: 1, user_id: null }, {}],
  ['one whose account is taken away', { id: 's1', version: 1, user_id: 'u2' }, { user_id: null }],
])('staff without an account: %s', (_, row, sent) => {
  const fields = editorFields('staff');
  const body = recordBody(fields, { ...initialValues(fields, row, []), user_id: '' }, row, []);
  // An empty choice is dropped unless the row held an account; then it goes as null. Comparing
  // entries also catches a key sent as undefined, which toEqual on the objects would let pass.
  expect(Object.entries(body).filter(([key]) => key === 'user_id')).toEqual(Object.entries(sent));
});

describe('what a field offers', () => {
  const staff = [
    { user_id: 'u2', name: 'Marek' },
    { user_id: null, name: 'Bez konta' },
    { user_id: 'u1', name: 'Anna z kadry' },
  ] as StaffProfile[];
  const labels = (type: Parameters<typeof fieldOptions>[0], data: BootstrapData, chosen = '') =>
    fieldOptions(type, { data, user, chosen })?.map(({ value, label }) => `${value} ${label}`);

  test('instructors: the signed-in person first, everybody once, nobody without an account', () => {
    // The signed-in person enters the Map first. When the staff list names u1 again, the entry
    // takes the new name but keeps its place, so Anna stays ahead of Marek although she comes last
    // in the data.
    expect(labels('staff', { staff })).toEqual(['u1 Anna z kadry', 'u2 Marek']);
    expect(labels('staff', { staff: [] })).toEqual(['u1 Anna Wiśniewska']);
  });

  test('a held class keeps an instructor who has left, and no other class is offered to this person', () => {
    const occurrences = [{ instructor_id: 'gone', instructor_name: 'Ola' }] as ClassOccurrence[];
    expect(labels('staff', { staff: [], occurrences }, 'gone')).toEqual(['u1 Anna Wiśniewska', 'gone Ola']);
    expect(labels('staff', { staff: [], occurrences }, 'u1')).toEqual(['u1 Anna Wiśniewska']);
  });

  test('categories: those in use, and the chosen one even when it is switched off', () => {
    expect(labels('category', { categories })).toEqual(['c2 Taniec']);
    expect(labels('category', { categories }, 'c1')).toEqual(['c1 Sport / Pływanie · nieaktywna', 'c2 Taniec']);
  });

  test('participants: those who share a name are told apart by their birth date', () => {
    const participants = [
      { id: 'p1', version: 1, name: 'Aniela Małecka', birth_date: '2016-05-12' },
      { id: 'p2', version: 1, name: 'Łucja Nowak', birth_date: '2016-05-12' },
      { id: 'p3', version: 1, name: 'Aniela Małecka', birth_date: '2018-11-03' },
      { id: 'p4', version: 1, name: 'Aniela Małecka' },
    ];
    // A date is added only to a name that occurs more than once: p2 goes without although it has
    // one, and p4 shares its name but has no date to show.
    expect(labels('participants', { participants })).toEqual([
      'p1 Aniela Małecka · ur. 12 maj 2016',
      'p2 Łucja Nowak',
      'p3 Aniela Małecka · ur. 3 lis 2018',
      'p4 Aniela Małecka',
    ]);
  });

  test('an empty list is still a choice, also one left out; rows that the person may not see are typed', () => {
    for (const type of ['branches', 'rooms', 'groups', 'category', 'participants'] as const) {
      expect(labels(type, {})).toEqual([]);
    }
    const isChosen = (type: Parameters<typeof fieldOptions>[0]) =>
      fieldOptions(type, { data: {}, user: limited, chosen: '' }) !== undefined;
    expect([isChosen('groups'), isChosen('rooms')]).toEqual([false, true]);
  });

  // The columns are who was set on opening, who is chosen now, the group's leader, and the options
  // after herself. Ids are added in the order opened, leader, chosen, and the first label stays:
  // with u2, u3, u3 the last step finds u3 already there, so it remains "Prowadzący grupy".
  test.each([
    ['', '', null, []],
    ['u2', 'u2', 'u2', ['u2 Dotychczasowy prowadzący']],
    ['u2', 'u1', null, ['u2 Dotychczasowy prowadzący']],
    ['u2', 'u3', 'u3', ['u2 Dotychczasowy prowadzący', 'u3 Prowadzący grupy']],
    ['u2', 'u2', 'u1', ['u2 Dotychczasowy prowadzący']],
    ['', 'u3', 'u4', ['u4 Prowadzący grupy', 'u3 Prowadzący innej grupy']],
  ])('who may not see the staff: herself, and with "%s" set, "%s" chosen and a group of "%s": %j', (...choice) => {
    const [opened, chosen, leader, others] = choice;
    const options = fieldOptions('staff', { data: {}, user: limited, chosen, opened, leader });
    expect(options?.map(({ value, label }) => `${value} ${label}`)).toEqual(['u1 Anna Wiśniewska', ...others]);
  });
});

// The drawn class lasts 45 minutes, so a start at 23:30 brings an end at 00:15 on the next day. An
// empty start cannot be parsed and brings an empty end.
test.each<[string, string, object]>([
  ['group_id', 'g1', { name: 'Delfiny', room_id: '', instructor_id: 'u2' }],
  ['group_id', '', { name: '', room_id: '', instructor_id: '' }],
  // The class was opened with this one, and with somebody who stands in.
  ['group_id', 'g2', { name: 'Foki', room_id: 'r2', instructor_id: 'u3' }],
  ['start', '2026-03-12T23:30', { end: '2026-03-13T00:15' }],
  ['start', '', { end: '' }],
  ['room_id', 'r1', {}],
])('for a class, the choice of %s "%s" brings %j', (key, value, brought) => {
  const own = { group_id: 'g2', name: 'Foki', room_id: 'r2', instructor_id: 'u3' };
  const drawn = { ...own, start: '2026-03-10T15:00:00Z', end: '2026-03-10T15:45:00Z' };
  // Both groups share one name, a null room and u2, so what comes back for g2 can only be the
  // class's own values. A null room_id becomes '', the form's value for no choice.
  const groups = ['g1', 'g2'].map((id) => ({ id, name: 'Delfiny', room_id: null, instructor_id: 'u2' }) as Group);
  expect(broughtToClass(key, value, drawn, groups)).toEqual(brought);
});

// A cancelled charge is fixed before its payments are looked at. Otherwise a paid_amount other
// than zero, or a status of paid or partial, is enough by itself, which covers a row that comes
// without the sum.
test.each([
  ['a new charge', undefined, []],
  ['one that nobody has paid', { id: 'i1', status: 'unpaid', paid_amount: 0 }, []],
  ['one paid in part', { id: 'i1', status: 'partial', paid_amount: 1 }, ['participant_id', 'amount']],
  ['one paid, without the sum', { id: 'i1', status: 'paid' }, ['participant_id', 'amount']],
  ['one cancelled unpaid', { id: 'i1', status: 'cancelled' }, ['participant_id', 'amount']],
])('the form of %s keeps %j fixed: %j', (_, row, fixed) => {
  const keys = editorFields('invoices').map(([key]) => key);
  expect(keys.filter((key) => fieldNote('invoices', key, row, user).fixed)).toEqual(fixed);
});

test('a family that adds a child is told how to get one who comes here already', () => {
  const hint = (role: UserRole, row?: object) =>
    fieldNote('participants', 'name', row as never, { ...user, role }).hint;
  expect(hint('parent')).toMatch(/^Jeśli dziecko już tu chodzi/);
  expect([hint('reception'), hint('parent', { id: 'p1' })]).toEqual([undefined, undefined]);
});

test('the office and a guardian are told who else reads what they write on a participant, and who does not', () => {
  const hint = (role: UserRole) => fieldNote('participants', 'notes', undefined, { ...user, role }).hint;
  expect(hint('reception')).toMatch(/^Opiekunowie .* Prowadzący jej nie widzi\.$/);
  expect(hint('parent')).toMatch(/^Telefon, .* pozostali opiekunowie .* Prowadzący nie widzi notatki\.$/);
});

// Each case gives the kind, the saved record, the changed keys and the hints expected. Changing
// end and location yields one hint, at end, the first of start, end and location that changed. The
// document's hint stands at body even when only the name changed.
test.each([
  ['groups', { id: 'g1' }, ['name'], {}],
  ['groups', { id: 'g1' }, ['room_id', 'level'], { room_id: /swoją salę/, level: /tym samym poziomie/ }],
  ['groups', undefined, ['room_id', 'level'], { level: /tym samym poziomie/ }],
  ['documents', { id: 'd1' }, [], {}],
  ['documents', { id: 'd1' }, ['name'], { body: /nową akceptację/ }],
  ['documents', undefined, ['name', 'body'], {}],
  ['events', { id: 'e1', published: true, end: '2099-03-12' }, ['price'], {}],
  ['events', { id: 'e1', published: true, end: '2099-03-12' }, ['published'], { published: /sprawdź ich należności/ }],
  ['events', { id: 'e1', published: true, end: '2099-03-12' }, ['end', 'location'], { end: /Powiedz o tym rodzinom/ }],
  ['events', { id: 'e1', published: false, end: '2099-03-12' }, ['start', 'published'], {}],
  ['events', { id: 'e1', published: true, end: '2020-03-12' }, ['start', 'published'], {}],
  ['events', undefined, ['start', 'published'], {}],
] as const)('the form of %s over %j says what the change of %j does: %j', (kind, row, changed, said) => {
  const hints = editorFields(kind).map(([key]) => [key, fieldNote(kind, key, row, user, changed).hint]);
  expect(Object.fromEntries(hints.filter(([, hint]) => hint))).toEqual(
    Object.fromEntries(Object.entries(said).map(([key, words]) => [key, expect.stringMatching(words)])),
  );
});

test.each([
  ['another one', { instructor_id: 'u2' }, true],
  ['herself', { instructor_id: 'u1' }, false],
  ['nobody', { instructor_id: '' }, false],
  ['another one, for a class that was held', { instructor_id: 'u2', start: '2026-03-10T17:00' }, false],
  ['another one, for a class called off', { instructor_id: 'u2', status: 'cancelled' }, false],
])('whoever gives a class to %s is to tell the new instructor: %j %s', (_, values, tells) => {
  // The case's values are spread last, so they can replace the coming start or the scheduled
  // status; either replacement silences the hint.
  const coming = { start: '2099-03-10T17:00', status: 'scheduled', ...values };
  const { hint } = fieldNote('occurrences', 'instructor_id', { id: 'o1' }, user, ['instructor_id'], coming);
  expect(hint).toBe(tells ? 'Powiedz o tym nowemu prowadzącemu.' : undefined);
});

test.each([
  ['groups', 'online_url', 'stationary', false],
  ['groups', 'online_url', 'hybrid', true],
  ['groups', 'online_url', 'online', true],
  ['groups', 'level', 'stationary', true],
  ['groups', 'description', 'stationary', false],
  ['staff', 'user_id', '', false],
  ['staff', 'email', '', false],
  ['groups', 'instructor_id', '', true],
] as const)('in the form of %s, %s with the delivery "%s" is required: %s', (kind, key, delivery, required) => {
  const field = editorFields(kind).find(([name]) => name === key)!;
  expect(isFieldRequired(field, { delivery }, user)).toBe(required);
});

test('a saved group without an instructor is not made to find one', () => {
  const field = editorFields('groups').find(([name]) => name === 'instructor_id')!;
  const isRequired = (row?: object) => isFieldRequired(field, {}, user, row as Record<string, unknown>);
  // The exemption needs both an id and an empty instructor_id: a saved group that has u2 must keep
  // somebody, and a new group must name somebody.
  expect([{ id: 'g1', instructor_id: null }, { id: 'g1', instructor_id: 'u2' }, undefined].map(isRequired)).toEqual([
    false,
    true,
    true,
  ]);
});

test('what a label calls optional may stay empty', () => {
  const fields = Object.values(resourceKinds).flatMap<ResourceField>((kind) => kind.fields);
  const optional = fields.filter(([, label]) => label.includes('(opcjonalnie)'));
  // Without this line the next check would pass on an empty list if no label held the marker.
  expect(optional).not.toEqual([]);
  expect(optional.filter((field) => isFieldRequired(field, {}, user))).toEqual([]);
});

// One announced key among the changed ones is enough, as status with topic shows. The start must
// also lie ahead of the clock, so the same change of room counts in 2099 and not for the class
// already held.
test.each([
  ['the hour', ['start', 'end'], '2099-03-12T16:00:00Z', true],
  ['the room', ['room_id'], '2099-03-12T16:00:00Z', true],
  ['the status', ['status', 'topic'], '2099-03-12T16:00:00Z', true],
  ['the topic alone', ['topic'], '2099-03-12T16:00:00Z', false],
  ['the room of a class that was held', ['room_id'], '2026-03-10T16:00:00Z', false],
])('families are to hear of %s: %j at %s: %s', (_, changed, start, told) => {
  expect(concernsFamilies(changed, start)).toBe(told);
});

/*
 * Checks which values a template receives and which choices it offers, using one small set of club
 * data and a fixed moment. `valuesOf` runs the rule of a template against a context; the tables
 * vary the class part and the invoice part separately. The last test covers the candidate lists.
 * The expected texts are Polish, with times an hour ahead of UTC.
 */
import { expect, test } from 'vitest';
import type { BootstrapData, Invoice } from '../../../core/records';
import { type PlaceholderContext, templateAutoValues, templateCandidates } from './fill';
import type { MessageTemplate } from './template';

/**
 * All the class times below are placed around this moment: an hour, 23 hours and 25 hours before
 * it, and one and eight days after.
 */
const now = Date.parse('2026-01-12T12:00:00Z');
const lesson = (id: string, group_id: string, start: string, status?: string) => ({ id, group_id, start, status });
const invoice = { id: 'i', name: 'R/7', amount: 14900, status: 'unpaid', due: '2026-01-31' } as Invoice;
/**
 * The order and the gaps matter. `later` stands before `next`, so sorting is needed; `next` has no
 * status and must count as scheduled; the dance group names its instructor by `user_id`, not by
 * the staff record's `id`; and the pool shares its name with its branch.
 */
const data = {
  groups: [
    { id: 'dance', name: ' Taniec\n\tmaluchów ', room_id: 'hall', instructor_id: 'user' },
    { id: 'chess', name: 'Szachy', room_id: 'hall' },
    { id: 'online', name: 'Angielski', room_id: 'hall', delivery: 'online' },
  ],
  occurrences: [
    lesson('later', 'dance', '2026-01-20T08:05:00Z', 'scheduled'),
    lesson('next', 'dance', '2026-01-13T08:05:00Z'),
    lesson('past', 'dance', '2026-01-12T11:00:00Z', 'scheduled'),
    lesson('off-23h', 'dance', '2026-01-11T13:00:00Z', 'cancelled'),
    lesson('off-25h', 'chess', '2026-01-11T11:00:00Z', 'cancelled'),
  ],
  rooms: [
    { id: 'hall', name: 'Sala duża', branch_id: 'centre' },
    { id: 'pool', name: 'Basen', branch_id: 'pool' },
  ],
  branches: [
    { id: 'centre', name: 'Centrum', address: 'Długa 1', city: 'Łódź' },
    { id: 'pool', name: 'Basen', address: '', city: 'Zgierz' },
  ],
  staff: [
    { id: 'nobody', name: 'Bez konta' },
    { id: 'staff', user_id: 'user', name: 'Iga' },
  ],
  invoices: [invoice, { ...invoice, id: 'paid', status: 'paid' }, { ...invoice, id: 'undated', due: null }],
} as BootstrapData;

/**
 * Without `fill` the template has no rule of its own, which is a case in itself and not the same
 * as an empty rule.
 */
const template = (fill?: unknown, body = ''): MessageTemplate => ({ id: 't', name: 'T', category: 'c', body, fill });
const valuesOf = (context: Partial<PlaceholderContext>, fill?: unknown) =>
  templateAutoValues(template(fill), { data, ...context }, 'pl', now);

test('a template without a rule takes everything about the next class', () => {
  // `nowe_miejsce` is missing because no room was picked. 08:05 UTC becomes 09:05, and the line
  // break and tab in the group's name shrink to one space.
  expect(valuesOf({ groupId: 'dance' })).toEqual({
    nazwa_zajec: 'Taniec maluchów',
    data: 'wtorek, 13 stycznia',
    godzina: '09:05',
    sala: 'Sala duża',
    adres: 'Długa 1, Łódź',
    link_mapy: expect.stringMatching(/^https:.*\/maps\/search\/\?api=1&query=D%C5%82uga%201%2C%20%C5%81/),
    imie_prowadzacego: 'Iga',
  });
});

/**
 * The last two entries are no placeholders: `constructor` exists on every plain object by
 * inheritance, and 7 is not even a string. Neither may produce a value. `data`, `adres` and
 * `link_mapy` are not listed, so the rows below do not expect them.
 */
const auto = ['nazwa_zajec', 'godzina', 'sala', 'nowe_miejsce', 'imie_prowadzacego', 'constructor', 7];
const dance = { nazwa_zajec: 'Taniec maluchów', imie_prowadzacego: 'Iga' };

// The usual room and instructor stand in only when the rule looks for the next class. Chess has no
// next class and still gets its hall, but with an unknown or a long cancelled class only the
// group's name is left. The look back is 24 hours, so a class cancelled 23 hours ago is found and
// one at 25 hours is not.
test.each<[string, Partial<PlaceholderContext>, object, object]>([
  ['an unknown group', { groupId: 'gone' }, {}, {}],
  ['no next class', { groupId: 'chess' }, {}, { nazwa_zajec: 'Szachy', sala: 'Sala duża' }],
  ['an online class', { groupId: 'online' }, { auto: undefined }, { nazwa_zajec: 'Angielski' }],
  [
    'an online class that moves into a hall',
    { groupId: 'online', roomId: 'hall' },
    { room: 'pick' },
    { nazwa_zajec: 'Angielski', sala: 'Sala duża', nowe_miejsce: 'Sala duża, Centrum' },
  ],
  ['an unknown class', { groupId: 'chess', occurrenceId: 'gone' }, {}, { nazwa_zajec: 'Szachy' }],
  ['cancelled 25 hours ago', { groupId: 'chess' }, { occurrence: 'cancelled' }, { nazwa_zajec: 'Szachy' }],
  [
    'cancelled 23 hours ago',
    { groupId: 'dance' },
    { occurrence: 'cancelled' },
    { ...dance, godzina: '14:00', sala: 'Sala duża' },
  ],
  ['no class picked yet', { groupId: 'dance' }, { occurrence: 'pick' }, { nazwa_zajec: dance.nazwa_zajec }],
  ['no room picked yet', { groupId: 'dance' }, { room: 'pick' }, { ...dance, godzina: '09:05' }],
  [
    'a room named as its branch',
    { groupId: 'dance', roomId: 'pool' },
    { room: 'pick' },
    { ...dance, godzina: '09:05', sala: 'Basen', nowe_miejsce: 'Basen' },
  ],
])('class values: %s', (_, context, rule, values) => {
  // The row's rule is spread last, so `auto: undefined` in a row takes the shared list away.
  expect(valuesOf(context, { auto, ...rule })).toEqual(values);
});

const termin = '31 stycznia 2026';
/**
 * Amounts are in hundredths, so 14900 reads 149,00, with a no-break space before the currency. The
 * amount and the date to pay by are expected together or not at all.
 */
const owing = (amount: string) => ({ kwota: `${amount}\u00a0zł`, termin_doplaty: termin });

// With 4900 of 14900 paid, 10000 is still owed, and that beats an older server answer of 14900.
// Where the paid part is unknown, only the server's figure is used. The long name shows the limit
// of a transfer title: 138 letters and " Ala" would make 142 characters, and it is cut to 140.
test.each<[string, Partial<Invoice>, PlaceholderContext['transfer'], object]>([
  ['unpaid', {}, undefined, owing('149,00')],
  ['paid', { status: 'paid' }, undefined, {}],
  ['partly paid', { status: 'partial', paid_amount: 4900 }, undefined, owing('100,00')],
  ['partly paid, unknown how far', { status: 'partial' }, undefined, {}],
  ['the server knows better', { status: 'partial' }, { amount_due: 2500 }, owing('25,00')],
  [
    'a part came in since the server told',
    { status: 'partial', paid_amount: 4900 },
    { amount_due: 14900 },
    owing('100,00'),
  ],
  ['the server says null', {}, { amount_due: null }, {}],
  ['no currency', {}, { currency: 'złoty' }, {}],
  ['an account that is not set up', { status: 'paid' }, { bank_account: '12' }, {}],
  [
    'an account and a title',
    { status: 'paid' },
    { configured: true, bank_account: '12', title: 'T' },
    { numer_konta: '12', tytul_przelewu: 'T' },
  ],
  ['a long name', { status: 'paid', name: 'x'.repeat(138) }, undefined, { tytul_przelewu: `${'x'.repeat(138)} A` }],
])('invoice values: %s', (_, changes, transfer, values) => {
  const rule = { auto: ['kwota', 'termin', 'termin_doplaty', 'tytul_przelewu', 'numer_konta'] };
  // The due date and a title are expected in every row, even for a paid invoice. What the row
  // lists comes last and can replace the title.
  expect(valuesOf({ invoice: { ...invoice, ...changes }, transfer, participantName: 'Ala' }, rule)).toEqual({
    termin,
    tytul_przelewu: 'R/7 Ala',
    ...values,
  });
});

test('a template offers only what it asks for', () => {
  // Puts the three lists into one, classes first, then rooms, then invoices, so an unwanted entry
  // in any of them fails the comparison.
  const offered = (asking: MessageTemplate) => {
    const { occurrences, rooms, invoices } = templateCandidates(asking, { data }, now);
    return [...occurrences, ...rooms, ...invoices].map(({ id }) => id);
  };
  // Without a group, `pick` takes classes of all groups, the earliest first. Rooms follow their
  // names, so "Basen" comes before "Sala duża".
  expect(offered(template({ auto: [], occurrence: 'pick', room: 'pick' }))).toEqual(['next', 'later', 'pool', 'hall']);
  // No rule is given, so the placeholder in the body asks for the invoice. The paid one is
  // dropped, and the one without a due date sorts first.
  expect(offered(template(undefined, '{kwota}'))).toEqual(['undated', 'i']);
  // A rule's list takes precedence over the body, so `{kwota}` has no effect here.
  expect(offered(template({ auto: ['imie_uczestnika'] }, '{kwota}'))).toEqual([]);
  // Invoices are not cut to a maximum, unlike classes, which stop at 12.
  const invoices = Array.from({ length: 2196 }, () => invoice);
  expect(templateCandidates(template(undefined, '{kwota}'), { data: { invoices } }, now).invoices).toHaveLength(2196);
});

/*
 * Checks how offers are built, filtered, sorted, featured and labelled, against one small set of
 * data and a fixed clock. The offers are built once by `publishedOffers` and shared by the tests,
 * which compare group ids joined into a string, so the order counts too.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../core/records';
import { collapsedCategories, offeredCategories } from './categories';
import { featuredOffers, matchingOffers, type Query, wholeOffer } from './filters';
import { ageRangeLabel, isNewOffer, type Offer, publishedOffers } from './offer';

/**
 * Midday in Warsaw on a Tuesday. Passing the time in keeps the results the same on any day the
 * tests run.
 */
const now = Date.parse('2026-03-10T11:00:00Z');
const group = (id: string, values: object) => ({ id, name: id, published: true, category: 'Sport', ...values });
const one = (group_id: string, start: string, status = 'scheduled') => ({ group_id, start, status });
/**
 * "żagle" has one cancelled and one past class, so it ends up with no dates. "zapasy" lists its
 * later class first to show that dates get sorted, and "ukryta" is unpublished and must never
 * appear.
 */
const data = {
  categories: [
    { id: 'sport', name: 'Sport', slug: 'sport', aliases: ['wuef'] },
    { id: 'judo', name: 'Judo', slug: 'judo', parent_id: 'sport' },
  ],
  groups: [
    group('żagle', { category: 'Wodne', price: 1999, age_min: null, age_max: null }),
    group('zapasy', { category_id: 'judo', price: 2000, age_min: 8, age_max: 12 }),
    group('łyżwy', { price: 15_000, age_min: 0, age_max: 99 }),
    group('biegi', { price: 15_001, age_min: 5, age_max: 7 }),
    group('ukryta', { published: false }),
  ],
  occurrences: [
    one('żagle', '2026-03-11T10:00:00Z', 'cancelled'),
    one('żagle', '2026-03-10T10:00:00Z'),
    one('zapasy', '2026-03-20T15:00:00Z'),
    one('zapasy', '2026-03-12T15:00:00Z'),
    one('łyżwy', '2026-03-12T15:00:00Z'),
    // Thursday in Warsaw.
    one('biegi', '2026-03-11T23:30:00Z'),
  ],
} as unknown as BootstrapData;
const offers = publishedOffers(data, now);
/**
 * "biegi" is absent from the seats, which `freeSeats` reads as 0 once seats are known; the
 * `freeOnly` case therefore leaves it out.
 */
const standing = { favorites: ['łyżwy'], seats: new Map(Object.entries({ żagle: 3, zapasy: 1, łyżwy: 4 })) };
const ids = (found: Offer[]) => found.map(({ group }) => group.id).join(' ');

// "zapasy" and "łyżwy" start at the same moment, so they keep their order from the data. "19,996"
// rounds to 2000 grosze and lets "zapasy" in, while "19,99" gives 1999 and does not. The Wednesday
// case finds nothing because 23:30 UTC is already Thursday in Warsaw.
test.each<[Partial<Query>, string]>([
  [{}, 'biegi zapasy łyżwy żagle'],
  [{ order: 'name' }, 'biegi łyżwy zapasy żagle'],
  [{ order: 'price' }, 'żagle zapasy łyżwy biegi'],
  [{ search: 'LYZ' }, 'łyżwy'],
  [{ search: 'wuef' }, 'biegi zapasy łyżwy'],
  [{ category: 'Sport' }, 'biegi zapasy łyżwy'],
  [{ category: 'Judo' }, 'zapasy'],
  [{ age: '7' }, 'biegi łyżwy żagle'],
  [{ age: '0' }, 'łyżwy żagle'],
  [{ price: '19,99' }, 'żagle'],
  [{ price: '19,996' }, 'zapasy żagle'],
  [{ price: '150' }, 'zapasy łyżwy żagle'],
  [{ price: '0' }, ''],
  [{ weekday: 'Wed' }, ''],
  [{ weekday: 'Fri' }, 'zapasy'],
  [{ freeOnly: true }, 'zapasy łyżwy żagle'],
  [{ savedOnly: true }, 'łyżwy'],
])('%o finds "%s"', (query, found) => {
  // The case's values are spread last, so they override the defaults, including the order.
  const whole: Query = { ...wholeOffer, order: 'next', ...query };
  expect(ids(matchingOffers(offers, data.categories ?? [], standing, whole))).toBe(found);
});

test('the place of an offer is that of its next class, and the usual one while there is none', () => {
  const rooms = ['usual', 'next', 'later'].map((id) => ({ id }));
  const judo = group('judo', { room_id: 'usual' });
  const at = (start: string, room_id: string) => ({ ...one('judo', start), room_id });
  const placeOf = (occurrences: object[]) =>
    publishedOffers({ groups: [judo], rooms, occurrences } as unknown as BootstrapData, now)[0]?.room?.id;
  expect(placeOf([at('2026-03-20T15:00:00Z', 'later'), at('2026-03-12T15:00:00Z', 'next')])).toBe('next');
  expect(placeOf([])).toBe('usual');
});

test('featured are the groups with a date and a seat; on the same date the emptier comes first', () => {
  // "łyżwy" has 4 seats and "zapasy" 1 on the same date. "żagle" has seats but no date, and
  // "biegi" has a date but no seats.
  expect(ids(featuredOffers(offers, standing))).toBe('łyżwy zapasy');
  // Without seats each group counts as having one, so "biegi" comes back and the tie keeps the
  // order of the data.
  expect(ids(featuredOffers(offers, { favorites: [] }))).toBe('biegi zapasy łyżwy');
});

test('categories come root first, and the selected one is never folded away', () => {
  expect(offeredCategories(offers)).toEqual(['Wodne', 'Sport', 'Judo']);
  // Of nine names the first seven stay, "h" is folded away, and "i" stays because it is selected.
  expect(collapsedCategories([...'abcdefghi'], 'i').join('')).toBe('abcdefgi');
});

// An upper age of 99 reads as no upper limit, and a lower bound that is no number becomes 0.
test.each([
  [{}, 'Każdy wiek'],
  [{ age_min: 1, age_max: null }, 'od 1 roku'],
  [{ age_min: 14, age_max: 99 }, 'od 14 lat'],
  [{ age_min: 'x', age_max: 3 }, '0–3 lat'],
])('the ages %o read "%s"', (ages, label) => expect(ageRangeLabel(ages)).toBe(label));

// The second date is exactly 14 days before `now`, which is already too old. A future date gives a
// negative age, and a missing one gives NaN, which fails both comparisons.
test.each([
  ['2026-02-24T11:00:01Z', true],
  ['2026-02-24T11:00:00Z', false],
  ['2026-03-11T00:00:00Z', false],
  [undefined, false],
])('made at %s it is new: %s', (created_at, isNew) => expect(isNewOffer({ created_at }, now)).toBe(isNew));

/*
 * Decides which offers a family sees and in what order. The query keeps what was typed;
 * `priceLimit` turns the price into grosze both for the filtering and for the chip labels, so the
 * two agree on what counts as a limit. `matchingOffers` serves the full list and `featuredOffers`
 * the short rail, and they share the order by next class. Neither changes the array it is given.
 */
import { formatMoney } from '../../../core/money';
import { type Category, offerMatchesCategory } from '../../../core/records';
import { searchFold } from '../../../core/search';
import { warsawDayKey, weekdayIndex, weekdays } from '../../../core/time';
import { text, translate } from '../../../ui/translation';
import { ageBounds, freeSeats, type Offer, type Standing } from './offer';

/**
 * Must run from Monday to Sunday: `meetsOn` picks an entry by its weekday index, so moving one
 * would match the wrong day.
 */
export const weekdayOptions = [
  { key: 'Mon', name: text('Poniedziałek'), short: weekdays[0] },
  { key: 'Tue', name: text('Wtorek'), short: weekdays[1] },
  { key: 'Wed', name: text('Środa'), short: weekdays[2] },
  { key: 'Thu', name: text('Czwartek'), short: weekdays[3] },
  { key: 'Fri', name: text('Piątek'), short: weekdays[4] },
  { key: 'Sat', name: text('Sobota'), short: weekdays[5] },
  { key: 'Sun', name: text('Niedziela'), short: weekdays[6] },
] as const;

export const discoverySortOptions = [
  { value: 'next', label: text('Najbliższy termin') },
  { value: 'price', label: text('Cena rosnąco') },
  { value: 'name', label: text('Nazwa A–Z') },
] as const;
type Order = (typeof discoverySortOptions)[number]['value'];

/** What counts as an active filter while it is set. Age and price (in złoty) are kept as typed. */
interface Filters {
  age: string;
  price: string;
  weekday: string;
  freeOnly: boolean;
  savedOnly: boolean;
}

export interface Query extends Filters {
  search: string;
  category: string;
  order: Order;
}

/**
 * Empty text and `false` mean "not set". Removing a single chip also takes its value from here.
 */
export const noFilters: Filters = { age: '', price: '', weekday: '', freeOnly: false, savedOnly: false };
export const wholeOffer: Omit<Query, 'order'> = { ...noFilters, search: '', category: '' };

interface ActiveFilter {
  key: keyof Filters;
  label: string;
}

/** In grosze, rounded; null for no limit. */
function priceLimit(typed: string): number | null {
  // "1 250,50" loses its space, the comma becomes a point, and the result is 125050. Blank text
  // needs its own check, because `Number` turns it into 0, which is a real limit. Text that is no
  // number sets no limit.
  const amount = Number(typed.replace(/\s/g, '').replace(',', '.'));
  return typed.trim() && Number.isFinite(amount) ? Math.round(amount * 100) : null;
}

export function activeFilters({ age, price, weekday, freeOnly, savedOnly }: Filters): ActiveFilter[] {
  const limit = priceLimit(price);
  const day = weekdayOptions.find(({ key }) => key === weekday);
  // An empty label marks a filter as not set, and the last step drops it. Age "0" still counts,
  // being non-empty text, while a price that cannot be read gets no chip.
  const all: ActiveFilter[] = [
    { key: 'age', label: age ? translate('Wiek: {0}', age) : '' },
    { key: 'price', label: limit === null ? '' : translate('Cena do {0}', formatMoney(limit)) },
    { key: 'weekday', label: day ? translate(day.name) : '' },
    { key: 'freeOnly', label: freeOnly ? translate('Tylko wolne miejsca') : '' },
    { key: 'savedOnly', label: savedOnly ? translate('Zapisane') : '' },
  ];
  return all.filter(({ label }) => label);
}

function suitsAge({ group }: Offer, age: number): boolean {
  const { min, max } = ageBounds(group);
  // Both ends are included, so a group for ages 5 to 7 suits a child of 7.
  return min <= age && age <= max;
}

const meetsOn = ({ dates }: Offer, weekday: string) =>
  dates.some(({ start }) => weekdayOptions[weekdayIndex(warsawDayKey(start))]?.key === weekday);

/**
 * Groups without dates get a far but finite date and so sort last. With `Infinity`, comparing two
 * of them would give NaN instead of a tie.
 */
const firstStart = ({ dates }: Offer) => Date.parse(dates[0]?.start ?? '9999-01-01');

const orders: Record<Order, (a: Offer, b: Offer) => number> = {
  next: (a, b) => firstStart(a) - firstStart(b),
  price: (a, b) => a.group.price - b.group.price,
  name: (a, b) => a.group.name.localeCompare(b.group.name, 'pl'),
};

export function matchingOffers(
  offers: readonly Offer[],
  categories: readonly Category[],
  standing: Standing,
  { search, category, age, price, weekday, freeOnly, savedOnly, order }: Query,
): Offer[] {
  const wanted = searchFold(search);
  const limit = priceLimit(price);
  // An offer must pass every condition that is set. While seats are unknown, `freeOnly` rejects
  // all offers, as undefined counts as no seat. `filter` makes a new array, so sorting it in place
  // leaves `offers` alone.
  return offers
    .filter(
      (offer) =>
        offer.words.includes(wanted) &&
        offerMatchesCategory(categories, offer.group, category) &&
        (!age || suitsAge(offer, Number(age))) &&
        (limit === null || offer.group.price <= limit) &&
        (!weekday || meetsOn(offer, weekday)) &&
        (!freeOnly || !!freeSeats(standing, offer)) &&
        (!savedOnly || standing.favorites.includes(offer.group.id)),
    )
    .sort(orders[order]);
}

const mostFeatured = 8;

/** The groups that can be joined soonest; until seats are known, those that may be among them. */
export function featuredOffers(offers: readonly Offer[], standing: Standing): Offer[] {
  // Only unknown seats become 1; a known 0 stays 0 and is filtered out. Since all unknown groups
  // count the same, seats do not affect their order.
  const seats = (offer: Offer) => freeSeats(standing, offer) ?? 1;
  // The earlier start wins; only when the difference is 0 does `||` go on to compare seats, the
  // larger number first. The cut comes after sorting, so it keeps the soonest groups.
  return offers
    .filter((offer) => seats(offer) > 0 && offer.dates.length > 0)
    .sort((a, b) => orders.next(a, b) || seats(b) - seats(a))
    .slice(0, mostFeatured);
}

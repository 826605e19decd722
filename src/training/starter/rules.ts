/*
 * Narrows starter packs and items by filter and search, works out what an import would take and
 * groups message templates. The functions share no state and leave their input as it was, so lists
 * come back as new arrays. Both searches go through finds, and plannedItems relies on isAvailable.
 */
import { searchFold } from '../../core/search';
import { text } from '../../ui/translation';
import type { ListedItem, StarterImportPlan, StarterItem, StarterPack } from './api';

export const starterSearchThreshold = 10;

export const packFilters = [
  { key: 'recommended', label: text('Polecane') },
  { key: 'all', label: text('Wszystkie') },
  { key: 'discipline', label: text('Dyscypliny') },
  { key: 'organization', label: text('Organizacja i komunikacja') },
] as const;

export type PackFilter = (typeof packFilters)[number]['key'];

/** Recommendations without a discipline say too little to open on. */
export function firstFilter(packs: readonly StarterPack[]): PackFilter {
  return packs.some(({ recommended, group }) => recommended && group === 'discipline') ? 'recommended' : 'all';
}

/**
 * Joining turns null and undefined into nothing, so a search for 'null' does not hit a missing
 * text. Both sides are folded, which lets ' lodz ' find 'Łódź'.
 */
const finds = (search: string, ...texts: (string | null | undefined)[]) =>
  searchFold(texts.join(' ')).includes(searchFold(search.trim()));

export function findPacks(packs: readonly StarterPack[], filter: PackFilter, search = ''): StarterPack[] {
  // A pack whose group has no filter of its own, such as 'unknown', shows up only under 'all' or,
  // if flagged, under 'recommended'.
  return packs.filter(
    ({ recommended, group, title, discipline, description, roots }) =>
      (filter === 'all' || (filter === 'recommended' ? recommended : filter === group)) &&
      finds(search, title, discipline, description, ...(roots ?? [])),
  );
}

export function findItems(items: readonly StarterItem[], search: string): StarterItem[] {
  return items.filter(({ title, summary }) => finds(search, title, summary));
}

export const isComplete = ({ available }: StarterPack) => available === 0;

export const isAvailable = ({ status }: ListedItem) => status === 'available';

/**
 * An item without a language list counts as Polish only.
 */
export const isPolishOnly = ({ languages }: ListedItem) => !languages?.includes('en');

/** What an import would add. */
export function plannedItems(packs: readonly StarterPack[], { packIds, itemIds }: StarterImportPlan): ListedItem[] {
  // The result follows the order of packs, not of packIds. Without itemIds everything available is
  // taken, while an empty itemIds list takes nothing.
  return packs
    .filter(({ id }) => packIds.includes(id))
    .flatMap(({ items }) => items ?? [])
    .filter((item) => isAvailable(item) && (!itemIds || itemIds.includes(item.id)));
}

/** Message templates by their category, in the order of first use. */
export function byCategory(items: readonly StarterItem[]): [category: string, items: StarterItem[]][] {
  const categoryOf = (item: StarterItem) => (item.kind === 'message_template' && item.preview?.category) || '';
  return [...new Set(items.map(categoryOf))].map((key) => [key, items.filter((item) => categoryOf(item) === key)]);
}

export function toggled(ids: readonly string[], id: string): string[] {
  return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
}

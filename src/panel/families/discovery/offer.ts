import { joinFacts } from '../../../core/facts';
import {
  type BootstrapData,
  type ClassOccurrence,
  categoryChain,
  categoryOfOffer,
  compareByStart,
  dataIndex,
  type Group,
  offerSearchText,
  type Room,
} from '../../../core/records';
import { searchFold } from '../../../core/search';
import { translate } from '../../../ui/translation';

/** A published group with what is needed to find and show it. */
export interface Offer {
  group: Group;
  /** Its coming classes, the earliest first. */
  dates: ClassOccurrence[];
  /** Where its next class takes place. */
  room?: Room;
  /** From the root of the catalogue down to its own. */
  categoryNames: string[];
  /** Folded for search. */
  words: string;
  isNew: boolean;
}

/** What the server knows beyond the shared data. */
export interface Standing {
  favorites: readonly string[];
  /** By group; undefined until they are known. */
  seats?: ReadonlyMap<string, number>;
}

export function publishedOffers(data: BootstrapData, now: number): Offer[] {
  const categories = data.categories ?? [];
  const groups = (data.groups ?? []).filter(({ published }) => published);
  const dates = new Map(groups.map(({ id }) => [id, [] as ClassOccurrence[]]));
  for (const one of data.occurrences ?? []) {
    if (one.status === 'scheduled' && Date.parse(one.start) > now) dates.get(one.group_id)?.push(one);
  }
  const { rooms } = dataIndex(data);
  return groups.map((group) => {
    const coming = dates.get(group.id)?.sort(compareByStart) ?? [];
    const chain = categoryChain(categories, categoryOfOffer(categories, group));
    return {
      group,
      dates: coming,
      room: rooms.get(coming[0]?.room_id || group.room_id || ''),
      categoryNames: (chain.length ? chain.map(({ name }) => name) : [group.category]).filter(Boolean),
      words: searchFold(offerSearchText(categories, group)),
      isNew: isNewOffer(group, now),
    };
  });
}

/** Undefined until seats are known; then a group that the server left out has none. */
export const freeSeats = ({ seats }: Standing, { group }: Offer): number | undefined =>
  seats && Math.max(0, seats.get(group.id) ?? 0);

const newFor = 14 * 24 * 60 * 60 * 1000;

export function isNewOffer({ created_at }: Pick<Group, 'created_at'>, now: number): boolean {
  const age = now - Date.parse(created_at ?? '');
  return age >= 0 && age < newFor;
}

interface Ages {
  age_min?: unknown;
  age_max?: unknown;
}

/** A bound that is missing, or no number, does not limit. */
export function ageBounds({ age_min, age_max }: Ages): { min: number; max: number } {
  const max = Number.parseFloat(String(age_max));
  return { min: Number(age_min) || 0, max: Number.isNaN(max) ? Infinity : max };
}

export function ageRangeLabel(ages: Ages): string {
  const { min, max } = ageBounds(ages);
  if (max < 99) return translate('{0}–{1} lat', min, max);
  if (min <= 0) return translate('Każdy wiek');
  return min === 1 ? translate('od 1 roku') : translate('od {0} lat', min);
}

/** Whom a group is for: "6–9 lat · Początkujący". */
export const audienceText = (group: Group): string => joinFacts(ageRangeLabel(group), group.level);

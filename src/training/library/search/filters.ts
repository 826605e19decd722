/**
 * Holds the filter values as form fields keep them and turns them into a query string. Falsy
 * values mean "not filtered" and are left out, so the empty filters give ''.
 */
export interface Filters {
  phase: string;
  age: string;
  level: string;
  /** At most so many. */
  minutes: string;
  equipment: string;
  /** Needs no equipment; what `equipment` says is then passed over. */
  none: boolean;
  family_safe: boolean;
}

export const emptyExerciseFilters: Filters = {
  phase: '',
  age: '',
  level: '',
  minutes: '',
  equipment: '',
  none: false,
  family_safe: false,
};

export const filterAgeOptions = [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 18, 25, 40, 65];
export const filterMinuteOptions = [5, 10, 15, 20, 30, 45];

export function exerciseQueryString(filters: Filters, extra: Record<string, string | false | undefined> = {}): string {
  const { phase, age, level, minutes } = filters;
  // The tick wins over the text: "piłki" with `none` set asks for "brak".
  const equipment = filters.none ? 'brak' : filters.equipment.trim();
  // `extra` is spread last, so a name it shares with a filter replaces that filter's value, even
  // with an empty one.
  const values = { phase, age, level, minutes, equipment, family_safe: filters.family_safe && '1', ...extra };
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(values)) if (value) query.set(name, value);
  return query.toString();
}

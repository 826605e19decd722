import { translate } from '../ui/translation';
import { joinFacts } from './facts';
import { nameKey, nameMarks } from './namesakes';
import type { BootstrapData } from './records';
import { entryOf } from './tables';
import { formatDayKey, shortDate } from './time';

/** Polish source texts, bare or as an entry's `label`, by the server's keys and in the order in which they are offered. */
export type Labels = Readonly<Record<string, string | { label: string }>>;

/** A key that the table lacks is shown as it is. */
export function labelOf(labels: Labels, key: string): string {
  const entry = entryOf(labels, key);
  const label = typeof entry === 'string' ? entry : entry?.label;
  return label ? translate(label) : key;
}

export function optionsOf(labels: Labels, keys: readonly string[] = Object.keys(labels)) {
  return keys.map((value) => ({ value, label: labelOf(labels, value) }));
}

type Named = { id: string; name?: string | null; birth_date?: string | null };

export type Names = ReadonlyMap<string, string | undefined>;

const known = new WeakMap<
  readonly Named[],
  { marks: Names; options: { value: string; label: string }[]; names: Names }
>();

/**
 * Records as the options of a field: chosen by id, shown by name. Birth dates tell children of the same name apart, and
 * `namesakes.ts` rooms, groups and the two records of one child. A form asks with each letter that is typed, and a large
 * club has thousands: the same records give the same options.
 */
export const nameOptions = (records: readonly Named[]) => knownNames(records).options;

/** By id, told apart as in `nameOptions`. */
export const namesOf = (records: readonly Named[]): Names => knownNames(records).names;

function knownNames(records: readonly Named[]) {
  const marks = nameMarks();
  const last = known.get(records);
  if (last?.marks === marks) return last;
  const counts = new Map<string, number>();
  for (const { name } of records) counts.set(nameKey(name), (counts.get(nameKey(name)) ?? 0) + 1);
  const options = records.map(({ id, name, birth_date }) => {
    const born =
      birth_date && counts.get(nameKey(name)) !== 1 && translate('ur. {0}', formatDayKey(birth_date, shortDate));
    return { value: id, label: joinFacts(name, born, marks.get(id)) };
  });
  const fresh = { marks, options, names: new Map(options.map(({ value, label }) => [value, label])) };
  known.set(records, fresh);
  return fresh;
}

/** Whose a charge is, by its id. */
export function payerNames({ participants = [], invoices = [] }: BootstrapData): Names {
  const names = namesOf(participants);
  return new Map(invoices.map(({ id, participant_id }) => [id, names.get(participant_id)]));
}

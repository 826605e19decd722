import { textEdition, translate } from '../ui/translation';
import { joinFacts } from './facts';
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

const known = new WeakMap<readonly Named[], { edition: number; options: { value: string; label: string }[] }>();

/**
 * Records as the options of a field: chosen by id, shown by name. Birth dates tell children of the same name apart. A form
 * asks with each letter that is typed, and a large club has thousands: the same records give the same options.
 */
export function nameOptions(records: readonly Named[]) {
  const edition = textEdition();
  const last = known.get(records);
  if (last?.edition === edition) return last.options;
  const names = new Map<Named['name'], number>();
  for (const { name } of records) names.set(name, (names.get(name) ?? 0) + 1);
  const options = records.map(({ id, name, birth_date }) => {
    const born = birth_date && names.get(name) !== 1 && translate('ur. {0}', formatDayKey(birth_date, shortDate));
    return { value: id, label: joinFacts(name, born) };
  });
  known.set(records, { edition, options });
  return options;
}

export type Names = ReadonlyMap<string, string | undefined>;

/** By id, told apart as in `nameOptions`. */
export const namesOf = (records: readonly Named[]): Names =>
  new Map(nameOptions(records).map(({ value, label }) => [value, label]));

/** Whose a charge is, by its id. */
export function payerNames({ participants = [], invoices = [] }: BootstrapData): Names {
  const names = namesOf(participants);
  return new Map(invoices.map(({ id, participant_id }) => [id, names.get(participant_id)]));
}

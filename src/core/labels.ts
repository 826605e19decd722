import { translate } from '../ui/translation';
import { entryOf } from './tables';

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

/** Records as the options of a field: chosen by id, shown by name. */
export function nameOptions(records: readonly { id: string; name: string }[]) {
  return records.map(({ id, name }) => ({ value: id, label: name }));
}

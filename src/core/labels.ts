import { translate } from '../ui/translation';
import { entryOf } from './tables';

/** Polish source texts by the server's keys, in the order in which they are offered. */
export type Labels = Readonly<Record<string, string>>;

/** A key that the table lacks is shown as it is. */
export function labelOf(labels: Labels, key: string): string {
  const label = entryOf(labels, key);
  return label ? translate(label) : key;
}

export function optionsOf(labels: Labels, keys: readonly string[] = Object.keys(labels)) {
  return keys.map((value) => ({ value, label: labelOf(labels, value) }));
}

/** Records as the options of a field: chosen by id, shown by name. */
export function nameOptions(records: readonly { id: string; name: string }[]) {
  return records.map(({ id, name }) => ({ value: id, label: name }));
}

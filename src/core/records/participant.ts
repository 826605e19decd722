import type { ServerRecord } from './record';

/** A child or an adult who attends classes. */
export interface Participant extends ServerRecord {
  name: string;
  /** `YYYY-MM-DD`. */
  birth_date?: string;
  /** All that is left of the birth date once the person has been anonymized. */
  birth_year?: number;
  email?: string;
  phone?: string;
  notes?: string;
}

export function firstName(name?: string | null): string {
  return (name ?? '').trim().split(/\s+/)[0] ?? '';
}

/** What a family calls a child: the first name, or all of it where another one shares that word, as in "Wójcicka Róża". */
export function nameInFamily(name = '', family: readonly { name?: string }[]): string {
  const first = firstName(name);
  const isShared = family.some((one) => one.name !== name && firstName(one.name).toLowerCase() === first.toLowerCase());
  return isShared ? name : first;
}

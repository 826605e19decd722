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

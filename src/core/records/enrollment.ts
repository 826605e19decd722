import type { ServerRecord } from './record';

/** A participant's place in a group. Only "active" takes a seat. */
export interface Enrollment extends ServerRecord {
  participant_id: string;
  group_id: string;
  status: 'active' | 'waitlist' | 'cancelled' | 'transferred' | 'completed';
  transferred_to?: string | null;
  price?: number;
  created_at?: string;
}

/** A right to attend another class in place of a missed one. */
export interface MakeupCredit extends ServerRecord {
  participant_id: string;
  source_occurrence_id: string;
  status: 'available' | 'used' | 'expired';
  /** An instant. */
  expires: string;
}

/** How many active enrollments each group, or each participant, has. */
export function countActive(
  enrollments: readonly Enrollment[] | undefined,
  by: 'group_id' | 'participant_id',
): Map<string, number> {
  const counts = new Map<string, number>();
  for (const enrollment of enrollments ?? []) {
    if (enrollment.status === 'active') counts.set(enrollment[by], (counts.get(enrollment[by]) ?? 0) + 1);
  }
  return counts;
}

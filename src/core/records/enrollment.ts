import type { ServerRecord } from './record';

type EnrollmentStatus = 'active' | 'waitlist' | 'cancelled' | 'transferred' | 'completed';

/** A participant's place in a group. Only "active" takes a seat. */
export interface Enrollment extends ServerRecord {
  participant_id: string;
  group_id: string;
  status: EnrollmentStatus;
  /** The group that a transfer led to. */
  transferred_to?: { id?: string; name?: string | null } | null;
  /** When it was cancelled or transferred away. */
  cancelled_at?: string | null;
  cancel_reason?: string | null;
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
  /** Of the missed class's group: the credit is good only for a group with the same two. */
  category?: string | null;
  level?: string | null;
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

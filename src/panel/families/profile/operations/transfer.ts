/*
 * Prepares what a transfer shows: the groups to choose from, the label of the confirming button,
 * the note about waiting and the deductions from the price. The preview's outcome picks between
 * moving at once and queueing, its seats refine the wording, and its billing feeds the deductions.
 * The functions keep no state between calls.
 */
import { errorCode } from '../../../../core/api';
import { formatMoney } from '../../../../core/money';
import type { Group } from '../../../../core/records';
import { translate } from '../../../../ui/translation';
import type { EnrollmentTransferPreview } from '../api';
import type { ProfileEnrollment } from '../history';

/** The groups in which the participant has no place now, by name. */
export function transferTargets<Target extends Pick<Group, 'id' | 'name'>>(
  groups: readonly Target[],
  enrollments: readonly Pick<ProfileEnrollment, 'group_id' | 'status'>[],
): Target[] {
  const own = new Set(enrollments.filter(({ status }) => status === 'active').map(({ group_id }) => group_id));
  // The collator's compare is a bound getter, so it works when taken off the object.
  const { compare } = new Intl.Collator('pl');
  // Filtering makes a new array, so the sort in place leaves the caller's groups in their order.
  return groups.filter(({ id }) => !own.has(id)).sort((a, b) => compare(a.name, b.name));
}

/** The seats or the charges have changed since the preview. */
export const isPreviewOutdated = (error: unknown) => ['PREVIEW_STALE', 'GROUP_FULL'].includes(errorCode(error));

export function confirmLabel(preview: EnrollmentTransferPreview | undefined): string {
  // Until a preview exists, the button reads as a plain transfer.
  if (preview?.outcome !== 'waitlist') return translate('Przenieś do grupy');
  return translate(preview.seats?.on_waitlist ? 'Potwierdź miejsce w kolejce' : 'Dodaj do listy oczekujących');
}

export function waitingNote({ seats }: EnrollmentTransferPreview): string {
  // Checked before the queue, so someone already waiting gets this text even with 3 people ahead.
  if (seats?.on_waitlist)
    return translate('Uczestnik jest już na liście oczekujących tej grupy i zostaje w obecnej grupie.');
  // Both a missing and a zero queue count as a full group.
  if (!seats?.queue_ahead)
    return translate('Grupa jest pełna. Uczestnik zostanie w obecnej grupie i dołączy do listy oczekujących.');
  return translate(
    'Wolne miejsce przysługuje najpierw osobom z listy oczekujących ({0}). Uczestnik zostanie w obecnej grupie i dołączy do kolejki.',
    seats.queue_ahead,
  );
}

/** What is taken off the new group's price; "" for a line that does not apply. */
export function deductions({ billing, to }: EnrollmentTransferPreview): { reopened: string; carried: string } {
  // A reopened charge is capped at the new price: 30 000 against 12 000 takes off 12 000. The
  // carried sum has no such cap here.
  const reopened = billing?.reopened ?? 0;
  const carried = billing?.carried ?? 0;
  return {
    reopened: reopened > 0 ? `−${formatMoney(Math.min(reopened, to?.price ?? 0))}` : '',
    carried: carried > 0 ? `−${formatMoney(carried)}` : '',
  };
}

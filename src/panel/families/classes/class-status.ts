import { type ClassOccurrence, occurrencePhase } from '../../../core/records';
import type { IconName, Tone } from '../../../ui';
import { text } from '../../../ui/translation';

export interface StatusChip {
  tone: Tone;
  /** Polish; translated when it is drawn. */
  label: string;
  icon: IconName;
}

/** What a family should know of a class before it sets out; nothing for one that comes as planned. */
export function classStatusChips(
  occurrence: Pick<ClassOccurrence, 'start' | 'end' | 'status'>,
  now: number,
  roomChanged = false,
): StatusChip[] {
  const phase = occurrence.status === 'completed' ? 'past' : occurrencePhase(occurrence, now);
  if (phase === 'cancelled') return [{ tone: 'red', label: text('Odwołane'), icon: 'CalendarX2' }];
  const chips: StatusChip[] = [];
  if (phase === 'past') chips.push({ tone: 'muted', label: text('Zakończone'), icon: 'CircleCheck' });
  if (phase === 'live') chips.push({ tone: 'green', label: text('Trwa teraz'), icon: 'Play' });
  if (roomChanged) chips.push({ tone: 'amber', label: text('Zmiana sali'), icon: 'MapPinned' });
  return chips;
}

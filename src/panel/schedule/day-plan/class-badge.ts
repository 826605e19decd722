import {
  attendanceProgress,
  type BootstrapData,
  type ClassOccurrence,
  minutesUntilSoon,
  occurrencePhase,
} from '../../../core/records';
import type { IconName } from '../../../ui';
import { translate } from '../../../ui/translation';

export interface ClassBadge {
  tone: 'muted' | 'ok' | 'todo' | 'info';
  icon: IconName;
  text: string;
}

/**
 * The one thing an instructor should know of a class: how far its list has come, or when it begins. Whoever may not see
 * participants reads no count of them.
 */
export function classBadge(
  data: BootstrapData,
  occurrence: ClassOccurrence,
  now: number,
  canParticipants: boolean,
): ClassBadge | false {
  const phase = occurrencePhase(occurrence, now);
  if (phase === 'cancelled') return { tone: 'muted', icon: 'CalendarX2', text: translate('Odwołane') };

  const { total, marked, complete } = attendanceProgress(data, occurrence);
  if (phase === 'future') {
    const soon = minutesUntilSoon(occurrence, now);
    return soon
      ? { tone: 'info', icon: 'Timer', text: translate('Za {0} min', soon) }
      : canParticipants && { tone: 'muted', icon: 'Users', text: translate('Uczestnicy: {0}', total) };
  }
  if (!total) return canParticipants && { tone: 'muted', icon: 'Users', text: translate('Brak uczestników') };
  if (complete) return { tone: 'ok', icon: 'CheckCheck', text: translate('Obecność zapisana') };
  return {
    tone: 'todo',
    icon: 'ClipboardList',
    text: marked ? translate('Do uzupełnienia · {0}/{1}', marked, total) : translate('Do uzupełnienia'),
  };
}

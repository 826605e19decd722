import type { BootstrapData, ClassOccurrence } from '../../core/records';
import type { Act } from '../../core/screen-props';
import type { SessionUser } from '../../core/session';
import { MoveDialog, type MoveDialogProps } from './move';
import { CancelOccurrenceDialog, RepeatWeeklyDialog } from './occurrence';

/** A change of one class that a dialog is asking about. */
export interface ClassChange {
  kind: 'move' | 'repeat' | 'cancel';
  occurrence: ClassOccurrence;
  /** Where a move leads; the class's own day while none is chosen. */
  day: string;
}

interface Props extends Pick<MoveDialogProps, 'planner'> {
  change: ClassChange;
  data: BootstrapData;
  user?: SessionUser;
  act?: Act;
  onClose: () => void;
}

export function ClassChangeDialog({ change: { kind, occurrence, day }, data, user, act, planner, onClose }: Props) {
  const shared = { occurrence, user, act, onClose };
  if (kind === 'move') return <MoveDialog {...shared} day={day} planner={planner} />;
  return kind === 'repeat' ? <RepeatWeeklyDialog {...shared} /> : <CancelOccurrenceDialog {...shared} data={data} />;
}

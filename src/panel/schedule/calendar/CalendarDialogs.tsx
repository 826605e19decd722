import type { ClassOccurrence } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import { warsawDayKey } from '../../../core/time';
import { MoveDialog } from '../move';
import { CancelOccurrenceDialog, RepeatWeeklyDialog } from '../occurrence';
import { ClassDetails } from './ClassDetails';
import type { CalendarItem } from './days';

/** The one dialog that the calendar has open. */
export type CalendarDialog =
  | { kind: 'details'; item: CalendarItem }
  | { kind: 'move'; occurrence: ClassOccurrence; day: string }
  | { kind: 'repeat' | 'cancel'; occurrence: ClassOccurrence };

interface Props {
  dialog: CalendarDialog;
  show: (dialog: CalendarDialog | undefined) => void;
  editable: boolean;
  edit?: Edit;
  act?: Act;
}

export function CalendarDialogs({ dialog, show, editable, edit, act }: Props) {
  const close = () => show(undefined);
  switch (dialog.kind) {
    case 'details': {
      const { occurrence } = dialog.item;
      return (
        <ClassDetails
          item={dialog.item}
          editable={editable}
          onClose={close}
          onMove={() => show({ kind: 'move', occurrence, day: warsawDayKey(occurrence.start) })}
          onEdit={() => {
            close();
            edit?.('occurrences', occurrence);
          }}
          onRepeat={() => show({ kind: 'repeat', occurrence })}
          onCancel={() => show({ kind: 'cancel', occurrence })}
        />
      );
    }
    case 'move':
      return <MoveDialog occurrence={dialog.occurrence} day={dialog.day} act={act} onClose={close} />;
    case 'repeat':
      return <RepeatWeeklyDialog occurrence={dialog.occurrence} act={act} onClose={close} />;
    case 'cancel':
      return <CancelOccurrenceDialog occurrence={dialog.occurrence} act={act} onClose={close} />;
  }
}

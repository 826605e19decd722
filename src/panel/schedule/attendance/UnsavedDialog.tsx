/*
 * Holds somebody who is leaving a list with unsaved marks and offers to save and go on, to stay,
 * or to discard the marks. Each answer calls a function of the list's state, and closing the
 * dialog counts as staying.
 */
import type { ClassOccurrence } from '../../../core/records';
import { Button, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { AttendanceListState } from './use-attendance-list';
import type { LeaveRequest } from './use-leaving';

interface Props {
  occurrence: ClassOccurrence;
  leave: LeaveRequest;
  list: AttendanceListState;
}

/** Stands between unsaved marks and the way out. */
export function UnsavedDialog({ occurrence, leave, list }: Props) {
  // While busy, the dialog can still be closed and one can still stay, but discarding is disabled
  // so that marks are not dropped in the middle of their save.
  const { busy, counts, marking, saveAndLeave, stay } = list;
  // Only a leave of the kind 'route' is worded as going out; other kinds are worded as moving on.
  const save = translate(leave.kind === 'route' ? 'Zapisz i wyjdź' : 'Zapisz i przejdź');
  return (
    <FormDialog
      closableWhileBusy
      focusForm={false}
      title={translate('Niezapisane zmiany')}
      submitLabel={save}
      busyLabel={translate('Zapisywanie…')}
      busy={busy}
      actions={
        <>
          <Button type="button" secondary onClick={stay}>
            {translate('Zostań na liście')}
          </Button>
          <Button type="button" secondary danger disabled={busy} onClick={marking.discardAll}>
            {translate('Porzuć zmiany')}
          </Button>
        </>
      }
      onSubmit={saveAndLeave}
      onClose={stay}
    >
      <p>{translate('Lista „{0}” ma niezapisane zmiany: {1}. Co chcesz zrobić?', occurrence.name, counts.unsaved)}</p>
    </FormDialog>
  );
}

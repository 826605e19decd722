/*
 * Draws the attendance list of one class from the state it is given and keeps none of its own.
 * Enrolled people come first under a summary of statuses, then guests, then rows that are neither,
 * each group through the same draw function. A change of status goes from the row straight to the
 * list's marking functions, while a wish for the menu goes to the caller. Without enrolled rows,
 * the right to read participants decides between a notice about access and an empty state.
 */
import { canRead, type SessionUser } from '../../../core/session';
import { EmptyState, Icon, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { AttendanceRow } from './AttendanceRow';
import type { AttendanceCounts, AttendanceRowState } from './rows';
import { attendanceStatuses, attendanceStatusInfo } from './statuses';
import type { AttendanceListState } from './use-attendance-list';

interface Props {
  user: SessionUser;
  list: AttendanceListState;
  wide: boolean;
  onMenu: (row: AttendanceRowState) => void;
}

export function ListTab({ user, list, wide, onMenu }: Props) {
  // Here readOnly only takes away the hint about tapping, whereas locked reaches every row as busy
  // and marks the main list as busy for assistive technology.
  const { rows, counts, locked, marking, readOnly } = list;
  // Passed directly to map, so index counts within one group: after twelve enrolled people the
  // first guest has index 0 again.
  const draw = (row: AttendanceRowState, index: number) => (
    <AttendanceRow
      key={row.p.id}
      index={index}
      row={row}
      busy={locked}
      wide={wide}
      onCycle={marking.cycle}
      onSet={marking.setStatus}
      onMenu={onMenu}
    />
  );
  const enrolled = rows.filter((row) => row.enrolled);
  const guests = rows.filter((row) => row.guest);
  // Takes what the two filters above leave over, so that no row goes undrawn.
  const extra = rows.filter((row) => !row.enrolled && !row.guest);
  return (
    <>
      {enrolled.length > 0 ? (
        <>
          <Summary counts={counts} />
          <ol class="card ova-list" aria-label={translate('Uczestnicy zajęć')} aria-busy={locked}>
            {enrolled.map(draw)}
          </ol>
        </>
      ) : !canRead(user, 'participants') ? (
        <Notice icon="Lock">
          {translate('Nie masz dostępu do listy uczestników. Zwróć się do właściciela lub administratora.')}
        </Notice>
      ) : (
        <EmptyState
          className="card"
          icon="Users"
          title={translate('Brak zapisanych uczestników')}
          text={translate('Zapisane osoby pojawią się na liście obecności.')}
        />
      )}
      {guests.length > 0 && (
        <div class="ova-extra">
          <h3>{translate(attendanceStatusInfo.makeup.group)}</h3>
          <ol class="card ova-list">{guests.map(draw)}</ol>
        </div>
      )}
      {extra.length > 0 && (
        <div class="ova-extra">
          <h3>{translate('Spoza aktualnego składu grupy')}</h3>
          <p>
            {translate(
              'Te osoby mają zapisaną obecność na tych zajęciach, ale nie są już aktywnie zapisane do grupy. Ich status pozostaje bez zmian.',
            )}
          </p>
          <ol class="card ova-list">{extra.map(draw)}</ol>
        </div>
      )}
      {enrolled.length > 0 && !readOnly && (
        <p class="field-hint">
          {translate(
            'Dotknij statusu, aby przejść do kolejnego. Przytrzymaj go lub użyj przycisku z trzema kropkami, aby wybrać dowolny status i dodać notatkę.',
          )}
        </p>
      )}
    </>
  );
}

/**
 * Statuses that nobody has are left out: with late at 2, makeup at 0 and unmarked at 1, those
 * three give two items. The comparison with 0 matters, because a bare 0 before && would be drawn
 * as text.
 */
function Summary({ counts: { tally, unmarked } }: { counts: AttendanceCounts }) {
  return (
    <ul class="ova-sum" aria-label={translate('Podsumowanie statusów')}>
      {attendanceStatuses.map(
        (status) =>
          tally[status] > 0 && (
            <li key={status} class={`tone-${status}`}>
              <Icon name={attendanceStatusInfo[status].icon} size={15} />
              {translate(attendanceStatusInfo[status].group)} <b class="num">{tally[status]}</b>
            </li>
          ),
      )}
      {unmarked > 0 && (
        <li class="tone-none">
          <i class="ova-ring" />
          {translate('Nie oznaczono')} <b class="num">{unmarked}</b>
        </li>
      )}
    </ul>
  );
}

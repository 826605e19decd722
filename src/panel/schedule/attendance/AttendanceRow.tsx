/*
 * Draws one participant's line: name, facts, and the control for the status. A wide list gets a
 * button for each status, which sets it directly; a narrow one gets a single pill that steps on
 * with a tap and opens the menu with a long press. The row keeps no status itself: it reports to
 * onCycle, onSet or onMenu and shows what the next row state says.
 */
import { joinFacts } from '../../../core/facts';
import { Avatar, ageLabel, Icon, IconButton, type IconName, memo } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { AttendanceRowState } from './rows';
import { attendanceStatuses, attendanceStatusInfo, attendanceStatusLabel } from './statuses';
import type { AttendanceListState } from './use-attendance-list';
import { useLongPress } from './use-long-press';

interface Props {
  /** The place in its list, from 0. */
  index: number;
  row: AttendanceRowState;
  /** No mark is taken for a moment. */
  busy: boolean;
  /** There is room for a button of each status. */
  wide: boolean;
  /**
   * Typed from the list state itself, so a change to the signature there shows up here when types
   * are checked.
   */
  onCycle: AttendanceListState['marking']['cycle'];
  onSet: AttendanceListState['marking']['setStatus'];
  onMenu: (row: AttendanceRowState) => void;
}

/**
 * Wrapped in memo, so handlers should keep their identity from one render to the next, or the
 * saving is lost; ClassAttendance makes its menu callback with useCallback.
 */
export const AttendanceRow = memo(({ index, row, busy, wide, onCycle, onSet, onMenu }: Props) => {
  const { finishClick, handlers } = useLongPress(() => onMenu(row));
  const { p, status, editable, dirty, changedElsewhere } = row;
  // Characters other than ASCII letters, digits, _ and - are dropped, as aria-labelledby splits
  // its value at spaces. An id of "a b:7" gives "ova-name-ab7".
  const nameId = `ova-name-${p.id.replace(/[^\w-]/g, '')}`;
  // Holds for the status controls alone. The button for more options stays enabled, so the note
  // and the report can be read on a row that cannot be changed.
  const disabled = !editable || busy;
  const label = attendanceStatusLabel(status);
  return (
    <li class={['ova-row', dirty && 'is-dirty', changedElsewhere && 'is-changed'].filter(Boolean).join(' ')}>
      <span class="ova-no num" aria-hidden="true">
        {index + 1}
      </span>
      <Avatar name={p.name} id={p.id} size={40} />
      <div class="ova-main">
        <div class="ova-who">
          <b id={nameId}>{p.name}</b>
          <RowFacts row={row} />
        </div>
        {wide ? (
          // biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields
          <div class="ova-inline" role="group" aria-labelledby={nameId}>
            {attendanceStatuses.map((one) => (
              <button
                key={one}
                type="button"
                class={`tone-${one}`}
                aria-pressed={one === status}
                disabled={disabled}
                onClick={() => onSet(row, one)}
              >
                <Icon name={attendanceStatusInfo[one].icon} size={15} />
                {translate(attendanceStatusInfo[one].label)}
              </button>
            ))}
          </div>
        ) : (
          <button
            type="button"
            class={`ova-pill tone-${status ?? 'none'}`}
            data-steps
            aria-label={joinFacts(
              translate('Status: {0}, zmień', label),
              row.prefilled && translate('ze zgłoszenia, do zapisania'),
            )}
            aria-describedby={nameId}
            disabled={disabled}
            onClick={() => {
              // When finishClick returns true, the click belongs to a long press that has already
              // opened the menu. Stepping then as well would change the status behind the dialog.
              if (!finishClick()) onCycle(row);
            }}
            {...handlers}
          >
            {status ? <Icon name={attendanceStatusInfo[status].icon} size={16} /> : <i class="ova-ring" />}
            {label}
          </button>
        )}
      </div>
      <IconButton
        icon="MoreVertical"
        aria-haspopup="dialog"
        label={translate('Więcej opcji: {0}', p.name)}
        onClick={() => onMenu(row)}
      />
    </li>
  );
});

/** The age and whatever is special about the row, each with a word. */
function RowFacts({ row }: { row: AttendanceRowState }) {
  const age = ageLabel(row.p.birth_date);
  // An unsaved mark hides the sign for waiting on synchronisation. The warning about a change
  // elsewhere names the status in the record, and the note only if it differs from the row's own
  // and there is either a saved note or noteOverOthers. With the note "late" and the saved note
  // "ill" it adds "ill"; with an emptied saved note and noteOverOthers it shows a dash.
  return (
    <span class="ova-meta">
      {age && <span>{age}</span>}
      {row.reported && <Flag icon="CalendarX2">{translate('Zgłoszona nieobecność')}</Flag>}
      {row.prefilled && <Flag>{translate('Do zapisania')}</Flag>}
      {row.note && <Flag icon="StickyNote">{translate('Notatka')}</Flag>}
      {row.dirty && <Flag>{translate('Niezapisane')}</Flag>}
      {row.queued && !row.dirty && <Flag icon="RefreshCw">{translate('Czeka na synchronizację')}</Flag>}
      {row.changedElsewhere && (
        <span class="ova-flag warn">
          <Icon name="TriangleAlert" size={13} />
          {joinFacts(
            translate('Ktoś zmienił status na: {0}', attendanceStatusLabel(row.rec?.status)),
            row.note !== row.baseNote &&
              (row.baseNote || row.noteOverOthers) &&
              translate('Notatka: {0}', row.baseNote || '—'),
          )}
        </span>
      )}
      {!row.enrolled && !row.guest && <span class="ova-flag">{translate('Spoza aktualnego składu grupy')}</span>}
    </span>
  );
}

/** Without an icon it is about something that is still to be saved. */
export function Flag({ icon, children }: { icon?: IconName; children: string }) {
  return (
    <span class={icon ? 'ova-flag' : 'ova-flag todo'}>
      {icon ? <Icon name={icon} size={13} /> : <i class="ov-dot" />}
      {children}
    </span>
  );
}

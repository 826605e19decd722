/*
 * Lays out one class as a paper table with its date, place, participants, statuses and notes. It
 * takes the rows as they come and neither sorts nor filters them; ClassAttendance picks out those
 * enrolled and the guests beforehand. Unsaved marks are printed as well, and the footer then says
 * so.
 */
import { joinFacts } from '../../../core/facts';
import { distinctName } from '../../../core/namesakes';
import type { ClassOccurrence, Group, Room } from '../../../core/records';
import { formatDate, formatTime, longDate } from '../../../core/time';
import { translate } from '../../../ui/translation';
import type { AttendanceRowState } from './rows';
import { attendanceStatusLabel } from './statuses';

interface Props {
  occurrence: ClassOccurrence;
  group: Group | undefined;
  room: Room | undefined;
  rows: AttendanceRowState[];
  /** Some marks are not saved. */
  dirty: boolean;
}

/** The list on paper. It always stands in the page, so that the browser's own print command finds it too. */
export function AttendancePrintSheet({ occurrence, group, room, rows, dirty }: Props) {
  const { name, start, end } = occurrence;
  // One reading serves both the date and the time in the footer, so the two cannot fall on
  // different sides of midnight.
  const now = Date.now();
  // Hidden from screen readers, which would otherwise meet the list twice. Numbering follows the
  // order of the rows from 1, and somebody without a status gets an empty cell.
  return (
    <section class="ova-print" aria-hidden="true">
      <h2>{translate('Lista obecności')}</h2>
      <p>
        <b>{name}</b> · {formatDate(start, { weekday: 'long', ...longDate })} · {formatTime(start)}–{formatTime(end)}
      </p>
      <p>{joinFacts(distinctName(group), distinctName(room))}</p>
      <table>
        <thead>
          <tr>
            <th>{translate('Lp.')}</th>
            <th>{translate('Uczestnik')}</th>
            <th>{translate('Status')}</th>
            <th>{translate('Uwagi')}</th>
          </tr>
        </thead>
        <tbody>
          {rows.map((row, index) => (
            <tr key={row.p.id}>
              <td>{index + 1}</td>
              <td>{row.p.name}</td>
              <td>{row.status && attendanceStatusLabel(row.status)}</td>
              <td>{row.note}</td>
            </tr>
          ))}
        </tbody>
      </table>
      <footer>
        {translate('Wydrukowano: {0}', `${formatDate(now, longDate)} ${formatTime(now)}`)}
        {dirty && ` · ${translate('Lista zawiera niezapisane zmiany.')}`}
      </footer>
    </section>
  );
}

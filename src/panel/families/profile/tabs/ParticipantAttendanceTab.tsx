/*
 * Shows attendance as a headline rate, a bar of shares, a chip for each status and a list of
 * recent classes. The table of tones sets both the colours and the order, so the bar and its chips
 * always match. The rates and counts arrive ready in the data; nothing is recalculated here.
 */
import type { AttendanceStatus } from '../../../../core/records';
import { entryOf } from '../../../../core/tables';
import { Card, Pill, Row, type Tone } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { attendanceStatusLabel } from '../../../schedule';
import { classFacts, formatRate } from '../format';
import type { ProfileAttendance } from '../history';
import { ProfileRows } from './ProfileRows';

/** In the order of the bar and its chips. */
const tones: Record<AttendanceStatus, Tone> = {
  present: 'green',
  absent: 'red',
  late: 'amber',
  excused: 'blue',
  makeup: 'purple',
};

/**
 * The bar needs at least one marked class, whereas the chips are drawn even at zero. The recent
 * rate is compared with null, so that a real 0% still appears. In the list, a status with no entry
 * in the table gets the muted tone.
 */
export function ParticipantAttendanceTab({ attendance }: { attendance: ProfileAttendance }) {
  const { rate, marked, attended, recent_rate, counts, recent } = attendance;
  // Object.keys returns plain strings, hence the cast. A status missing from the counts becomes 0,
  // which keeps its chip but gives it no segment. With 6 present and 2 absent, the segments grow
  // in the ratio 6 to 2.
  const shares = (Object.keys(tones) as AttendanceStatus[]).map((status) => ({ status, count: counts?.[status] ?? 0 }));
  return (
    <>
      <div class="card pad block">
        <div class="lead-figure">
          <b class="num">{formatRate(rate)}</b>
          <div>
            <h3>{translate('Frekwencja')}</h3>
            <p class="sub">
              {translate('Obecny, spóźniony lub odrabiający: {0} z {1} oznaczonych zajęć', attended ?? 0, marked ?? 0)}
            </p>
            {recent_rate != null && <p class="sub">{translate('Ostatnie 10 zajęć: {0}%', recent_rate)}</p>}
          </div>
        </div>
        {!!marked && (
          <div class="share-bar" role="img" aria-label={translate('Rozkład obecności')}>
            {shares.map(
              ({ status, count }) => count > 0 && <i key={status} class={tones[status]} style={{ flexGrow: count }} />,
            )}
          </div>
        )}
        <p class="pill-row">
          {shares.map(({ status, count }) => (
            <Pill key={status} tone={tones[status]}>{`${attendanceStatusLabel(status)} ${count}`}</Pill>
          ))}
        </p>
      </div>
      <Card title={translate('Ostatnie zajęcia')}>
        <ProfileRows empty={{ icon: 'ClipboardList', text: translate('Brak zapisanej obecności.') }}>
          {recent?.map((one) => (
            <Row
              key={one.occurrence_id}
              title={one.name}
              detail={classFacts(one)}
              end={
                <Pill tone={entryOf(tones, one.attendance_status ?? '') ?? 'muted'}>
                  {attendanceStatusLabel(one.attendance_status)}
                </Pill>
              }
            >
              {one.note && <small class="typed">{one.note}</small>}
            </Row>
          ))}
        </ProfileRows>
      </Card>
    </>
  );
}

/*
 * Lists the classes of the coming days that lack an instructor, each with its reason and a button
 * towards a substitute. The rows come from the server, and when its count says there are more than
 * it named, allGaps adds those found in the shared records.
 */
import { useMemo } from 'preact/hooks';
import { type BootstrapData, compareByStart } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDate, formatTime, shortDay } from '../../../core/time';
import { Card, LinkButton, Pill, QuietLine, type StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { DashboardData, StaffingReason, StaffingRow } from './dashboard-data';
import { staffingGaps } from './fallback';
import { factLine, panelPath } from './row-facts';

const staffingPlan = '/panel/obsada';

/**
 * The satisfies clause makes the type check fail when a reason has no entry here. The labels are
 * translated in GapRow, at the time of drawing.
 */
const reasons = {
  missing: { label: text('Brak prowadzącego'), tone: 'pink' },
  inactive: { label: text('Prowadzący nieaktywny'), tone: 'gold' },
  leave: { label: text('Urlop prowadzącego'), tone: 'gold' },
  substitution_requested: { label: text('Prośba o zastępstwo'), tone: 'purple' },
} satisfies Record<StaffingReason, StatusLook>;

export function StaffingGapsCard({ data, shared }: { data: DashboardData | undefined; shared: BootstrapData }) {
  // Searching the shared records can be long work, so it is repeated only when one of the two
  // sources changes.
  const rows = useMemo(() => (data ? allGaps(data.staffing, shared) : []), [data, shared]);
  return (
    <Card
      className="db-card"
      icon="UserRoundCheck"
      tone="amber"
      title={translate('Zastępstwa / Kadra')}
      subtitle={translate('Zajęcia bez obsady w ciągu 14 dni')}
      count={data?.staffing.count}
      link={{ label: translate('Plan obsady'), path: staffingPlan }}
      loading={!data}
    >
      {rows.length ? (
        <ul class="rows db-gaps">
          {rows.map((row) => (
            <GapRow key={row.occurrence_id} row={row} />
          ))}
        </ul>
      ) : (
        <QuietLine>{translate('Obsada najbliższych zajęć jest kompletna.')}</QuietLine>
      )}
    </Card>
  );
}

/** The server names the first few; the others stand nowhere else. */
function allGaps({ count = 0, rows }: DashboardData['staffing'], shared: BootstrapData): StaffingRow[] {
  // With a count of 3 and 3 rows nothing is missing, and the rows keep the server's order. With a
  // count of 5 and 3 rows the search below runs. A missing count is taken as 0 and also ends here.
  if (count <= rows.length) return rows;
  // A class that both sources know must appear once, since its id is the key of the list. The
  // server's row is the one that stays.
  const named = new Set(rows.map(({ occurrence_id }) => occurrence_id));
  const others = staffingGaps(shared, Date.now()).rows.filter(({ occurrence_id }) => !named.has(occurrence_id));
  // The spread makes a new array, so sorting does not reorder the loaded data.
  return [...rows, ...others].sort(compareByStart);
}

function GapRow({ row }: { row: StaffingRow }) {
  const { name, start, group_name, room_name, instructor_name, reason, path } = row;
  // A reason that the table does not know is shown as a missing instructor.
  const { label, tone } = entryOf(reasons, reason) ?? reasons.missing;
  return (
    <li class="row">
      <span class="ov-time db-when">
        <b>{formatTime(start)}</b>
        <span>{formatDate(start, shortDay)}</span>
      </span>
      <span class="grow">
        <b>{name}</b>
        <small class="clip">{factLine(name, group_name, room_name, instructor_name)}</small>
        <Pill tone={tone}>{translate(label)}</Pill>
      </span>
      <LinkButton href={panelPath(path, staffingPlan)} aria-label={translate('Zaproponuj zastępstwo: {0}', name)}>
        {translate('Zaproponuj')}
      </LinkButton>
    </li>
  );
}

/*
 * Shows the key figures as tiles, each linked to its own page of the panel. KpiTiles formats the
 * figures itself and hands finished strings, chips and charts to KpiCard, which draws a skeleton
 * as long as the value is undefined. The second tile depends on role and access: revenue, or the
 * length of the waitlists. In degraded data the chips and charts disappear while the plain values
 * stay.
 */
import type { ComponentChildren } from 'preact';
import { type Figure, formatNumber, formatPercent, formatWholeMoney } from '../../../core/numbers';
import type { UserRole } from '../../../core/session';
import { Figures, type IconName, StatTile, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import { monthLabel, weekLabel } from '../trends/series';
import { KpiTrendChip } from '../trends/TrendChip';
import { TrendSparkline, type TrendSparklineProps } from '../trends/TrendSparkline';
import type { KpiFigure, KpiUnit } from '../trends/trend-words';
import type { DashboardData, DashboardWeek } from './dashboard-data';

/** Whether the second tile tells the revenue; else it tells how many people wait for a place. */
function showsRevenue(data: DashboardData | undefined, role: UserRole): boolean {
  // Reception gets the waitlist tile even before the data is there. Other roles see the revenue
  // tile as a skeleton first, and it can still turn into the waitlist tile once the data arrives.
  // Only an explicit false in access closes the revenue; a missing access entry leaves it open,
  // but the figure itself must exist too.
  return role !== 'reception' && (!data || (data.access?.revenue !== false && !!data.kpis.revenue));
}

export function KpiTiles({ data, role }: { data: DashboardData | undefined; role: UserRole }) {
  // While loading, and when the server left a figure out, these are undefined, hence the optional
  // chaining below.
  const { active_participants, revenue, classes_today, attendance_rate } = data?.kpis ?? {};
  const degraded = !!data?.degraded;
  // The double negation matters: an empty list would otherwise yield 0, which Preact prints as
  // text, while false prints nothing. The revenue chart runs over months and so repeats this check
  // by itself.
  const weekly = (value: (week: DashboardWeek) => Figure, format = formatNumber) =>
    !degraded &&
    !!data?.weeks?.length && (
      <Series rows={data.weeks} value={value} label={weekLabel} format={format} span={translate('12 tygodni')} />
    );
  const change = (figure: KpiFigure | null | undefined, unit: KpiUnit, comparison: string) =>
    !degraded && <KpiTrendChip figure={figure} unit={unit} comparison={comparison} />;

  // Each value is guarded by data alone, not by its figure. A figure missing from loaded data
  // therefore goes through its formatter and does not leave the tile in its skeleton.
  return (
    <section class="db-kpis" aria-label={translate('Kluczowe wskaźniki')}>
      <Figures>
        <KpiCard
          icon="Users"
          tone="purple"
          label={translate('Aktywni uczestnicy')}
          path="/panel/uczestnicy"
          value={data && formatNumber(active_participants?.value)}
          change={change(active_participants, 'count', translate('vs 4 tyg. temu'))}
          comparison={!degraded && translate('vs 4 tyg. temu')}
          chart={weekly((week) => week.active_participants)}
        />
        {showsRevenue(data, role) ? (
          <KpiCard
            icon="Coins"
            tone="gold"
            label={revenue?.alltime ? translate('Zaksięgowane wpłaty') : translate('Przychody w tym miesiącu')}
            path="/panel/platnosci"
            value={data && formatWholeMoney(revenue?.value)}
            change={change(revenue, 'money', translate('vs poprz. miesiąc do dziś'))}
            comparison={revenue?.alltime ? translate('łącznie') : translate('vs poprz. miesiąc do dziś')}
            chart={
              !degraded &&
              !!data?.months?.length && (
                <Series
                  rows={data.months}
                  value={(month) => month.revenue}
                  label={monthLabel}
                  format={formatWholeMoney}
                  span={translate('6 miesięcy')}
                />
              )
            }
          />
        ) : (
          <KpiCard
            icon="ClipboardList"
            tone="gold"
            label={translate('Na listach oczekujących')}
            path="/panel/grupy"
            value={data && formatNumber(data.waitlist.total)}
            comparison={translate('stan bieżący')}
          />
        )}
        <KpiCard
          icon="CalendarDays"
          tone="blue"
          label={translate('Zajęcia dziś')}
          path="/panel/kalendarz"
          value={data && formatNumber(classes_today?.value)}
          change={change(classes_today, 'count', translate('vs tydzień temu'))}
          comparison={!degraded && translate('vs tydzień temu')}
          chart={weekly((week) => week.classes_held)}
        />
        <KpiCard
          icon="UserRoundCheck"
          tone="green"
          label={translate('Średnia frekwencja')}
          path="/panel/raporty"
          value={data && formatPercent(attendance_rate?.value)}
          change={change(attendance_rate, 'percent', translate('vs poprzednie 28 dni'))}
          comparison={attendance_rate?.alltime ? translate('cały okres') : translate('ostatnie 28 dni vs poprzednie')}
          chart={weekly((week) => week.attendance_rate, formatPercent)}
        />
      </Figures>
    </section>
  );
}

interface TileProps {
  icon: IconName;
  tone: Tone;
  label: string;
  path: string;
  /** Undefined while it loads. */
  value: string | undefined;
  change?: ComponentChildren;
  /**
   * False leaves the note out, as the tiles do for degraded data.
   */
  comparison?: string | false;
  chart?: ComponentChildren;
}

/**
 * What remains in name is the icon, tone and label, which the skeleton and the finished tile
 * share, so the tile is recognizable while its number loads.
 */
function KpiCard({ path, value, change, comparison, chart, ...name }: TileProps) {
  // Compared with undefined on purpose: an empty string would still count as a loaded value.
  if (value === undefined) {
    const bar = <span class="ov-skeleton" aria-hidden="true" />;
    return <StatTile {...name} href={path} value={bar} note={bar} />;
  }
  return (
    <StatTile
      {...name}
      href={path}
      value={value}
      badge={
        <>
          {chart}
          {change}
        </>
      }
      // Screen readers hear the comparison with the change
      note={comparison && <span aria-hidden={change ? true : undefined}>{comparison}</span>}
    />
  );
}

/**
 * Row is inferred from rows, so the same component serves weeks and months and the two accessors
 * are checked against the right type.
 */
interface SeriesProps<Row> extends Pick<TrendSparklineProps, 'format' | 'span'> {
  rows: readonly Row[];
  value: (row: Row) => Figure;
  label: (row: Row) => string;
}

/** The last week or month is the present one. */
function Series<Row>({ rows, value, label, format, span }: SeriesProps<Row>) {
  // Both arrays come from the same rows in the same order, so a label always belongs to the value
  // at its index.
  return <TrendSparkline values={rows.map(value)} labels={rows.map(label)} format={format} span={span} partial />;
}

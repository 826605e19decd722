/*
 * Turns a report into the row of tiles with its main figures. Each tile depends on its own part of
 * the report, so parts that are absent or null leave no gap. Values, notes and caveats are
 * formatted here, while the change is handed on as a raw figure with its unit. `comparison` is
 * ready text, used as the note where a tile has nothing more specific to say.
 */
import { formatMoney } from '../../../core/money';
import { formatNumber, formatPercent } from '../../../core/numbers';
import type { IconName, Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { KpiFigure, KpiUnit } from '../trends/trend-words';
import { retentionFigure } from './figures';
import type { AnalyticsReport } from './report';
import { attendedText, formatCount, unmarkedReason } from './wording';

/**
 * Texts are ready to show, already translated and formatted. `change` keeps its numbers, because
 * the trend is worded elsewhere.
 */
export interface Tile {
  icon: IconName;
  tone: Tone;
  label: string;
  href: string;
  value: string;
  /** A figure of the present moment has none. */
  change?: { figure: KpiFigure; unit: KpiUnit };
  /**
   * Explains the value: what it is compared with, the counts behind it, or that there are none.
   */
  note: string;
  /** Why the figure is approximate. */
  caveat?: string;
}

/** A tile for each figure that the report has. */
export function reportTiles(report: AnalyticsReport, comparison: string): Tile[] {
  // These parts feed notes and caveats as well as a tile. The revenue caveat needs both the
  // `revenue_split` flag and `excluded_from_total`: a split that is approximate but leaves nothing
  // out of the total gets no remark.
  const { retention, completeness, revenue_split } = report;
  // `kpis` may be absent or null as a whole; the empty object then makes each of its figures
  // undefined, so none of them gets a tile.
  const { revenue, attendance_rate, classes_held, occupancy } = report.kpis ?? {};
  const { new_enrollments, active_participants, outstanding, waitlist } = report.kpis ?? {};
  // The order here is the order of the result. Each check asks for the figure's object and not for
  // its value, so a count of 0 still has its tile. The notes do look at the numbers: with
  // `marked`, `base` or `overdue_count` at 0 or missing, a sentence replaces the counts. Retention
  // isn't among the KPIs and has no ready trend, so retentionFigure works it out: 80 after 75.26
  // gives 4.7, up.
  const tiles: (Tile | null | undefined)[] = [
    revenue && {
      icon: 'Coins',
      tone: 'gold',
      label: translate('Przychód'),
      href: '/panel/platnosci',
      value: formatMoney(revenue.value),
      change: { figure: revenue, unit: 'money' },
      note: comparison,
      caveat:
        completeness?.flags?.revenue_split && revenue_split?.excluded_from_total
          ? translate('Wpłaty bez przypisania do grupy nie są wliczone')
          : undefined,
    },
    attendance_rate && {
      icon: 'UserRoundCheck',
      tone: 'green',
      label: translate('Frekwencja'),
      href: '/panel/obecnosci',
      value: formatPercent(attendance_rate.value),
      change: { figure: attendance_rate, unit: 'percent' },
      note: attendance_rate.marked ? attendedText(attendance_rate) : translate('Brak zapisanych obecności'),
      caveat: unmarkedReason(completeness),
    },
    classes_held && {
      icon: 'CalendarCheck',
      tone: 'blue',
      label: translate('Odbyte zajęcia'),
      href: '/panel/kalendarz',
      ...counted(classes_held),
      note: translate('Godziny: {0}', formatCount(classes_held.hours)),
    },
    occupancy && {
      icon: 'Layers3',
      tone: 'purple',
      label: translate('Obłożenie grup'),
      href: '/panel/grupy',
      value: formatPercent(occupancy.value),
      note: translate('Stan bieżący · wolne miejsca: {0}', formatNumber(occupancy.free)),
    },
    new_enrollments && {
      icon: 'UserRoundPlus',
      tone: 'purple',
      label: translate('Nowe zapisy'),
      href: '/panel/uczestnicy',
      ...counted(new_enrollments),
      note: comparison,
    },
    active_participants && {
      icon: 'Users',
      tone: 'blue',
      label: translate('Aktywni uczestnicy'),
      href: '/panel/uczestnicy',
      ...counted(active_participants),
      note: translate('Na koniec okresu'),
    },
    retention && {
      icon: 'Repeat',
      tone: 'green',
      label: translate('Utrzymanie uczestników'),
      href: '/panel/uczestnicy',
      value: formatPercent(retention.rate),
      change: { figure: retentionFigure(retention), unit: 'percent' },
      note: retention.base
        ? translate('Nadal uczestniczy {0} z {1}', formatCount(retention.retained), formatCount(retention.base))
        : translate('Brak aktywnych zapisów na początku okresu'),
      caveat: retention.approximate
        ? translate('Anulowane zapisy bez daty anulowania: {0}', formatCount(retention.unknown_end))
        : undefined,
    },
    outstanding && {
      icon: 'Wallet',
      tone: 'red',
      label: translate('Należności do zapłaty'),
      href: '/panel/platnosci',
      value: formatMoney(outstanding.value),
      note: outstanding.overdue_count
        ? translate(
            'Po terminie: {0} · {1}',
            formatCount(outstanding.overdue_count),
            formatMoney(outstanding.overdue_amount),
          )
        : translate('Brak należności po terminie'),
    },
    waitlist && {
      icon: 'ClipboardList',
      tone: 'gold',
      label: translate('Lista oczekujących'),
      href: '/panel/grupy',
      value: formatNumber(waitlist.value),
      note: translate('Grupy z kolejką: {0}', formatNumber(waitlist.groups)),
    },
  ];
  // Drops the undefined and null entries that absent figures left behind, and keeps the others in
  // order.
  return tiles.filter((tile) => !!tile);
}

/**
 * Spread into the tiles of plain counts, so that the number shown and its change come from the
 * same figure. Those tiles set neither field themselves.
 */
function counted(figure: KpiFigure): Pick<Tile, 'value' | 'change'> {
  return { value: formatNumber(figure.value), change: { figure, unit: 'count' } };
}

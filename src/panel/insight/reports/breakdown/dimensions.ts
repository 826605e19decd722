/*
 * Declares the tables that the breakdown can show: where each finds its rows in the report, what a
 * nameless row is called, which columns it has and what it is measured by. The functions at the
 * end then narrow this down for one report and one person. columnsFor and defaultSort must be
 * given the same access, or the table could start sorted by a column that was left out.
 */
import type { Sort } from '../../../../ui';
import { text } from '../../../../ui/translation';
import type { AnalyticsReport, BreakdownFigure, BreakdownRow, ReportAccess, ReportDimension } from '../report';

/**
 * The union ties each kind to the keys it can draw. 'seats' and 'change' stand for cells made from
 * several fields of a row, while the plain kinds each read one figure by its key.
 */
export type BreakdownColumn = {
  label: string;
  /** The right without which it is left out. */
  needs?: keyof ReportAccess;
} & (
  | { kind: 'name'; key: 'name' }
  | { kind: 'text'; key: 'branch_name' }
  | { kind: 'seats'; key: 'seats' }
  | { kind: 'change'; key: 'change' }
  | { kind: 'int' | 'dec' | 'pct' | 'money'; key: BreakdownFigure }
);

export interface Dimension {
  key: ReportDimension;
  label: string;
  /**
   * null or undefined means that the report does not have this dimension at all; an empty array
   * means that it has, but without rows.
   */
  rows: (report: AnalyticsReport) => readonly BreakdownRow[] | null | undefined;
  /** What a row without a name is called. */
  unnamed: string;
  /** Its rows share out the revenue, or the hours of classes. */
  measure: 'revenue' | 'hours';
  columns: readonly BreakdownColumn[];
}

const name = (label: string): BreakdownColumn => ({ key: 'name', kind: 'name', label });
const groups: BreakdownColumn = { key: 'groups', kind: 'int', label: text('Grupy') };
const occupancy: BreakdownColumn = { key: 'occupancy', kind: 'pct', label: text('Obłożenie') };
const classes: BreakdownColumn = { key: 'classes', kind: 'int', label: text('Zajęcia') };
const hours: BreakdownColumn = { key: 'hours', kind: 'dec', label: text('Godziny') };
const attendance: BreakdownColumn = { key: 'attendance_rate', kind: 'pct', label: text('Frekwencja') };
const cost: BreakdownColumn = { key: 'cost', kind: 'money', label: text('Koszt (szac.)'), needs: 'costs' };
/**
 * Both columns need the same right, so the change is never shown without the revenue it belongs
 * to.
 */
const revenuePair: BreakdownColumn[] = [
  { key: 'revenue', kind: 'money', label: text('Przychód'), needs: 'revenue' },
  { key: 'change', kind: 'change', label: text('Zmiana'), needs: 'revenue' },
];
/**
 * Shared by branches, programs and categories, so an edit here changes all three tables. The order
 * is the order of the columns.
 */
const ofSeveralGroups: BreakdownColumn[] = [
  groups,
  { key: 'participants', kind: 'int', label: text('Uczestnicy'), needs: 'participants' },
  occupancy,
  classes,
  attendance,
  ...revenuePair,
];

/**
 * The order here is the order of the tabs, and the first dimension available is also the one to
 * fall back on.
 */
const dimensions: readonly Dimension[] = [
  {
    key: 'groups',
    label: text('Grupy'),
    rows: (report) => report.by_group,
    unnamed: text('Bez nazwy'),
    measure: 'revenue',
    columns: [
      name(text('Grupa')),
      { key: 'seats', kind: 'seats', label: text('Zapisani / miejsca') },
      occupancy,
      { key: 'waitlist', kind: 'int', label: text('Oczekujący') },
      classes,
      attendance,
      ...revenuePair,
    ],
  },
  {
    key: 'branches',
    label: text('Placówki'),
    rows: (report) => report.by_branch,
    unnamed: text('Bez placówki'),
    measure: 'revenue',
    columns: [name(text('Placówka')), ...ofSeveralGroups],
  },
  {
    key: 'programs',
    label: text('Programy'),
    rows: (report) => report.by_program,
    unnamed: text('Bez programu'),
    measure: 'revenue',
    columns: [name(text('Program')), ...ofSeveralGroups],
  },
  {
    key: 'categories',
    label: text('Kategorie'),
    rows: (report) => report.by_category,
    unnamed: text('Bez kategorii'),
    measure: 'revenue',
    columns: [name(text('Kategoria')), ...ofSeveralGroups],
  },
  {
    key: 'instructors',
    label: text('Osoby prowadzące'),
    rows: (report) => report.by_instructor,
    unnamed: text('Bez prowadzącego'),
    measure: 'hours',
    columns: [
      name(text('Prowadzący')),
      groups,
      classes,
      hours,
      attendance,
      { key: 'unmarked', kind: 'int', label: text('Bez obecności') },
      { key: 'revenue', kind: 'money', label: text('Przychód grup'), needs: 'revenue' },
      cost,
    ],
  },
  {
    key: 'rooms',
    label: text('Sale'),
    // An empty list of rooms is turned into null, which takes the tab away. The other dimensions
    // keep their tab when their list is empty.
    rows: (report) => (report.by_room?.length ? report.by_room : null),
    unnamed: text('Bez sali'),
    measure: 'hours',
    columns: [name(text('Sala')), { key: 'branch_name', kind: 'text', label: text('Placówka') }, classes, hours, cost],
  },
];

/**
 * Tests for an array rather than for rows, so a dimension without rows in the period can still be
 * chosen.
 */
export const availableDimensions = (report: AnalyticsReport) =>
  dimensions.filter(({ rows }) => Array.isArray(rows(report)));

/**
 * A column without `needs` is for everyone. A right missing from `access` counts as not given, so
 * an empty `access` leaves just the columns that need none.
 */
export const columnsFor = ({ columns }: Dimension, access: ReportAccess) =>
  columns.filter(({ needs }) => !needs || access[needs]);

/**
 * Hours need no right, so instructors and rooms start with the most hours. The others start with
 * the highest revenue if it may be seen, and by name from the beginning of the alphabet if not.
 */
export function defaultSort({ measure }: Dimension, access: ReportAccess): Sort {
  return measure === 'hours' || access.revenue
    ? { key: measure, descending: true }
    : { key: 'name', descending: false };
}

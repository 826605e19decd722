/*
 * Turns a finished report and the raw records behind it into tables, and a table into the text of
 * a CSV file. reportSheets and rawSheets choose the columns and rows by what the reader may see;
 * writeSheet then writes any such table in Polish or English. The headings tie the two halves
 * together: they limit which fields a column may name and also tell writeSheet which numbers are
 * money.
 */
import type { RawDataKind, ReportTable } from '../../../src/panel/insight/reports/api';
import type { AnalyticsReport, BreakdownRow } from '../../../src/panel/insight/reports/report';
import { csvText, quoted } from '../../csv';
import { countedInvoices, type Scope } from './scope';

type Value = string | number | null | undefined;
/**
 * The value false arises where a table is written as "access and rows" and the access is missing.
 */
type Rows = readonly object[] | null | undefined | false;

/** The heading of every field that a file may hold: Polish, English. Those "(zł)" are stored in grosze. */
const headings = {
  name: ['Nazwa', 'Name'],
  participant: ['Uczestnik', 'Participant'],
  description: ['Opis', 'Description'],
  birth_date: ['Data urodzenia', 'Date of birth'],
  email: ['E-mail', 'Email'],
  role: ['Stanowisko', 'Job title'],
  category: ['Kategoria', 'Category'],
  branch_name: ['Placówka', 'Branch'],
  month: ['Miesiąc', 'Month'],
  week_start: ['Tydzień od', 'Week of'],
  days_late: ['Dni po terminie', 'Days overdue'],
  due: ['Termin płatności', 'Due date'],
  status: ['Status', 'Status'],
  count: ['Liczba', 'Count'],
  groups: ['Grupy', 'Groups'],
  participants: ['Uczestnicy', 'Participants'],
  enrolled: ['Zapisani', 'Enrolled'],
  capacity: ['Miejsca', 'Spots'],
  occupancy: ['Obłożenie (%)', 'Occupancy (%)'],
  waitlist: ['Oczekujący', 'Waiting'],
  classes: ['Zajęcia', 'Classes'],
  hours: ['Godziny', 'Hours'],
  attendance_rate: ['Frekwencja (%)', 'Attendance (%)'],
  rate: ['Frekwencja (%)', 'Attendance (%)'],
  attended: ['Obecni', 'Present'],
  marked: ['Zapisane obecności', 'Recorded'],
  unmarked: ['Bez obecności', 'Without attendance'],
  price: ['Cena (zł)', 'Price (PLN)'],
  amount: ['Kwota (zł)', 'Amount (PLN)'],
  paid_amount: ['Wpłacono (zł)', 'Paid (PLN)'],
  previous_year: ['Rok wcześniej (zł)', 'A year earlier (PLN)'],
  revenue: ['Przychód (zł)', 'Revenue (PLN)'],
  revenue_prev: ['Poprzedni okres (zł)', 'Previous period (PLN)'],
  cost: ['Koszt (zł)', 'Cost (PLN)'],
} as const;
type Field = keyof typeof headings;

export interface Sheet {
  /**
   * Chooses the columns and sets their order from left to right; other fields of a row are not
   * written.
   */
  fields: Field[];
  /** None for those who may not see them. */
  rows: Rows;
}

export function reportSheets(report: AnalyticsReport): Record<ReportTable, Sheet> {
  const { access, receivables_aging: aging } = report;
  // Columns for money are left out altogether when the reader lacks the access, so the file does
  // not hold an empty column that hints at them.
  const revenue: Field[] = access.revenue ? ['revenue', 'revenue_prev'] : [];
  const cost: Field[] = access.costs ? ['cost'] : [];
  const running: Field[] = ['occupancy', 'classes', 'attendance_rate', ...revenue];
  // Branches, programs and categories are counted alike, so they share one set of columns.
  const ofGroups = (rows: BreakdownRow[] | null | undefined): Sheet => ({
    fields: ['name', 'groups', 'participants', ...running],
    rows,
  });
  // The rows are passed on as the report holds them, except for the ageing of debts. There five
  // separate figures become five rows, from not yet due to more than 90 days late. Their labels
  // are texts, so writeSheet quotes them and does not treat them as numbers. A report without the
  // ageing gives a table without rows.
  return {
    groups: { fields: ['name', 'branch_name', 'enrolled', 'capacity', 'waitlist', ...running], rows: report.by_group },
    branches: ofGroups(report.by_branch),
    programs: ofGroups(report.by_program),
    categories: ofGroups(report.by_category),
    instructors: {
      fields: ['name', 'groups', 'classes', 'hours', 'attendance_rate', 'unmarked', ...revenue, ...cost],
      rows: report.by_instructor,
    },
    rooms: { fields: ['name', 'branch_name', 'classes', 'hours', ...cost], rows: report.by_room },
    months: { fields: ['month', 'amount', 'previous_year'], rows: report.revenue_by_month },
    weeks: {
      fields: ['week_start', 'rate', 'attended', 'marked', 'classes', 'unmarked'],
      rows: report.attendance_by_week,
    },
    aging: {
      fields: ['days_late', 'count', 'amount'],
      rows: aging && [
        { days_late: '0', ...aging.not_due },
        { days_late: '1–30', ...aging.d1_30 },
        { days_late: '31–60', ...aging.d31_60 },
        { days_late: '61–90', ...aging.d61_90 },
        { days_late: '> 90', ...aging.d90_plus },
      ],
    },
  };
}

export function rawSheets(scope: Scope): Record<RawDataKind, Sheet> {
  const { world, access, isNarrowed, groups, enrollments } = scope;
  const { participants, staff } = world.data;
  // Invoices hold only the id of a participant; the name for the file is looked up here. An id
  // with no match leaves the cell empty.
  const names = new Map(participants.map(({ id, name }) => [id, name]));
  // Used when the scope is narrowed: a participant is then listed only with an enrolment within
  // it.
  const enrolled = new Set(enrollments.map(({ participant_id }) => participant_id));
  // A missing access turns the rows into a falsy value while the columns stay. In a narrowed scope
  // the staff table keeps only those who lead one of its groups.
  return {
    participants: {
      fields: ['name', 'birth_date'],
      rows: access.participants && participants.filter(({ id }) => !isNarrowed || enrolled.has(id)),
    },
    invoices: {
      fields: ['name', 'participant', 'description', 'amount', 'paid_amount', 'due', 'status'],
      rows:
        access.receivables &&
        countedInvoices(scope).map((invoice) => ({ ...invoice, participant: names.get(invoice.participant_id) })),
    },
    groups: { fields: ['name', 'category', 'capacity', 'price'], rows: access.schedule && groups },
    staff: {
      fields: ['name', 'role', 'email'],
      rows: staff.filter(({ user_id }) => !isNarrowed || groups.some(({ instructor_id }) => instructor_id === user_id)),
    },
  };
}

/** As a spreadsheet of that language opens it: in Polish with semicolons and decimal commas. */
export function writeSheet(fields: readonly Field[], rows: readonly object[], inEnglish: boolean): string {
  const cell = (field: Field, value: Value) => {
    // Texts are quoted, and a null or missing value becomes an empty quoted cell. A zero is a
    // number and goes on to be written as one.
    if (typeof value !== 'number') return quoted(value ?? '');
    // The Polish heading decides even for an English file, so changing its "(zł)" ending would
    // change the figures. An amount of 12345 is written as 123.45 and always has two decimals.
    // Other numbers are rounded to at most two: 12.3456 gives 12.35, and 12 stays 12.
    const number = headings[field][0].endsWith('(zł)') ? (value / 100).toFixed(2) : String(+value.toFixed(2));
    // A number has at most one decimal point here and no thousands separator, so one replacement
    // is enough: 123.45 becomes 123,45.
    return inEnglish ? number : number.replace('.', ',');
  };
  // The headings make the first line. Every row is read in the order of the same fields, so each
  // cell stands under its heading.
  const lines = [
    fields.map((field) => quoted(headings[field][inEnglish ? 1 : 0])),
    ...rows.map((row) => fields.map((field) => cell(field, (row as Record<Field, Value>)[field]))),
  ];
  return csvText(lines, inEnglish);
}

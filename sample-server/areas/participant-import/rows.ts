/*
 * Turns semicolon-separated text into people ready for import and a list of faulty rows. The text
 * is split into cells, the first row gives the column names, and each later row becomes a person
 * that faultOf accepts or rejects with a message. The preview and the commit both go through
 * examine, so they judge the same text by the same rules.
 */
import { createHash } from 'node:crypto';
import { warsawDay } from '../../clock';
import { refuseValue } from '../../http';
import { isDay } from '../../records';

const columns = ['name', 'birth_date', 'email', 'phone', 'notes'] as const;
type Person = Record<(typeof columns)[number], string>;

const mostRows = 1000;

/** A value in quotes may hold semicolons, line breaks and doubled quotes. */
const cellPattern = /(?:"((?:[^"]|"")*)"|([^;\r\n]*))(;|\r\n?|\n|$)/g;

function splitRows(csv: string): string[][] {
  const rows: string[][] = [];
  let cells: string[] = [];
  // At the end of the text the pattern still matches an empty cell, which adds a last row with
  // nothing in it; examine drops it with the other blank rows. An unclosed quote falls to the
  // plain branch and stays in the value.
  for (const [, quoted, plain = '', end] of csv.matchAll(cellPattern)) {
    cells.push((quoted?.replaceAll('""', '"') ?? plain).trim());
    if (end === ';') continue;
    rows.push(cells);
    cells = [];
  }
  return rows;
}

/**
 * Gives the first fault only, so a row appears at most once among the errors. Phone and notes are
 * not checked.
 */
function faultOf({ name, birth_date, email }: Person): string | undefined {
  if (!name) return 'Brakuje imienia i nazwiska.';
  if (name.length > 250) return 'Imię i nazwisko jest za długie.';
  if (!isDay(birth_date)) return 'Podaj datę urodzenia w formacie RRRR-MM-DD.';
  // Both are year-month-day strings once isDay has passed, so comparing text compares dates; today
  // is still allowed.
  if (birth_date > warsawDay()) return 'Data urodzenia leży w przyszłości.';
  if (email && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return 'Adres e-mail jest niepoprawny.';
  return undefined;
}

/** Rows are numbered as a spreadsheet shows them: the line of column names is the first. */
export function examine(sent: unknown) {
  // Anything but a string becomes empty text and is then refused for its missing columns.
  const csv = typeof sent === 'string' ? sent : '';
  const [head = [], ...lines] = splitRows(csv);
  const names = head.map((name) => name.toLowerCase());
  if (!names.includes('name') || !names.includes('birth_date')) {
    refuseValue('csv', 'Pierwszy wiersz musi zawierać kolumny name i birth_date, rozdzielone średnikiem.');
  }
  // Rows are numbered before the blank ones are dropped, so the third row after the names is row 4
  // even if the one before it is blank.
  const rows = lines.map((cells, place) => ({ cells, row: place + 2 })).filter(({ cells }) => cells.some(Boolean));
  if (rows.length === 0) refuseValue('csv', 'Plik nie zawiera żadnego uczestnika.');
  if (rows.length > mostRows) refuseValue('csv', 'Plik ma ponad 1000 wierszy. Podziel go na mniejsze.');

  const valid: Person[] = [];
  const errors: { row: number; message: string }[] = [];
  for (const { cells, row } of rows) {
    // Columns may stand in any order and unknown ones are ignored. A column that is absent, or a
    // row that is too short, gives an empty string.
    const person = Object.fromEntries(columns.map((name) => [name, cells[names.indexOf(name)] ?? ''])) as Person;
    const message = faultOf(person);
    if (message) errors.push({ row, message });
    else valid.push(person);
  }
  return { count: rows.length, valid, errors, hash: createHash('sha256').update(csv).digest('hex') };
}

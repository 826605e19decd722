/*
 * Checks the date rules of the copy form, from the offered periods to the refusals, and the
 * summary of skip reasons.
 */
import { expect, test } from 'vitest';
import type { CopySkipReason } from '../../../core/records';
import { reasonsSummary } from './CopyPlan';
import { type CopyForm, copyFormError, copyWeeks, defaultCopyWindows, firstCopiedDay } from './copy-form';

/**
 * Valid as it stands; each refusal case below changes one field of it.
 */
const form: CopyForm = {
  sourceFrom: '2026-09-01',
  sourceTo: '2027-01-31',
  targetFrom: '2027-02-01',
  targetTo: '',
  groupIds: [],
  skipClosures: true,
};

// January still belongs to the semester begun the September before. In the last row 212 days lie
// between the starts; 212 / 7 rounds to 30 weeks, or 210 days, which leads to 2027-08-30.
test.each([
  ['2026-10-15', '2026-09-01', '2027-01-31', '2027-02-01', 22, '2027-02-02'],
  ['2027-01-10', '2026-09-01', '2027-01-31', '2027-02-01', 22, '2027-02-02'],
  ['2027-07-01', '2027-02-01', '2027-06-30', '2027-09-01', 30, '2027-08-30'],
])('opened on %s it offers the semester from %s', (today, sourceFrom, sourceTo, targetFrom, weeks, firstDay) => {
  const windows = defaultCopyWindows(today);
  expect(windows).toEqual({ sourceFrom, sourceTo, targetFrom });
  expect(copyWeeks({ ...form, ...windows })).toBe(weeks);
  expect(firstCopiedDay({ ...form, ...windows })).toBe(firstDay);
});

// The cases stand on both sides of each limit. 2027-03-20 is 200 days after the start and passes;
// a day more does not. 2026-09-04 is 3 days on and rounds to 0 weeks. 2028-08-29 is exactly 104
// weeks on, 2028-09-05 is 105. The new end is measured against the first copied day, 2027-02-02,
// not the entered start.
test.each<[string, Partial<CopyForm>]>([
  ['', {}],
  ['Uzupełnij daty.', { sourceTo: '' }],
  ['Koniec semestru źródłowego nie może być przed jego początkiem.', { sourceTo: '2026-08-31' }],
  ['', { sourceTo: '2027-03-20' }],
  ['Semestr źródłowy może mieć najwyżej 200 dni.', { sourceTo: '2027-03-21' }],
  ['Nowy semestr musi zaczynać się co najmniej tydzień po początku kopiowanego.', { targetFrom: '2026-09-04' }],
  ['', { targetFrom: '2028-08-29' }],
  ['Nowy semestr może zaczynać się najwyżej dwa lata później.', { targetFrom: '2028-09-05' }],
  ['', { targetTo: '2027-02-02' }],
  ['Koniec nowego semestru nie może być przed jego początkiem.', { targetTo: '2027-02-01' }],
])('says "%s"', (message, change) => {
  expect(copyFormError({ ...form, ...change })).toBe(message);
});

test('the reasons for skipping are counted, the most frequent first', () => {
  // 'moon' has no label and falls under the general one. Closure and conflict both come twice;
  // closure was met first and stays ahead.
  const reasons = ['past', 'closure', 'conflict', 'closure', 'moon', 'conflict'] as CopySkipReason[];
  const skipped = reasons.map((reason) => ({ source_id: '', name: '', start: '', reason }));
  expect(reasonsSummary(skipped)).toBe(
    'Dzień wolny: 2 · Sala lub prowadzący zajęci: 2 · Termin w przeszłości: 1 · Inny powód: 1',
  );
});

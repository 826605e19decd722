/*
 * Checks the deadline, overdue and search rules of work items around a Warsaw midnight, where the
 * UTC day and the local day differ.
 */
import { expect, test, vi } from 'vitest';
import type { WorkItem, WorkItemKind } from '../../core/records';
import { deadlineText, filterWorkItems, isWorkItemOverdue, noFilter } from './work-item';

/** Already the 11th of March in Warsaw. */
const now = Date.parse('2026-03-10T23:30:00Z');
/**
 * Warsaw is one hour ahead of UTC on this date, so this is 00:00 on the 11th there, half an hour
 * before now.
 */
const past = '2026-03-10T23:00:00Z';
const item = (values: Partial<WorkItem>): WorkItem => ({ id: 'a', version: 1, name: 'Sprawa', ...values });

// A task due on the 11th is not late yet, because it has that whole day; contacts and support
// items are late as soon as their instant has passed.
test.each<[WorkItemKind, Partial<WorkItem>, boolean]>([
  ['tasks', { status: 'progress', due: '2026-03-10' }, true],
  ['tasks', { status: 'done', due: '2026-03-10' }, false],
  ['tasks', { status: 'todo', due: '2026-03-11' }, false],
  ['tasks', { status: 'todo', due: '' }, false],
  ['leads', { status: 'offer', follow_up: past }, true],
  ['leads', { status: 'won', follow_up: past }, false],
  ['leads', { status: 'new', follow_up: null }, false],
  ['support', { status: 'open', first_response_due_at: past }, true],
  ['support', { status: 'open', first_response_due_at: past, first_response_at: past }, false],
])('%s %o is overdue: %s', (kind, values, overdue) => {
  expect(isWorkItemOverdue(kind, item(values), now)).toBe(overdue);
});

test('a deadline is a day, or a day and a time in Warsaw', () => {
  vi.setSystemTime(now);
  expect(['2026-03-10', past, ''].map(deadlineText)).toEqual(['10 marca', '11 marca · 00:00', 'Bez terminu']);
});

test('the search lowers the case and keeps diacritics', () => {
  const items = [item({ name: 'ŁÓDŹ', email: 'BIURO@przyklad.test', message: null })];
  // The first search finds words from two different fields, and the last makes sure that the
  // missing message is not searched as the word null.
  const finds = (search: string) =>
    filterWorkItems(items, { ...noFilter, search }, { kind: 'leads', userId: 'me', now }).length > 0;
  expect(['łódź biuro', 'lodz', 'null'].map(finds)).toEqual([true, false, false]);
});

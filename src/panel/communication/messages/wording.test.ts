/*
 * Tests the Polish texts for dates, previews, receipts and file sizes, and the search in the
 * thread list, mostly with tables of inputs and expected words.
 */
import { expect, test } from 'vitest';
import { filterThreads } from './list/filter';
import type { LastMessage, MessageThread } from './message';
import { dayLabel, fileSizeText, listTimeLabel, previewText, receiptState } from './wording';

// Today is 10 March here. Warsaw is an hour ahead of UTC in winter, so 23:10Z on the 9th is
// already today and 22:50Z is yesterday.
test.each([
  ['2026-03-09T23:10:00Z', '00:10', 'Dzisiaj'],
  ['2026-03-09T22:50:00Z', '9 mar', 'Wczoraj'],
  ['2025-12-30T10:00:00Z', '30 gru 2025', 'wtorek, 30 grudnia'],
])('%s is told by the Warsaw day', (instant, inList, inThread) => {
  expect([listTimeLabel(instant, '2026-03-10'), dayLabel(instant, '2026-03-10')]).toEqual([inList, inThread]);
});

// Text wins over attachments, own messages begin with "Ty" even in a direct thread, and another
// sender is named in groups alone.
test.each<[string, LastMessage | null, string]>([
  ['direct', { sender_id: 'me', body_preview: 'Tak', attachments: 1 }, 'Ty: Tak'],
  ['group', { sender: 'Iga', attachments: 3, attachment: { kind: 'image' } }, 'Iga: Zdjęcia: 3'],
  ['direct', { sender: 'Iga', attachments: 1, attachment: { kind: 'document', name: 'a.pdf' } }, 'Załącznik: a.pdf'],
  ['direct', { attachments: 1, attachment: { kind: 'removed' } }, 'Załącznik został usunięty'],
  ['group', null, ''],
])('the preview of a %s thread with %j', (kind, last, text) => {
  expect(previewText({ id: 't', kind, last }, 'me')).toBe(text);
});

// The last row has neither kind nor total: outside a group one reading completes the receipt.
test.each([
  [{ kind: 'group', read: 0, total: 5 }, 'Wysłane', false],
  [{ kind: 'group', read: 3, total: 5 }, 'Przeczytało 3 z 5', false],
  [{ kind: 'group', read: 5, total: 5 }, 'Przeczytało 5 z 5', true],
  [{ read: 1 }, 'Przeczytane', true],
])('the receipt %j', (receipt, text, isComplete) => {
  expect(receiptState(receipt)).toMatchObject({ text, isComplete });
});

test('sizes are never zero, and have a decimal from a megabyte on', () => {
  expect([500, 2.5 * 1024 * 1024].map(fileSizeText)).toEqual(['1 KB', '2,5 MB']);
});

test('the search folds diacritics, and "only mine" leaves out what is only overseen', () => {
  const threads: MessageThread[] = [
    { id: 'pool', kind: 'group', group_name: 'Pływanie', involved: false },
    { id: 'file', last: { attachment: { name: 'pływanie.pdf' } } },
    { id: 'other', participants: null },
  ];
  const found = (search: string, onlyMine: boolean) => filterThreads(threads, search, onlyMine).map(({ id }) => id);
  // Matches a group's name in one thread and the name of an attached file in another; the spaces
  // around the search do not count.
  expect(found(' plywanie ', false)).toEqual(['pool', 'file']);
  // Threads that do not say whether the user is involved stay in; an explicit false leaves one
  // out.
  expect(found('', true)).toEqual(['file', 'other']);
});

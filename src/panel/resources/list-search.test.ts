/*
 * Runs small fixtures through searchableRows, which prepares each row's texts once, and then
 * findRows, which filters by status and ranks what the query matches. Results are compared as
 * lists of ids, so their order counts as well as their membership. Groups are searched together
 * with their categories, invoices together with their participants.
 */
import { expect, test } from 'vitest';
import type { Category, Group, Invoice, Participant } from '../../core/records';
import { findRows, searchableRows } from './list-search';

const category = (values: Partial<Category> & { id: string; name: string; slug: string }): Category => ({
  version: 1,
  effective_enabled: true,
  ...values,
});
/**
 * Group 1 names only the child category, and "Ruch" is an alias of the parent alone, so the "ruch"
 * case passes only if the search text follows parent_id upwards.
 */
const categories = [
  category({ id: 's', name: 'Sport', slug: 'sport', aliases: ['Ruch'] }),
  category({ id: 'p', name: 'Piłka nożna', slug: 'pilka-nozna', parent_id: 's', aliases: ['Football'] }),
];
const groups = [
  { id: '1', name: 'Orliki Łódź', category: 'piłka nożna', description: 'Gramy w sobotę', aliases: ['Juniorzy'] },
  { id: '2', name: 'Balet', category: 'Taniec' },
] as unknown as Group[];

test.each([
  ['lodz', ['1']],
  ['PILKA', ['1']],
  ['football', ['1']],
  ['ruch', ['1']],
  ['juniorzy', ['1']],
  ['taniec', ['2']],
  ['balet ', ['2']],
  ['sobote  ', ['1']],
  ['łódź orliki', ['1']],
  ['', ['1', '2']],
])('the search "%s" finds the groups %j', (query, ids) => {
  const rows = searchableRows('groups', groups, { categories });
  expect(findRows(rows, query, 'all').map(({ id }) => id)).toEqual(ids);
});

test('charges are found by number and by participant, within the chosen status', () => {
  // Invoice 3 has no participant_id, so only its own texts can find it. Participant p has one paid
  // and one unpaid charge, which shows the status filter at work.
  const invoices = [
    { id: '1', name: 'FV 1', status: 'paid', participant_id: 'p' },
    { id: '2', name: 'FV 2', status: 'unpaid', participant_id: 'p' },
    { id: '3', name: 'Korekta', status: 'paid' },
    { id: '4', name: 'FV 4', status: 'paid', participant_id: 'q' },
    { id: '5', name: 'FV 5', status: 'unpaid', participant_id: 'r' },
    { id: '6', name: 'FV 6', status: 'paid', participant_id: 'r' },
  ] as unknown as Invoice[];
  const participants = [
    { id: 'p', name: 'Łucja Nowak' },
    { id: 'q', name: 'Antonina Lis' },
    { id: 'r', name: 'Antoni Lis' },
  ] as Participant[];
  const rows = searchableRows('invoices', invoices, { participants });
  const found = (query: string, status: string) => findRows(rows, query, status).map(({ id }) => id);
  expect([found('fv', 'unpaid'), found('lucja', 'all'), found('lucja', 'paid')]).toEqual([
    ['2', '5'],
    ['1', '2'],
    ['1'],
  ]);
  // The boy's charges before those of the girl whose name begins like his.
  expect([found('Antoni Lis', 'all'), found('Antoni Lis', 'paid')]).toEqual([
    ['5', '6', '4'],
    ['6', '4'],
  ]);
});

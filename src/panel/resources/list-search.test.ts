import { expect, test } from 'vitest';
import type { Category, Group, Invoice, Participant } from '../../core/records';
import { findRows, searchableRows } from './list-search';

const category = (values: Partial<Category> & { id: string; name: string; slug: string }): Category => ({
  version: 1,
  effective_enabled: true,
  ...values,
});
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
  const invoices = [
    { id: '1', name: 'FV 1', status: 'paid', participant_id: 'p' },
    { id: '2', name: 'FV 2', status: 'unpaid', participant_id: 'p' },
    { id: '3', name: 'Korekta', status: 'paid' },
  ] as unknown as Invoice[];
  const participants = [{ id: 'p', name: 'Łucja Nowak' }] as Participant[];
  const rows = searchableRows('invoices', invoices, { participants });
  const found = (query: string, status: string) => findRows(rows, query, status).map(({ id }) => id);
  expect([found('fv', 'paid'), found('lucja', 'all'), found('lucja', 'paid')]).toEqual([['1'], ['1', '2'], ['1']]);
});

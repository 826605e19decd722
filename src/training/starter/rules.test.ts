/*
 * Three packs and a handful of items run through the starter rules: a table of filter and search
 * pairs, then the opening filter, the import plan and the grouping of message templates. The
 * expectations compare ids in order, so a changed order fails just as a wrong choice does.
 */
import { expect, test } from 'vitest';
import type { StarterItem, StarterPack } from './api';
import { byCategory, findPacks, firstFilter, type PackFilter, plannedItems } from './rules';

const sizes = { total: 3, imported: 1, available: 2 };
const item = (id: string, status = 'available') => ({ id, kind: 'program', status });
/**
 * The pack 'bare' has null for its texts, roots and items, so the rules are also tried on missing
 * values.
 */
const packs: StarterPack[] = [
  {
    ...sizes,
    id: 'swim',
    title: 'Pływanie',
    group: 'discipline',
    roots: ['basen'],
    items: [item('a'), item('b'), item('c', 'imported'), item('d', 'exists')],
  },
  { ...sizes, id: 'trip', title: 'Wyjazd: Łódź', group: 'organization', recommended: true, items: [item('e')] },
  { ...sizes, id: 'bare', title: 'Inne', group: 'unknown', description: null, roots: null, items: null },
];

test.each<[PackFilter, string, string[]]>([
  ['all', '  ', ['swim', 'trip', 'bare']],
  ['recommended', '', ['trip']],
  ['discipline', '', ['swim']],
  ['all', ' lodz ', ['trip']],
  ['all', 'PŁYWANIE', ['swim']],
  ['all', 'basen', ['swim']],
  ['organization', 'basen', []],
  ['all', 'null', []],
])('the filter %s with "%s" finds %j', (filter, search, ids) => {
  expect(findPacks(packs, filter, search).map(({ id }) => id)).toEqual(ids);
});

test('the library opens on its recommendations only when a discipline is among them', () => {
  expect(firstFilter(packs)).toBe('all');
  expect(firstFilter(packs.map((pack) => ({ ...pack, recommended: true })))).toBe('recommended');
});

test('a plan holds what is available of its packs, or of its chosen items', () => {
  const planned = (packIds: string[], itemIds?: string[]) =>
    plannedItems(packs, { packIds, itemIds }).map(({ id }) => id);
  // From 'swim', c and d drop out because their status is not 'available'; 'bare' adds nothing
  // with its null items.
  expect(planned(['swim', 'trip', 'bare'])).toEqual(['a', 'b', 'e']);
  // Of the chosen items, c fails on its status and e because its pack 'trip' is not in the plan.
  expect(planned(['swim'], ['b', 'c', 'e'])).toEqual(['b']);
});

test('message templates are grouped in the order of first use, those without a category together', () => {
  const templates = ['pay', null, 'plan', 'pay', undefined].map(
    (category, place): StarterItem => ({
      ...item(`${place}`),
      title: '',
      kind: 'message_template',
      preview: { category },
    }),
  );
  // Null and undefined share one key, which comes second because item 1 is the first without a
  // category.
  expect(byCategory(templates).map(([key, items]) => `${key}:${items.map(({ id }) => id)}`)).toEqual([
    'pay:0,3',
    ':1,4',
    'plan:2',
  ]);
});

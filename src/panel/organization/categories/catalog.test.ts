/*
 * Checks the filters, the choice of parents and the parsing of aliases. The first two share one
 * small tree that goes four levels deep, with an inactive second root beside it.
 */
import { expect, test } from 'vitest';
import type { Category } from '../../../core/records';
import { matchingCategories, parseAliases, possibleParents } from './catalog';

/**
 * The last name of the path becomes the id and the one before it the parent_id, so ['Sport',
 * 'Woda'] gives 'Woda' below 'Sport'. Names must therefore be unique in the tree. `values` comes
 * last and overrides the defaults.
 */
function category(path: string[], values: Partial<Category> = {}): Category {
  const name = path.at(-1)!;
  return {
    id: name,
    version: 1,
    name,
    slug: 'adres',
    parent_id: path.at(-2),
    path,
    effective_enabled: true,
    ...values,
  };
}

const all = [
  category(['Sport']),
  category(['Sport', 'Woda']),
  category(['Sport', 'Woda', 'Pływanie'], { aliases: ['Basen'] }),
  category(['Sport', 'Woda', 'Pływanie', 'Kraul']),
  category(['Obozy'], { effective_enabled: false, slug: 'wyjazdy' }),
];
const names = (found: Category[]) => found.map(({ name }) => name);

// Each row is spread over neutral filters, so {} hides just the inactive Obozy. ' PLYW ' finds
// Kraul too, through its path, while the alias 'basen' finds only its own category.
test.each([
  [{}, ['Sport', 'Woda', 'Pływanie', 'Kraul']],
  [{ query: ' PLYW ' }, ['Pływanie', 'Kraul']],
  [{ query: 'basen' }, ['Pływanie']],
  [{ query: 'wyjazdy' }, []],
  [{ query: 'wyjazdy', withInactive: true }, ['Obozy']],
  [{ root: 'Sport', withInactive: true }, ['Sport', 'Woda', 'Pływanie', 'Kraul']],
])('the filters %j leave %j', (filters, found) => {
  expect(names(matchingCategories(all, { query: '', root: '', withInactive: false, ...filters }))).toEqual(found);
});

test('a parent is neither the category, nor below it, nor on the deepest level', () => {
  // Inactive Obozy stays in the result, as activity plays no part in the choice of a parent.
  expect(names(possibleParents(all, 'Woda'))).toEqual(['Sport', 'Obozy']);
  expect(names(possibleParents(all, undefined))).toEqual(['Sport', 'Woda', 'Pływanie', 'Obozy']);
});

test.each(['english; angielski', 'english\r\n\r\n angielski \n;'])('%j holds two aliases', (typed) => {
  expect(parseAliases(typed)).toEqual(['english', 'angielski']);
});

/*
 * Checks how offers are matched to a small catalogue in which swimming lies under sport, along
 * with the search text, slugs and colours built from it. Matching climbs from an offer's category
 * to the root, so a filter on a parent takes in its children but not the reverse.
 */
import { expect, test } from 'vitest';
import {
  type Category,
  categoryChain,
  categoryColor,
  categorySlug,
  offerMatchesCategory,
  offerSearchText,
} from './category';

const category = (id: string, name: string, values: Partial<Category> = {}): Category => ({
  id,
  version: 1,
  name,
  slug: `${id}-slug`,
  effective_enabled: true,
  ...values,
});
const sport = category('sport', 'Sport', { aliases: ['wuef'] });
const swimming = category('swim', 'Pływanie', { parent_id: 'sport' });
const catalogue = [sport, swimming];

test.each([
  [{ category_id: 'swim' }, 'sport', true],
  [{ category_id: 'swim' }, 'sport-slug', true],
  [{ category: ' plywanie' }, 'SPORT', true],
  [{ category: 'Sport' }, 'Pływanie', false],
  [{ category: 'Żagle', category_id: 'gone' }, 'zagle', true],
  [{ category: 'Żagle', category_id: 'gone' }, 'Sport', false],
  [{}, '', true],
])('%o in the category "%s": %s', (offer, filter, matches) => {
  expect(offerMatchesCategory(catalogue, offer, filter)).toBe(matches);
});

test('an offer is found by the words of every category above it', () => {
  expect(offerSearchText(catalogue, { name: 'Żabki', category: 'plywanie' })).toBe(
    'Żabki Sport sport-slug wuef Pływanie swim-slug',
  );
});

test('a circle of parents ends the chain', () => {
  // The chain stops at an object it already holds, compared by identity, so the starting category
  // must be the very one in the list.
  const circle = [{ ...sport, parent_id: 'swim' }, swimming];
  expect(categoryChain(circle, swimming).map(({ id }) => id)).toEqual(['sport', 'swim']);
});

test.each([
  [' Język angielski (A1)! ', 'jezyk-angielski-a1'],
  ['?!', ''],
  ['ł'.repeat(90), 'l'.repeat(80)],
])('the slug of "%s"', (name, slug) => expect(categorySlug(name)).toBe(slug));

test('only a plain colour reaches a style', () => {
  const colors = ['#7164D8', 'url(//obcy.test/a.png)', '#fff;background:red', '', undefined];
  expect(colors.map((color) => categoryColor({ color }))).toEqual(['#7164D8', ...Array(4).fill(undefined)]);
});

import { searchFold } from '../search';
import type { ServerRecord } from './record';

/** A node of the organization's catalogue of activities. */
export interface Category extends ServerRecord {
  name: string;
  slug: string;
  parent_id?: string | null;
  /** The names from the root of the catalogue down to this one. */
  path?: string[];
  icon?: string;
  /** "#" and six hexadecimal digits. */
  color?: string;
  description?: string;
  /** The key of a stock photograph. */
  image?: string;
  order?: number;
  /** How many offers point to it directly. */
  used?: number;
  enabled?: boolean;
  /** False when the category or one above it is switched off. */
  effective_enabled: boolean;
}

interface Categorized {
  category?: string;
  category_id?: string | null;
}

/** The colour for a style, which takes nothing else from outside. */
export function categoryColor({ color }: Pick<Category, 'color'>): string | undefined {
  return typeof color === 'string' && /^#[0-9a-f]{6}$/i.test(color) ? color : undefined;
}

/** The form in which names of categories are compared. */
export const foldCategoryName = (name: unknown): string => searchFold(name).trim();

/** The category of a group or program: by id, else by its folded name. */
export function categoryOfOffer(categories: readonly Category[], row: Categorized): Category | undefined {
  const byId = categories.find((category) => row.category_id && category.id === row.category_id);
  if (byId) return byId;
  const name = foldCategoryName(row.category);
  return name ? categories.find((category) => foldCategoryName(category.name) === name) : undefined;
}

/** The category with those above it, from the root down. */
export function categoryChain(categories: readonly Category[], category: Category | undefined): Category[] {
  const chain: Category[] = [];
  let next = category;
  // A circle in the tree would have no root.
  while (next && !chain.includes(next)) {
    chain.unshift(next);
    const parent = next.parent_id;
    next = parent ? categories.find(({ id }) => id === parent) : undefined;
  }
  return chain;
}

/** Everything under which a group can be found: its own words and those of every category above it. */
export function offerSearchText(
  categories: readonly Category[],
  group: Categorized & { name?: string; description?: string; aliases?: string[] },
): string {
  const chain = categoryChain(categories, categoryOfOffer(categories, group));
  return [
    group.name,
    group.description,
    ...(group.aliases ?? []),
    ...chain.flatMap(({ name, slug, aliases }) => [name, slug, ...(aliases ?? [])]),
  ]
    .filter(Boolean)
    .join(' ');
}

/** Whether an offer lies in a category or below it. The filter is an id, a slug or a name; "" lets all pass. */
export function offerMatchesCategory(categories: readonly Category[], offer: Categorized, filter: string): boolean {
  if (!filter) return true;
  const wanted = foldCategoryName(filter);
  return (
    foldCategoryName(offer.category) === wanted ||
    categoryChain(categories, categoryOfOffer(categories, offer)).some(
      ({ id, slug, name }) => id === filter || slug === filter || foldCategoryName(name) === wanted,
    )
  );
}

/** The address name proposed for a category: "Język angielski" gives "jezyk-angielski". */
export function categorySlug(name: string): string {
  return foldCategoryName(name)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 80);
}

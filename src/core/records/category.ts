import { searchFold } from '../search';
import type { ServerRecord } from './record';

/** A node of the organization's catalogue of activities. */
export interface Category extends ServerRecord {
  name: string;
  slug: string;
  aliases?: string[];
  parent_id?: string | null;
  /** The names from the root of the catalogue down to this one. */
  path?: string[];
  icon?: string;
  /** "#" and six hexadecimal digits. */
  color?: string;
  enabled?: boolean;
  /** False when the category or one above it is switched off. */
  effective_enabled: boolean;
}

interface Categorized {
  category?: string;
  category_id?: string | null;
}

/** The category of a group or program: by id, else by its folded name. */
export function categoryOfOffer(categories: readonly Category[], row: Categorized): Category | undefined {
  const name = searchFold(row.category).trim();
  return (
    categories.find((category) => row.category_id && category.id === row.category_id) ??
    (name ? categories.find((category) => searchFold(category.name).trim() === name) : undefined)
  );
}

/** The category with those above it, from the root down. */
function categoryChain(categories: readonly Category[], category: Category | undefined): Category[] {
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
export function groupSearchText(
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

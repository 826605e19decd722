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
export function findCategory(categories: readonly Category[], row: Categorized): Category | undefined {
  const name = searchFold(row.category).trim();
  return (
    categories.find((category) => row.category_id && category.id === row.category_id) ??
    (name ? categories.find((category) => searchFold(category.name).trim() === name) : undefined)
  );
}

/** Everything under which a group can be found: its own words and those of every category above it. */
export function groupSearchText(
  categories: readonly Category[],
  group: Categorized & { name?: string; description?: string; aliases?: string[] },
): string {
  const path: Category[] = [];
  let category = findCategory(categories, group);
  while (category && !path.includes(category)) {
    path.unshift(category);
    const parent = category.parent_id;
    category = parent ? categories.find(({ id }) => id === parent) : undefined;
  }
  return [
    group.name,
    group.description,
    ...(group.aliases ?? []),
    ...path.flatMap((c) => [c.name, c.slug, ...(c.aliases ?? [])]),
  ]
    .filter(Boolean)
    .join(' ');
}

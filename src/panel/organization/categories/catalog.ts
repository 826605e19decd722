/*
 * Searches the catalog, finds possible parents and prepares values for the category form, without
 * requests or state of its own. The chain of parents is looked up in the list passed in, so
 * callers should give the whole catalog, not a part that is already filtered.
 */
import { type Category, categoryChain, foldCategoryName } from '../../../core/records';
import type { CategoryDraft } from './api';

interface CatalogFilters {
  query: string;
  /** The id of a main category, or "". */
  root: string;
  withInactive: boolean;
}

const deepestLevel = 4;

export const pathOf = ({ path, name }: Category) => path ?? [name];

/**
 * Levels count from 1 for a main category: a path of three names may still take a child, one of
 * four may not.
 */
export const canHoldChildren = (category: Category) => pathOf(category).length < deepestLevel;

/** Whether it is that category or lies below it. */
const liesIn = (all: readonly Category[], category: Category, id: string | undefined) =>
  categoryChain(all, category).some((link) => link.id === id);

export function matchingCategories(
  all: readonly Category[],
  { query, root, withInactive }: CatalogFilters,
): Category[] {
  const wanted = foldCategoryName(query);
  // The names on the path are searched as well, so a query for a parent also finds what lies below
  // it. The parent's aliases are not included.
  const words = (category: Category) =>
    [category.name, category.slug, ...(category.aliases ?? []), ...pathOf(category)].join(' ');
  return all.filter(
    (category) =>
      (withInactive || category.effective_enabled) &&
      (!root || liesIn(all, category, root)) &&
      (!wanted || foldCategoryName(words(category)).includes(wanted)),
  );
}

/** Where a category may be put: not into itself, and not below the deepest level. */
export function possibleParents(all: readonly Category[], id: string | undefined): Category[] {
  // An undefined id, as for a category not yet saved, matches no link, so then only the depth
  // decides.
  return all.filter((category) => canHoldChildren(category) && !liesIn(all, category, id));
}

/**
 * 'a; b\n' splits into 'a', ' b' and '' and comes out as ['a', 'b']. Trimming also removes the \r
 * of Windows line ends. Duplicates stay.
 */
export function parseAliases(typed: string): string[] {
  return typed
    .split(/[\n;]/)
    .map((alias) => alias.trim())
    .filter(Boolean);
}

/**
 * Has no id, which makes saveCategory create a category instead of changing one.
 */
export function newCategory(parent_id: string): CategoryDraft {
  return {
    name: '',
    slug: '',
    parent_id,
    description: '',
    color: '#7164D8',
    icon: 'Layers3',
    image: 'education',
    enabled: true,
    order: 0,
    aliases: [],
  };
}

import { type Category, foldCategoryName, offerMatchesCategory } from '../../../core/records';
import { categoryIcon } from '../classes';
import type { Offer } from './offer';

/** The name's own icon, or else the one that the catalogue gives to that name. */
export function offerCategoryIcon(categories: readonly Category[], name: string): string {
  const folded = foldCategoryName(name);
  return categoryIcon(name, categories.find((category) => foldCategoryName(category.name) === folded)?.icon);
}

export const offersInCategory = (offers: readonly Offer[], categories: readonly Category[], name: string): Offer[] =>
  offers.filter(({ group }) => offerMatchesCategory(categories, group, name));

export const offeredCategories = (offers: readonly Offer[]): string[] => [
  ...new Set(offers.flatMap(({ categoryNames }) => categoryNames)),
];

export const mostCategories = 7;

/** The first few, and the selected one wherever it stands. */
export const collapsedCategories = (names: readonly string[], selected: string): string[] =>
  names.filter((name, place) => place < mostCategories || name === selected);

/*
 * Joins the seeding of the category catalogue with its routes.
 */
import type { Area } from '../../area';
import { categoryPaths } from './paths';
import { seedCategories } from './seed';

export const area: Area = { seed: seedCategories, paths: categoryPaths };

/*
 * Joins the help section's seeding and its two groups of paths.
 */
import type { Area } from '../../area';
import { articlePaths } from './article-paths';
import { faqPaths } from './faq-paths';
import { seedHelp } from './seed';

export const area: Area = {
  seed: seedHelp,
  paths(api) {
    articlePaths(api);
    faqPaths(api);
  },
};

/*
 * Joins the AI seed and four sets of paths into one area, handing the same api to each set.
 */
import type { Area } from '../../area';
import { assistantPaths } from './assistant-paths';
import { contentPaths } from './content-paths';
import { proposalPaths } from './proposal-paths';
import { seedAi } from './seed';
import { studioPaths } from './studio-paths';

export const area: Area = {
  seed: seedAi,
  paths(api) {
    for (const add of [studioPaths, proposalPaths, contentPaths, assistantPaths]) add(api);
  },
};

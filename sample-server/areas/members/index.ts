/*
 * Joins the members' sample data and paths into one area.
 */
import type { Area } from '../../area';
import { memberPaths } from './paths';
import { seedMembers } from './seed';

export const area: Area = { seed: seedMembers, paths: memberPaths };

/*
 * Tries filesOfArea on a fixed list of paths, without touching the disk.
 */
import { expect, test } from 'vitest';
import { filesOfArea } from './areas.mjs';

const rules = 'src/panel/schedule/passes/pass.test.ts';
const server = 'sample-server/areas/passes.test.ts';
const story = 'tests/passes/buying.spec.ts';
const planner = ['src/panel/schedule/planner/layout.test.ts', 'tests/planner/week.spec.ts'];
const files = [rules, server, story, ...planner, 'src/core/planner.test.ts', 'tests/bypasses/pass.spec.ts'];

// "schedule" reaches tests/planner through its inner folder planner, but not src/core/planner,
// which is program code. "plan" finds nothing, as only whole names count.
test.each([
  ['passes', [rules, server, story]],
  ['src/panel/schedule/passes/', [rules, server, story]],
  ['schedule', [rules, server, story, ...planner]],
  ['plan', []],
])('the area %s', (area, expected) => {
  expect(filesOfArea(area, files)).toEqual(expected);
});

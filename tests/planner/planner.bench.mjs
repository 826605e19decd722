/*
 * Measures what it costs to open the calendar from the panel until the planner's grid is painted,
 * starting after the dashboard's trends have answered.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

export default [
  {
    name: 'Drawing a full week of the planner',
    role: 'owner',
    aims: { script: 100 },
    prepare: async (page) => {
      await page.goto('/panel');
      await page.waitForResponse('**/dashboard/trends');
    },
    run: (page) =>
      cost(page, async () => {
        await page.locator('nav a[href="/panel/kalendarz"]').first().click();
        await painted(page, '.wp-grid');
      }),
  },
];

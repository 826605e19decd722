/*
 * Exports two benchmark entries for the billing run page, where prepare brings the page to its
 * starting state and run hands the action to cost.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

async function openRun(page) {
  await page.goto('/panel/cennik?zakladka=wystaw');
  await painted(page, '.tf-preview table');
}

/** This month's subscriptions are issued already; the next one's run has everybody. */
async function previewNextMonth(page) {
  // Day 15 keeps the step clear of month ends: 2024-01-31 plus a month would land in March,
  // 2024-01-15 gives 2024-02-15.
  const next = new Date(`${await page.locator('input[type=month]').inputValue()}-15`);
  next.setUTCMonth(next.getUTCMonth() + 1);
  await page.locator('input[type=month]').fill(next.toISOString().slice(0, 7));
  // The old preview's heading matches the selector too, so the new month's name tells them apart.
  await painted(page, '.tf-preview h2', next.toLocaleDateString('pl', { month: 'long', year: 'numeric' }));
}

export default [
  {
    name: "Drawing the preview of a month's run for everybody",
    role: 'owner',
    aims: { script: 100 },
    prepare: openRun,
    run: (page) => cost(page, () => previewNextMonth(page)),
  },
  {
    name: 'Ticking a tariff above that preview',
    role: 'owner',
    aims: { script: 16 },
    prepare: async (page) => {
      await openRun(page);
      await previewNextMonth(page);
      await page.locator('.filter-menu summary').click();
    },
    run: (page) => cost(page, () => page.locator('.filter-menu input').first().click()),
  },
];

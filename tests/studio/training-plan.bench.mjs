/*
 * Measures one press of the plan button up to the drawn stages; `prepare` makes the same press
 * beforehand, so the first fetch of the drills stays out of the figure.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

async function findPlan(page) {
  await page.getByRole('button', { name: 'Ułóż plan z biblioteki' }).click();
  await painted(page, '.tp-stages');
}

export default [
  {
    name: 'Finding and drawing a training plan, its drills already fetched',
    role: 'instructor',
    aims: { script: 16 },
    async prepare(page) {
      await page.goto('/panel/cwiczenia?widok=trening');
      await findPlan(page);
      // Filled in after the first plan, so the measured press is the first to follow this entry.
      await page.getByLabel('Czas zajęć (min)').fill('90');
      // The same press once more at once would do nothing.
      await page.waitForTimeout(600);
    },
    run: (page) => cost(page, () => findPlan(page)),
  },
];

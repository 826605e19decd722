/*
 * Measures what it costs to sort the reports breakdown by keyboard; prepare focuses the button, so
 * run just presses Enter.
 */
import { cost } from '../../scripts/bench/measures.mjs';

export default [
  {
    name: 'Sorting the breakdown of the reports',
    role: 'owner',
    aims: { script: 16 },
    prepare: async (page) => {
      await page.goto('/panel/raporty');
      await page.getByRole('button', { name: 'Zmiana', exact: true }).focus();
    },
    run: (page) => cost(page, () => page.keyboard.press('Enter')),
  },
];

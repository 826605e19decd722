/*
 * Measures a single press and release on an attendance status in a phone-sized window.
 */
import { cost } from '../../scripts/bench/measures.mjs';

export default [
  {
    name: 'Marking one attendance',
    role: 'owner',
    aims: { script: 16 },
    viewport: { width: 390, height: 844 },
    // Leaves the mouse over the first status, so finding and reaching it is not measured.
    prepare: async (page) => {
      await page.goto('/panel/obecnosci');
      await page
        .getByRole('button', { name: /^Status: / })
        .first()
        .hover();
    },
    run: (page) =>
      cost(page, async () => {
        await page.mouse.down();
        await page.mouse.up();
      }),
  },
];

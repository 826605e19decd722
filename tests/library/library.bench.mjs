/*
 * Measures what the browser spends on two moments of the exercise library: drawing the cards
 * behind the football tile, and one letter typed into the search above them.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

const football = (page) => page.locator('.ex-tile', { hasText: 'Piłka nożna' });

async function findFootball(page) {
  await page.goto('/panel/cwiczenia');
  await football(page).hover();
}

async function openFootball(page) {
  // The pointer already rests on the tile after findFootball, so a bare press and release clicks
  // it and no pointer movement is counted in the cost.
  await page.mouse.down();
  await page.mouse.up();
  await painted(page, '.ex-card .drill-diagram');
}

export default [
  {
    name: 'A page of 24 exercises with their diagrams',
    role: 'instructor',
    aims: { script: 100 },
    prepare: findFootball,
    run: (page) => cost(page, () => openFootball(page)),
  },
  {
    name: 'A letter of a search, above those 24',
    role: 'instructor',
    aims: { script: 16 },
    prepare: async (page) => {
      await findFootball(page);
      await openFootball(page);
      await page.locator('.ex-toolbar input').click();
    },
    run: (page) => cost(page, () => page.keyboard.press('p')),
  },
];

/*
 * Measures what the browser spends on opening a conversation of 500 messages and on typing a reply
 * while all of them are drawn.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

const longThread = (page) => page.locator('.msg-row', { hasText: 'Dziennik treningów' });

async function findLongThread(page) {
  await page.goto('/panel/wiadomosci');
  await longThread(page).hover();
}

async function openLongThread(page) {
  await page.mouse.down();
  await page.mouse.up();
  await painted(page, '.msg-bubble');
}

export default [
  {
    name: 'Opening a conversation of 500 messages',
    role: 'parent',
    aims: { script: 100 },
    prepare: findLongThread,
    run: (page) => cost(page, () => openLongThread(page)),
  },
  {
    name: 'The slowest letter of a reply, with all 500 messages drawn',
    role: 'parent',
    aims: { script: 16 },
    prepare: async (page) => {
      await findLongThread(page);
      await openLongThread(page);
      // The condition is checked again and again, and each check scrolls to the top, where older
      // messages are loaded, until at least 500 stand in the log.
      await page.waitForFunction(() => {
        const log = document.querySelector('.msg-log');
        log.scrollTop = 0;
        return log.children.length >= 500;
      });
      await page.locator('.msg-write textarea').click();
    },
    run: async (page) => {
      const costs = [];
      // Every letter is measured by itself and the one with the highest thread cost is reported,
      // so a single slow key is not hidden in an average.
      for (const letter of 'dobrze') costs.push(await cost(page, () => page.keyboard.press(letter)));
      return costs.sort((a, b) => b.thread - a.thread)[0];
    },
  },
];

/*
 * Exports two browser scenarios for list pages, each with a prepare step that reaches the starting
 * state and a run step that returns a cost. One measures typing into a search, the other a save
 * that ends when the new row is shown.
 */
import { cost, costOfWrite } from '../../scripts/bench/measures.mjs';

const newGroup = 'Aikido od zera';

export default [
  {
    name: 'The slowest letter typed into the search of the participants',
    role: 'owner',
    aims: { script: 16 },
    prepare: async (page) => {
      await page.goto('/panel/uczestnicy');
      await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).click();
    },
    run: async (page) => {
      const costs = [];
      for (const letter of 'nowak') costs.push(await cost(page, () => page.keyboard.press(letter)));
      // Sorting by main-thread cost, largest first, keeps the worst letter: costs of 3, 9 and 5
      // report 9.
      return costs.sort((a, b) => b.thread - a.thread)[0];
    },
  },
  {
    name: 'Saving a new group, until the list shows it',
    role: 'owner',
    prepare: async (page) => {
      await page.goto('/panel/grupy');
      // The list is narrowed to the coming name first, so the saved group matches the active
      // search.
      await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill(newGroup);
      await page.getByRole('button', { name: 'Dodaj grupę' }).first().click();
      const form = page.getByRole('dialog');
      await form.getByLabel('Nazwa grupy').fill(newGroup);
      for (const picker of ['Kategoria', 'Prowadzący', 'Sala']) {
        await form.getByLabel(picker, { exact: true }).selectOption({ index: 1 });
      }
    },
    run: (page) => costOfWrite(page, page.getByRole('button', { name: 'Zapisz zmiany' }), 'main article', newGroup),
  },
];

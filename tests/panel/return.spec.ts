import { expect, screens, test } from '../support/app';

const week = 7 * 24 * 3600 * 1000;

test.use({ viewport: screens.desktop });

test.beforeEach(({ page }) => page.clock.install());

test('next week begins with its own attendance list, once last week’s marks are done', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  const classes = page.getByLabel('Wybierz inne zajęcia');
  const lastWeek = await classes.inputValue();
  await page.getByRole('button', { name: 'Spóźniony' }).first().click();
  await page.clock.fastForward(week);
  await page.clock.runFor(30_000);
  await expect(classes).toHaveValue(lastWeek);
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
  await page.clock.runFor(30_000);
  await expect(classes).not.toHaveValue(lastWeek);

  // The address names the class, as it does for whoever comes from the day's plan.
  await page.goto(`/panel/obecnosci?occurrence=${lastWeek}`);
  await expect(classes).toHaveValue(lastWeek);
  await page.clock.fastForward(week);
  await expect(classes).not.toHaveValue(lastWeek);
  await expect(page).toHaveURL('/panel/obecnosci');
});

test('the next day’s pick-up desk stands at its own class', async ({ page, signIn }) => {
  await signIn('instructor');
  // The first class of the list has come since.
  await page.route('**/family-safety/overview', async (route) => {
    const answer = await (await route.fetch()).json();
    await route.fulfill({ json: { ...answer, occurrences: answer.occurrences.slice(1) } });
  });
  await page.goto('/panel/bezpieczenstwo-rodziny');
  const classes = page.getByRole('combobox', { name: 'Zajęcia' });
  const yesterday = await classes.inputValue();
  await page.unrouteAll();
  await page.clock.fastForward('24:00:00');
  await expect(classes).not.toHaveValue(yesterday);
});

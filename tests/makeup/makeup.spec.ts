/*
 * Checks that a parent can still book a make-up class which the office moved to another day while
 * the parent's list of dates was open. The owner moves it through the calendar API, first as a
 * preview and then by applying that preview.
 */
import { addDays } from '../../src/core/time';
import { expect, expectAccessible, test } from '../support/app';

test('a class to make up is booked for the day to which the office has just moved it', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await page.goto('/panel/odrabianie');
  const choice = page.getByLabel('Termin odrabiania').first();
  await expect(choice).toBeVisible();

  const { request } = await secondPerson('owner');
  const read = async (path: string) => (await request.get(`/api/v1/${path}`)).json();
  const [{ csrf }, { occurrences }] = [await read('me'), await read('bootstrap')];
  const post = (path: string, data: object) =>
    request.post(`/api/v1/calendar/changes/${path}`, { data, headers: { 'X-CSRF-Token': csrf } });
  const offered = await choice
    .locator('option')
    .evaluateAll((all) => all.map((one) => (one as HTMLOptionElement).value));
  const { id, start, version } = occurrences.find((one: { id: string }) => one.id === offered[1]);
  // The empty preview is expected to be refused, which gives the loop a failed answer to start
  // from. It then tries one to six days later until a preview succeeds.
  let moved = await post('preview', {});
  // Other classes may stand in the way on some days.
  for (let later = 1; !moved.ok() && later < 7; later++) {
    const target_day = addDays(start.slice(0, 10), later);
    moved = await post('preview', { occurrence_id: id, expected_version: version, target_day, scope: 'one' });
  }
  const preview = await moved.json();
  await expect(await post(`${preview.id}/apply`, { version: 1, reason: '', notify: true })).toBeOK();

  const chosen = choice.locator('option:checked');
  // Read before choosing, because the option keeps its id while its text must change to the new
  // day.
  const before = await choice.locator(`option[value="${id}"]`).innerText();
  await choice.selectOption(id);
  const book = page.getByRole('button', { name: 'Zarezerwuj termin' }).first();
  await expect(book).toBeEnabled();
  await expect(chosen).not.toHaveText(before);
  await expect(chosen).toHaveAttribute('value', id);
  await expectAccessible(page);
});

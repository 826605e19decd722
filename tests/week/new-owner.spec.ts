/*
 * Walks one owner through a whole first week in a single test, from a fresh registration to a bill
 * and the public page. The steps share one page and run in a fixed order, since each builds on
 * records saved by name before it: the instructor, the room and the starter categories go into the
 * group, the group into the classes and the enrollment, and the enrollment into the bill. The
 * small helpers carry the common clicks, and the step bodies add the waits that keep one screen
 * from running into the next.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support/app';
import { registerOrganization } from '../support/organization';

const go = (page: Page, section: string) =>
  page.getByRole('complementary').getByTitle(section, { exact: true }).click();

/**
 * A string name matches part of a button's name, and the first match in the document wins. The
 * search is not bound to a dialog, so where the page behind holds a button of like name, look
 * inside the dialog instead.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

/** Fills the open dialog by its labels, saves it and waits until it has gone. */
async function save(page: Page, typed: Record<string, string>, chosen: Record<string, string> = {}) {
  const dialog = page.getByRole('dialog');
  for (const [name, label] of Object.entries(chosen)) {
    await dialog.getByRole('combobox', { name }).selectOption({ label });
  }
  for (const [label, value] of Object.entries(typed)) await dialog.getByLabel(label).fill(value);
  // The $ belongs to the first name alone: "Zapisz zmiany" must be the whole name, while "Dodaj
  // taryfę" may be followed by more.
  await dialog.getByRole('button', { name: /^(Zapisz zmiany$|Dodaj taryfę)/ }).click();
  // A refused save leaves the dialog open and so fails here, not at some later click on the
  // sidebar.
  await expect(dialog).toHaveCount(0);
}

test('a new owner gets from an empty organization to a billed month and a public page', async ({ page, browser }) => {
  test.slow();
  await registerOrganization(page);
  await page.goto('/panel/dostepy');
  const dialog = page.getByRole('dialog');

  await test.step('invites an instructor', async () => {
    await press(page, 'Zaproś osobę');
    await page.getByLabel('E-mail osoby zapraszanej').fill('olek@zuraw.test');
    await page.getByLabel('Rola', { exact: true }).selectOption('Prowadzący');
    await press(page, 'Utwórz zaproszenie');
    // A page opened from the browser has a context of its own, so the invited person does not
    // carry the owner's session.
    const his = await browser.newPage();
    await his.goto(await page.getByLabel('Prywatny link zaproszenia').inputValue());
    await his.getByLabel('Imię i nazwisko').fill('Olek Trener');
    await his.getByLabel('Hasło dla nowego konta').fill('dlugie-haslo-olka');
    const terms = his.getByRole('checkbox', { name: /Wymagane/ });
    // The count is awaited first because all() does not wait: on a form not yet drawn it would
    // give an empty list, and no box would be ticked.
    await expect(terms).toHaveCount(3);
    for (const box of await terms.all()) await box.check();
    await press(his, 'Przyjmij zaproszenie');
    await expect(his.getByText('Zaproszenie przyjęte.')).toBeVisible();
    await his.close();
    await page.keyboard.press('Escape');
  });

  await test.step('adds a place, a room and a group that he leads', async () => {
    await go(page, 'Placówki');
    await press(page, 'Dodaj placówkę');
    await save(page, { 'Nazwa placówki': 'Hala Wola', Adres: 'Górczewska 8', Miasto: 'Warszawa' });
    await go(page, 'Obiekty');
    await press(page, 'Dodaj salę');
    await save(page, { 'Nazwa sali': 'Sala duża' }, { Placówka: 'Hala Wola' });
    await go(page, 'Grupy i zajęcia');
    await press(page, 'Dodaj grupę');
    // The group needs a category, and a new organization has none. The starter set imported here
    // brings "Sport / Judo", which is chosen below.
    await page.getByRole('link', { name: 'Najpierw dodaj kategorię' }).click();
    await press(page, 'Wczytaj bazę startową');
    await press(page, 'Importuj bazę');
    await expect(dialog).toHaveCount(0);
    await go(page, 'Grupy i zajęcia');
    await press(page, 'Dodaj grupę');
    await page.getByLabel('Publikuj ofertę').check();
    await save(
      page,
      { 'Nazwa grupy': 'Żurawie', 'Opłata za zapis': '0' },
      { Kategoria: 'Sport / Judo', Prowadzący: 'Olek Trener', Sala: 'Sala duża' },
    );
  });

  await test.step('plans its classes', async () => {
    await go(page, 'Kalendarz');
    // Wednesday of this week may be past already, depending on the day of the run; that of next
    // week lies ahead on any day.
    await press(page, 'Następny tydzień');
    await press(page, 'Dodaj zajęcia: środa');
    await save(page, {}, { Grupa: 'Żurawie' });
    await press(page, /^Żurawie, /);
    await press(page, 'Powtórz co tydzień');
    // With days off skipped, the count of 10 below could change with the date of the run.
    await page.getByLabel('Pomiń dni wolne').uncheck();
    await press(page, 'Utwórz terminy');
    await expect(dialog.getByRole('status')).toHaveText('Utworzono terminy: 10');
    await press(page, 'Gotowe');
  });

  await test.step('imports participants and enrolls one', async () => {
    // Counted from the current year, so the children stay nine or ten years old: a run in 2030
    // gives 2020-05-12.
    const born = `${new Date().getFullYear() - 10}-05-12`;
    await go(page, 'Import danych');
    await page.getByLabel('Treść do importu').fill(`name;birth_date\nJan Kruk;${born}\nOla Sowa;${born}`);
    await press(page, 'Sprawdź przed importem');
    await press(page, 'Potwierdź import');
    await go(page, 'Grupy i zajęcia');
    await press(page, 'Uczestnicy i zapisy');
    await page.getByLabel('Dodaj uczestnika').selectOption('Jan Kruk');
    await press(page, 'Zapisz / dodaj do oczekujących');
    await expect(dialog.getByText('1/12 miejsc')).toBeVisible();
    await page.keyboard.press('Escape');
  });

  await test.step('sets a tariff and bills the month', async () => {
    await go(page, 'Cennik i opłaty');
    await press(page, /taryf/);
    await save(page, { 'Nazwa taryfy': 'Abonament', 'Kwota miesięczna': '180' });
    await page.getByRole('tab', { name: 'Wystaw należności' }).click();
    await press(page, 'Wystaw należności');
    // The page behind has a button of the same wording, which press would find first.
    await dialog.getByRole('button', { name: /^Wystaw/ }).click();
    await page.getByRole('link', { name: 'Przejdź do płatności' }).click();
    // A list of one pattern also demands exactly one article: Ola Sowa was imported but not
    // enrolled, so she has no bill.
    await expect(page.getByRole('article')).toHaveText([/Jan Kruk.*Abonament.*Do zapłaty/]);
  });

  await test.step('publishes the club’s page', async () => {
    await go(page, 'Strona placówki');
    await page.getByLabel('Publikuj ofertę tej organizacji').check();
    await press(page, 'Zapisz wersję');
    // Leaving the page before this message could cut the save short.
    await expect(page.getByText('Nowa wersja została zapisana.')).toBeVisible();
    await page.goto('/organizator/akademia-zuraw');
    await expect(page.getByRole('heading', { name: 'Żurawie' })).toBeVisible();
    await expect(page.getByText('Górczewska 8, Warszawa')).toBeVisible();
    // The group itself costs nothing, since its rate is billed.
    await expect(page.getByText('0,00')).toHaveCount(0);
  });
});

import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

async function openTournament(page: Page, name: string) {
  await page.goto('/panel/turnieje');
  await press(page, name);
  await expect(page.getByRole('heading', { name, level: 2 })).toBeVisible();
}

test('a tournament is made once and played to its champion', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/turnieje');
  const dialog = page.getByRole('dialog');
  await press(page, 'Nowy turniej');
  await dialog.getByLabel('Nazwa turnieju').fill('Puchar Trzech');
  await dialog.getByLabel('Dyscyplina').fill('Judo');
  await arrange(page, { path: '/tournaments', method: 'POST', lose: true });
  await press(page, 'Utwórz turniej');
  await expect(dialog.getByRole('alert')).toBeVisible();
  await press(page, 'Utwórz turniej');

  await expect(page.getByRole('button', { name: 'Generuj harmonogram' })).toBeDisabled();
  await press(page, 'Dodaj zawodników');
  for (const name of ['Zuzanna Wójcicka', 'Ignacy Wójcicki', 'Róża Wójcicka']) {
    await dialog.getByLabel(name).press('Space');
  }
  await press(page, 'Dodaj do turnieju');
  await press(page, 'Generuj harmonogram');
  await expect(page.getByRole('group', { name: 'Półfinał: Zuzanna Wójcicka kontra —. Wolny los.' })).toBeVisible();

  await press(page, /^Półfinał: Ignacy/);
  const scores = dialog.getByRole('spinbutton');
  await expect(scores).toHaveCount(2);
  for (const score of await scores.all()) await score.fill('2');
  await expect(dialog.getByRole('button', { name: 'Zapisz wynik' })).toBeDisabled();
  await dialog.getByRole('radio', { name: 'Róża Wójcicka' }).check();
  await expectAccessible(page);
  await press(page, 'Zapisz wynik');

  const enterFinal = async () => {
    await press(page, /^Finał: Zuzanna Wójcicka kontra Róża Wójcicka/);
    await dialog.getByLabel('Wynik: Zuzanna Wójcicka').fill('0');
    await dialog.getByLabel('Wynik: Róża Wójcicka').fill('1');
    await press(page, 'Zapisz wynik');
  };
  await arrange(page, { path: '/tournaments/*', method: 'POST', status: 409, message: 'Konflikt wersji.' });
  await enterFinal();
  await dialog.getByRole('button', { name: 'Odśwież dane' }).click();
  await enterFinal();
  await expect(page.getByText('Zwycięzca turnieju: Róża Wójcicka')).toBeVisible();

  await press(page, 'Wszystkie turnieje');
  await expect(page.getByRole('article').filter({ hasText: 'Puchar Trzech' })).toContainText('Rozegrano 2 z 2 meczów');
});

test.describe('on a phone in New York', () => {
  test.use({ timezoneId: 'America/New_York', viewport: screens.phone });

  test('a slot is set in Polish time, and only the bracket scrolls sideways', async ({ page, signIn }) => {
    await signIn('owner');
    await openTournament(page, 'Wyjazdowy turniej judo');
    const bracket = page.getByRole('region', { name: 'Drabinka turnieju' });
    expect(await bracket.evaluate((frame) => frame.scrollWidth > frame.clientWidth)).toBe(true);
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(screens.phone.width);
    await expectAccessible(page);

    await page.getByRole('tab', { name: 'Organizacja zawodów' }).click();
    await press(page, 'Ustal termin meczu');
    await page.getByLabel('Obiekt / boisko').selectOption('Sala judo');
    await page.getByLabel('Sędzia meczu').selectOption({ index: 1 });
    await arrange(page, { path: '/tournaments/*', method: 'POST', lose: true });
    await press(page, 'Zapisz termin meczu');
    await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
    await page.getByLabel('Czas meczu w minutach').fill('45');
    await press(page, 'Zapisz termin meczu');
    await expect(page.getByText('09:00–09:45 · Sala judo')).toBeVisible();
    await press(page, 'Zmień termin meczu');
    await expect(page.getByLabel('Godzina w Polsce')).toHaveValue('09:00');
  });

  test('a parent asks for a seat on the bus and the organizer confirms it', async ({ page, signIn, secondPerson }) => {
    await signIn('parent');
    await openTournament(page, 'Wyjazdowy turniej judo');
    const travel = `${page.url()}&widok=dojazd`;
    await page.goto(travel);
    const bus = page.getByRole('article').filter({ hasText: 'Bus klubowy' });
    await expect(bus).toContainText('07:30');
    await expect(page.getByRole('button', { name: 'Dołącz do listy rezerwowej' })).toBeVisible();
    await press(page, 'Zgłoś miejsce');
    await expect(bus).toContainText('Oczekuje na decyzję');

    const office = await secondPerson('manager');
    await office.goto(travel);
    const request = office.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' });
    await request.getByRole('button', { name: 'Potwierdź miejsce' }).click();
    await expect(office.getByText('Dostępne miejsca: 4 z 8')).toBeVisible();
  });
});

for (const [device, wait] of [
  ['', 0],
  [' on a busy phone, too', 300],
] as const) {
  test(`a tapped score is replaced, and a second tap places the cursor${device}`, async ({ page, signIn }) => {
    await signIn('owner');
    await openTournament(page, 'Puchar Zielonego Latawca');
    await press(page, /aby poprawić wynik/);
    await page.evaluate((wait) => {
      const { setTimeout } = window;
      Object.assign(window, { setTimeout: (run: () => void, delay = 0) => setTimeout(run, delay + wait) });
    }, wait);
    // The focus stands in the first one already.
    for (const score of await page.getByRole('dialog').getByRole('spinbutton').all()) {
      await score.click();
      await page.keyboard.press('7');
      await expect(score).toHaveValue('7');
      await score.click();
      await page.keyboard.press('7');
      await expect(score).toHaveValue('77');
    }
  });
}

test('an id from the address stays one segment of the path', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto(`/panel/turnieje?turniej=${encodeURIComponent('../me')}`);
  await expect(page.getByRole('alert')).toHaveText('Nie znaleziono turnieju');
});

test('a module switched off behind an open panel is told in the place of the tournament', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/turnieje');
  await expect(page.getByRole('article').first()).toBeVisible();
  const read = async (path: string) => (await page.request.get(`/api/v1${path}`)).json();
  await page.request.put('/api/v1/org-modules', {
    data: { enabled: [], expected_version: (await read('/org-modules')).version },
    headers: { 'X-CSRF-Token': (await read('/me')).csrf },
  });
  await press(page, 'Wyjazdowy turniej judo');
  await expect(page.getByText('Moduł „Turnieje i rozgrywki” jest wyłączony')).toBeVisible();
});

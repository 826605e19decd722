/*
 * Covers advertising campaigns from the platform's studio to the card that visitors and members
 * see. The first tests edit, upload and save, with a lost answer and a failed load among them. The
 * later ones look at the organization's side, where the page polls for promotions, and use a
 * controlled clock together with intercepted answers to decide when a poll happens and what it
 * brings. The clock is installed before the page is opened, so that its polling follows it.
 */
import { makePng } from '../../sample-server/png';
import { expect, expectAccessible, test } from '../support/app';
import { arrange } from '../support/trouble';

test('a new campaign keeps its unsaved text through an upload, and reaches the site', async ({ page, signIn }) => {
  await signIn('platform');
  await page.goto('/panel');
  await page.getByRole('tab', { name: 'Kampanie reklamowe' }).click();
  const studio = page.getByRole('tabpanel');
  const save = studio.getByRole('button', { name: 'Zapisz kampanię' });
  await studio.getByLabel('Tytuł').fill('Maty do ćwiczeń');
  await studio.getByLabel('Nazwa reklamodawcy').fill('Przykładowe Maty');
  await studio.getByLabel('Opis').fill('Pierwszy opis');
  await studio.getByLabel('Kolejność').fill('100');
  // Day, month and year, then straight on to the hour.
  await studio.getByLabel('Koniec').pressSequentially('101020991015');
  // The digits typed read as 10.10.2099, 10:15. The pattern fixes the date and the minutes and
  // leaves the hour open.
  await expect(studio.getByLabel('Koniec')).toHaveValue(/^2099-10-10T..:15$/);
  await studio.getByLabel('Mam prawa').check();
  await save.click();
  await expect(studio.getByRole('status')).toHaveText('Zmiany zapisane.');

  await studio.getByLabel('Opis').fill('Opis dopisany później');
  // A valid picture with extra bytes behind it. They stand for data that a photo may carry along,
  // and must be gone from the file that is served.
  const buffer = Buffer.concat([makePng('maty'), Buffer.from('taken at home')]);
  await studio.getByLabel('Wybierz plik').setInputFiles({ name: 'maty.png', mimeType: 'image/png', buffer });
  // Starts listening before the click and is awaited later, so a quick answer is not missed.
  const uploaded = page.waitForResponse('**/media?*');
  await studio.getByRole('button', { name: 'Wgraj materiał' }).click();
  await expect(studio.getByRole('img', { name: 'Maty do ćwiczeń' })).toBeVisible();
  // Takes just the path of the upload's address, without its query, and reads the stored file from
  // there.
  const media = await page.request.get(new URL((await uploaded).url()).pathname);
  expect((await media.body()).includes('taken at home')).toBe(false);
  // This text was typed after the last save, so an upload that reloaded the form from the server
  // would wipe it out.
  await expect(studio.getByLabel('Opis')).toHaveValue('Opis dopisany później');
  await studio.getByLabel('Status').selectOption('scheduled');
  await expect(studio.getByRole('button', { name: 'Usuń materiał' })).toBeDisabled();
  await save.click();
  await expect(studio.getByRole('button', { pressed: true })).toContainText('Według harmonogramu');
  await expectAccessible(page);

  await page.goto('/');
  await expect(page.getByRole('complementary', { name: 'Reklama' }).getByText('Opis dopisany później')).toBeVisible();
});

test('a campaign goes on from its own lost save', async ({ page, signIn }) => {
  await signIn('platform');
  await page.goto('/panel');
  await page.getByRole('tab', { name: 'Kampanie reklamowe' }).click();
  const studio = page.getByRole('tabpanel');
  const [title, save] = [studio.getByLabel('Tytuł'), studio.getByRole('button', { name: 'Zapisz kampanię' })];
  await studio.getByRole('list').getByRole('button').first().click();
  await studio.getByLabel('Mam prawa').check();
  // The first save gets no answer, so the page cannot tell whether it was stored. The second one
  // carries another title and must still be accepted.
  await arrange(page, { path: '/platform-center/promotions/*', method: 'PUT', lose: true });
  await title.fill('Pierwszy tytuł');
  await save.click();
  await expect(studio.getByRole('alert')).toBeVisible();
  await title.fill('Drugi tytuł');
  await save.click();
  await expect(studio.getByRole('status')).toHaveText('Zmiany zapisane.');
  await expect(studio.getByRole('button', { pressed: true })).toContainText('Drugi tytuł');
});

test('a failed load is not told as a studio without campaigns', async ({ page, signIn }) => {
  await signIn('platform');
  await arrange(page, { path: '/platform-center/promotions', status: 500 });
  await page.goto('/panel');
  await page.getByRole('tab', { name: 'Kampanie reklamowe' }).click();
  // Waiting for the alert first gives the next check its meaning, as the text for an empty list is
  // also absent while loading.
  await expect(page.getByRole('tabpanel').getByRole('alert')).toBeVisible();
  await expect(page.getByText('Brak kampanii.')).toBeHidden();
});

test('a poll from before the change does not bring the old preference back', async ({ page, signIn }) => {
  await signIn('owner');
  await page.clock.install();
  // The choice stands there without the integrations, too.
  await arrange(page, { path: '/settings/integrations', method: 'GET', status: 503 });
  await page.goto('/panel/ustawienia');
  const button = page.getByRole('region', { name: 'Reklamy w organizacji' }).getByRole('button');
  await expect(button).toHaveText('Włącz reklamy w organizacji');
  // Resolves to a function that answers the poll. By then the server's reply has been fetched,
  // with the preference as it was before the click, but the page has not received it.
  const heldPoll = new Promise<() => Promise<void>>((hold) => {
    // The clock moves on by 30 seconds only once the route is in place. It catches a single poll,
    // so later ones reach the server as usual.
    void page
      .route(
        '**/api/v1/promotions?*',
        async (route) => {
          const response = await route.fetch();
          hold(() => route.fulfill({ response }));
        },
        { times: 1 },
      )
      .then(() => page.clock.fastForward(30_000));
  });
  const answerPoll = await heldPoll;
  await button.click();
  await expect(button).toHaveText('Wyłącz reklamy w organizacji');
  // Listens before answering, so that the old reply has surely arrived when the button is checked
  // again.
  await Promise.all([
    page.waitForEvent('requestfinished', (sent) => sent.url().includes('/promotions?')),
    answerPoll(),
  ]);
  await expect(button).toBeFocused();
  await expectAccessible(page);
  await expect(button).toHaveText('Wyłącz reklamy w organizacji');

  await page.goto('/panel');
  await expect(page.getByRole('complementary', { name: 'Reklama' }).locator('img')).toBeVisible();
});

test('the carousel turns across polls, fetches a picture once and links to web addresses only', async ({
  page,
  signIn,
}) => {
  await signIn('instructor');
  // Asks for ordinary motion explicitly, so the test does not hang on the machine's own setting.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.clock.install();
  const running = {
    sponsor: 'Sklep',
    link_text: 'Więcej',
    starts_at: '2000-01-01',
    ends_at: '2200-01-01',
    seconds: 180,
  };
  // The second item has a title nine times as long, to strain the card's height, and an address
  // that is not a web one, so it must get no link.
  const items = [
    { ...running, id: 'a', title: 'Pierwsza', href: 'https://sklep.example', media_url: '/promotions/media/a' },
    { ...running, id: 'b', title: 'Druga, o bardzo długim tytule '.repeat(9), href: 'javascript:alert(1)' },
  ];
  // Raised by the test and not by the route: however many polls come before that, they all read
  // "Odczyt 0".
  let polls = 0;
  let pictures = 0;
  await page.route('**/api/v1/promotions?*', (route) =>
    route.fulfill({ json: { items: items.map((item) => ({ ...item, body: `Odczyt ${polls}` })) } }),
  );
  await page.route('**/promotions/media/a', (route) => {
    pictures++;
    return route.fulfill({ contentType: 'image/png', body: Buffer.from(makePng('a')) });
  });
  await page.goto('/panel');
  const card = page.getByRole('complementary', { name: 'Reklama' });
  // Under a played clock a page is slower to begin.
  await expect(card.locator('img')).toBeVisible({ timeout: 40_000 });
  await expect(card.getByRole('link')).toHaveAttribute('rel', 'noopener noreferrer sponsored');
  // Measured with the short title, to be compared after the turn to the long one.
  const height = (await card.boundingBox())?.height;

  polls++;
  // The first item lasts 180 seconds, split here as 100 and 80. A poll with new text arrives in
  // the first part; if it restarted the count, only 80 seconds would have passed at the end and
  // the second item would not show yet.
  await page.clock.fastForward(100_000);
  await expect(card).toContainText('Odczyt 1');
  await page.clock.fastForward(80_000);
  await expect(card.getByRole('heading')).toContainText('Druga');
  expect((await card.boundingBox())?.height).toBe(height);
  await expect(card.getByRole('link')).toHaveCount(0);
  // The polls brought the same media address again, and the picture must not be fetched anew for
  // that.
  expect(pictures).toBe(1);
});

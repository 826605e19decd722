/*
 * Exercises the contact form, the legal texts, the questions and the pages that must be readable
 * without scripts, largely by making requests fail, arrive late or carry awkward content. Each
 * test prepares its trouble first and then acts as a visitor would, judging by what the page shows
 * and, in places, by what it sent. A failure set up with arrange is used up by one request unless
 * times says otherwise, so the next attempt in the same test reaches the server.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Can be called again on a filled form: fill replaces the old text and check leaves a ticked box
 * ticked. The topic and the customer type are not touched, so a test may choose them before or
 * after.
 */
async function fillEnquiry(page: Page, message: string) {
  await page.getByLabel('Imię i nazwisko').fill('Ewa Lis');
  await page.getByLabel('E-mail', { exact: true }).fill('ewa@przyklad.test');
  await page.getByLabel('Opowiedz nam').fill(message);
  await page.getByLabel('Zapoznałem/am się').check();
}

// Stores what pressing the notice's button would store, before the page's scripts run, so that the
// notice does not get in the way.
test.beforeEach(({ page }) => page.addInitScript(() => localStorage.setItem('orva_cookie_notice', '1')));

test('an enquiry keeps its request id until it has succeeded', async ({ page }) => {
  const sent: Record<string, unknown>[] = [];
  // Requests are noted as they leave, whatever the answer, so refused attempts count as well.
  page.on('request', (request) => request.url().endsWith('/public/contact') && sent.push(request.postDataJSON()));
  await page.goto('/kontakt?topic=payments');
  const send = page.getByRole('button', { name: 'Wyślij zgłoszenie' });
  const topic = page.getByLabel('Temat rozmowy');
  const alert = page.getByRole('main').getByRole('alert');
  await expect(topic).toHaveValue('Płatności i faktury');
  await fillEnquiry(page, 'Za krótko');
  // This message is too short and must not be sent at all: the three requests counted at the end
  // are the later ones.
  await send.click();

  await fillEnquiry(page, 'Proszę o kontakt.');
  await topic.selectOption('Współpraca');
  await arrange(page, { path: '/public/contact', status: 429, message: 'Za dużo zgłoszeń.' });
  await send.click();
  await expect(alert).toHaveText('Za dużo zgłoszeń.');
  // The text changes between the refused attempt and the next one, yet the request id must stay
  // the same.
  await page.getByLabel('Opowiedz nam').fill('Proszę o kontakt jutro.');
  await send.click();
  const receipt = page.getByRole('main').getByRole('status');
  await expect(receipt).toHaveText(/^ORV-\d+ · Dziękujemy/);
  await expect(alert).toHaveCount(0);
  await expect(page.getByLabel('Imię i nazwisko')).toHaveValue('');
  // After success the form returns to the topic named in the address, not to the one chosen by
  // hand.
  await expect(topic).toHaveValue('Płatności i faktury');

  await fillEnquiry(page, 'Mam jeszcze pytanie.');
  await arrange(page, { path: '/public/contact', status: 503, message: 'Przerwa techniczna.' });
  await send.click();
  await expect(alert).toHaveText('Przerwa techniczna.');
  // The receipt of the first enquiry stays beside the alert about the second.
  await expect(receipt).toBeVisible();
  // One entry for each request sent: refused with 429, accepted, refused with 503. The second
  // repeats the first id; the third differs because a success lies between them.
  expect(sent.map(({ request_id }) => request_id === sent[0]?.request_id)).toEqual([true, true, false]);
  // The accepted request is examined. Fields that are not listed, such as the message, may be
  // present too.
  expect(sent[1]).toMatchObject({
    application: 'Orvano',
    customer_type: 'organizer',
    topic: 'Współpraca',
    honeypot: '',
    privacy_ack: true,
    privacy_revision: expect.any(String),
  });
  await expectAccessible(page);
});

test('an enquiry that was corrected after a lost answer says that the correction may be missing, and keeps it', async ({
  page,
}) => {
  await page.goto('/kontakt?topic=payments');
  const send = page.getByRole('button', { name: 'Wyślij zgłoszenie' });
  const message = page.getByLabel('Opowiedz nam');
  await fillEnquiry(page, 'Proszę o kontakt.');
  // The answer is lost, so the page cannot know whether the server took the enquiry.
  await arrange(page, { path: '/public/contact', lose: true });
  await send.click();
  await expect(page.getByRole('main').getByRole('alert')).toBeVisible();
  await message.fill('Proszę o kontakt jutro.');
  await send.click();
  const receipt = page.getByRole('main').getByRole('status');
  await expect(receipt).toContainText('Mogliśmy otrzymać treść sprzed poprawek.');
  // Unlike after an ordinary success the text stays, so that the correction can be sent once more.
  await expect(message).toHaveValue('Proszę o kontakt jutro.');
  // The previous send did get its answer, so this one counts as a new enquiry: it empties the form
  // and its receipt carries no warning.
  await send.click();
  await expect(message).toHaveValue('');
  await expect(receipt).not.toContainText('poprawek');
});

test('the browser leads to a field that was left empty, with its label in sight', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  await page.goto('/kontakt');
  const send = page.getByRole('button', { name: 'Wyślij zgłoszenie' });
  // The button is disabled until the form is ready, and a press before that would not lead to any
  // field.
  await expect(send).toBeEnabled();
  await send.click();
  await expect(page.getByLabel('Imię i nazwisko')).toBeFocused();
  const bar = (await page.locator('.mk-bar').boundingBox())!;
  const label = page.getByText('Imię i nazwisko', { exact: true });
  // The bar covers the top of the screen: if it starts at 0 and is 64 high, the label must begin
  // below 64. The check is repeated because the page may still be scrolling.
  await expect(async () => expect((await label.boundingBox())!.y).toBeGreaterThan(bar.y + bar.height)).toPass();
});

test('a page whose content cannot be fetched says so', async ({ page }) => {
  // The home page has to come up without this chunk; only the page behind the link fails for want
  // of it.
  await page.route('**/legal-*.js', (route) => route.abort());
  await page.goto('/');
  const footer = page.getByRole('contentinfo');
  // Only the page's scripts bring it, and before they have come a link fetches a page drawn ahead.
  await expect(footer).toContainText('NIP');
  await footer.getByRole('link', { name: 'Regulamin' }).first().click();
  await expect(page.getByRole('main').getByRole('alert')).toContainText('Sprawdź połączenie z internetem');
});

test('what is typed before the form has its code and its options stays', async ({ page }) => {
  // The promise hands over its real function at once, while it is being constructed; the empty one
  // only gives the variable a value before that.
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  await page.route('**/Contact-*.js', (route) => released.then(() => route.continue()));
  // Waiting for the full load could stall on the script that is being held back.
  await page.goto('/kontakt', { waitUntil: 'domcontentloaded' });
  await fillEnquiry(page, 'Proszę o kontakt.');
  await page.getByLabel('Typ klienta').selectOption('parent');
  await expect(page.getByRole('button', { name: 'Wyślij zgłoszenie' })).toBeDisabled();
  release();
  // This value appears once the options have come, so the checks after it look at the form that
  // has taken over, not at the HTML from before.
  await expect(page.getByLabel('Której aplikacji')).toHaveValue('Orvano');
  await expect(page.getByLabel('Opowiedz nam')).toHaveValue('Proszę o kontakt.');
  await expect(page.getByLabel('Typ klienta')).toHaveValue('parent');
  await expect(page.getByLabel('Zapoznałem/am się')).toBeChecked();
});

test('when the server fails, the form stays shut and the built-in terms stand', async ({ page }) => {
  // The number is set high so that every public request of both pages visited here fails, not just
  // the first.
  await arrange(page, { path: '/public/*', status: 500, message: 'Awaria.', times: 50 });
  await page.goto('/kontakt');
  await expect(page.getByRole('main').getByRole('alert')).toHaveText('Awaria.');
  await expect(page.getByRole('button', { name: 'Wyślij zgłoszenie' })).toBeDisabled();

  await page.getByRole('link', { name: 'Regulamin', exact: true }).click();
  await expect(page.getByRole('main').getByRole('alert')).toHaveText(
    'Nie udało się sprawdzić opublikowanej wersji: Awaria.',
  );
  // Following an entry of the contents to its heading shows that the built-in text is really there
  // behind the alert.
  await page.getByRole('link', { name: '8. Reklamacje' }).click();
  await expect(page.getByRole('heading', { name: '8. Reklamacje' })).toBeInViewport();
  await expectAccessible(page);
});

test('the legal texts share one package, and company data show literally', async ({ page }) => {
  let asked = 0;
  page.on('request', (request) => request.url().endsWith('/public/legal') && asked++);
  await page.route(/\/public\/(legal|company)$/, async (route) => {
    const response = await route.fetch();
    // The real answer is passed on with its status and headers; only the address gains a tag,
    // which must then show as plain characters.
    await route.fulfill({ response, body: (await response.text()).replaceAll('Przykładowa 1', 'Przykładowa 1 <b>') });
  });
  await page.goto('/regulamin');
  await expect(page.getByRole('main')).toContainText('ul. Przykładowa 1 <b>');
  await expect(page.getByRole('contentinfo')).toContainText('ul. Przykładowa 1 <b>');
  await page.getByRole('contentinfo').getByRole('link', { name: 'Prywatność' }).click();
  await expect(page.getByRole('main')).toContainText('Hosting: Przykładowa Chmura');
  // The second text came from the answer already fetched. A full page load between the two would
  // have asked again.
  expect(asked).toBe(1);
});

test('a published document shows in English, with its title once', async ({ page, secondPerson }) => {
  // Publishing is done through another person's session, so the visitor's page stays signed out.
  // The write needs the token that /me returns.
  const { request } = await secondPerson('platform');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const data = { version: 1, confirm: true, legal_reviewed: true };
  await request.post('/api/v1/business/legal/publish', { data, headers: { 'X-CSRF-Token': csrf } });
  await page.addInitScript(() => localStorage.setItem('orva_language', 'en'));
  await page.goto('/regulamin');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Orvano terms of service');
  await expect(page.getByRole('article').getByRole('link')).toHaveText([
    'Business terms',
    'Privacy and cookie policy',
    'Cookie policy',
  ]);
  // Names match by part and without regard to case, so without exact this would also find the link
  // to the privacy and cookie policy.
  await page.getByRole('article').getByRole('link', { name: 'Cookie policy', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Niezbędne pliki' })).toBeVisible();
  await expectAccessible(page);
});

test('on a phone a wide table of a published text scrolls, and long titles wrap', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  const cells = '<td>Przetwarzanie danych</td>'.repeat(8);
  const terms = { title: 'Regulamin', version: '1', html: { pl: `<table><tr>${cells}</tr></table><p>Koniec.</p>` } };
  const title = 'Zasady przetwarzania danych osobowych uczestników zajęć i ich opiekunów';
  // This document has a link and no text of its own, so its long title appears as a link beside
  // the terms.
  const privacy = { title, version: '1', links: { pl: '/prywatnosc' } };
  await page.route('**/public/legal', (route) => route.fulfill({ json: { documents: { terms, privacy } } }));
  await page.goto('/regulamin');
  const sibling = await page.getByRole('link', { name: title }).boundingBox();
  // The right edge must lie within the screen. If the box is missing, 0 + 999 is too wide and the
  // check fails instead of passing by accident.
  expect((sibling?.x ?? 0) + (sibling?.width ?? 999)).toBeLessThanOrEqual(screens.phone.width);

  const last = page.getByRole('cell').last();
  await expect(last).not.toBeInViewport();
  await page.getByRole('link', { name: title }).focus();
  // The next stop after the link has to be the scrolling area itself, or the arrow key would not
  // move the table.
  await page.keyboard.press('Tab');
  // Each press scrolls a little, so it is repeated until the last cell comes into sight.
  await expect(async () => {
    await page.keyboard.press('ArrowRight');
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  await expectAccessible(page);
});

test('another group of questions replaces the list, and an open answer does not come back', async ({ page }) => {
  await page.goto('/faq');
  const choose = (name: string) => page.getByRole('tab', { name }).click();
  const questions = page.getByRole('tabpanel').locator('details');
  await questions.first().click();
  // The press is repeated in case it came before the page could react; choosing the same group
  // twice changes nothing.
  await expect(async () => {
    await choose('Orva AI');
    await expect(questions).toHaveText([/Czy AI podejmuje/, /Czy muszę/], { timeout: 500 });
  }).toPass();
  await choose('Rodzice i uczestnicy');
  // A details element reused for another question would keep its open state.
  await expect(questions.first()).toHaveJSProperty('open', false);
  await expectAccessible(page);
});

test.describe('without scripts', () => {
  test.use({ javaScriptEnabled: false, viewport: screens.phone });

  test('the guides and the integrations can be read', async ({ page }) => {
    await page.goto('/blog');
    // A form could not be used here, so none may be drawn.
    await expect(page.locator('form')).toHaveCount(0);
    await page.getByRole('link', { name: 'Każda pasja ma swoje miejsce' }).click();
    await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveCount(3);
    await page.goto('/integracje');
    // Only cards that carry the success mark count, and they must be exactly these three in this
    // order.
    await expect(page.locator('.mp-card:has(.pill.success) h3')).toHaveText([
      'Kalendarze ICS',
      'API i webhooki partnerów',
      'Import CSV',
    ]);
  });
});

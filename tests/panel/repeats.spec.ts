/*
 * Loses the answer to a request that creates something and checks what becomes of the next
 * attempt. A table describes the forms, and a loop turns each entry into a test that fills in the
 * form, loses the answer, corrects the content and sends twice more. The keys in the request
 * bodies show whether a later attempt counts as a new one. Two further tests follow other orders
 * of steps: passes for two children in turn, and a tournament that gets another name.
 */
import type { Page } from '@playwright/test';
import type { UserRole } from '../../src/core/session';
import { expect, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * What differs between the forms. The order of the steps is the same for all and lies in the loop
 * below, so `write` has to stop before anything is sent.
 */
interface Creation {
  role: UserRole;
  /**
   * The page where `write` begins, with a query where a certain view is needed.
   */
  at: string;
  /** Of the call that creates, below /api/v1. */
  path: string;
  /** Opens the form and fills it in. */
  write: (page: Page) => Promise<unknown>;
  /** What is thought better of after the lost answer. */
  correct: (page: Page) => Promise<unknown>;
  /**
   * The name of the button that sends, pressed three times in a test; a pattern gives only how the
   * name begins.
   */
  send: string | RegExp;
}

/**
 * A string also matches a part of a longer name, so several buttons may fit. `first` takes one of
 * them where Playwright would otherwise refuse to choose.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();
/**
 * Looks only inside the dialog, so a field with the same label on the page behind it is not a
 * second match.
 */
const choose = (page: Page, label: string, option: string) =>
  page.getByRole('dialog').getByLabel(label).selectOption(option);

/**
 * Each key becomes the beginning of a test title, so it has to read as the subject of that
 * sentence.
 */
const creations: Record<string, Creation> = {
  'an order in the store': {
    role: 'parent',
    at: '/panel/sklep',
    path: '/orders',
    async write(page) {
      await press(page, /^Koszyk/);
      await choose(page, 'Dla uczestnika', 'Ignacy Wójcicki');
      await page.getByRole('dialog').getByRole('checkbox').check();
    },
    correct: (page) => page.getByLabel('Uwagi do zamówienia').fill('Odbierze babcia.'),
    send: 'Zamawiam z obowiązkiem zapłaty',
  },
  'a reply to an enquiry': {
    role: 'platform',
    at: '/panel/firma',
    path: '/business/contact-center/*',
    async write(page) {
      await page.getByRole('tab', { name: 'Kontakt i retencja' }).click();
      // The enquiry is folded up, and its button can be clicked only after the summary has opened
      // it.
      const enquiry = page.locator('details', { hasText: 'Weronika Dębska' });
      await enquiry.locator('summary').click();
      await enquiry.getByRole('button', { name: 'Odpowiedz', exact: true }).click();
      await page.getByLabel('Treść odpowiedzi').fill('Wtorek pasuje.');
    },
    correct: (page) => page.getByLabel('Treść odpowiedzi').fill('Środa pasuje.'),
    send: 'Zapisz odpowiedź w kolejce',
  },
  'a ticket of a parent': {
    role: 'parent',
    at: '/panel/pomoc?widok=zgloszenia',
    path: '/work/support',
    async write(page) {
      await press(page, 'Nowe zgłoszenie');
      await page.getByLabel('Temat').fill('Zgubiona bluza');
    },
    correct: (page) => page.getByLabel('Temat').fill('Zgubiona niebieska bluza'),
    send: 'Zapisz szczegóły',
  },
  'a notice to everybody': {
    role: 'platform',
    at: '/panel',
    path: '/platform-center/notices',
    async write(page) {
      await page.getByRole('tab', { name: 'Komunikaty' }).click();
      await page.getByLabel('Tytuł').fill('Przerwa');
      await page.getByLabel('Treść').fill('Wracamy o 12:00.');
    },
    correct: (page) => page.getByLabel('Treść').fill('Wracamy o 15:00.'),
    send: 'Opublikuj komunikat',
  },
  'a pass': {
    role: 'parent',
    at: '/panel/karnety',
    path: '/passes',
    async write(page) {
      await press(page, 'Wybierz karnet');
      await choose(page, 'Uczestnik', 'Róża Wójcicka');
    },
    correct: (page) => choose(page, 'Uczestnik', 'Ignacy Wójcicki'),
    send: /^Zamów/,
  },
  'an appointment': {
    role: 'parent',
    at: '/panel/rezerwacje',
    path: '/appointments/book',
    async write(page) {
      await press(page, 'Zarezerwuj');
      await choose(page, 'Uczestnik', 'Róża Wójcicka');
    },
    correct: (page) => choose(page, 'Uczestnik', 'Ignacy Wójcicki'),
    send: /^Potwierdź ·/,
  },
  'a refund': {
    role: 'owner',
    at: '/panel/sklep',
    path: '/store/settlements/*',
    async write(page) {
      await page.getByRole('tab', { name: 'Sprzedawcy i rozliczenia' }).click();
      await press(page, 'Zleć zwrot w Przelewy24');
      await page.getByLabel('Kwota zwrotu (PLN)').fill('12,50');
      await page.getByLabel('Uzasadnienie').fill('Wada szwu');
    },
    // One changed field is enough to make it another request: the amount goes from 12,50 to 15
    // while the reason stays.
    correct: (page) => page.getByLabel('Kwota zwrotu (PLN)').fill('15'),
    send: 'Potwierdź zwrot kwoty',
  },
};

for (const [what, { role, at, path, write, correct, send }] of Object.entries(creations)) {
  test(`${what} that is corrected after a lost answer waits for a look, and is never taken for the first`, async ({
    page,
    signIn,
  }) => {
    await signIn(role);
    const sent: string[] = [];
    const address = path.replace('*', '');
    // The event comes when a request goes out, whatever becomes of its answer, so `sent` counts
    // attempts and includes the lost one.
    page.on('request', (request) => {
      if (request.method() !== 'POST' || !request.url().includes(`/api/v1${address}`)) return;
      // The calls name their key differently; the first of the three that is present is taken.
      const { request_key, request_id, reference } = request.postDataJSON();
      sent.push(request_key ?? request_id ?? reference);
    });
    await page.goto(at);
    await write(page);
    // Set up only when the form is filled in, so the next matching POST is the one from the
    // button.
    await arrange(page, { path, method: 'POST', lose: true });
    await press(page, send);
    const alert = page.getByRole('alert').filter({ hasText: 'Nie wiadomo' }).last();
    await expect(alert).toContainText('Spróbuj ponownie: nic nie zapisze się dwa razy.');

    await correct(page);
    await press(page, send);
    await expect(alert).toContainText('Sprawdź to teraz.');
    // The press after the correction only brought up the warning. Waiting for its text first
    // matters: a count taken at once would be 1 even if a request were about to leave.
    expect(sent).toHaveLength(1);

    await press(page, send);
    await expect.poll(() => sent.length).toBe(2);
    // With the old key the corrected content would pass for a repeat of the first sending.
    expect(sent[1]).not.toBe(sent[0]);
  });
}

test('a lost answer for one child does not hold up the next one’s pass', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/karnety');
  const alert = page.getByRole('alert').filter({ hasText: 'Nie wiadomo' });
  // Goes the whole way from the list to the sending, so each call begins with a newly opened form.
  const order = async (child: string) => {
    await press(page, 'Wybierz karnet');
    await choose(page, 'Uczestnik', child);
    await press(page, /^Zamów/);
  };
  await arrange(page, { path: '/passes', method: 'POST', lose: true });
  await order('Róża Wójcicka');
  await expect(alert.last()).toBeVisible();
  // Leaves the form with its question unsettled, so that the next order starts beside an attempt
  // whose outcome is unknown.
  await page.keyboard.press('Escape');
  await order('Ignacy Wójcicki');
  // A warning would have kept the dialog open, so no dialog means that the other child's order
  // went through at the first press.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await order('Róża Wójcicka');
  // The success in between has not wiped out the memory of the first child's lost answer.
  await expect(alert.last()).toContainText('osobny wpis lub zamówienie');
});

test('a tournament that is renamed after a lost answer has the new name, once', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/turnieje');
  await press(page, 'Nowy turniej');
  await page.getByLabel('Nazwa turnieju').fill('Puchar Wiosny');
  await page.getByLabel('Dyscyplina').fill('Judo');
  await arrange(page, { path: '/tournaments', method: 'POST', lose: true });
  await press(page, 'Utwórz turniej');
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await page.getByLabel('Nazwa turnieju').fill('Puchar Lata');
  // Here one press after the change is enough, unlike in the forms of the table.
  await press(page, 'Utwórz turniej');
  await expect(page.getByRole('heading', { name: 'Puchar Lata', level: 2 })).toBeVisible();
  const { items } = await (await page.request.get('/api/v1/tournaments')).json();
  // Both names pass the filter, so a tournament left over from the first attempt would appear as a
  // second entry and fail the comparison.
  const made = items
    .map(({ name }: { name: string }) => name)
    .filter((name: string) => /^Puchar (Wiosny|Lata)$/.test(name));
  expect(made).toEqual(['Puchar Lata']);
});

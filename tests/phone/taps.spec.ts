/*
 * Checks what happens when something outside the page calls the app: a tapped reminder, a push, a
 * link or the back button. Each test raises the event that the native plugin would send, with its
 * payload, and then looks at the address, the dialogs and the counted plugin calls. Pushes carry
 * just the id of a notification, so the app has to ask the server where that leads. Where news
 * must come from somebody else, a second phone on the same copy of the data signs in as staff and
 * creates it. Several tests have a text half written, which an event must not take away unasked.
 */
import { expect, PhoneInBrowser, test } from '../support/phone-app';
import { holdWrites } from '../support/trouble';

/**
 * The payload names the person and the organization it was planned for, next to the path. With
 * these the app can tell whether the tap is meant for whoever is signed in.
 */
const reminderTap = (user: { id: string; tenant_id: string }) => ({
  notification: { id: 1000, extra: { path: '/panel/kalendarz', user_id: user.id, tenant_id: user.tenant_id } },
});

test('a tapped reminder starts the app in the calendar, but not for another person', async ({ page, phone }) => {
  const user = await phone.signIn('parent');
  // Raised before the page is opened, as with a tap that starts the app.
  await phone.raise('LocalNotifications', 'localNotificationActionPerformed', reminderTap(user));
  await page.goto('/');
  await expect(page).toHaveURL('/panel/kalendarz');

  // The id after the spread replaces the real one, so just the person differs. The app then goes
  // to the panel instead of the calendar.
  await phone.raise('LocalNotifications', 'localNotificationActionPerformed', reminderTap({ ...user, id: 'somebody' }));
  await expect(page).toHaveURL('/panel');
});

test('a push shows itself in the open app and leads to what it is about', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/');
  await expect(page.getByRole('region', { name: 'Bądź na bieżąco' })).toBeVisible();
  const { items } = await phone.ask('/notifications');
  // Needs a notification that leads somewhere, as the target is asked for below.
  const notice = items.find((item: { target_available: boolean }) => item.target_available);
  const data = { notification_id: notice.id };

  const toast = page.getByRole('status').filter({ hasText: notice.title });
  await phone.raise('PushNotifications', 'pushNotificationReceived', { data });
  await expect(toast).toBeVisible();
  // The first toast is closed before the same push is sent again, so the button pressed next
  // belongs to a new one.
  await page.keyboard.press('Escape');
  await expect(toast).toBeHidden();

  await phone.raise('PushNotifications', 'pushNotificationReceived', { data });
  await toast.getByRole('button', { name: 'Otwórz' }).click();
  // The expected address comes from the server, so the test holds whichever notification was
  // picked.
  const { path } = await phone.ask(`/notifications/${notice.id}/target`);
  await expect(page).toHaveURL(path);
  await expect(toast).toBeHidden();

  await page.goto('/panel');
  // The same notification, now tapped outside the app: the id sits one level deeper in the
  // payload, and the app has to go there without a toast.
  await phone.raise('PushNotifications', 'pushNotificationActionPerformed', { notification: { data } });
  await expect(page).toHaveURL(path);
});

test('a tapped push opens the charge that it tells of', async ({ page, context, phone, baseURL }) => {
  // Shares the parent's copy of the data, so a charge entered by the office reaches the parent's
  // notifications.
  const office = new PhoneInBrowser(phone.platform, context, String(baseURL), phone.copy);
  await office.signIn('reception');
  await phone.signIn('parent');
  // No other news reaches the page.
  const known = await phone.ask('/notifications');
  // Freezes the page's list as it was before the charge. The page can then learn of the new
  // notification from the push alone, while phone.ask still gets the fresh list from the server.
  await page.route('**/api/v1/notifications', (route) => route.fulfill({ json: known }));
  await page.goto('/panel');
  // Waits until the panel is drawn with its data. The charge is made after that, so the page does
  // not have it yet and must fetch it again when the push is tapped.
  await expect(page.getByRole('button', { name: 'Zgłoś nieobecność' })).toBeVisible();
  const [child] = (await phone.ask('/bootstrap')).participants;
  const charge = { name: 'Pokaz', description: 'Stroje na pokaz', amount: 4500, participant_id: child.id };
  await office.ask('/resources/invoices', charge);
  const { items } = await phone.ask('/notifications');
  const { id } = items.find(({ title }: { title: string }) => title === 'Nowa należność');
  const notification = { data: { notification_id: id } };
  await phone.raise('PushNotifications', 'pushNotificationActionPerformed', { notification });
  await expect(page).toHaveURL('/panel/platnosci');
  await expect(page.getByText('Stroje na pokaz').first()).toBeVisible();
});

test('a push opens its material again after that was closed', async ({ page, context, phone, baseURL }) => {
  const office = new PhoneInBrowser(phone.platform, context, String(baseURL), phone.copy);
  await office.signIn('owner');
  await phone.signIn('parent');
  const plan = (await office.ask('/learning')).items.find(({ name }: { name: string }) =>
    name.startsWith('Choreografia'),
  );
  // The version that was read goes along with the publishing, so the plan has to be read right
  // before it.
  await office.ask(`/learning/${plan.id}/publish`, { version: plan.version, confirm: true });
  const { items } = await phone.ask('/notifications');
  const { id } = items.find(({ title }: { title: string }) => title === 'Nowy materiał z zajęć');
  await page.goto('/panel/materialy');
  const material = page.getByRole('region', { name: 'Szczegóły materiału' });
  // The same push is tapped three times. From the second round on, it names a material that was
  // already opened and closed, and it still has to open again.
  for (const _ of ['tapped', 'again', 'and again']) {
    await phone.raise('PushNotifications', 'pushNotificationActionPerformed', {
      notification: { data: { notification_id: id } },
    });
    await expect(material).toContainText('Choreografia');
    await page.getByRole('button', { name: 'Zamknij szczegóły' }).tap();
    await expect(material).toBeHidden();
  }
});

test('a push that is tapped over a begun message leads to its conversation', async ({
  page,
  context,
  phone,
  baseURL,
}) => {
  const office = new PhoneInBrowser(phone.platform, context, String(baseURL), phone.copy);
  await office.signIn('owner');
  await phone.signIn('instructor');
  const { threads } = await phone.ask('/message-center?box=all');
  await office.ask(`/message-center/${threads[0].id}/reply`, { body: 'Do zobaczenia!' });
  // Takes the first entry right after the reply was sent, so this relies on the newest
  // notification coming first.
  const [notice] = (await phone.ask('/notifications')).items;

  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).first().tap();
  // A begun text makes the app ask before it leaves. Without it there would be no "Odrzuć i
  // przejdź" to tap.
  await page.getByLabel('Wiadomość', { exact: true }).fill('Stroje');
  const notification = { data: { notification_id: notice.id } };
  await phone.raise('PushNotifications', 'pushNotificationActionPerformed', { notification });
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).tap();
  await expect(page.getByText('Do zobaczenia!', { exact: true })).toBeVisible();
  // Both the question and the form for the new message have to be gone, not just covered by the
  // conversation.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a tapped push whose answer is slow leads nobody out of a sentence', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  const release = await holdWrites(page, '/notifications/*/open');
  const asked = page.waitForRequest('**/notifications/*/open');
  const notification = { data: { notification_id: 'n1' } };
  await phone.raise('PushNotifications', 'pushNotificationActionPerformed', { notification });
  // The request has to be on its way before the dialog opens, so that the answer falls into the
  // middle of the typing.
  await asked;
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
  const reason = page.getByRole('dialog').getByRole('textbox');
  await reason.fill('Wizyta u');
  const answered = page.waitForResponse('**/notifications/*/open');
  release();
  await answered;
  // The second half is typed after the answer. If the app had moved on or drawn the dialog anew,
  // the sentence would not be whole.
  await reason.pressSequentially(' lekarza');
  await expect(reason).toHaveValue('Wizyta u lekarza');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(page).toHaveURL('/panel');
});

test('links open their page and the back button leaves the app only from the first one', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  // In a link with the app's own scheme, "panel" stands where a host would be. The app has to put
  // it back in front of the path, which gives /panel/platnosci with the query kept.
  await phone.raise('App', 'appUrlOpen', { url: 'pl.tessaro.orvano://panel/platnosci?payment=returned' });
  await expect(page).toHaveURL('/panel/platnosci?payment=returned');
  // Coming back by a link also closes the browser that was opened over the app.
  await expect.poll(() => phone.countCalls('Browser.close')).toBe(1);
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect(page).toHaveURL('/panel');
  await phone.raise('App', 'backButton', { canGoBack: false });
  await expect.poll(() => phone.countCalls('App.minimizeApp')).toBe(1);
});

// One link carries its token in the query and the other behind the hash, so both forms have to
// survive the start.
for (const path of ['/zaproszenie?token=abc', '/odzyskaj-haslo#token=abc']) {
  test(`${path} from an e-mail opens although nobody is signed in`, async ({ page, phone }) => {
    const url = `https://orvano.example${path}`;
    // The phone reports the link twice, as launch address and as event, and the app has to end on
    // one page all the same.
    phone.launchUrl = url;
    await phone.raise('App', 'appUrlOpen', { url });
    const refused = page.waitForResponse('**/api/v1/me');
    await page.goto('/');
    // The 401 proves that nobody is signed in. The app must not answer it by sending the person to
    // the sign-in form.
    expect((await refused).status()).toBe(401);
    await expect.poll(() => phone.countCalls('SplashScreen.hide')).toBe(1);
    // The first 12 characters are "/zaproszenie" and "/odzyskaj-ha". They name the page and leave
    // out the token, so the address may lose it.
    await expect(page).toHaveURL(new RegExp(path.slice(0, 12)));
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
    // Looks once more after the heading is drawn, since a late redirect would change the address
    // just then.
    await expect(page).toHaveURL(new RegExp(path.slice(0, 12)));
    // The link may have served already, and an iPhone has no way back.
    await page.getByRole('link', { name: /Zaloguj się|Przejdź do logowania/ }).click();
    await expect(page.getByRole('heading', { name: 'Dobrze Cię widzieć.' })).toBeVisible();
  });
}

test('the back button first closes what lies over the page', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  // There is a page to go back to, but the press has to be used up by the dialog: the address
  // stays and the app is not minimized.
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect(dialog).toBeHidden();
  await expect(page).toHaveURL('/panel');
  expect(phone.countCalls('App.minimizeApp')).toBe(0);
});

test('the back button asks before it takes a typed text along', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
  const reason = page.getByRole('dialog').getByRole('textbox');
  await reason.fill('Wizyta u lekarza');
  const question = page.getByRole('dialog', { name: 'Opuścić formularz?' });
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect(question).toBeVisible();
  // A second press answers the question with "stay": it closes the question and leaves the text
  // alone. The third press asks again, and this time the text is given up.
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect(question).toBeHidden();
  await expect(reason).toHaveValue('Wizyta u lekarza');
  await phone.raise('App', 'backButton', { canGoBack: true });
  await question.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL('/panel');
});

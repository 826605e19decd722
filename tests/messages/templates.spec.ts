/*
 * Checks how the dialog for a new message fills its text from a template and the chosen invoice or
 * group, and what becomes of words the writer has added. Choosing another invoice refills the
 * parts that came from the template, while typed words stay, and a status line names what is left
 * of the previous choice. The later tests change data behind the open page, through the API, and
 * expect the text to follow it.
 */
import { expect, test } from '../support/app';

test('a reminder that was begun for another child follows the choice, and tells what it still says of the first', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  const subject = dialog.getByLabel('Temat');
  const letter = dialog.getByRole('textbox', { name: 'Wiadomość' });
  const template = dialog.getByLabel('Szablon wiadomości');
  const invoice = dialog.getByLabel('Rachunek, którego dotyczy wiadomość');
  await template.selectOption('builtin-payment');
  // An option reads as the child's name, then ' · ' and further details, so the part before the
  // first separator is the name.
  const children = (await invoice.locator('option').allInnerTexts()).map((option) => option.split(' · ')[0] ?? '');
  // Looks past index 1, which is the first choice of the test, for a child with a different
  // surname. With a sibling the later check that the old surname is gone could not hold.
  const other = children.findIndex((child, at) => at > 1 && child.split(' ')[1] !== children[1]?.split(' ')[1]);
  const [first = '', last = ''] = children[1]?.split(' ') ?? [];

  await invoice.selectOption({ index: 1 });
  await expect(subject).toHaveValue(`Płatność za zajęcia: ${first} ${last}`);
  // Words added at the very end lie outside what the template filled in, so they have to survive
  // each change of the invoice.
  await letter.press('ControlOrMeta+End');
  await letter.pressSequentially(', Joanna');
  // Over what stands between "Płatność za" and the surname.
  await subject.focus();
  // "Płatność za " has 12 characters, so the selection starts right behind it and ends before the
  // surname. With a surname of six letters it ends six characters before the end of the field, and
  // typing replaces only what lies between.
  await subject.evaluate(
    (field: HTMLInputElement, end) => field.setSelectionRange(12, field.value.length - end),
    last.length,
  );
  await page.keyboard.type('dziecko ');

  await invoice.selectOption({ index: other });
  // The class `[^]` also matches line breaks, which a dot would not, so the name and the ending
  // may be many lines apart.
  await expect(letter).toHaveValue(new RegExp(`${children[other]}[^]*, Joanna$`));
  await expect(letter).not.toHaveValue(new RegExp(last));
  // The edit cut into the filled-in name, so the surname now belongs to the writer's own text and
  // is not replaced. That is why the status line has to point it out.
  await expect(subject).toHaveValue(`Płatność za dziecko ${last}`);
  await expect(dialog.getByRole('status').filter({ hasText: `z poprzedniego wyboru: ${last}.` })).toBeVisible();

  // Once the writer has corrected the subject by hand, nothing of the first child is left and the
  // notice has to go.
  await subject.fill(`Płatność: ${children[other]}`);
  await expect(dialog).not.toContainText('z poprzedniego wyboru');
  await template.selectOption('');
  await expect(subject).toHaveValue(`Płatność: ${children[other]}`);

  // Without a template the writer goes on with the child that was chosen last.
  await template.selectOption('builtin-payment');
  await invoice.selectOption({ index: 1 });
  await expect(letter).toHaveValue(new RegExp(`${first} ${last}`));
  await template.selectOption('');
  await expect(letter).toHaveValue(new RegExp(`${first} ${last}`));
  // Own words stay, and whom they were written for is told.
  await letter.press('ControlOrMeta+End');
  await letter.pressSequentially(' i Adam');
  await template.selectOption('builtin-payment');
  await invoice.selectOption({ index: other });
  // While the template is on, the letter speaks of the other child. Only this makes the return of
  // the old text in the next step meaningful.
  await expect(letter).not.toHaveValue(new RegExp(last));
  await template.selectOption('');
  // Dropping the template brings back the text written before it, with both additions. It still
  // names the first child although the other one is selected, hence the notice.
  await expect(letter).toHaveValue(new RegExp(`${first} ${last}[^]*, Joanna i Adam$`));
  await expect(
    dialog.getByRole('status').filter({ hasText: new RegExp(`z poprzedniego wyboru: .*${last}`) }),
  ).toBeVisible();
});

test('a payment that comes in while a reminder is written is not asked for again', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  const letter = dialog.getByRole('textbox', { name: 'Wiadomość' });
  const invoice = dialog.getByLabel('Rachunek, którego dotyczy wiadomość');
  await dialog.getByLabel('Szablon wiadomości').selectOption('builtin-payment');
  await invoice.selectOption({ index: 1 });
  await expect(letter).toHaveValue(/płatności \d/);
  const before = await invoice.locator('option:checked').innerText();
  // Leaves the caret behind "Droga ", at position 6. Nothing clicks into the letter again before
  // "Pani" is typed, so the last check shows that the refill kept the caret in place.
  await letter.press('ControlOrMeta+Home');
  await page.keyboard.type('Droga ');

  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  const { invoices } = await (await page.request.get('/api/v1/bootstrap')).json();
  const id = await invoice.inputValue();
  // The version goes along as `expected_version`, so it is read freshly, just before the payment
  // is posted.
  const { version } = invoices.find((one: { id: string }) => one.id === id);
  await page.request.post(`/api/v1/invoices/${id}/settle`, {
    data: { amount: 1234, method: 'cash', reference: id, expected_version: version },
    headers: { 'X-CSRF-Token': csrf },
  });
  // Tells the page that its data is out of date. The payment was posted past the page's own code,
  // so the test prompts the refresh itself.
  await page.evaluate(() => dispatchEvent(new Event('orva-outdated')));
  await expect(invoice.locator('option:checked')).not.toHaveText(before);
  // Takes the digits and commas right before the closing "zł": an option that ends in "87,66 zł"
  // gives "87,66". `\s` also matches a non-breaking space.
  const [owed] = /[\d,]+(?=\szł$)/.exec(await invoice.locator('option:checked').innerText()) ?? [];
  await expect(letter).toHaveValue(new RegExp(`płatności ${owed}\\szł`));
  await page.keyboard.type('Pani');
  await expect(letter).toHaveValue(/^Droga Pani/);
});

test('a group is not reminded of a class that a colleague has just cancelled', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  await page.goto('/panel/wiadomosci');
  const write = page.getByRole('button', { name: 'Nowa wiadomość' });
  // The button has to be usable before the colleague cancels, so the dialog opens on a page that
  // was loaded with the old plan.
  await expect(write).toBeEnabled();

  const { request } = await secondPerson('manager');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { occurrences } = await (await request.get('/api/v1/bootstrap')).json();
  type Planned = Record<'id' | 'group_id' | 'status' | 'start' | 'version', string>;
  // Keeps classes that are scheduled and still to come, earliest first. The start is compared as
  // text, which gives the order in time as long as all values share one format.
  const coming: Planned[] = occurrences
    .filter(({ status, start }: Planned) => status === 'scheduled' && Date.parse(start) > Date.now())
    .sort((one: Planned, other: Planned) => one.start.localeCompare(other.start));
  const { id, group_id, version } = coming[0] as Planned;
  const cancelled = await request.post(`/api/v1/calendar/occurrences/${id}/cancel`, {
    data: { expected_version: version, reason: '', notify: false },
    headers: { 'X-CSRF-Token': csrf },
  });
  await expect(cancelled).toBeOK();

  await write.click();
  const dialog = page.getByRole('dialog');
  await dialog.getByText('Grupa', { exact: true }).click();
  await dialog.getByRole('combobox', { name: 'Grupa' }).selectOption(group_id);
  await dialog.getByLabel('Szablon wiadomości').selectOption('builtin-reminder');
  // The class the reminder should name: the next one of the same group after the cancelled one.
  const next = coming.find((one) => one.group_id === group_id && one.id !== id) as Planned;
  // The day is worked out in Warsaw time wherever the tests run. A class at 23:30 UTC on 3 May
  // falls on 4 May there, so the text has to say "4 maja".
  const day = new Date(next.start).toLocaleDateString('pl', {
    day: 'numeric',
    month: 'long',
    timeZone: 'Europe/Warsaw',
  });
  await expect(dialog.getByRole('textbox', { name: 'Wiadomość' })).toHaveValue(new RegExp(`o zajęciach: .*, ${day},`));
});

test('a message to a group is offered no bill, and says nothing of the one that was chosen for a person', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  const letter = dialog.getByRole('textbox', { name: 'Wiadomość' });
  const invoice = dialog.getByLabel('Rachunek, którego dotyczy wiadomość');
  await dialog.getByLabel('Szablon wiadomości').selectOption('builtin-payment');
  await invoice.selectOption({ index: 1 });
  const [child = ''] = (await invoice.locator('option:checked').innerText()).split(' · ');
  await expect(letter).toHaveValue(new RegExp(child));
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  await expect(invoice).toBeHidden();
  await dialog.getByRole('combobox', { name: 'Grupa' }).selectOption({ index: 1 });
  await expect(invoice).toBeHidden();
  // The invoice belonged to a person, so its child must vanish from both letter and subject along
  // with the field.
  await expect(letter).not.toHaveValue(new RegExp(child));
  await expect(dialog.getByLabel('Temat')).not.toHaveValue(new RegExp(child));
  // Without an invoice the template has gaps nobody has filled, and sending must be refused while
  // they are there.
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();
  await expect(dialog.getByRole('alert')).toContainText('Uzupełnij pola z szablonu');

  // Whoever has made the text their own keeps it, and is told what it says.
  const told = dialog.getByRole('status').filter({ hasText: `z poprzedniego wyboru: ${child}` });
  // Going back to a person restores the invoice chosen before, and with it the child's name in the
  // letter.
  await dialog.getByRole('tab', { name: 'Osoba' }).click();
  await expect(letter).toHaveValue(new RegExp(child));
  await letter.press('ControlOrMeta+End');
  await letter.pressSequentially(', Joanna');
  await dialog.getByLabel('Szablon wiadomości').selectOption('');
  await expect(letter).toHaveValue(new RegExp(child));
  // The child is still the current choice here, so there is nothing to warn of. The same text
  // becomes a leftover only after the switch to a group.
  await expect(told).toBeHidden();
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  await expect(told).toBeVisible();
});

/*
 * Checks the form that adds and edits groups, participants, charges, classes, branches, rooms,
 * documents and events. A test signs in with a role, opens a section of the panel, fills the
 * dialog by its labels and then looks at the list, the focus or the request that was sent. Trouble
 * is staged in three ways: a refusal or lost reply arranged on the sample server, a route that
 * alters or delays an answer, and closeToManager, which takes a section away from the manager.
 * These must be in place before the step they are meant to affect. The calendar tests share
 * openComingClass and editComingClass to reach a class of the next month.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, test } from '../support/app';
import { closeToManager } from './manager';

test('a new group needs a link only while it meets online, and appears in the list', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/grupy');
  await page.getByRole('button', { name: 'Dodaj grupę' }).click();
  const form = page.getByRole('dialog', { name: 'Dodaj — Grupy i zajęcia' });
  await form.getByLabel('Nazwa grupy').fill('Szermierka od zera');
  // Option 0 is the prompt to choose, so index 1 is the first real choice.
  for (const picker of ['Kategoria', 'Prowadzący', 'Sala']) {
    await form.getByLabel(picker, { exact: true }).selectOption({ index: 1 });
  }
  await form.getByLabel('Forma zajęć').selectOption('Online');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The missing link stops the save, and the focus goes to the field that has to be filled.
  await expect(form.getByLabel(/^Link do spotkania online/)).toBeFocused();

  // Back on site, the link is no longer required, so the same form is saved although the field was
  // never filled.
  await form.getByLabel('Forma zajęć').selectOption('Stacjonarnie');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
  // Nobody is enrolled yet, and 12 is the number of places the form offered, as the test never
  // sets it.
  await expect(page.getByRole('article').filter({ hasText: 'Szermierka od zera' })).toContainText('0/12 miejsc');
});

test('a profile that is late does not come over the editor opened since', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/uczestnicy');
  let load = () => {};
  // The promise runs its function at once, so load is already the real release when the route
  // below waits for it.
  const pressed = new Promise<void>((done) => {
    load = done;
  });
  await page.route('**/assets/ParticipantProfile*.js', async (route) => {
    await pressed;
    await route.continue();
  });
  // The wait is set up before the click, since the request goes out as soon as the profile is
  // asked for.
  const code = page.waitForResponse('**/assets/ParticipantProfile*.js');
  await page.getByRole('button', { name: 'Profil' }).first().click();
  // The profile is still waiting for its code, so the editor is the newer wish and must win when
  // that code arrives.
  await page
    .getByRole('button', { name: /^Edytuj / })
    .first()
    .click();
  const name = page.getByRole('dialog').getByLabel('Imię i nazwisko');
  await expect(name).toBeFocused();
  load();
  await (await code).finished();
  // The pause between the keys gives the late profile time to appear; if it took the focus, part
  // of the name would be missing from the field.
  await name.pressSequentially(' Maria', { delay: 50 });
  await expect(name).toHaveValue(/ Maria$/);
  await expect(page.getByRole('dialog')).toHaveCount(1);
});

test('a birth date with two digits for its year is kept in the form, and not saved', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/uczestnicy');
  await page.getByRole('button', { name: 'Dodaj uczestnika' }).click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Imię i nazwisko').fill('Leon Wójcicki');
  const born = form.getByLabel('Data urodzenia');
  await born.focus();
  // Day and month are both 12, so the keys mean the same date whether the browser puts the day or
  // the month first. The last two digits, 17, become the year 0017.
  await page.keyboard.type('121217');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(born).toBeFocused();
  await expect(born).toHaveValue('0017-12-12');
  // The message comes from the input's own validation and names 1900; the date typed stays in the
  // field to be corrected.
  expect(await born.evaluate((input: HTMLInputElement) => input.validationMessage)).toContain('1900');
  await expect(form.getByLabel('Notatka organizacyjna')).toHaveAccessibleDescription(/pozostali opiekunowie/);

  // fill takes the ISO form with four digits for the year, and the same form then saves.
  await born.fill('2017-12-12');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
});

test('an amount in grosze may be typed as złoty', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: 'Dodaj należność' }).click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Numer należności').fill('Strój');
  await form.getByLabel('Uczestnik').selectOption({ index: 1 });
  await form.getByLabel('Termin płatności').fill('2031-05-05');
  const amount = form.getByLabel('Kwota (grosze)');
  // The form starts with an amount of its own, and the description reads it back in złoty.
  await expect(amount).toHaveAccessibleDescription('= 149,00 zł');
  // Plain digits count as grosze, so 189 is 1,89 zł, while a comma or a point makes it złoty, so
  // 189.00 is 189,00 zł. A space may part the thousands, but a currency sign is not understood.
  // The valid 189.00 comes last because Enter below saves whatever stands there.
  for (const [typed, money] of [
    ['189', '= 1,89 zł'],
    ['1 189,5', '= 1189,50 zł'],
    ['189,00 zł', 'Wpisz kwotę, np. 149,00'],
    ['189.00', '= 189,00 zł'],
  ] as const) {
    await amount.selectText();
    // Typing key by key also passes through unfinished amounts such as "1 189,", and the field
    // must not rewrite what was typed.
    await amount.pressSequentially(typed);
    await expect(amount).toHaveValue(typed);
    await expect(amount).toHaveAccessibleDescription(money);
  }
  await expectAccessible(page);
  await amount.press('Enter');
  await expect(form).toBeHidden();

  const charge = page.getByRole('article').filter({ hasText: 'Strój' });
  await expect(charge.getByText(/^189,00\szł/)).toBeVisible();
  // Saving again with another description must leave the amount alone: were the stored grosze read
  // as złoty, 189,00 zł would grow a hundredfold.
  await charge.getByRole('button', { name: /^Edytuj / }).click();
  await form.getByLabel('Opis').fill('Na turniej');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(charge.filter({ hasText: 'Na turniej' }).getByText(/^189,00\szł/)).toBeVisible();
});

test('the wheel scrolls past a number that was just typed', async ({ page, signIn }) => {
  // The low window makes the form taller than the space for it, so there is something to scroll.
  await page.setViewportSize({ width: 1360, height: 500 });
  await signIn('reception');
  await page.goto('/panel/grupy');
  await page.getByRole('button', { name: 'Dodaj grupę' }).click();
  const places = page.getByRole('dialog').getByLabel('Liczba miejsc');
  await places.fill('18');
  await places.hover();
  // The position of the field on the screen falls as the form scrolls, which shows that the wheel
  // did its work.
  const height = async () => (await places.boundingBox())!.y;
  const before = await height();
  await page.mouse.wheel(0, 40);
  // Scrolling takes a moment, so the position is polled instead of read once.
  await expect.poll(height).toBeLessThan(before);
  // A wheel over a focused number field can step its value in browsers; here 18 has to stay, and
  // so does the focus.
  await expect(places).toHaveValue('18');
  await expect(places).toBeFocused();
});

test('a class takes over what its group has; a refusal keeps the form and offers help', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/grupy');
  await page.getByRole('button', { name: 'Dodaj zajęcia' }).click();
  const form = page.getByRole('dialog', { name: 'Dodaj — zajęcia' });
  const group = form.getByLabel('Grupa');
  // This is the third option, so that index 1 further down is a change to a different group.
  const name = (await group.getByRole('option').nth(2).textContent()) ?? '';
  await group.selectOption(name);
  // Choosing the group fills in name, room and instructor, none of which the test has touched.
  await expect(form.getByLabel('Nazwa zajęć')).toHaveValue(name);
  await expect(form.getByLabel('Sala')).not.toHaveValue('');
  await expect(form.getByLabel('Prowadzący')).not.toHaveValue('');
  await form.getByLabel('Nazwa zajęć').fill('Pokaz');
  await group.selectOption({ index: 1 });
  // A name typed by hand outranks the group: the second choice of a group leaves it as it is.
  await expect(form.getByLabel('Nazwa zajęć')).toHaveValue('Pokaz');
  await form.getByLabel('Początek').fill('2031-05-05T16:00');
  await form.getByLabel('Koniec').fill('2031-05-05T17:00');

  // The conflict is arranged for the next save; the one after it goes through, which the end of
  // the test relies on.
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/resources/occurrences', status: 409, code: 'SCHEDULE_CONFLICT', message: 'Sala jest zajęta.' },
  });
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The text of the help link is part of the alert, so both are compared together.
  await expect(form.getByRole('alert')).toHaveText('Sala jest zajęta. Jak to rozwiązać?');
  await expect(form.getByRole('link', { name: 'Jak to rozwiązać?' })).toHaveAttribute(
    'href',
    '/panel/pomoc?artykul=grupy-i-harmonogram',
  );
  await expectAccessible(page);

  // Nothing is filled in again before this save, so it succeeds just because the refusal kept the
  // entries.
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
});

test('a new class that is moved before it is saved keeps its length', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/kalendarz');
  await page.getByRole('button', { name: 'Dodaj zajęcia', exact: true }).first().click();
  const form = page.getByRole('dialog', { name: 'Dodaj — zajęcia' });
  await form.getByLabel('Początek').fill('2031-05-05T18:30');
  // The class was offered with a length of one hour, so moving its start to 18:30 takes the end to
  // 19:30.
  await expect(form.getByLabel('Koniec')).toHaveValue('2031-05-05T19:30');
});

test('the way to the help does not drop what was typed without asking', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/placowki');
  // The refusal is there to bring up the help link, which stands in the alert of a failed save.
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/resources/branches', status: 409, code: 'SCHEDULE_CONFLICT', message: 'Sala jest zajęta.' },
  });
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  const form = page.getByRole('dialog', { name: 'Dodaj — Twoje placówki' });
  for (const label of ['Nazwa placówki', 'Adres', 'Miasto']) await form.getByLabel(label).fill('Lipowa');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();

  const help = form.getByRole('link', { name: 'Jak to rozwiązać?' });
  const question = page.getByRole('dialog', { name: 'Opuścić formularz?' });
  await help.click();
  await question.getByRole('button', { name: 'Wróć do formularza' }).click();
  // Going back to the form cancels the navigation as well: the address is unchanged and the
  // entries are still there.
  await expect(page).toHaveURL('/panel/placowki');
  await expect(form.getByLabel('Adres')).toHaveValue('Lipowa');

  await help.click();
  await question.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  // Discarding closes the question and the form together, and then the link is followed.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(/\/panel\/pomoc\?artykul=/);
});

test('a tap outside and Escape ask about what was typed, and about nothing else', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/placowki');
  const form = page.getByRole('dialog', { name: 'Dodaj — Twoje placówki' });
  const question = page.getByRole('dialog', { name: 'Opuścić formularz?' });
  // These are functions, so a way out is taken when the loop calls it and not when the list is
  // built. The click at 5, 400 falls outside the dialog, near the left edge of the window.
  const ways = [() => page.keyboard.press('Escape'), () => page.mouse.click(5, 400)];
  for (const leave of ways) {
    await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
    await expect(form).toBeVisible();
    await leave();
    // Nothing was typed, so the form closes at once; a question would count as a dialog here.
    await expect(page.getByRole('dialog')).toHaveCount(0);

    await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
    await form.getByLabel('Adres').fill('Lipowa 1');
    await leave();
    await question.getByRole('button', { name: 'Wróć do formularza' }).click();
    await expect(form.getByLabel('Adres')).toHaveValue('Lipowa 1');
    // Having gone back once does not count as an answer for later: the same way out asks again.
    await leave();
    await question.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  await form.getByLabel('Adres').fill('Lipowa 1');
  // The cancel button is a clear decision, so it drops the typed address without a question.
  await form.getByRole('button', { name: 'Anuluj' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a charge with money on it keeps its child and amount; the office is told who reads its note', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: 'Opłacone' }).click();
  await page
    .getByRole('button', { name: /^Edytuj / })
    .first()
    .click();
  const form = page.getByRole('dialog');
  // A paid charge locks its amount and participant, while the description further down can still
  // be changed.
  await expect(form.getByLabel('Kwota (grosze)')).toBeDisabled();
  await expect(form.getByLabel('Uczestnik')).toBeDisabled();
  await expect(form).toContainText('Kwotę zmienia „Korekta”.');
  await expectAccessible(page);
  await form.getByLabel('Opis').fill('Rozliczone gotówką');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
  await expect(page.getByRole('article').filter({ hasText: 'Rozliczone gotówką' })).toHaveCount(1);

  await page.goto('/panel/uczestnicy');
  await page.getByRole('button', { name: 'Dodaj uczestnika' }).click();
  // The office reads that guardians can change the note, whereas a parent is told about the other
  // guardians.
  await expect(form.getByLabel('Notatka organizacyjna')).toHaveAccessibleDescription(/^Opiekunowie .* mogą ją zmienić/);
});

test('whoever adds something once the line is gone still gets the form', async ({ page, context, signIn }) => {
  await signIn('owner');
  // The code of the editor is awaited from the visit on, before anyone presses the button; the
  // test fails here if it is loaded on demand only.
  const code = page.waitForResponse('**/assets/ResourceEditor*.js');
  await page.goto('/panel/placowki');
  // The whole file must have arrived before the line is cut, otherwise the form could not open.
  await (await code).finished();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  await expect(page.getByLabel('Nazwa placówki')).toBeFocused();
});

test('the link below a picker without choices leads out of the form', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    // Passing the response along keeps its status and headers, while json puts in a body whose
    // branches are empty. The form for a room then has no branch to offer and shows the link.
    await route.fulfill({ response, json: { ...(await response.json()), branches: [] } });
  });
  await page.goto('/panel/obiekty');
  await page.getByRole('button', { name: 'Dodaj salę' }).click();
  await page.getByRole('dialog').getByRole('link', { name: 'Najpierw dodaj placówkę' }).click();
  await expect(page).toHaveURL('/panel/placowki');
  // Following the link must also close the form, or it would lie over the page for branches.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a changed record shows in the list', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/placowki');
  await page
    .getByRole('button', { name: /^Edytuj / })
    .first()
    .click();
  const form = page.getByRole('dialog', { name: 'Edytuj — Twoje placówki' });
  await form.getByLabel('Nazwa placówki').fill('Stara Drukarnia');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(page.getByRole('article').filter({ hasText: 'Stara Drukarnia' })).toBeVisible();
  await expect(form).toBeHidden();
});

test('a change whose answer was lost does not stand in the way of the next one', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/obiekty');
  await page
    .getByRole('button', { name: /^Edytuj / })
    .first()
    .click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Nazwa sali').fill('Sala po remoncie');
  // The change is saved but its reply is lost, so the form does not know that the record is
  // already newer than the one it opened.
  await page.request.post('/api/v1/sample/arrange', { data: { path: '/resources/*', method: 'PATCH', lose: true } });
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form.getByRole('alert')).toBeVisible();
  // Another field changes before the retry, so the second save differs from the first and must
  // still not be refused as a conflict with the form's own change.
  await form.getByLabel('Liczba miejsc').fill('17');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
  await expect(page.getByRole('article').filter({ hasText: 'Sala po remoncie' })).toContainText('17');
});

test('whoever came second sees the newer record on the next try', async ({ page, context, signIn }) => {
  await signIn('manager');
  // A page of the same context shares the session, so the second window needs no sign-in of its
  // own.
  const other = await context.newPage();
  const formOf = async (where: typeof page) => {
    await where
      .getByRole('button', { name: /^Edytuj / })
      .first()
      .click();
    return where.getByRole('dialog', { name: 'Edytuj — Sale i obiekty' });
  };
  await Promise.all([page.goto('/panel/obiekty'), other.goto('/panel/obiekty')]);
  // Both forms are open before either is saved, so both start from the same state of the room.
  const [late, early] = [await formOf(page), await formOf(other)];
  await early.getByLabel('Nazwa sali').fill('Sala po remoncie');
  await early.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(early).toBeHidden();

  const save = late.getByRole('button', { name: 'Zapisz zmiany' });
  await late.getByLabel('Liczba miejsc').fill('17');
  // Saving by key puts the focus on the button, where it has to be after the refusal too.
  await save.press('Enter');
  await expect(late.getByRole('alert')).toContainText('zmienił się w międzyczasie');
  await expect(save).toBeFocused();
  // Escape closes the form, and the list already shows the name saved in the other window.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('article').filter({ hasText: 'Sala po remoncie' })).toBeVisible();
  await formOf(page);
  await late.getByLabel('Liczba miejsc').fill('17');
  await save.click();
  // The reopened form started from the newer record, so the name from one window and the 17 places
  // from the other are both kept.
  await expect(page.getByRole('article').filter({ hasText: 'Sala po remoncie' })).toContainText('17');
});

/**
 * The next month makes sure that the class has not taken place yet, and the last matching chip is
 * the furthest ahead. Chips marked off are passed over, so the class found can still be edited or
 * called off.
 */
async function openComingClass(page: Page) {
  await page.goto('/panel/kalendarz');
  await page.getByRole('tab', { name: 'Miesiąc' }).click();
  await page.getByRole('button', { name: 'Następny okres' }).click();
  await page.locator('.cal-chip[title*="Judo"]:not(.off)').last().click();
}

/** Opens the form of a class of the next month. */
async function editComingClass(page: Page) {
  await openComingClass(page);
  await page.getByRole('button', { name: 'Edytuj zajęcia' }).click();
}

test('families are told of another hour by an announcement that knows the former one', async ({ page, signIn }) => {
  await signIn('reception');
  await editComingClass(page);
  const dialog = page.getByRole('dialog');
  const topic = dialog.getByLabel('Temat / informacje');
  await expect(topic).toHaveAccessibleDescription('Widoczne dla rodzin.');
  await topic.fill('Pokaz');
  await dialog.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // Another topic calls for no announcement, so the form simply closes; the hour below is treated
  // differently.
  await expect(dialog).toBeHidden();

  await editComingClass(page);
  const end = dialog.getByLabel('Koniec');
  // The value looks like 2031-05-05T19:30, so cutting 11 characters leaves the time, 19:30.
  const former = (await end.inputValue()).slice(11);
  // The last two characters are the minutes: 19:30 becomes 19:50, and the date and the hour stay.
  await end.fill((await end.inputValue()).replace(/..$/, '50'));
  await end.press('Enter');
  // After a new hour the dialog stays open, to say that nobody has been notified and to offer the
  // announcement.
  await expect(dialog.getByRole('status')).toContainText('Powiadomienie nie zostało wysłane.');
  await expect(dialog.getByRole('status')).toBeFocused();
  await expectAccessible(page);
  await dialog.getByRole('link', { name: 'Opublikuj ogłoszenie o zmianie' }).click();
  const change = page.getByRole('radio').first();
  // The announcement page knows both times: the former one stands before the arrow, and the new
  // one ends in 50.
  await expect(change).toHaveAccessibleName(new RegExp(`^Zmiana godziny · Judo.*${former} → .*:50`));
  // The change is offered but not chosen, so the clerk has to pick it before the text is prepared.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await change.check();
  await page.getByRole('button', { name: 'Przygotuj ogłoszenie' }).click();
  await expect(page.getByLabel('Treść')).toHaveValue(new RegExp(former));
});

test('who may not write messages reads that nobody was told of a change', async ({ page, signIn }) => {
  // The manager loses access to messages before signing in, so the panel is loaded without it.
  await closeToManager(page, 'messages');
  await signIn('manager');
  await editComingClass(page);
  const dialog = page.getByRole('dialog');
  const end = dialog.getByLabel('Koniec');
  await end.fill((await end.inputValue()).replace(/..$/, '50'));
  await dialog.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The end of the pattern matters: nothing may follow the sentence, such as an invitation to
  // publish something this manager cannot write.
  await expect(dialog.getByRole('status')).toContainText(/Powiadomienie nie zostało wysłane\.$/);
  await expect(dialog.getByRole('link')).toHaveCount(0);

  // Opening the calendar anew leaves the dialog with its notice behind.
  await openComingClass(page);
  await page.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  // With the notification switched off, calling the class off ends with the same sentence as
  // moving it.
  await dialog.getByLabel('Powiadom rodziny i prowadzącego').uncheck();
  await dialog.getByRole('button', { name: 'Odwołaj zajęcia' }).click();
  await expect(dialog.getByRole('status')).toContainText(/Powiadomienie nie zostało wysłane\.$/);
  await expect(dialog.getByRole('link')).toHaveCount(0);
});

test('who may not see the staff founds a group, and keeps or takes over the lead of another', async ({
  page,
  signIn,
}) => {
  const manager = await closeToManager(page, 'staff');
  await signIn('manager');
  await page.goto('/panel/grupy');
  await page.getByRole('button', { name: 'Dodaj grupę' }).click();
  const form = page.getByRole('dialog');
  const leader = form.getByLabel('Prowadzący');
  // Without the staff list, the manager is the one person who can be chosen, next to the prompt.
  await expect(leader.getByRole('option')).toHaveText(['Wybierz…', manager.name]);
  await form.getByLabel('Nazwa grupy').fill('Szermierka od zera');
  for (const picker of ['Kategoria', 'Sala']) {
    await form.getByLabel(picker, { exact: true }).selectOption({ index: 1 });
  }
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(form).toBeHidden();
  await expect(page.getByRole('article').filter({ hasText: 'Szermierka od zera' })).toHaveCount(1);

  await page
    .getByRole('button', { name: /^Edytuj Judo/ })
    .first()
    .click();
  // The instructor of this group cannot be named to the manager, so an option meaning "the present
  // one" stands in for the name.
  await expect(leader.getByRole('option', { selected: true })).toHaveText('Dotychczasowy prowadzący');
  // Taking the lead and giving it back must restore the former instructor, which the request below
  // confirms.
  await leader.selectOption(manager.name);
  await leader.selectOption('Dotychczasowy prowadzący');
  const room = form.getByLabel('Sala');
  await expect(room).toHaveAccessibleDescription('');
  await room.selectOption({ index: 2 });
  // The note appears once the room differs from the stored one: classes already planned keep
  // theirs.
  await expect(room).toHaveAccessibleDescription('Zaplanowane zajęcia zachowują swoją salę.');
  const sent = page.waitForRequest((request) => request.method() === 'PATCH');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The pattern allows no spaces and no empty text, so neither the label of the option nor a blank
  // can have been sent in place of an id.
  expect((await sent).postDataJSON().instructor_id).toMatch(/^[\w-]+$/);
  await expect(form).toBeHidden();
});

test('who may not see the staff reads whose instructor a class gets with another group', async ({ page, signIn }) => {
  await closeToManager(page, 'staff');
  await signIn('manager');
  await editComingClass(page);
  const form = page.getByRole('dialog');
  const leader = form.getByLabel('Prowadzący');
  const chosen = leader.getByRole('option', { selected: true });
  await expect(chosen).toHaveText('Dotychczasowy prowadzący');
  await form.getByLabel('Grupa').selectOption('Ceramika');
  // With another group the class goes over to that group's instructor, again without a name, and
  // the manager is advised to tell that person.
  await expect(chosen).toHaveText('Prowadzący grupy');
  await expect(leader).toHaveAccessibleDescription('Powiedz o tym nowemu prowadzącemu.');
  // Going back to the former instructor leaves nobody new to tell, so the advice disappears.
  await leader.selectOption('Dotychczasowy prowadzący');
  await expect(leader).toHaveAccessibleDescription('');
});

test('more seats for a group whose instructor has left name nobody to lead it', async ({ page, signIn }) => {
  await signIn('reception');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    // The groups lose their instructor in the answer to the page alone; the records on the server
    // stay as they are.
    const groups = data.groups?.map((group) => ({ ...group, instructor_id: null }));
    await route.fulfill({ response, json: { ...data, groups } });
  });
  await page.goto('/panel/grupy');
  await page
    .getByRole('button', { name: /^Edytuj / })
    .first()
    .click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Liczba miejsc').fill('31');
  const sent = page.waitForRequest((request) => request.method() === 'PATCH');
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The key must be missing altogether: sending it, even empty, would say something about the
  // instructor when just the seats were changed.
  expect((await sent).postDataJSON()).not.toHaveProperty('instructor_id');
  await expect(form).toBeHidden();
});

test('a document is for nobody until somebody says for whom, and keeps that', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/dokumenty');
  await page.getByRole('button', { name: 'Dodaj dokument' }).click();
  const form = page.getByRole('dialog');
  const readers = form.getByLabel('Odbiorcy');
  const save = form.getByRole('button', { name: 'Zapisz zmiany' });
  const body = form.getByLabel('Treść');
  await form.getByLabel('Nazwa dokumentu').fill('Kod alarmu');
  await body.fill('Leży w sejfie.');
  await save.click();
  // No readers are preset, so the save stops there and a document cannot reach people by
  // oversight.
  await expect(readers).toBeFocused();
  await readers.selectOption('Kadra');
  await save.click();
  await expect(form).toBeHidden();

  await page.getByRole('button', { name: 'Edytuj Kod alarmu' }).click();
  // The option is labelled Kadra, but its value is staff; reopening the document must show the
  // same choice.
  await expect(readers).toHaveValue('staff');
  await body.fill('Zmieniony w maju.');
  // Those who accepted the former text have not seen this one, so the form advises asking again.
  await expect(body).toHaveAccessibleDescription('Po zmianie poproś wszystkich o nową akceptację.');
  await form.getByLabel('Wymagana akceptacja').uncheck();
  // Where no acceptance is required, there is nothing to ask for again, although the text is still
  // changed.
  await expect(body).toHaveAccessibleDescription('');
});

test('the office is advised to tell families of an event that it moves or takes back', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/obozy');
  const card = page.getByRole('article').filter({ hasText: 'Warsztat: zbuduj własną lampę' });
  await expect(card).not.toContainText('Oferta prywatna');
  await card.getByRole('button', { name: /^Edytuj / }).click();
  const form = page.getByRole('dialog');
  const advice = form.getByText('Powiedz o tym rodzinom w Ogłoszeniach.');
  await form.getByLabel('Opis').fill('Lutujemy');
  // A new description changes nothing a family has to plan for, so no advice appears; a new place
  // does bring it.
  await expect(advice).toHaveCount(0);
  await form.getByLabel('Miejsce', { exact: true }).fill('Sala 2');
  await expect(advice).toBeVisible();
  const published = form.getByLabel('Publikuj ofertę');
  await published.uncheck();
  // Taking the offer back brings advice of its own, because families may already have charges for
  // it.
  await expect(form).toContainText('Jeśli odwołujesz, powiedz rodzinom i sprawdź ich należności.');
  await form.getByLabel('Opłata').fill('0');
  // A fee of 0 brings a hint that a list of those enrolled needs a session.
  await expect(form).toContainText('Aby mieć listę zapisanych, dodaj turnus.');
  await expectAccessible(page);
  await form.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The card was checked for this label at the start, so it can only come from the offer being
  // withdrawn.
  await expect(card).toContainText('Oferta prywatna');
});

/*
 * Plays out cancellations of one child's place where the page and the server disagree about what
 * has happened. In two tests a second signed-in person ends the place through the API while the
 * receptionist's page still shows it as active, once from the child's profile and once from the
 * group's member list. The last test loses the answer to the receptionist's own cancellation
 * instead. Order matters throughout: the page must have read the old state before the place is
 * ended elsewhere.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';

const child = 'Ignacy Wójcicki';
const hasEnded = 'Ten zapis jest już zakończony.';

/** Ignacy's place in a group, for somebody who looks at it and ends it from another desk. */
async function placeFrom({ request }: Page, group: string) {
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { participants, groups }: BootstrapData = await (await request.get('/api/v1/bootstrap')).json();
  const { id: childId } = participants!.find(({ name }) => name === child)!;
  const { id: groupId } = groups!.find(({ name }) => name === group)!;
  // Reads the history afresh on each call, so the same function finds the enrollment before the
  // cancellation and shows its settlement afterwards.
  const look = async () => {
    const { enrollments } = await (await request.get(`/api/v1/participants/${childId}/history`)).json();
    return enrollments.find(({ group_id }: { group_id: string }) => group_id === groupId);
  };
  // Taken while the place is being looked up first, so keepCharge() later cancels this very
  // enrollment.
  const { id } = await look();
  const headers = { 'X-CSRF-Token': csrf };
  const cancel = (data: object) => request.post(`/api/v1/enrollments/${id}/cancel`, { data, headers });
  return { look, keepCharge: async () => expect(await cancel({ reason: '', billing: 'retain' })).toBeOK() };
}

async function openMembers(page: Page, group: string) {
  await page.goto('/panel/grupy');
  const card = page
    .getByRole('article')
    .filter({ has: page.getByRole('button', { name: `Edytuj ${group}`, exact: true }) });
  await card.getByRole('button', { name: 'Uczestnicy i zapisy' }).click();
  return page.getByRole('dialog').getByRole('listitem').filter({ hasText: child });
}

test('a charge that the manager has left to be paid outlasts a colleague who cancels the same place', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const manager = await placeFrom(await secondPerson('owner'), 'Judo, białe pasy');
  await page.goto('/panel/uczestnicy');
  await page.getByLabel('Szukaj w sekcji').fill(child);
  await page.getByRole('button', { name: `Profil i historia: ${child}` }).click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('tab', { name: 'Zapisy' }).click();
  const row = drawer.getByRole('listitem').filter({ hasText: 'Judo' });
  const cancel = drawer.getByRole('button', { name: 'Anuluj zapis' });
  await row.getByRole('button', { name: 'Anuluj zapis' }).click();
  // Waiting here puts the colleague's cancellation after the panel is ready. Done sooner, it could
  // change what the panel opens with.
  await expect(cancel).toBeEnabled();
  await manager.keepCharge();
  await cancel.click();
  await expect(drawer.getByRole('alert')).toHaveText(hasEnded);
  await drawer.getByRole('button', { name: 'Wróć', exact: true }).click();
  await expect(row).toContainText('Nierozliczona należność: 149,00 zł');
  await row.getByRole('button', { name: 'Rozlicz należność' }).click();
  await expect(drawer).toContainText('Wróć, jeśli należność ma zostać do zapłaty.');
});

test('a group opened before a place has ended says so, and takes the place away', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const manager = await placeFrom(await secondPerson('owner'), 'Judo, białe pasy');
  const row = await openMembers(page, 'Judo, białe pasy');
  await expect(row).toBeVisible();
  await manager.keepCharge();
  // One press is enough to get the alert here, since the place has ended before the panel opens.
  await row.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(row.getByRole('alert')).toHaveText(hasEnded);
  await expect(row.getByRole('button', { name: 'Anuluj zapis' })).toBeDisabled();
  await row.getByRole('button', { name: 'Wróć' }).click();
  await expect(row).toHaveCount(0);
  // Amounts are in hundredths: 149_00 is 14900, the 149,00 zł that the profile shows.
  expect((await manager.look()).settlement).toEqual({ reversed: 149_00 });
});

test("one's own cancellation without an answer is done when it is pressed again", async ({ page, signIn }) => {
  await signIn('reception');
  const row = await openMembers(page, 'Judo, białe pasy');
  // The first press only opens the question; the next one sends the POST.
  await row.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(row).toContainText('Jeśli ma zostać do zapłaty, anuluj zapis w profilu uczestnika.');
  await arrange(page, { path: '/enrollments/*', method: 'POST', lose: true });
  // Keeps the list from refreshing until release(), so the row is still there to be pressed again.
  const release = await holdReads(page, '/bootstrap');
  await row.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(row.getByRole('alert')).toContainText('Sprawdź to, zanim spróbujesz ponownie.');
  await row.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(page.getByText('Zmiany zostały zapisane')).toBeVisible();
  release();
  await expect(row).toHaveCount(0);
});

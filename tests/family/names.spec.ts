/*
 * Checks how rooms, children and groups that share a name are told apart on the screens of parents
 * and office staff. The tests prepare the clash through the API, with a helper that reads and
 * writes in the session of a given page, and then look at the rendered text. Order matters: the
 * sign-in comes before the helper, and records are changed or responses rerouted before the page
 * that shows them is opened.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';

/** The club's data, and a way to write to them as the person who is signed in on that page. */
async function office({ request }: Page) {
  // A page's request context shares cookies with its browser context, so the token belongs to
  // whoever is signed in there.
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const headers = { 'X-CSRF-Token': csrf };
  // The club is a snapshot taken once: later writes change neither the names nor the versions in
  // it. A second change of the same record would therefore send the old version again.
  return {
    club: (await (await request.get('/api/v1/bootstrap')).json()) as Required<BootstrapData>,
    add: async (kind: string, data: object) =>
      expect(await request.post(`/api/v1/resources/${kind}`, { headers, data })).toBeOK(),
    change: async (kind: string, { id, version }: { id: string; version: number }, values: object) =>
      expect(
        await request.patch(`/api/v1/resources/${kind}/${id}`, { headers, data: { version, ...values } }),
      ).toBeOK(),
  };
}

test('a mother reads in which building the class is, though both have a room of that name', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  const { club: family } = await office(page);
  const ownGroups = family.enrollments.filter(({ status }) => status === 'active').map(({ group_id }) => group_id);
  // The earliest scheduled lesson still ahead in the family's active groups. Starts are compared
  // as text, which gives time order while they share one ISO format. If no lesson qualifies, the
  // result is undefined and reading its group throws.
  const coming = family.occurrences
    .filter(({ group_id, status }) => ownGroups.includes(group_id) && status === 'scheduled')
    .filter(({ start }) => Date.parse(start) > Date.now())
    .sort((a, b) => a.start.localeCompare(b.start))[0]!;
  const { club, change } = await office(await secondPerson('owner'));
  // The usual room is the group's own, not the one written on the lesson, so moving the lesson
  // below leaves this one as it was.
  const usual = club.rooms.find(({ id }) => id === club.groups.find((one) => one.id === coming.group_id)?.room_id)!;
  const other = club.rooms.find(({ branch_id }) => branch_id !== usual.branch_id)!;
  // Both rooms get one name, so from here on the branch is all that can tell them apart in the
  // text.
  for (const room of [usual, other]) await change('rooms', room, { name: 'Sala muzyczna' });
  await change('occurrences', coming, { room_id: other.id });
  // The new room name is spelled out because the snapshot still holds the old ones. The branches
  // are not renamed, so their names can be read from it.
  const inBranch = ({ branch_id }: typeof usual) =>
    `Sala muzyczna · ${club.branches.find(({ id }) => id === branch_id)?.name}`;

  await page.goto('/panel');
  await page.getByRole('listitem').getByRole('button').filter({ hasText: 'Zmiana sali' }).first().click();
  const details = page.getByRole('dialog');
  const { name, address } = club.branches.find(({ id }) => id === other.branch_id)!;
  // Text of neighbouring elements is joined without a space. With branches A and B the expected
  // run is the room in B, then B with its address, then the usual room in A.
  await expect(details).toContainText(`${inBranch(other)}${name} · ${address}Zwykle: ${inBranch(usual)}`);
  await expectAccessible(page);

  // The calendar of all clubs names the room alone.
  await page.route('**/api/v1/family/calendar', async (route) => {
    const response = await route.fetch();
    const { items } = await response.json();
    // A key whose value is undefined is dropped when the object is turned into JSON, so the page
    // receives lessons with no room id at all.
    await route.fulfill({ response, json: { items: items.map((one: object) => ({ ...one, room_id: undefined })) } });
  });
  await page.goto('/panel/kalendarz');
  await expect(page.getByRole('listitem').filter({ hasText: coming.name })).toContainText(inBranch(other));
});

test('sisters whose surname was typed first have names, and a record in another club makes no third child', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await page.setViewportSize(screens.phone);
  const { club, change } = await office(await secondPerson('owner'));
  for (const name of ['Róża', 'Zuzanna']) {
    // The children are looked up by the old word order in the snapshot and renamed before the
    // parent signs in, so the parent's first load has the new order.
    const child = club.participants.find((one) => one.name === `${name} Wójcicka`)!;
    await change('participants', child, { name: `Wójcicka ${name}` });
  }
  await signIn('parent');
  await page.route('**/api/v1/family/calendar', async (route) => {
    const response = await route.fetch();
    const { items } = await response.json();
    const here = items.find(({ room_id }: { room_id?: string }) => room_id).tenant_id;
    // Lessons of another club keep the child's name but get an id that matches nobody. Counting
    // children by id alone would now give one child twice.
    for (const one of items) if (one.tenant_id !== here) one.participants[0].id = 'a record of its own';
    await route.fulfill({ response, json: { items } });
  });
  await page.goto('/panel');
  const children = page.getByRole('group', { name: 'Twoje dzieci' }).getByRole('button');
  // An array here demands exactly these five buttons in this order.
  await expect(children).toHaveText([/Wszyscy/, /Wójcicka Zuzanna/, /Ignacy8 lat/, /Wójcicka Róża/, /Dodaj/]);
  await expectAccessible(page);
  await page.goto('/panel/kalendarz');
  const chips = page.getByRole('group', { name: 'Pokaż zajęcia dziecka' }).getByRole('button');
  await expect(chips.filter({ hasText: 'Wójcicka Róża' })).toHaveCount(1);
  await expect(chips).toHaveCount(4);
});

test("the desk tells last season's group from this one, and two children of one name", async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  const { club, add, change } = await office(page);
  // The server's own fields are taken off, so what is posted is a second group equal to the first
  // in all the rest, name included.
  const { id, version, created_at, ...last } = club.groups[0]!;
  await add('groups', last);
  const both = (labels: string[]) => labels.filter((label) => label.startsWith(last.name));

  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).first().click();
  await page.getByRole('dialog').getByRole('tab', { name: 'Grupa' }).click();
  const offered = page.getByRole('dialog').getByLabel('Grupa', { exact: true }).locator('option');
  // Waiting for both options first matters, because the next line reads the labels once and does
  // not retry.
  await expect(offered.filter({ hasText: `${last.name} · ` })).toHaveCount(2);
  // Two equal labels would collapse to a set of one, so a size of two proves that they differ.
  expect(new Set(both(await offered.allTextContents())).size).toBe(2);

  // The lists of an announcement load by themselves.
  await page.goto('/panel/ogloszenia');
  await page.getByRole('button', { name: 'Nowe ogłoszenie' }).first().click();
  await page.getByRole('tab', { name: 'Grupy' }).click();
  await expect(page.getByRole('checkbox', { name: /utworzona 20 sie 2024/ })).toBeVisible();

  const [charge] = club.invoices.filter(({ status }) => status === 'unpaid');
  const payer = club.participants.find((one) => one.id === charge?.participant_id)!;
  // The namesake needs another birth date, since that date is what the dialog shows to tell the
  // two apart.
  const namesake = club.participants.find((one) => one.id !== payer.id && one.birth_date !== payer.birth_date)!;
  // Capitals make the names equal only when case is ignored, while the case-sensitive pattern
  // below still asks for the payer's own spelling.
  await change('participants', namesake, { name: payer.name.toUpperCase() });
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: `Zaksięguj wpłatę: ${payer.name} · ${charge?.name}` }).click();
  await expect(page.getByRole('dialog')).toContainText(new RegExp(`${payer.name} · ur\\. .+ · ${charge?.name}`));
});

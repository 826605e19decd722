/*
 * Drives the notification routes through a small club and its signed-in people, and checks what
 * they get back. Most tests begin with club, which adds a way to send the parent a notice and a
 * way to read the titles in their inbox. Where time matters, aheadBy moves the clock, and a later
 * request then shows what the server makes of it. Lists are expected newest first throughout.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours, minutes } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { settingsOf } from '../store/state';
import { notify } from './notify';
import { deliveriesOf } from './state';

// A test may have moved the clock, so the real one returns before the next.
afterEach(() => void vi.useRealTimers());

async function club() {
  const made = await smallClub();
  // By default a calm payment notice with a path; tests name the category or urgency just where it
  // matters.
  const tell = (title: string, category = 'payment', urgent = false) =>
    notify(made.world, [accountOf(made.world, 'parent').id], { title, body: '', category, urgent, path: '/panel' });
  const titles = async (query: string) =>
    (await made.parent(`/notifications/inbox?${query}`)).answer.items.map(({ title }: { title: string }) => title);
  return { ...made, tell, titles };
}

test('what arrives later moves neither the cursor nor what is marked as read', async () => {
  const { parent, owner, tell, titles } = await club();
  tell('a');
  tell('b', 'message');
  tell('c');
  // Three notices stand as c, b, a. A limit of 2 returns c and b, so next is the id of b and the
  // snapshot the id of c.
  const { next, snapshot, items } = (await parent('/notifications/inbox?limit=2')).answer;
  tell('d');
  // The list is d, c, b, a by now. A cursor that counted places would have shown b again, while
  // the id still leads to a.
  expect(await titles(`before=${next}`)).toEqual(['a']);
  // Marks c and a. The newer d lies above the snapshot and b is a message, not a payment, which
  // leaves 2 unread.
  expect((await parent('/notifications/read-all', { filter: 'payment', through: snapshot })).answer.unread).toBe(2);
  expect(await titles('filter=unread')).toEqual(['d', 'b']);
  // The owner holds no such notice, so the id is not found rather than forbidden.
  expect((await owner(`/notifications/${items[0].id}/state`, { read: false })).status).toBe(404);
});

test('whoever has to act on what a family or an instructor has sent finds it in the inbox', async () => {
  const { world, addClass, owner, reception, parent, instructor } = await smallClub();
  addClass('dance', '2026-03-12', '17:00');
  await parent('/absences', { participant_id: 'ala', occurrence_id: 'dance', reason: 'Zapalenie ucha' });
  await instructor('/staffing/requests', { occurrence_id: 'dance', expected_version: 1, reason: 'Badania' });
  const wish = { kind: 'add', email: 'babcia@przyklad.test', request_key: 'a' };
  await parent('/family-safety/guardian-requests', { participant_id: 'ala', ...wish });
  settingsOf(world).terms = 'Zwroty w ciągu 14 dni.';
  const sold = {
    name: 'Bluza',
    description: 'Ciepła',
    category: 'Odzież',
    image: 'sport',
    published: true,
    marketplace: false,
  };
  const variants = [{ sku: 'A', size: 'M', color: 'biały', price: 5000, stock: 1, minimum: 0, active: true }];
  const { answer: goods } = await owner('/store/products', {
    ...sold,
    delivery_days: 7,
    expected_version: 0,
    variants,
  });
  // The order needs ids that the server gave out, which is why the product is created through the
  // API first.
  const items = [{ product_id: goods.id, variant_id: goods.variants[0].id, quantity: 1 }];
  await parent('/orders', { participant_id: 'ala', items, delivery: 'pickup', terms: true, reference: 'b' });

  // Reduces an inbox to pairs of title and body, so ids and times do not enter the comparison.
  const inbox = async (send: typeof owner) =>
    (await send('/notifications/inbox')).answer.items.map(({ title, body }: { title: string; body: string }) => [
      title,
      body,
    ]);
  const absence = ['Zgłoszona nieobecność', 'ala: dance, 12 marca 17:00.'];
  // The reverse of the order in which the four requests above were sent.
  expect(await inbox(reception)).toEqual([
    ['Nowe zamówienie', 'ala: ZAM/2026/0001'],
    ['Wniosek opiekuna', 'ala'],
    ['Prośba o zastępstwo', 'dance, 12 marca 17:00.'],
    absence,
  ]);
  // The instructor hears of the absence but not of the substitute request, which they sent
  // themselves.
  expect(await inbox(instructor)).toEqual([absence]);
});

test('reporting the language keeps the version; attendance enters the inbox only when wanted', async () => {
  const { parent, tell, titles } = await club();
  // Taken before the language is reported. That this version is still accepted below shows that
  // the report did not raise it.
  const held = (await parent('/notifications/preferences')).answer;
  await parent('/notifications/language', { language: 'en' });
  tell('unwanted', 'attendance');
  const wanted = { ...held, matrix: { attendance: { inapp: true } } };
  expect((await parent('/notifications/preferences', wanted)).status).toBe(200);
  // The first save raised the version, so sending the same body again is refused.
  expect((await parent('/notifications/preferences', wanted)).answer.code).toBe('VERSION_CONFLICT');
  tell('wanted', 'attendance');
  // The notice sent before the switch does not turn up afterwards: the choice counts at the time
  // of sending.
  expect(await titles('')).toEqual(['wanted']);
});

test('a phone code holds for ten minutes', async () => {
  const { parent } = await club();
  const verify = async (code: string) => (await parent('/notifications/phone/verify', { code })).status;
  await parent('/notifications/phone/challenge', { number: '+48500100200' });
  // One minute past the limit, so even the right code answers 410.
  aheadBy(minutes(11));
  expect(await verify('123456')).toBe(410);
  await parent('/notifications/phone/challenge', { number: '+48500100200' });
  // The calls run in order: a wrong code answers 422 and does not use up the challenge, so the
  // right one still succeeds.
  expect([await verify('000000'), await verify('123456')]).toEqual([422, 200]);
  expect((await parent('/notifications/phone')).answer).toEqual({ verified: true, masked: '+48 ••• ••• 200' });
});

test('quiet hours hold back all but the urgent, a paused channel everything', async () => {
  const { owner, parent, tell } = await club();
  // Opening the manage page also runs the queue, so each reading shows the state at the current
  // clock. A delivery with a code shows the code, any other its status.
  const queue = async () =>
    (await owner('/notifications/manage')).answer.deliveries.map(
      (one: { status: string; last_code?: string }) => one.last_code ?? one.status,
    );
  // Spreading the current preferences carries their version along. The window from 23 to 13 runs
  // past midnight; the clock starts inside it and is outside an hour later.
  await parent('/notifications/preferences', {
    ...(await parent('/notifications/preferences')).answer,
    quiet_start: 23,
    quiet_end: 13,
  });
  tell('calm');
  tell('urgent', 'schedule', true);
  // Newest first: the urgent notice has gone out, the calm one is held.
  expect(await queue()).toEqual(['accepted', 'QUIET_HOURS']);
  await owner('/notifications/dispatch', { version: 1, paused: ['email'] });
  aheadBy(hours(1));
  // Quiet hours are over, but the pause now holds the calm notice. The urgent one was accepted
  // before and stays so.
  expect(await queue()).toEqual(['accepted', 'DISPATCH_PAUSED']);
  // The pause raised the version to 2, so lifting it with 1 is refused and the channel stays
  // paused.
  expect((await owner('/notifications/dispatch', { version: 1, paused: [] })).status).toBe(409);
  await owner('/notifications/dispatch', { version: 2, paused: [] });
  expect(await queue()).toEqual(['accepted', 'accepted']);
  expect((await parent('/notifications/manage')).status).toBe(403);
});

// Each row gives the status at the start, the step, the body sent and the expected answer.
test.each([
  ['blocked', 'cancel', {}, 200],
  ['failed', 'cancel', {}, 409],
  ['accepted', 'retry', {}, 409],
  ['dead_letter', 'retry', {}, 200],
  ['unknown', 'retry', { acknowledge_duplicate: false }, 422],
  ['unknown', 'retry', { acknowledge_duplicate: true }, 200],
] as const)('a delivery that is %s: %s with %j answers %i', async (status, step, sent, answer) => {
  const { world, owner, tell } = await club();
  tell('a');
  // Sets the status straight in the stored delivery, since states such as dead_letter would take a
  // long way to reach through the routes.
  const { id } = Object.assign(deliveriesOf(world)[0]!, { status });
  expect((await owner(`/notifications/deliveries/${id}/${step}`, sent)).status).toBe(answer);
});

test('a template takes only its own variables, and its version outlives a reset', async () => {
  const { owner } = await club();
  const save = async (body: string, version: number) =>
    (await owner('/notifications/templates/message', { title: 'List', body, version })).status;
  // The saves run one after another, all sending version 1. The refused first one leaves the
  // version alone, the second raises it to 2, and the third is therefore outdated.
  expect([await save('{{amount}}', 1), await save('{{message}}!', 1), await save('{{message}}?', 1)]).toEqual([
    422, 200, 409,
  ]);
  await owner('/notifications/templates/message/reset', { version: 2 });
  const [template] = (await owner('/notifications/manage')).answer.templates;
  // The built-in title is back, while the version went on from 2 to 3 instead of starting again at
  // 1.
  expect(template).toMatchObject({ title: 'Nowa wiadomość', customized: false, version: 3 });
});

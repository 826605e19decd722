/*
 * Follows one free seat through a waiting list of Jan, Iza and Olek: the first declines, the
 * second lets the time run out and the third accepts. The steps build on each other, so their
 * order matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';
import { freeSeats, offerSeats } from './paths';
import { seatOffersOf } from './state';

afterEach(() => void vi.useRealTimers());

test('a free seat goes down the waiting list until somebody takes it', async () => {
  const { world, owner, parent } = await smallClub();
  world.data.enrollments.push({
    id: 'last',
    version: 1,
    participant_id: 'olek',
    group_id: 'dance',
    status: 'waitlist',
  });
  offerSeats(world, 'dance');
  // Jan's family has no account.
  expect((await owner('/notifications')).answer.items).toMatchObject([{ title: 'Zwolniło się miejsce' }]);
  const offers = async () =>
    (await owner('/seat-offers')).answer.items.map((o: { participant_id: string; status: string }) => [
      o.participant_id,
      o.status,
    ]);
  expect(await offers()).toEqual([['jan', 'offered']]);
  expect(freeSeats(world, 'dance')).toBe(0);
  // A second call adds nothing: Jan's open offer holds the only seat.
  offerSeats(world, 'dance');
  expect(seatOffersOf(world)).toHaveLength(1);

  const first = seatOffersOf(world)[0]!;
  // The parent does not act for Jan, so the refusal comes before any change.
  expect((await parent(`/seat-offers/${first.id}/accept`, { version: 1 })).status).toBe(403);
  expect((await owner(`/seat-offers/${first.id}/decline`, { version: 1 })).answer.status).toBe('declined');
  // Declining has just made Iza's offer, so 24 hours bring it to its limit. The next reading
  // closes it and asks Olek, whose offer comes first in the list.
  aheadBy(hours(24));
  expect(await offers()).toEqual([
    ['olek', 'offered'],
    ['iza', 'expired'],
    ['jan', 'declined'],
  ]);
  expect((await owner(`/seat-offers/${seatOffersOf(world)[1]!.id}/accept`, { version: 2 })).answer.code).toBe(
    'OFFER_EXPIRED',
  );

  const own = (await parent('/seat-offers')).answer.items;
  expect(own).toHaveLength(1);
  expect((await parent(`/seat-offers/${own[0].id}/accept`, { version: 1 })).answer.status).toBe('accepted');
  // Accepting turns Olek's waiting enrollment into an active one instead of adding another.
  expect(world.data.enrollments.at(-1)).toMatchObject({ status: 'active', version: 2 });
  expect(world.data.invoices).toMatchObject([{ participant_id: 'olek', amount: 10_000, enrollment_id: 'last' }]);
  // Version 2 is the current one after accepting; an old version would be refused for that
  // instead.
  expect((await parent(`/seat-offers/${own[0].id}/decline`, { version: 2 })).answer.code).toBe('OFFER_ANSWERED');
  const [confirmed] = (await parent('/notifications')).answer.items;
  expect(confirmed).toMatchObject({ title: 'Potwierdzenie zapisu', body: 'olek: dance' });
});

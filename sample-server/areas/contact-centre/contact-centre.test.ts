/*
 * Checks over the seeded enquiries which deliveries may be sent again: one with an unknown outcome
 * needs the acknowledgement of a possible duplicate, a dead letter needs none, and an accepted one
 * is refused even with it.
 */
import { expect, test } from 'vitest';
import { signIn } from '../../testing';

test.each([
  ['accepted', { acknowledge_duplicate: true }, 409],
  ['unknown', {}, 409],
  ['unknown', { acknowledge_duplicate: true }, 200],
  ['dead_letter', {}, 200],
])('a retry of a delivery that is %s with %j gets %i', async (state, retry, status) => {
  const send = await signIn('platform');
  const items: { deliveries: { id: string; status: string }[] }[] = (await send('/business/contact-center')).answer
    .items;
  const delivery = items.flatMap(({ deliveries }) => deliveries).find(({ status }) => status === state);
  expect((await send(`/business/contact-center/delivery/${delivery?.id}/retry`, retry)).status).toBe(status);
});

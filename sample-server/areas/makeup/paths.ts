/*
 * Books a class in exchange for a credit, for staff or for a parent. The credit leads to its
 * participant, and the booking is made only once the caller has been checked against that
 * participant.
 */
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type { MakeupBooking } from '../../../src/panel/families/makeup/api';
import { allow, body, type Env, type Sent } from '../../http';
import { participantOf } from '../../people';
import { find } from '../../records';
import { bookMakeup } from './booking';

export function makeupPaths(api: Hono<Env>) {
  api.post('/makeups', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<MakeupBooking>>(call);
    const world = call.get('world');
    const credit = find(world.data.credits, sent.credit_id);
    // The credit id comes from the caller, so this has to stay ahead of the booking.
    participantOf(call, credit.participant_id);
    bookMakeup(world, credit, find(world.data.occurrences, sent.occurrence_id));
    return call.json({ message: 'Termin odrabiania został zarezerwowany.' });
  });
}

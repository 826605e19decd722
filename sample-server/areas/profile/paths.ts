/*
 * Answers with a participant's whole history, put together from places, classes, money and
 * documents. `allow` lets in staff and parents, and `participantOf` then decides about this one
 * child. The viewer's access policy can leave out documents or money and take away the right to
 * manage.
 */
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type { ParticipantHistory } from '../../../src/panel/families/profile/history';
import { iso } from '../../clock';
import { allow, type Env } from '../../http';
import { isStaff, participantOf } from '../../people';
import { guardianLinks, mediaConsentOf } from '../family-safety/state';
import { classesOf } from './classes';
import { documentsOf } from './documents';
import { moneyOf } from './money';
import { placesOf } from './places';

export function profilePaths(api: Hono<Env>) {
  api.get('/participants/:id/history', (call) => {
    const { id: viewerId, role, access_policy: policy } = allow(call, ...staffRoles, 'parent');
    const world = call.get('world');
    const { id, name, birth_date, email, phone, notes } = participantOf(call, call.req.param('id'));
    const guardians = guardianLinks(world, id, viewerId);
    const places = placesOf(world, id);
    const classes = classesOf(world, id);
    // Undefined means withheld, unlike an empty list. The count of missing documents below then
    // stays undefined too, instead of claiming 0.
    const documents = policy?.deny_read?.includes('documents') ? undefined : documentsOf(world, guardians);
    // The earliest date among the seats, as ISO times sort correctly as text. Undefined for
    // somebody who never had a seat.
    const [created_at] = places.enrollments.flatMap((place) => place.created_at ?? []).sort();
    const now = iso(Date.now());
    return call.json({
      participant: { id, name, birth_date, created_at, email, phone, notes },
      viewer: { role, manage: isStaff(call) && !policy?.deny_write?.includes('participants'), contact: true },
      summary: {
        active_enrollments: places.enrollments.filter(({ status }) => status === 'active').length,
        attendance_rate: classes.attendance.rate,
        missing_documents: documents?.filter(({ required, current_accepted }) => required && !current_accepted).length,
        settlements: places.enrollments.filter(({ settlement }) => settlement).length,
        upcoming_absences: classes.absences.filter(({ start }) => start > now).length,
      },
      guardians,
      ...places,
      ...classes,
      money: policy?.deny_read?.includes('finance') ? undefined : moneyOf(world, id, isStaff(call)),
      consents: mediaConsentOf(world, id),
      documents,
    } satisfies ParticipantHistory);
  });
}

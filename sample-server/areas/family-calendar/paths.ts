/*
 * Builds one calendar for a parent out of group classes, booked appointments and classes in
 * another organization. All three become the same kind of item, get their times in one form and
 * are then sorted together.
 */
import type { Hono } from 'hono';
import type { ClassOccurrence, FamilyClass } from '../../../src/core/records';
import { iso } from '../../clock';
import { allow, type Env } from '../../http';
import { ownFamily } from '../../people';
import { visibleAppointments } from '../appointments/paths';
import { poolClasses } from './pool';

/** Screens compare these instants as texts, so all of them have one form. */
const inOneForm = <T extends { start: string; end: string }>(item: T): T => ({
  ...item,
  start: iso(Date.parse(item.start)),
  end: iso(Date.parse(item.end)),
});

export function familyCalendarPaths(api: Hono<Env>) {
  api.get('/family/calendar', (call) => {
    allow(call, 'parent');
    const { data, organization } = call.get('world');
    const family = ownFamily(call);
    // Only id and name go on, so no other data of the child reaches the answer.
    const children = data.participants.filter(({ id }) => family.includes(id)).map(({ id, name }) => ({ id, name }));
    const groups = new Map(data.groups.map((group) => [group.id, group]));
    const rooms = new Map(data.rooms.map((room) => [room.id, room]));
    // A child comes as a member of the group or, once, as a guest who makes up for a missed class.
    const places = new Set([
      ...data.enrollments.filter((e) => e.status === 'active').map((e) => `${e.participant_id} ${e.group_id}`),
      ...data.attendance.filter((m) => m.status === 'makeup').map((m) => `${m.participant_id} ${m.occurrence_id}`),
    ]);
    // The given values come last and replace the defaults, such as the empty list of participants.
    const familyClass = (item: ClassOccurrence, values: Partial<FamilyClass>): FamilyClass => ({
      ...item,
      tenant_id: organization.id,
      organization: organization.name,
      room_name: rooms.get(item.room_id ?? '')?.name,
      participants: [],
      ...values,
    });

    // Two children in the same class make one item with two participants; a class without any of
    // them is left out.
    const classes = data.occurrences.flatMap((occurrence) => {
      const { id: classId, group_id } = occurrence;
      const participants = children.filter(
        ({ id }) => places.has(`${id} ${group_id}`) || places.has(`${id} ${classId}`),
      );
      const { name, category } = groups.get(group_id) ?? {};
      return participants.length ? [familyClass(occurrence, { group_name: name, category, participants })] : [];
    });
    const { slots, bookings } = visibleAppointments(call);
    const appointments = bookings.flatMap((booking) => {
      // Cancelled bookings and those whose slot is not visible both end as a falsy slot and are
      // dropped.
      const slot = booking.status === 'booked' && slots.find(({ id }) => id === booking.slot_id);
      return slot
        ? [
            familyClass(
              { ...slot, id: booking.id, group_id: '', status: 'scheduled' },
              { individual: true, participants: children.filter(({ id }) => id === booking.participant_id) },
            ),
          ]
        : [];
    });
    // Takes the last child in the list; a family without children gets no classes from elsewhere.
    const youngest = children.at(-1);
    const elsewhere = youngest ? poolClasses(youngest) : [];
    // The times are unified before sorting, because text order equals time order only then:
    // 17:00+01:00 becomes 16:00 UTC first.
    return call.json({
      items: [...classes, ...appointments, ...elsewhere].map(inOneForm).sort((a, b) => a.start.localeCompare(b.start)),
    });
  });
}

/*
 * Serves requests for a substitute, from the asking to the changed class, and the times at which
 * staff are free or away. A request goes from open through offered and accepted to applied; a
 * decline sends it back to open, and it can be cancelled at any stage before applied. The class
 * itself stays untouched until a preview is applied. Since time passes between the stages, they
 * look the class up and check it afresh instead of relying on what an earlier stage found.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type {
  ClassOccurrence,
  StaffAvailability,
  StaffingCandidate,
  StaffingData,
  StaffingPreview,
  StaffingRequest,
  StaffingStatus,
} from '../../../src/core/records';
import { staffRoles, teamRoles } from '../../../src/core/session/roles';
import type { SubstituteNeed, TimeRange } from '../../../src/panel/schedule/staffing/api';
import { iso, warsawDay } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, type Sent } from '../../http';
import { classOf, isStaff } from '../../people';
import { checkReach } from '../../reach';
import { find, previews, textField, timeFields } from '../../records';
import type { World } from '../../world';
import { hasStarted, isTooSmall, notifyClass, obstacleText, refuseObstacle, Timetable, when } from '../calendar/rules';
import { teamOf } from '../members/people';
import { notify, officeOf } from '../notifications/notify';
import { staffingRequestsOf } from './state';

interface Substitution {
  request_id: string;
  /** Of the request, so that a later change of it outdates the preview. */
  version: number;
  room_id: string | null;
}

const substitutions = previews<Substitution>('substitution', 5);

/**
 * The stages at which a request still waits for something. While a class has such a request no
 * second one is taken, and just these can be cancelled.
 */
const active: readonly StaffingStatus[] = ['open', 'offered', 'accepted'];

const nameOf = (world: World, userId: string | null | undefined) =>
  world.data.staff.find(({ user_id }) => user_id === userId)?.name ?? '';

/**
 * The request holds a copy of the class made when it was sent, so the current times and instructor
 * have to be looked up by id.
 */
const classFor = (world: World, request: StaffingRequest) =>
  world.data.occurrences.find(({ id }) => id === request.occurrence?.id);

/** A request with its class as it stands now. The note is not for the person who is asked to help out. */
function shown(call: Call, request: StaffingRequest): StaffingRequest {
  const found = classFor(call.get('world'), request);
  // The person asked to step in is neither of these two and gets an empty reason, unless they
  // belong to the staff roles.
  const isOwn = [request.requester_id, request.original_id].includes(call.get('user').id);
  return {
    ...request,
    occurrence: found ? { id: found.id, start: found.start, end: found.end, room_id: found.room_id ?? null } : null,
    reason: isOwn || isStaff(call) ? request.reason : '',
  };
}

/** Moves a request on and writes the step into its history. */
export function step(request: StaffingRequest, status: StaffingStatus, values: Partial<StaffingRequest> = {}) {
  // Status comes last, so nothing in values can override it. The change also raises the version,
  // which is why it is read afterwards: the history then holds the version that this step
  // produced, as 2 for the first offer.
  change(request, { ...values, status });
  const { target_name, version } = request;
  request.history.push({ status, at: iso(Date.now()), target_name, version });
}

/** The request that the path names. The office's are those for the classes within its reach. */
function namedRequest(call: Call): StaffingRequest {
  const request = find(staffingRequestsOf(call.get('world')), call.req.param('id'));
  // Reach is checked for staff alone. For others the request is merely found, so a route open to
  // them must itself check that they take part in it.
  if (isStaff(call)) checkReach(call, { occurrence_id: request.occurrence?.id });
  return request;
}

/**
 * Reads the body and the request for a route that works at the given stages only. The version is
 * compared before the status, so somebody with an old page hears of the version first.
 */
async function sentRequest(call: Call, ...statuses: StaffingStatus[]) {
  const sent = await body(call);
  const request = namedRequest(call);
  checkVersion(request, sent.version);
  if (!statuses.includes(request.status)) {
    refuse(409, 'STAFFING_STATUS', 'Ta prośba jest już na innym etapie. Odśwież dane.');
  }
  return { sent, request };
}

/** The class of a request while somebody can still be found for it. */
function comingClass(world: World, request: StaffingRequest): ClassOccurrence {
  const occurrence = classFor(world, request);
  // A class that is no longer there gives undefined for its status and is refused by the same
  // test.
  if (occurrence?.status !== 'scheduled' || hasStarted(occurrence)) {
    refuse(409, 'CLASS_UNAVAILABLE', 'Te zajęcia już się rozpoczęły lub zostały odwołane.');
  }
  return occurrence;
}

/** Everybody who could lead a class, those without a conflict first. */
function candidates(world: World, occurrence: ClassOccurrence): StaffingCandidate[] {
  // The class itself is left out of the timetable; otherwise it would stand in the way of its own
  // substitute.
  const timetable = new Timetable(world, [occurrence.id]);
  const { start, end } = occurrence;
  const day = warsawDay(start);
  // Adds up the minutes of a person's classes on the same Warsaw day, without cancelled ones. With
  // one class from 12:00 to 13:00 the sum is 60.
  const minutesOn = (userId: string) =>
    world.data.occurrences
      .filter((o) => o.instructor_id === userId && o.status !== 'cancelled' && warsawDay(o.start) === day)
      .reduce((sum, o) => sum + (Date.parse(o.end) - Date.parse(o.start)) / 60_000, 0);
  // The declared time has to cover the whole class: 17:00 to 17:30 is not enough for one that ends
  // at 18:00. The times are compared as text, so both must be written in the same ISO form.
  const isDeclared = (userId: string) =>
    world.data.availability.some(
      (range) => range.staff_id === userId && range.status === 'available' && range.start <= start && end <= range.end,
    );
  const team = teamOf(world);
  return world.data.staff
    .flatMap(({ user_id, name, qualifications }): StaffingCandidate[] => {
      // Returning an empty list drops the entry: staff without an account, people outside the team
      // and whoever leads the class already.
      if (!user_id || !team.has(user_id) || user_id === occurrence.instructor_id) return [];
      // No room is given, so this finds only what keeps the person from coming. The room is
      // checked in substituted, once it has been chosen.
      const obstacle = timetable.obstacle({ start, end, instructor_id: user_id });
      return [
        {
          user_id,
          name,
          qualifications,
          eligible: !obstacle,
          availability: isDeclared(user_id) ? 'declared' : 'none',
          day_minutes: minutesOn(user_id),
          reason: obstacle ? obstacleText(obstacle) : undefined,
        },
      ];
    })
    .sort(
      (a, b) =>
        Number(b.eligible) - Number(a.eligible) ||
        Number(b.availability === 'declared') - Number(a.availability === 'declared') ||
        a.day_minutes - b.day_minutes,
    );
}

/** The class as an accepted substitute would lead it; refuses when something stands in the way. */
function substituted(world: World, request: StaffingRequest, roomId: string | null): ClassOccurrence {
  const occurrence = comingClass(world, request);
  // A copy, so that a preview can be computed without touching the class.
  const next = { ...occurrence, instructor_id: request.target_id, room_id: roomId };
  // Size matters only when the room changes; a class may stay where it is, even if its group has
  // outgrown the room.
  if (roomId !== occurrence.room_id && isTooSmall(world, roomId, occurrence.group_id)) refuseObstacle('capacity');
  refuseObstacle(new Timetable(world, [occurrence.id]).obstacle(next));
  return next;
}

export function staffingPaths(api: Hono<Env>) {
  api.get('/staffing', (call) => {
    const { id: userId } = allow(call, ...teamRoles);
    const { world, reach } = call.var;
    const team = teamOf(world);
    // Staff see requests by their reach, everybody else those in which they asked, were to lead or
    // are asked to lead.
    const concerns = ({ requester_id, original_id, target_id, occurrence }: StaffingRequest) =>
      isStaff(call)
        ? reach.has({ occurrence_id: occurrence?.id })
        : [requester_id, original_id, target_id].includes(userId);
    return call.json({
      items: staffingRequestsOf(world)
        .filter(concerns)
        .map((request) => shown(call, request)),
      availability: reach.data.availability,
      staff: world.data.staff.flatMap(({ id, user_id, name }) =>
        user_id && team.has(user_id) && (isStaff(call) || user_id === userId) ? [{ id, user_id, name }] : [],
      ),
    } satisfies StaffingData);
  });

  api.post('/staffing/requests', async (call) => {
    const sent = await body<Sent<SubstituteNeed>>(call);
    const world = call.get('world');
    const occurrence = classOf(call, sent.occurrence_id);
    checkVersion(occurrence, sent.expected_version);
    const reason = textField(sent.reason, 'reason', 3, 1000);
    // Applied and cancelled requests do not count, so a class can get a new request after its last
    // one has ended.
    if (staffingRequestsOf(world).some((r) => r.occurrence?.id === occurrence.id && active.includes(r.status))) {
      refuse(409, 'STAFFING_EXISTS', 'Dla tych zajęć jest już otwarta prośba o zastępstwo.');
    }
    const { id, name, start, end, room_id = null, instructor_id } = occurrence;
    // Built before the class is checked, because comingClass finds the class through the request.
    // It is stored only after that check, so a refused one leaves no trace.
    const request: StaffingRequest = {
      id: randomUUID(),
      version: 1,
      status: 'open',
      name,
      occurrence: { id, start, end, room_id },
      requester_id: call.get('user').id,
      original_id: instructor_id ?? '',
      original_name: nameOf(world, instructor_id) || 'Bez prowadzącego',
      reason,
      history: [{ status: 'open', at: iso(Date.now()), version: 1 }],
    };
    comingClass(world, request);
    // The newest request goes to the front, and GET /staffing keeps that order.
    staffingRequestsOf(world).unshift(request);
    notify(world, officeOf(world, { area: 'staff', group_id: occurrence.group_id }, request.requester_id), {
      title: 'Prośba o zastępstwo',
      body: `${name}, ${when(start)}.`,
      category: 'absence',
      path: `/panel/obsada?request=${request.id}`,
    });
    return call.json(shown(call, request));
  });

  api.get('/staffing/requests/:id/candidates', (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    return call.json({ items: candidates(world, comingClass(world, namedRequest(call))) });
  });

  api.post('/staffing/requests/:id/offer', async (call) => {
    allow(call, ...staffRoles);
    const { sent, request } = await sentRequest(call, 'open');
    const world = call.get('world');
    const occurrence = comingClass(world, request);
    // The list is worked out again here, so the choice is judged by the timetable of this moment
    // and not by the list the office saw earlier.
    const candidate =
      candidates(world, occurrence).find(({ user_id }) => user_id === sent.instructor_id) ??
      invalid('instructor_id', 'Wybierz osobę z listy.');
    // People with a conflict are listed with the reason, but cannot be offered the class.
    if (!candidate.eligible) refuse(409, 'STAFFING_CONFLICT', candidate.reason ?? '');
    step(request, 'offered', { target_id: candidate.user_id, target_name: candidate.name });
    notify(world, [candidate.user_id], {
      title: 'Propozycja zastępstwa',
      body: `${request.name}, ${when(occurrence.start)}. Czy możesz poprowadzić te zajęcia?`,
      category: 'schedule',
      path: `/panel/obsada?request=${request.id}`,
    });
    return call.json(shown(call, request));
  });

  api.post('/staffing/requests/:id/decision', async (call) => {
    const { id: userId } = allow(call, ...teamRoles);
    const { sent, request } = await sentRequest(call, ...active);
    const { requester_id, original_id, target_id, status } = request;
    if (sent.decision === 'cancel') {
      if (!isStaff(call) && ![requester_id, original_id].includes(userId)) {
        refuse(403, 'POLICY_DENIED', 'Tę prośbę może anulować osoba, która ją zgłosiła, albo administracja.');
      }
      step(request, 'cancelled');
    } else if (sent.decision === 'accept' || sent.decision === 'decline') {
      // Only the person asked can answer, and only once: after accepting, the status is no longer
      // offered. Staff can cancel but cannot accept for somebody else.
      if (status !== 'offered' || target_id !== userId) {
        refuse(403, 'POLICY_DENIED', 'Odpowiedzieć może tylko osoba, której zaproponowano zastępstwo.');
      }
      // A decline clears the target, so the request is as open as before the offer, with both
      // steps kept in its history.
      if (sent.decision === 'accept') step(request, 'accepted');
      else step(request, 'open', { target_id: undefined, target_name: undefined });
    } else {
      invalid('decision', 'Wybierz odpowiedź.');
    }
    return call.json(shown(call, request));
  });

  api.post('/staffing/requests/:id/preview', async (call) => {
    allow(call, ...staffRoles);
    const { sent, request } = await sentRequest(call, 'accepted');
    const world = call.get('world');
    if (sent.qualifications_reviewed !== true) {
      invalid('qualifications_reviewed', 'Potwierdź, że kwalifikacje zostały sprawdzone.');
    }
    const room_id = sent.room_id ? find(world.data.rooms, sent.room_id).id : null;
    // Runs every check that applying will run, so a conflict shows up before the office confirms.
    const next = substituted(world, request, room_id);
    const before = comingClass(world, request);
    const roomName = (id?: string | null) => world.data.rooms.find((room) => room.id === id)?.name ?? '';
    // The kept version ties the preview to this state of the request; the room is kept with it, so
    // applying takes no new choice from the caller.
    return call.json({
      id: substitutions.keep(world, { request_id: request.id, version: request.version, room_id }),
      before: {
        name: before.name,
        start: before.start,
        end: before.end,
        instructor: nameOf(world, before.instructor_id),
        room: roomName(before.room_id),
      },
      after: { instructor: nameOf(world, next.instructor_id), room: roomName(room_id) },
    } satisfies StaffingPreview);
  });

  api.post('/staffing/previews/:id/apply', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    if (sent.confirm !== true) invalid('confirm', 'Potwierdź zmianę.');
    const world = call.get('world');
    const { request_id, version, room_id } = substitutions.recall(world, call.req.param('id'));
    const request = find(staffingRequestsOf(world), request_id);
    // Any step since the preview stops it. A preview made at version 5 fails after applying, which
    // brings the request to 6, so the same one cannot be applied twice.
    checkVersion(request, version);
    const occurrence = comingClass(world, request);
    // Checked once more, because a class or an absence added since the preview does not change the
    // request's version.
    const { instructor_id } = substituted(world, request, room_id);
    // Read before the change overwrites it, since the former instructor is passed to notifyClass
    // as well.
    const previous = occurrence.instructor_id;
    change(occurrence, { instructor_id, room_id });
    step(request, 'applied');
    const message = `${occurrence.name}, ${when(occurrence.start)}. Zajęcia poprowadzi ${request.target_name}.`;
    notifyClass(world, occurrence, { title: 'Zmiana prowadzącego', body: message }, [previous, instructor_id]);
    return call.json(shown(call, request));
  });

  api.post('/staffing/availability', async (call) => {
    const { id: userId } = allow(call, ...teamRoles);
    const sent = await body<Sent<TimeRange>>(call);
    const world = call.get('world');
    const { availability, staff } = world.data;
    // Outside the staff roles a sent staff_id is ignored and the time is entered for the caller.
    const staff_id = isStaff(call) ? String(sent.staff_id) : userId;
    if (!teamOf(world).has(staff_id) || !staff.some(({ user_id }) => user_id === staff_id))
      invalid('staff_id', 'Wybierz prowadzącego.');
    // Whatever status is sent, anything but "leave" is stored as available.
    const range: StaffAvailability = {
      id: randomUUID(),
      version: 1,
      staff_id,
      name: textField(sent.name, 'name', 1, 250),
      status: sent.status === 'leave' ? 'leave' : 'available',
      ...timeFields(sent),
    };
    availability.push(range);
    return call.json(range);
  });

  api.post('/staffing/availability/:id/archive', async (call) => {
    const { id: userId } = allow(call, ...teamRoles);
    const sent = await body(call);
    const { availability } = call.get('world').data;
    const range = find(availability, call.req.param('id'));
    if (!isStaff(call) && range.staff_id !== userId)
      refuse(403, 'POLICY_DENIED', 'Ten przedział należy do innej osoby.');
    checkVersion(range, sent.version);
    // The entry is taken out of the list for good; the caller gets it back one last time in the
    // answer.
    availability.splice(availability.indexOf(range), 1);
    return call.json(range);
  });
}

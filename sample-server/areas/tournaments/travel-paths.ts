/*
 * Keeps the transport and lodging plans of a tournament and the requests for places on them. The
 * writes are Work functions that get the competition, the sent body and the call; travelPaths
 * wraps each in a helper from access when it registers the route. A request starts as pending or
 * waitlisted, and decide is where it can become confirmed, the one state that freeSeats counts as
 * a taken seat.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { PlanTerms } from '../../../src/panel/events/tournaments/api';
import { warsawInstant } from '../../clock';
import { type Call, change, checkVersion, type Env, invalid, refuseValue, type Sent } from '../../http';
import { guardians, participantOf } from '../../people';
import { find, isDay, numberField, oneOf, textField } from '../../records';
import { notify } from '../notifications/notify';
import {
  askedCompetition,
  managerWrite,
  needManager,
  needRecorder,
  partWrite,
  versionedWrite,
  type Work,
} from './access';
import { forbid } from './results';
import { sendManifest } from './sheets';
import { allPlayers, type Competition, type Plan } from './state';
import { freeSeats, isAhead, takesRequests } from './view';

const askedPlan = (call: Call, { plans }: Competition) => find(plans, call.req.param('plan'));

/**
 * Takes exactly a ten-character day, a T and HH:MM, such as 2030-05-01T09:30; seconds or a zone
 * suffix fail the match. Without a match both parts are undefined and the field is refused.
 */
function instantField(value: unknown, field: string): string {
  const [, day, time] = /^(.{10})T((?:[01]\d|2[0-3]):[0-5]\d)$/.exec(String(value)) ?? [];
  return isDay(day) && time ? warsawInstant(day, time) : invalid(field, 'Wybierz datę i godzinę.');
}

/**
 * Leaves out id and requests, so that editPlan can assign the result over a stored plan without
 * losing either. A lodging plan gets an empty destination whatever was sent.
 */
function termsOf(sent: Sent<PlanTerms>): Omit<Plan, 'id' | 'requests'> {
  const kind = oneOf(['transport', 'lodging'], sent.kind, 'kind');
  const [starts, ends] = [instantField(sent.start, 'start'), instantField(sent.end, 'end')];
  // The instants are compared as text, so this depends on warsawInstant writing them in one
  // format. Equal times are refused too.
  if (ends <= starts) refuseValue('end', 'Koniec musi być po początku.');
  return {
    kind,
    title: textField(sent.title, 'title', 3, 120),
    place: textField(sent.place, 'place', 3, 220),
    destination: kind === 'transport' ? textField(sent.destination, 'destination', 3, 220) : '',
    starts,
    ends,
    capacity: numberField(sent.capacity, 'capacity', 1, 256),
    instructions: textField(sent.instructions, 'instructions', 0, 1500),
    state: oneOf(['draft', 'open', 'closed', 'cancelled'], sent.state, 'state'),
  };
}

const addPlan: Work = ({ plans }, sent) => plans.push({ ...termsOf(sent), id: randomUUID(), requests: [] });

const editPlan: Work = (competition, sent, call) => {
  const plan = askedPlan(call, competition);
  const terms = termsOf(sent);
  // Tries the new capacity against the requests already stored: with 5 confirmed, a limit of 5
  // leaves 0 and passes, while 4 gives -1 and is refused. It comes before the assignment so that a
  // refused edit leaves the plan as it was.
  if (freeSeats({ ...plan, ...terms }) < 0)
    refuseValue('capacity', 'Potwierdzono już więcej miejsc, niż wynosi nowy limit.');
  Object.assign(plan, terms);
};

const takeWish: Work = (competition, sent, call) => {
  const plan = askedPlan(call, competition);
  const { id, name } = participantOf(call, sent.participant_id);
  // A participant has one request per plan, which later wishes reuse instead of adding a second.
  const earlier = plan.requests.find(({ participant_id }) => participant_id === id);
  if (oneOf(['request', 'withdraw'], sent.action, 'action') === 'withdraw') {
    // Withdrawing needs a plan that has not started, but not an open one, so a place can still be
    // given up after requests were closed.
    if (!earlier || !isAhead(plan)) forbid('Tego zgłoszenia nie można już zmienić.');
    change(earlier, { state: 'withdrawn' });
    return;
  }
  if (!takesRequests(competition, plan)) forbid('Ten plan nie przyjmuje zgłoszeń.');
  if (!allPlayers(competition).includes(id)) forbid('Miejsce można zgłosić tylko dla zawodnika tego turnieju.');
  // Pending requests hold no seat: with capacity 2 and 1 confirmed, any number of new requests
  // become pending.
  const state = freeSeats(plan) > 0 ? 'pending' : 'waitlisted';
  // Asking again while pending, waitlisted or confirmed changes nothing; a withdrawn or declined
  // request goes back in with the state just worked out.
  if (!earlier) plan.requests.push({ id: randomUUID(), version: 1, participant_id: id, participant: name, state });
  else if (earlier.state === 'withdrawn' || earlier.state === 'declined') change(earlier, { state });
};

const decide: Work = (competition, sent, call) => {
  needManager(call);
  const plan = askedPlan(call, competition);
  const request = find(plan.requests, call.req.param('request'));
  // The version compared is that of the request, not of the plan or the competition.
  checkVersion(request, sent.expected_version);
  const state = oneOf(['confirmed', 'waitlisted', 'declined'], sent.state, 'state');
  if (request.state === 'withdrawn' || !isAhead(plan)) forbid('Tego zgłoszenia nie można już zmienić.');
  // Counted at the moment of the decision, since seats may have gone since the request was made.
  // Waitlisting and declining need no free seat, and either one frees the seat of a confirmed
  // request.
  if (state === 'confirmed' && freeSeats(plan) < 1) forbid('Wszystkie miejsca w tym planie są już zajęte.');
  change(request, { state });
  const world = call.get('world');
  notify(world, guardians(world, [request.participant_id]), {
    title: 'Jest decyzja o miejscu na wyjazd',
    body: `${request.participant} · ${plan.title}`,
    category: 'schedule',
    path: `/panel/turnieje?turniej=${competition.id}&widok=dojazd`,
  });
};

export function travelPaths(api: Hono<Env>) {
  api.post('/tournaments/:id/logistics', managerWrite(addPlan));
  api.put('/tournaments/:id/logistics/:plan', managerWrite(editPlan));
  api.post('/tournaments/:id/logistics/:plan/request', versionedWrite(takeWish));
  api.post('/tournaments/:id/logistics/:plan/requests/:request', partWrite(decide));
  api.get('/tournaments/:id/logistics/:plan/manifest.csv', (call) => {
    const competition = askedCompetition(call);
    needRecorder(call, competition);
    return sendManifest(call, askedPlan(call, competition));
  });
}

/*
 * Handles what happens around a tournament's matches: families register, managers decide on
 * entries and give matches a time, room and referee, and entrants are checked in. Each step is a
 * Work that changes the competition in place, and deskPaths picks the wrapper that guards it. Most
 * steps run under the tournament's version; a decision is checked against the version of its
 * entry. An accepted registration becomes an entrant, and the entrants in turn decide whose
 * matches may collide.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { MatchSlot, RegistrationStatus, TournamentMatch } from '../../../src/panel/events/tournaments/records';
import { iso, minutes, warsawInstant } from '../../clock';
import { change, checkVersion, type Env, invalid, refuseValue } from '../../http';
import { participantOf } from '../../people';
import { dayField, find, numberField } from '../../records';
import type { World } from '../../world';
import { askedMatch, deny, managerWrite, needManager, partWrite, versionedWrite, type Work } from './access';
import { enterPlayers, needOpenList } from './entrants';
import { forbid } from './results';
import { isPlayed, playsIn } from './standings';
import { type Competition, competitionsOf, mostEntrants, playersOf } from './state';
import { isEligible, isRegistrationOpen, mayCheckIn, officialsOf } from './view';

const setPolicy: Work = (competition, sent) => {
  needOpenList(competition);
  const lastDay = dayField(sent.deadline, 'deadline');
  if (lastDay > competition.date) refuseValue('deadline', 'Zapisy muszą się skończyć najpóźniej w dniu turnieju.');
  const capacity = numberField(sent.capacity, 'capacity', 2, mostEntrants);
  // Lowering the limit never pushes anybody out: with 12 entrants, 12 is the least that is
  // accepted.
  if (capacity < competition.entrants.length) refuseValue('capacity', 'Limit jest mniejszy niż obecna lista startowa.');
  if (sent.open && !competition.published) forbid('Opublikuj turniej, aby otworzyć zapisy dla rodzin.');
  // The last day counts in full, up to 23:59 in Warsaw.
  competition.policy = { enabled: sent.open === true, deadline: warsawInstant(lastDay, '23:59'), capacity };
};

const register: Work = (competition, sent, call) => {
  const { id, name } = participantOf(call, sent.participant_id);
  if (!isRegistrationOpen(competition)) forbid('Zapisy rodzinne są zamknięte.');
  if (!isEligible(competition, id)) forbid('Uczestnik jest już zgłoszony do tego turnieju');
  // An earlier registration of the same participant is replaced, so each has one entry at most.
  // The new one has its own id and starts again as pending.
  competition.registrations = [
    ...competition.registrations.filter(({ participant_id }) => participant_id !== id),
    { id: randomUUID(), version: 1, participant_id: id, name, status: 'pending' },
  ];
};

/**
 * The keys are unknown so that the raw action can be looked up as sent; anything not listed gives
 * undefined and is refused.
 */
const outcomes = new Map<unknown, RegistrationStatus>([
  ['accept', 'accepted'],
  ['waitlist', 'waitlisted'],
  ['decline', 'declined'],
  ['withdraw', 'withdrawn'],
]);

const decide: Work = (competition, sent, call) => {
  const entry = find(competition.registrations, call.req.param('entry'));
  const status = outcomes.get(sent.action) ?? invalid('action', 'Uzupełnij to pole.');
  // Withdrawing goes by the participant, through the same lookup as registering; the other three
  // outcomes are for managers.
  if (status === 'withdrawn') participantOf(call, entry.participant_id);
  else needManager(call);
  checkVersion(entry, sent.expected_version);
  needOpenList(competition);
  // A waitlisted entry can still be accepted, declined or withdrawn; the other outcomes are final.
  if (entry.status !== 'pending' && entry.status !== 'waitlisted') forbid('To zgłoszenie jest już rozpatrzone.');
  if (status === 'accepted') {
    // Without a policy the general limit applies. The check comes before the entry is touched, so
    // a full list leaves it waiting.
    if (competition.entrants.length >= (competition.policy?.capacity ?? mostEntrants))
      forbid('Lista startowa jest pełna.');
    enterPlayers(competition, [{ id: entry.participant_id, name: entry.name }]);
    // The wrapper of this path does not raise the tournament's version, but the list of entrants
    // has changed, so it is raised here. Other outcomes change the entry alone.
    competition.version++;
  }
  change(entry, { status });
};

/**
 * A side that is not known yet matches no entrant and adds no players.
 */
const playersIn = ({ entrants }: Competition, match: TournamentMatch) =>
  entrants.filter(({ id }) => playsIn(match, id)).flatMap(playersOf);

/** Against the matches of all tournaments. */
function refuseCollisions(world: World, competition: Competition, match: TournamentMatch, slot: MatchSlot): void {
  const players = playersIn(competition, match);
  for (const rival of competitionsOf(world)) {
    for (const other of rival.matches) {
      const taken = other.schedule;
      // The match itself is skipped, so it can be moved within its own old slot. Ends are
      // exclusive: a match from 10:00 to 10:30 does not collide with one that starts at 10:30. The
      // times compare as text, which needs them all in one format.
      if (other === match || !taken || taken.ends <= slot.starts || slot.ends <= taken.starts) continue;
      if (taken.room_id === slot.room_id) forbid('W tym czasie obiekt jest zajęty przez inny mecz.');
      if (taken.referee_id === slot.referee_id) forbid('W tym czasie sędzia prowadzi inny mecz.');
      // Players are compared rather than entrants, so somebody entered in two tournaments is
      // caught as well.
      if (playersIn(rival, other).some((id) => players.includes(id))) forbid('W tym czasie zawodnik gra inny mecz.');
    }
  }
}

const setSlot: Work = (competition, sent, call) => {
  const world = call.get('world');
  const match = askedMatch(call, competition);
  if (competition.cancelled) forbid('Turniej jest już anulowany');
  if (isPlayed(match) || match.status === 'bye') forbid('Ten mecz nie potrzebuje już terminu.');
  const day = dayField(sent.day, 'day');
  if (day < competition.date) refuseValue('day', 'Mecz nie może się odbyć przed dniem turnieju.');
  // Takes 00:00 to 23:59 with two-digit hours; 9:30 and 24:00 are refused.
  if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(String(sent.time))) invalid('time', 'Wybierz datę i godzinę.');
  const starts = warsawInstant(day, String(sent.time));
  // The length is added to the instant, not to the clock time: 18:00 and 90 minutes end at 19:30,
  // and a late match runs on into the next day.
  const ends = iso(Date.parse(starts) + minutes(numberField(sent.duration, 'duration', 5, 360)));
  const room = find(world.data.rooms, sent.room_id);
  // Being an official is not enough; the referee must also be on this tournament's staff.
  const referee = find(
    officialsOf(world).filter(({ id }) => competition.staff_ids.includes(id)),
    sent.referee_id,
  );
  const slot = { starts, ends, room: room.name, room_id: room.id, referee: referee.name, referee_id: referee.id };
  refuseCollisions(world, competition, match, slot);
  // Set only after all checks, so a refused change keeps the earlier slot.
  match.schedule = slot;
};

const clearSlot: Work = (competition, _, call) => {
  askedMatch(call, competition).schedule = null;
};

const checkIn: Work = (competition, { state }, call) => {
  if (!mayCheckIn(call, competition)) deny('Brak uprawnień do turniejów');
  if (competition.cancelled) forbid('Turniej jest już anulowany');
  if (state !== 'present' && state !== 'absent') invalid('state', 'Uzupełnij to pole.');
  // The entrant is looked up first, so no check-in is stored under an unknown id. A second
  // check-in replaces the first.
  competition.checkins[find(competition.entrants, call.req.param('entrant')).id] = { state };
};

/** The families' registration, the matches' slots and the check-in. */
export function deskPaths(api: Hono<Env>) {
  // Registration and check-in are not managers' writes, as other roles may do them; each checks
  // its own conditions.
  api.post('/tournaments/:id/registration-policy', managerWrite(setPolicy));
  api.post('/tournaments/:id/registrations', versionedWrite(register));
  api.post('/tournaments/:id/registrations/:entry/decision', partWrite(decide));
  api.post('/tournaments/:id/matches/:match/slot', managerWrite(setSlot));
  api.post('/tournaments/:id/matches/:match/slot/clear', managerWrite(clearSlot));
  api.post('/tournaments/:id/entrants/:entrant/checkin', versionedWrite(checkIn));
}

/*
 * Sets up the HTTP routes of tournaments and holds the rules for each step a manager can take. A
 * request passes an access wrapper or check, then reaches a small work function that either
 * refuses or changes the competition in place. The steps depend on each other through the match
 * list: generating fills it, a played result blocks generating again and resetting, and emptying
 * it opens the start list again. Field checks and the choice of format happen before anything is
 * stored.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { NewTournament, TournamentListing, TournamentTerms } from '../../../src/panel/events/tournaments/api';
import type { TournamentFormat, TournamentOptions } from '../../../src/panel/events/tournaments/records';
import { body, type Env, invalid, refuse, type Sent } from '../../http';
import { byName } from '../../lists';
import { dayField, find, numberField, once, textField } from '../../records';
import type { World } from '../../world';
import { modulesOf } from '../modules/state';
import {
  askedCompetition,
  askedMatch,
  managerWrite,
  needManager,
  needRecorder,
  needViewer,
  partWrite,
  type Work,
} from './access';
import { drawFixtures, drawNextPhase } from './draw';
import { enterPlayers, enterTeam, needOpenList, participantsNamed, strikeEntrant } from './entrants';
import { forbid, recordResult } from './results';
import { sendFixtures } from './sheets';
import { canAdvance, isPlayed } from './standings';
import { type Competition, competitionsOf, newCompetition } from './state';
import { mayManage, maySee, officialsOf, summaryOf, tournamentOf } from './view';

/**
 * The sizes each format accepts. A lone undefined means that the format takes no size, so sending
 * one is refused.
 */
const formatSizes: Record<TournamentFormat, unknown[]> = {
  single_elimination: [undefined],
  round_robin: [undefined],
  groups_playoff: [2, 4, 8],
  swiss: [2, 3, 4, 5, 6, 7],
};

/**
 * Builds the terms field by field, so other keys in the request are dropped. That is why an update
 * made through this function can't change the format or the entrant type. A staff_ids that isn't
 * an array becomes an empty list.
 */
function termsOf(world: World, sent: Sent<TournamentTerms>): TournamentTerms {
  const staff_ids: string[] = Array.isArray(sent.staff_ids) ? sent.staff_ids : [];
  if (!staff_ids.every((wanted) => officialsOf(world).some(({ id }) => id === wanted))) {
    forbid('Osoba obsługująca turniej musi być prowadzącym lub administratorem tej organizacji');
  }
  return {
    name: textField(sent.name, 'name', 2, 120),
    discipline: textField(sent.discipline, 'discipline', 2, 60),
    category: textField(sent.category, 'category', 0, 40),
    date: dayField(sent.date, 'date'),
    location: textField(sent.location, 'location', 0, 160),
    points_win: numberField(sent.points_win, 'points_win', 0, 100),
    points_draw: numberField(sent.points_draw, 'points_draw', 0, 100),
    points_loss: numberField(sent.points_loss, 'points_loss', 0, 100),
    staff_ids,
    published: sent.published === true,
    public_results: sent.public_results === true,
  };
}

function create(world: World, sent: Sent<NewTournament>): Competition {
  // includes compares without conversion: swiss with 5 is offered, swiss with '5' is not.
  const isOffered = ([format, sizes]: [string, unknown[]]) =>
    format === sent.format && sizes.includes(sent.format_size);
  if (!Object.entries(formatSizes).some(isOffered)) invalid('format', 'Wybierz format turnieju.');
  const { format, format_size } = sent as NewTournament;
  const entrant_type = sent.entrant_type === 'team' ? 'team' : 'individual';
  const competition = newCompetition(randomUUID(), { ...termsOf(world, sent), format, format_size, entrant_type });
  // New tournaments go to the front of the list.
  competitionsOf(world).unshift(competition);
  return competition;
}

/**
 * May be repeated while nothing is played. Byes don't count as played, so a fresh bracket that has
 * some can still be drawn again.
 */
function generate(competition: Competition): void {
  const { cancelled, matches, entrants, format, format_size = 0 } = competition;
  if (cancelled) forbid('Turniej został anulowany. Przywróć go przed generowaniem harmonogramu.');
  if (matches.some(isPlayed)) forbid('Wpisano już wyniki — harmonogramu nie można wygenerować ponownie');
  if (entrants.length < 2) forbid('Dodaj co najmniej dwa zgłoszenia, aby wygenerować harmonogram');
  // Four groups need 3 * 4 = 12 entrants. Five Swiss rounds need 6, which leaves each entrant five
  // others to meet. Formats without a size come out at 1 here, and the check for two entrants
  // above decides for them.
  const least = format === 'groups_playoff' ? 3 * format_size : format_size + 1;
  if (entrants.length < least) forbid(`Minimalna liczba zgłoszeń dla tego formatu: ${least}.`);
  drawFixtures(competition);
}

function reset(competition: Competition): void {
  if (competition.matches.length === 0) forbid('Harmonogram nie został jeszcze wygenerowany');
  if (competition.matches.some(isPlayed)) forbid('Wpisano już wyniki — harmonogramu nie można zresetować');
  // An empty list is also what needOpenList looks for, so entrants can be added and removed again.
  competition.matches = [];
}

function advance(competition: Competition): void {
  // canAdvance also refuses a cancelled tournament and one with no phase left, under the same
  // message.
  if (!canAdvance(competition)) forbid('Następną fazę można utworzyć po rozegraniu wszystkich meczów bieżącej.');
  drawNextPhase(competition);
}

function cancel(competition: Competition): void {
  if (competition.cancelled) forbid('Turniej jest już anulowany');
  // Only the flag changes. Entrants, matches and results stay, so restoring brings the tournament
  // back as it stood.
  competition.cancelled = true;
}

function restore(competition: Competition): void {
  if (!competition.cancelled) forbid('Turniej nie jest anulowany');
  competition.cancelled = false;
}

const addEntrants: Work = (competition, sent, call) => {
  const world = call.get('world');
  needOpenList(competition);
  // The presence of the key picks the path, not its value. A participant_ids that isn't an array
  // becomes an empty list, which enterPlayers refuses.
  if ('participant_ids' in sent) enterPlayers(competition, participantsNamed(world, sent.participant_ids));
  else enterTeam(competition, textField(sent.name, 'name', 0, 80), participantsNamed(world, sent.member_ids));
};

const removeEntrant: Work = (competition, _, call) => {
  needOpenList(competition);
  strikeEntrant(competition, find(competition.entrants, call.req.param('entrant')));
};

const takeResult: Work = (competition, sent, call) => {
  needRecorder(call, competition);
  const match = askedMatch(call, competition);
  // The version compared is the match's own, not the competition's. A request without one is
  // refused as well.
  if (sent.expected_version !== match.version) {
    refuse(
      409,
      'VERSION_CONFLICT',
      'Wynik tego meczu został zmieniony przez inną osobę. Odśwież widok i spróbuj ponownie.',
    );
  }
  recordResult(competition, match, sent);
};

export function tournamentPaths(api: Hono<Env>) {
  api.get('/tournaments', (call) => {
    needViewer(call);
    if (!modulesOf(call.get('world')).enabled.includes('tournaments')) {
      refuse(403, 'MODULE_DISABLED', 'Ten moduł jest wyłączony w Twojej organizacji.');
    }
    const seen = competitionsOf(call.get('world')).filter((competition) => maySee(call, competition));
    return call.json({
      items: seen.map((competition) => summaryOf(call, competition)),
      can_manage: mayManage(call),
    } satisfies TournamentListing);
  });

  api.get('/tournaments/options', (call) => {
    needManager(call);
    const { world, reach } = call.var;
    // A birth date of '2015-04-03' is sent as the year 2015, and a missing one as null.
    const participants = reach.data.participants
      .map(({ id, name, birth_date }) => ({ id, name, birth_year: birth_date ? Number(birth_date.slice(0, 4)) : null }))
      .sort(byName);
    return call.json({ participants, staff: officialsOf(world) } satisfies TournamentOptions);
  });

  api.post('/tournaments', async (call) => {
    needManager(call);
    const sent = await body<Sent<NewTournament>>(call);
    return call.json(
      tournamentOf(
        call,
        once(call, sent.request_key, () => create(call.get('world'), sent)),
      ),
    );
  });

  api.get('/tournaments/:id', (call) => call.json(tournamentOf(call, askedCompetition(call))));
  api.put(
    '/tournaments/:id',
    managerWrite((competition, sent, call) => Object.assign(competition, termsOf(call.get('world'), sent))),
  );
  // The function names become the last part of the URL, so renaming one of them also renames its
  // route.
  for (const [step, work] of Object.entries({ generate, advance, reset, cancel, restore })) {
    api.post(`/tournaments/:id/${step}`, managerWrite(work));
  }
  api.post('/tournaments/:id/entrants', managerWrite(addEntrants));
  api.post('/tournaments/:id/entrants/:entrant/remove', managerWrite(removeEntrant));
  api.post('/tournaments/:id/matches/:match/result', partWrite(takeResult));

  api.get('/tournaments/:id/fixtures.csv', (call) => {
    const competition = askedCompetition(call);
    needRecorder(call, competition);
    return sendFixtures(call, competition);
  });
}

/*
 * Changes a competition's start list, for players entered singly and for teams. Callers turn ids
 * into named participants first; then one of two entry functions checks its own rules, and both
 * finish in one shared append that holds the size limit and gives out ids and seeds. Each rule is
 * checked before the list is touched, so a refused entry leaves it as it was. The entry functions
 * don't look at matches or cancellation: a caller that needs an open list has to ask for that
 * separately.
 */
import { randomUUID } from 'node:crypto';
import type { Named, TournamentEntrant } from '../../../src/panel/events/tournaments/records';
import { change } from '../../http';
import type { World } from '../../world';
import { forbid } from './results';
import { allPlayers, type Competition, mostEntrants } from './state';

export function needOpenList({ matches, cancelled }: Competition): void {
  if (cancelled) forbid('Turniej jest już anulowany');
  if (matches.length > 0) {
    forbid(
      'Harmonogram jest już wygenerowany. Zresetuj go (o ile nie wpisano wyników), aby zmienić listę uczestników.',
    );
  }
}

/**
 * Anything but an array counts as no ids, and the Set drops repeats, so ['x', 'x', 'y'] gives two
 * people in that order. One unknown id refuses the whole request.
 */
export function participantsNamed({ data }: World, ids: unknown): Named[] {
  return [...new Set(Array.isArray(ids) ? ids : [])].map((wanted) => {
    const { id, name } =
      data.participants.find(({ id }) => id === wanted) ?? forbid('Uczestnik nie należy do tej organizacji');
    return { id, name };
  });
}

function enter({ entrants }: Competition, added: Omit<TournamentEntrant, 'id' | 'seed'>[]): void {
  if (entrants.length + added.length > mostEntrants) forbid(`Turniej może mieć maksymalnie ${mostEntrants} zgłoszeń`);
  // The length is read before push adds the entry, so after 3 entrants the next two get seeds 4
  // and 5.
  for (const entrant of added) entrants.push({ ...entrant, id: randomUUID(), seed: entrants.length + 1 });
}

const anyPlays = (competition: Competition, people: Named[]) =>
  people.some(({ id }) => allPlayers(competition).includes(id));

export function enterPlayers(competition: Competition, players: Named[]): void {
  if (competition.entrant_type === 'team') forbid('Ten turniej przyjmuje drużyny — podaj nazwę i skład');
  if (players.length === 0) forbid('Wybierz co najmniej jednego uczestnika');
  if (anyPlays(competition, players)) forbid('Uczestnik jest już zgłoszony do tego turnieju');
  enter(
    competition,
    players.map(({ id, name }) => ({ label: name, participant_id: id })),
  );
}

export function enterTeam(competition: Competition, label: string, members: Named[]): void {
  if (competition.entrant_type !== 'team')
    forbid('Ten turniej przyjmuje zgłoszenia indywidualne — wybierz uczestników');
  if (label.length < 2 || members.length === 0) forbid('Podaj nazwę drużyny i jej skład');
  if (competition.entrants.some((team) => team.label.toLowerCase() === label.toLowerCase())) {
    forbid('Drużyna o tej nazwie jest już zgłoszona');
  }
  if (anyPlays(competition, members)) forbid('Zawodnik gra już w innej drużynie tego turnieju');
  enter(competition, [{ label, members }]);
}

/** The seeds close up, and a family's entry that had brought the player in no longer counts as accepted. */
export function strikeEntrant(competition: Competition, gone: TournamentEntrant): void {
  // The filter compares objects, so the caller must pass the very entry held in the list. The rest
  // become new copies, and references taken earlier no longer point into the list.
  competition.entrants = competition.entrants
    .filter((entrant) => entrant !== gone)
    .map((entrant, place) => ({ ...entrant, seed: place + 1 }));
  delete competition.checkins[gone.id];
  // A team has no participant_id, so it matches no registration.
  const entry = competition.registrations.find(({ participant_id }) => participant_id === gone.participant_id);
  if (entry) change(entry, { status: 'declined' });
}

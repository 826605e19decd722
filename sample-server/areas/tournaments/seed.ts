/*
 * Fills a world with sample tournaments that stand at different points of their life, from an
 * unpublished cancelled one to a finished league. A small helper object bound to the world and the
 * seeding adds competitions, picks players, plays matches and sets times. Each tournament then
 * goes through the same order: add, enter, draw, play, and perhaps draw and play again. Entries
 * and results go through the functions that the routes use, so their rules apply here too, but the
 * drawing functions are called directly, without the checks made by the routes.
 */
import type { NewTournament } from '../../../src/panel/events/tournaments/api';
import type { Named, RegistrationStatus, SeatState } from '../../../src/panel/events/tournaments/records';
import type { Seeding } from '../../area';
import { addDays, iso, minutes, warsawInstant, weekday } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { type Chance, seedId } from '../../seed/random';
import type { World } from '../../world';
import { drawFixtures, drawNextPhase } from './draw';
import { enterPlayers, enterTeam } from './entrants';
import { recordResult } from './results';
import { type Competition, competitionsOf, newCompetition } from './state';

/**
 * Sixteen names. The cup asks for five children for each, 80 in all.
 */
const teams = [
  ...['Orły Bałuty', 'Wilki Widzew', 'Pantery Retkinia', 'Smoki Chojny', 'Rysie Teofilów', 'Lisy Polesie'],
  ...['Delfiny Stoki', 'Pumy Olechów', 'Sokoły Radogoszcz', 'Bobry Arturówek', 'Kruki Koziny', 'Sowy Julianów'],
  ...['Żubry Łagiewniki', 'Jeże Dąbrowa', 'Borsuki Złotno', 'Łosie Ruda Pabianicka'],
];

type Score = (chance: Chance) => [number, number];

/**
 * Can give a draw such as 2:2, which recordResult takes without a named winner only outside the
 * playoff. It therefore suits the cup's group phase alone.
 */
const goals: Score = (chance) => [chance.between(0, 4), chance.between(0, 3)];
const chess: Score = (chance) =>
  chance.of<[number, number]>([
    [1, 0],
    [1, 0],
    [0, 1],
    [0, 1],
    [0, 0],
  ]);
/** The first to reach so many wins. */
const raceTo =
  (won: number): Score =>
  (chance) => {
    // The loser stays below the winning number, so a draw can't come out: raceTo(3) may give 3:1
    // or 1:3. Bracket matches rely on this, since play names no winner.
    const lost = chance.between(0, won - 1);
    return chance.hits(0.6) ? [won, lost] : [lost, won];
  };

/** What every tournament of the seed is made with. */
function organizer(world: World, { today, chance }: Seeding) {
  const { participants, rooms } = world.data;
  const family = accountOf(world, 'parent').participant_ids;
  const staff = ['instructor', 'kamil.rozanski'].map((name) => accountOf(world, name));
  // A missing birth date parses to NaN, which would upset the sorting by age, so it becomes 0.
  const born = (id: string) => Date.parse(participants.find((child) => child.id === id)?.birth_date ?? '') || 0;
  return {
    add(name: string, discipline: string, terms: Partial<NewTournament>): Competition {
      // The given terms are spread last and override the defaults. The id is built from the name,
      // so each tournament needs a name of its own.
      const competition = newCompetition(seedId('tournament', name), {
        name,
        discipline,
        category: '',
        date: today,
        location: 'Hala sportowa',
        format: 'single_elimination',
        entrant_type: 'individual',
        points_win: 3,
        points_draw: 1,
        points_loss: 0,
        staff_ids: staff.map(({ id }) => id),
        published: true,
        public_results: false,
        ...terms,
      });
      competitionsOf(world).push(competition);
      return competition;
    },

    /** One of the parent account's children, then other families' children nearest in age. */
    peers(ownChild: number, count: number): Named[] {
      const own = family[ownChild] ?? '';
      // The parent's other children are left out, so the family has at most one child among the
      // peers.
      return participants
        .filter(({ id }) => id === own || !family.includes(id))
        .map(({ id, name }) => ({ id, name, gap: id === own ? -1 : Math.abs(born(id) - born(own)) }))
        .sort((one, other) => one.gap - other.gap)
        .slice(0, count)
        .map(({ id, name }) => ({ id, name }));
    },

    /** Plays the next matches, as many as are asked for and ready. */
    play(competition: Competition, score: Score, count = Infinity): void {
      let left = count;
      for (const match of competition.matches) {
        // The status is read when the loop arrives, so a later match made ready by an earlier
        // result is played in the same pass. The counter drops only for ready matches: with a
        // count of 5, five are played and the rest stay ready.
        if (match.status !== 'ready' || left-- < 1) continue;
        const [score_a, score_b] = score(chance);
        recordResult(competition, match, { score_a, score_b });
      }
    },

    /** One match after another in the hall, from nine o'clock. */
    schedule({ matches, date }: Competition, length: number): void {
      const hall = rooms.find(({ name }) => name === 'Hala sportowa');
      // Byes are filtered out before the turns are numbered, so they leave no gaps in the day.
      for (const [turn, match] of matches.filter(({ status }) => status !== 'bye').entries()) {
        // Five minutes lie between matches. With a length of 10, turn 0 runs from 09:00 to 09:10
        // and turn 1 starts at 09:15.
        const starts = Date.parse(warsawInstant(date, '09:00')) + minutes(turn * (length + 5));
        const referee = staff[turn % staff.length];
        // Without a room of that name the schedule is undefined, and the match stays without a
        // slot.
        match.schedule = hall && {
          starts: iso(starts),
          ends: iso(starts + minutes(length)),
          room: hall.name,
          room_id: hall.id,
          referee: referee?.name,
          referee_id: referee?.id,
        };
      }
    },
  };
}

/** A bus with seats to decide and a hostel that is full. The first traveller has asked for neither. */
function addTravel({ plans, date }: Competition, [, ...travellers]: Named[]): void {
  const requests = (plan: string, states: SeatState[]) =>
    travellers.slice(0, states.length).map(({ id, name }, place) => ({
      id: seedId(plan, place),
      version: 1,
      participant_id: id,
      participant: name,
      state: states[place] as SeatState,
    }));
  // The bus has three of its eight seats confirmed and one request pending. The hostel has all
  // three beds confirmed, so its fourth request waits.
  plans.push(
    {
      id: seedId('travel plan', 'bus'),
      kind: 'transport',
      title: 'Bus klubowy do Spały',
      place: 'Parking przy hali sportowej',
      destination: 'Ośrodek sportu w Spale',
      starts: warsawInstant(date, '07:30'),
      ends: warsawInstant(date, '08:45'),
      capacity: 8,
      instructions: 'Zbiórka kwadrans przed odjazdem.\nProsimy zabrać judogę, klapki, legitymację i drugie śniadanie.',
      state: 'open',
      requests: requests('bus seat', ['confirmed', 'confirmed', 'pending', 'confirmed', 'withdrawn']),
    },
    {
      id: seedId('travel plan', 'hostel'),
      kind: 'lodging',
      title: 'Schronisko „Pod Dębami”',
      place: 'ul. Leśna 4, Spała',
      starts: warsawInstant(date, '18:00'),
      ends: warsawInstant(addDays(date, 1), '10:00'),
      capacity: 3,
      instructions: 'Kolacja i śniadanie są na miejscu. Opiekę w nocy sprawuje trener.',
      state: 'open',
      requests: requests('bed', ['confirmed', 'confirmed', 'confirmed', 'waitlisted']),
    },
  );
}

/** A tournament in each format and each state, played by the server's own rules. */
export function seedTournaments(world: World, seeding: Seeding): void {
  const { add, peers, play, schedule } = organizer(world, seeding);
  // Counts on weekday giving 0 for Monday. On a Wednesday (2), saturday(0) is 3 days ahead and
  // saturday(-1) is 4 days back.
  const saturday = (weeks: number) => addDays(seeding.today, 5 - weekday(seeding.today) + 7 * weeks);

  const cup = add('Puchar Zielonego Latawca', 'Piłka nożna', {
    category: 'Dzieci',
    format: 'groups_playoff',
    format_size: 4,
    entrant_type: 'team',
    public_results: true,
  });
  const footballers = peers(1, teams.length * 5);
  for (const [place, name] of teams.entries()) {
    enterTeam(
      cup,
      name,
      footballers.filter((_, turn) => turn % teams.length === place),
    );
  }
  for (const { id } of cup.entrants) cup.checkins[id] = { state: 'present' };
  drawFixtures(cup);
  play(cup, goals);
  // The group phase has to be played out first, since drawNextPhase is called here without asking
  // canAdvance.
  drawNextPhase(cup);
  // The playoff needs scores that can't be level, and the limit of five stops play early.
  play(cup, raceTo(3), 5);
  // Comes after both draws, so that the playoff matches get times too.
  schedule(cup, 10);

  const swiss = add('Szachowe Grand Prix klubu', 'Szachy', {
    date: saturday(-1),
    location: 'Pracownia robotyki',
    format: 'swiss',
    format_size: 5,
    points_win: 2,
  });
  enterPlayers(swiss, peers(0, 9));
  drawFixtures(swiss);
  play(swiss, chess);
  // Two draws against a format_size of 5 leave the tournament in progress.
  drawNextPhase(swiss);
  play(swiss, chess);

  const judo = add('Wyjazdowy turniej judo', 'Judo', {
    category: 'U10',
    date: saturday(2),
    location: 'Ośrodek sportu w Spale',
  });
  enterPlayers(judo, peers(1, 6));
  drawFixtures(judo);
  addTravel(judo, peers(1, 6));

  const open = add('Otwarte mistrzostwa klubu w badmintonie', 'Badminton', { date: saturday(4) });
  // The first peer, the parent's own child, is left out and has no registration here. Up to seven
  // others remain for the seven statuses below.
  const [, ...hopefuls] = peers(0, 8);
  const statuses: RegistrationStatus[] = [
    'pending',
    'pending',
    'waitlisted',
    'accepted',
    'accepted',
    'accepted',
    'withdrawn',
  ];
  open.policy = { enabled: true, deadline: warsawInstant(addDays(open.date, -3), '23:59'), capacity: 16 };
  open.registrations = hopefuls.map(({ id, name }, place) => ({
    id: seedId('registration', place),
    version: 1,
    participant_id: id,
    name,
    status: statuses[place] as RegistrationStatus,
  }));
  // A status of accepted puts nobody on the start list by itself, so the same children are entered
  // here as well.
  enterPlayers(
    open,
    hopefuls.filter((_, place) => statuses[place] === 'accepted'),
  );

  const league = add('Liga tenisa stołowego', 'Tenis stołowy', {
    category: 'U12',
    date: saturday(-4),
    format: 'round_robin',
    public_results: true,
  });
  enterPlayers(league, peers(0, seeding.isLarge ? 20 : 6));
  drawFixtures(league);
  play(league, raceTo(3));
  // Six players make 15 matches, and at 25 minutes a turn the last one starts at 14:50. Twenty
  // players make 190, far more than one hall can hold in a day.
  if (!seeding.isLarge) schedule(league, 20);

  const robots = add('Zawody robotów sumo', 'Robotyka', {
    date: saturday(-9),
    location: 'Pracownia robotyki',
    staff_ids: [],
  });
  // Reversing gives the parent's own child the last seed. The large list of 64 just meets the
  // limit on entrants.
  enterPlayers(robots, peers(0, seeding.isLarge ? 64 : 12).reverse());
  drawFixtures(robots);
  play(robots, raceTo(2));

  add('Rodzinny turniej siatkówki', 'Siatkówka', {
    date: saturday(-2),
    format: 'round_robin',
    entrant_type: 'team',
    published: false,
    staff_ids: [],
  }).cancelled = true;
}

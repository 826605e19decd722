/*
 * Fills a new world with the organization's own exercises, some stars and some homework. Each
 * exercise is written down only where it differs from the usual values or from a built-in drill,
 * and seedExercises merges the layers. Stars and homework refer to own exercises through
 * ownExerciseId, so the key in the table is the link between them. Accounts and groups must be in
 * the world before this runs.
 */
import type { Exercise } from '../../../src/training/exercise';
import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { builtinById, builtinDrills } from './builtin';
import { favoritesOf, homeworkOf, type OwnExercise, ownExercisesOf } from './state';

/**
 * What has no sensible default: usual leaves these fields out, so the compiler demands them from
 * each exercise written below.
 */
type Needed = 'discipline' | 'phase' | 'title' | 'summary' | 'steps';
type Written = Pick<Exercise, Needed> & Partial<OwnExercise>;

const pair = (pl: string, en = '') => ({ pl, en });

/**
 * Homework works out an id on loading, long before the exercise is stored, so the same key has to
 * give the same id each time.
 */
export const ownExerciseId = (key: string) => seedId('exercise', key);

function builtin(id: string): Exercise {
  const drill = builtinById.get(id);
  // A mistyped id stops the seeding here instead of leaving a half-empty exercise.
  if (!drill) throw new Error(`There is no built-in drill ${id}`);
  return drill;
}

/**
 * The clone still carries the id of the built-in drill, which seedExercises replaces later.
 * Cloning keeps the new exercise from sharing nested lists with the drill.
 */
const versionOf = (id: string, changes: Partial<Exercise>): Written => ({
  ...structuredClone(builtin(id)),
  ...changes,
  builtin_id: id,
});

/**
 * A function and not a constant, so that each seeded world gets objects of its own and an edit in
 * one does not show in another.
 */
const written = (): Record<string, Written> => ({
  kolory: versionOf('koszykowka.warmup.kozlowanie-do-czterech-kolorow', {
    title: pair('Bieg po kolory', 'Run for the colours'),
  }),
  most: {
    discipline: 'gimnastyka-akrobatyka',
    phase: 'game',
    title: pair('Most z mat', 'Bridge of mats'),
    summary: pair('Drużyna przeprawia się przez salę po dwóch matach i nikt nie może dotknąć podłogi.'),
    setup: pair('Czwórki stoją pod drabinkami, każda z dwiema matami. Meta jest pod oknami.'),
    steps: [
      pair('Cała czwórka staje na pierwszej macie i kładzie drugą przed sobą.'),
      pair('Wszyscy przechodzą na drugą matę i podają sobie pierwszą nad głowami.'),
      pair('Kto dotknie podłogi, cofa drużynę o jedną matę.'),
    ],
    coaching_points: [pair('Chwalimy za dogadanie się, nie za tempo.')],
    equipment: [pair('maty', 'mats')],
    safety: [pair('Na matę wchodzimy, nie wskakujemy: na parkiecie może odjechać.')],
  },
  lustro: {
    discipline: 'taniec',
    phase: 'warmup',
    title: pair('Lustro we dwoje', 'Mirror for two'),
    summary: pair('Jedna osoba prowadzi powolny ruch, druga jest jej odbiciem. Uczy uważnego patrzenia.'),
    steps: [
      pair('Stańcie twarzą do siebie, o krok od siebie.'),
      pair('Pierwsza osoba porusza się tak wolno, żeby druga nadążała.'),
      pair('Po refrenie zamieńcie się rolami bez słów.'),
    ],
    equipment: [pair('Głośnik', 'Speaker')],
    players: { min: 2, max: 14 },
    intensity: 2,
    family_safe: true,
  },
  winda: {
    discipline: 'robotyka',
    phase: 'application',
    title: pair('Winda dla misia', 'A lift for the teddy'),
    summary: pair('Pary budują wyciągarkę, która podnosi maskotkę z podłogi na blat i sama się zatrzymuje.'),
    steps: [
      pair('Zbudujcie bęben na osi silnika i nawińcie sznurek.'),
      pair('Policzcie obroty potrzebne do wysokości blatu.'),
      pair('Zaprogramujcie jazdę w górę, postój i powrót.'),
    ],
    equipment: [pair('Zestawy klocków z silnikiem', 'Brick sets with a motor'), pair('Sznurek', 'String')],
    age: { min: 8, max: 12 },
    minutes: { min: 25, max: 35 },
    intensity: 1,
  },
  zima: {
    ...versionOf('taniec.warmup.zamrozony-taniec', { title: pair('Zamrożony taniec na bal karnawałowy') }),
    archived: true,
  },
});

/**
 * Built anew for each exercise, or all of them would share the same empty lists.
 */
const usual = (): Omit<Exercise, 'id' | Needed> => ({
  coaching_points: [],
  variations_easier: [],
  variations_harder: [],
  common_mistakes: [],
  safety: [],
  equipment: [],
  age: { min: 6, max: 12 },
  minutes: { min: 8, max: 12 },
  players: { min: 4, max: 16 },
  levels: ['beginner'],
  intensity: 3,
  tags: [],
  family_safe: false,
  diagram: null,
});

/** For groups of the sample parent's children. */
const homework: [group: number, exercise: string, daysAgo: number, note: string][] = [
  [
    0,
    'gimnastyka-akrobatyka.warmup.zwierzece-chody',
    1,
    'Wystarczy pięć minut dziennie na dywanie.\nNa następnych zajęciach każdy pokaże swoje ulubione zwierzę.',
  ],
  [1, 'taniec.conditioning.stopy-i-lydki', 4, 'Dwa razy w tygodniu, powoli i boso.'],
  [15, 'taniec.game.balon-w-parach', 9, ''],
  [1, ownExerciseId('lustro'), 16, 'Najlepiej z kimś z domowników, do ulubionej piosenki.'],
];

export function seedExercises(world: World, { now }: Seeding): void {
  const instructor = accountOf(world, 'instructor');
  for (const [key, exercise] of Object.entries(written())) {
    // One exercise belongs to the manager, so the instructor also meets one that only the office
    // may edit.
    const author_id = key === 'winda' ? accountOf(world, 'manager').id : instructor.id;
    // The order of the layers matters. The exercise comes after the defaults, so "zima" stays
    // archived, while id, version and author come last and win over what a cloned drill brought
    // along. Pushing keeps the order of the table.
    ownExercisesOf(world).push({
      ...usual(),
      archived: false,
      ...exercise,
      id: ownExerciseId(key),
      version: 1,
      author_id,
    });
  }

  const games = builtinDrills.filter(
    ({ discipline, phase }) => phase === 'game' && /^(taniec|gimnastyka-akro)/.test(discipline),
  );
  for (const { id } of [instructor, accountOf(world, 'owner')]) {
    // Takes the second to the sixth game, so with the own exercise a person has at most six stars.
    // Each person gets a separate list.
    favoritesOf(world)[id] = [ownExerciseId('most'), ...games.slice(1, 6).map((drill) => drill.id)];
  }

  // The table runs from the latest share to the oldest, 1 to 16 days ago, and pushing keeps
  // homework newest first.
  for (const [place, exercise_id, daysAgo, note] of homework) {
    // The number is a place in the list of groups, so at least 16 groups must exist for place 15;
    // otherwise seeding fails here.
    const { id: group_id, instructor_id } = world.data.groups[place]!;
    // A group whose instructor has no account gets an empty name.
    const shared_by_name = world.accounts.find(({ id }) => id === instructor_id)?.name ?? '';
    homeworkOf(world).push({ exercise_id, group_id, note, shared_by_name, shared_at: iso(now - days(daysAgo)) });
  }
}

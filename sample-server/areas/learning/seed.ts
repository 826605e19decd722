/*
 * Fills the sample world with lesson plans in the different states of sharing: never shared,
 * current, outdated and withdrawn. The lessons are written in a compact form, and seedLessons
 * turns each into a full plan, then passes it through the same publishing and withdrawing
 * functions as the routes use. Lesson order matters, since the index gives each plan its id and
 * its age.
 */
import type { LessonPlan, LessonStage } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, days, iso } from '../../clock';
import { sumOf } from '../../lists';
import { members } from '../../people';
import { emailOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { ownExerciseId } from '../exercises/seed';
import { addLessonPlan, publishPlan, withdrawPlan } from './plans';

/**
 * A tuple keeps a stage on one line, so position gives the meaning. The first minutes are those of
 * the stage, the ones within drills belong to each drill and may add up to less.
 */
type Stage = [
  name: string,
  minutes: number,
  phase: string,
  instructions: string,
  drills?: [id: string, minutes: number][],
];

/**
 * Leaves out the fields that seedLessons works out itself, and replaces the full stages with the
 * short form.
 */
interface Lesson extends Omit<LessonPlan, 'id' | 'version' | 'group_id' | 'updated_at' | 'stages'> {
  /** Its place in the program. */
  group: number;
  /**
   * stagesOf expands these into full records with ids.
   */
  stages: Stage[];
  /** Days from today until the homework is due. */
  dueIn?: number;
  /** `outdated`: saved again since it was shared. */
  shared?: 'current' | 'outdated' | 'withdrawn';
}

/**
 * Drill ids must match the exercise library, or the plan reports them as missing. For example,
 * gym('game.dodaj-ruch-lancuch') gives 'gimnastyka-akrobatyka.game.dodaj-ruch-lancuch'.
 */
const gym = (drill: string) => `gimnastyka-akrobatyka.${drill}`;
const welcome = 'Powitanie i rozgrzewka';
const main = 'Część główna';

// biome-ignore format: one stage a line
const lessons = (): Lesson[] => [
  {
    group: 0, name: 'Stanie na rękach przy ścianie', shared: 'current', dueIn: 5,
    objective: 'Każde dziecko utrzyma pozycję przez pięć sekund.',
    body: 'Zaczynamy od podpórki tyłem do ściany. Asekuracja w parach, zmiana co trzy próby.',
    stages: [
      [welcome, 12, 'warmup', 'Krótko w kręgu, potem berek. Na koniec nadgarstki.', [[gym('warmup.berek-wyspy-na-materacach'), 8]]],
      [main, 40, 'technique', 'Dwie stacje, zmiana po dwudziestu minutach.', [[gym('technique.stanie-na-rekach-przy-scianie'), 15], [ownExerciseId('most'), 12]]],
      ['Wspólny układ', 15, 'game', 'Każde dziecko dokłada jeden ruch.', [[gym('game.dodaj-ruch-lancuch'), 12]]],
      ['Rozciąganie i pożegnanie', 8, 'cooldown', 'Światło przygaszone, mówimy szeptem.'],
    ],
    family_summary: 'Dziś po raz pierwszy wszyscy weszli nogami po ścianie.\nĆwiczyliśmy też mocne nadgarstki i proste plecy.',
    homework: 'Trzy razy w tygodniu: deska na prostych rękach, trzy razy po 15 sekund. Stanie na rękach zostawiamy na salę.',
    materials: [{ name: 'Rozgrzewka nadgarstków w obrazkach', url: 'https://latawiec.example/materialy/nadgarstki', rights: 'own' }],
  },
  {
    group: 0, name: 'Przewrót w tył',
    objective: 'Przewrót na miękkim skosie bez pomocy.',
    body: 'Klin, dwa materace. Uwaga na ułożenie dłoni.',
    stages: [
      [welcome, 15, 'warmup', 'Dzieci wybierają zwierzęta.', [[gym('warmup.zwierzece-chody'), 8]]],
      [main, 50, 'technique', 'Najpierw kołyska, potem pochylnia.', [[gym('technique.przewrot-w-tyl-po-pochylni'), 15]]],
      ['Wyciszenie', 10, 'cooldown', '', [[gym('cooldown.lalka-szmaciana-i-oddech'), 6]]],
    ],
  },
  {
    group: 1, name: 'Choreografia: część druga', shared: 'outdated', dueIn: 3,
    objective: 'Łączymy refren z wejściem.',
    body: 'Muzyka od 1:12. Najpierw grupami, potem razem.',
    stages: [
      [welcome, 20, 'warmup', 'Izolacje od głowy do stóp.', [[ownExerciseId('lustro'), 10], ['taniec.warmup.izolacje-w-kole', 10]]],
      [main, 60, 'tactics', 'Cztery ósemki refrenu, potem przejście do klina.', [['taniec.tactics.formacje-i-przejscia', 18]]],
      ['Rozciąganie i pożegnanie', 10, 'cooldown', '', [['taniec.cooldown.rozciaganie-lezac', 10]]],
    ],
    family_summary: 'Mamy już cały refren. Na pokazie zatańczymy go dwa razy.',
    homework: 'Przejdź refren z muzyką, licząc ósemki na głos.',
    materials: [
      { name: 'Muzyka do układu', url: 'https://muzyka.example/latawiec/uklad', rights: 'licensed' },
      { name: 'Jak liczyć ósemki', url: 'https://taniec.example/osemki', rights: 'reference' },
    ],
  },
  {
    group: 2, name: 'Leżenie na plecach', shared: 'current',
    objective: 'Dzieci leżą bez deski przez dziesięć sekund.',
    body: 'Makaron pod kolanami, potem bez.',
    stages: [
      [welcome, 12, 'warmup', 'Wchodzimy po drabince, pojedynczo.', [['plywanie.warmup.fontanna-i-babelki', 10]]],
      [main, 25, 'technique', 'Uszy w wodzie, brzuch do sufitu.', [['plywanie.cooldown.gwiazda-i-oddech', 8]]],
      ['Zabawa na koniec', 8, 'game', '', [['plywanie.game.skarby-na-dnie', 8]]],
    ],
    family_summary: 'Wszystkie żółwiki położyły uszy na wodzie. Za tydzień przynieście, proszę, okularki.',
  },
  {
    group: 4, name: 'Czujnik odległości', shared: 'withdrawn',
    objective: 'Robot zatrzymuje się przed ścianą.',
    body: 'Zestawy po dwie osoby.',
    stages: [
      [welcome, 25, 'intro', 'Kto widział czujnik parkowania?', [[ownExerciseId('winda'), 20]]],
      [main, 50, 'application', 'Ściany z pudełek, próg 10 cm.', [['robotyka.application.labirynt-robota', 45]]],
      ['Co zadziałało?', 15, 'reflection', '', [['robotyka.reflection.dziennik-inzyniera', 10]]],
    ],
    homework: 'Znajdź w domu trzy urządzenia z czujnikiem i narysuj jedno z nich.',
  },
];

/**
 * Each stage id is made from the lesson's index and the stage's place, such as "0 2" for the third
 * stage of the first lesson. Inserting a stage or lesson in the middle therefore shifts the keys
 * of those after it.
 */
function stagesOf(lesson: number, stages: Stage[]): LessonStage[] {
  // Stages without drills get an empty list, so exercises is always an array.
  return stages.map(([name, minutes, phase, instructions, drills = []], order) => ({
    id: seedId('stage', `${lesson} ${order}`),
    name,
    minutes,
    phase,
    instructions,
    exercises: drills.map(([id, length]) => ({ id, minutes: length, note: '' })),
  }));
}

export function seedLessons(world: World, { now, today }: Seeding): void {
  // With no such account the list is empty, and no child is spared from the finished tasks below.
  const ownChildren = world.accounts.find(({ email }) => email === emailOf('parent'))?.participant_ids ?? [];
  // The fields named here are taken out because they need converting or steer the seeding;
  // addLessonPlan stores whatever it is given, so left in content they would end up in the plan.
  for (const [index, { group, stages, dueIn, shared, ...content }] of lessons().entries()) {
    // The first lesson was written one day ago, the second two days ago and so on, so the
    // newest-first list shows them in this order.
    const written = now - days(index + 1);
    // The length is the sum of the stages: 12 + 40 + 15 + 8 = 75 minutes for the first lesson. The
    // group is picked by its place, so the world must already hold its groups, at least five of
    // them for the lessons above.
    const plan = addLessonPlan(world, {
      ...content,
      id: seedId('lesson plan', index),
      group_id: world.data.groups[group]!.id,
      minutes: sumOf(stages, ([, minutes]) => minutes),
      stages: stagesOf(index, stages),
      due: dueIn ? addDays(today, dueIn) : '',
      updated_at: iso(written),
    });
    // An unshared lesson remains a plain plan without a publication.
    if (!shared) continue;

    // An outdated lesson was shared two days before its last save: the third one was written three
    // days ago and published five days ago.
    const publication = publishPlan(world, plan, shared === 'outdated' ? written - days(2) : written);
    // The sample parent's children still have their tasks to do.
    const others = plan.homework ? members(world, plan.group_id).filter((id) => !ownChildren.includes(id)) : [];
    // Skips places 0, 3, 6 and so on, so of six children four are done and two still open. Without
    // homework the list is empty and no marks are made.
    for (const id of others.filter((_, place) => place % 3))
      publication.completions[id] = { status: 'done', version: 1 };
    // Raised after publishing, so the plan stands at 2 and its publication at 1. That difference
    // is what lets the publish route share it again.
    if (shared === 'outdated') plan.version++;
    // Comes last because publishPlan sets the active flags that this turns off.
    if (shared === 'withdrawn') withdrawPlan(plan, publication);
  }
}

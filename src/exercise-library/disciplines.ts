/*
 * Holds the fixed table of disciplines, giving each one its Polish and English name, the group
 * categories it covers, a surface, an ordered list of phases and an icon name. Every row is built
 * and frozen by one helper while the module loads, and takes one of two shared phase lists. No
 * drills are loaded here: the key links a row to them, because loadDiscipline looks it up among
 * the file names of the data folder and rejects a key without a file. Rows are told apart by key
 * alone, since a category may stand in several of them.
 */
import type { ExercisePhase, SurfaceKey, TextPair } from '../training/exercise';

/** Both in teaching order. */
export const sportPhases: readonly ExercisePhase[] = [
  'warmup',
  'technique',
  'tactics',
  'conditioning',
  'game',
  'cooldown',
];
/**
 * Shares 'warmup' and 'game' with the sport list but at other positions: 'warmup' comes first
 * there and second here. A phase's place therefore has to be looked up in the discipline's own
 * list.
 */
export const classroomPhases: readonly ExercisePhase[] = [
  'intro',
  'warmup',
  'practice',
  'application',
  'game',
  'reflection',
];

/**
 * One row of the table. Categories may overlap between rows: 'Futsal' belongs to both pilka-nozna
 * and futsal, and 'Programowanie' to both robotyka and programowanie, so a search by category has
 * to reckon with more than one match.
 */
export interface PlannerDiscipline {
  /** Also the name of its data module. */
  key: string;
  /**
   * Not distinct between languages in every row: Badminton, Futsal and Ultimate frisbee read the
   * same in both.
   */
  name: TextPair;
  /** The categories of the groups that it serves; the first names its illustration. */
  categories: string[];
  /**
   * The surface of the discipline as a whole. A single drill may still be drawn on another one,
   * because exerciseAuthoring takes its surface as an argument of its own and a drill can replace
   * even that.
   */
  field: SurfaceKey;
  /**
   * Refers to one of the two lists above, not to a copy, so an edit to a list reaches every
   * discipline that uses it. The choice does not follow from the surface: maluchy and seniorzy
   * both have 'room', yet the first takes the classroom phases and the second the sport phases.
   */
  phases: readonly ExercisePhase[];
  /**
   * A plain string, so the compiler does not notice a misspelt name. Several disciplines may share
   * one, as 'Activity' shows.
   */
  icon: string;
}

/**
 * Takes its values by position to keep each discipline on one line. The key, the field and the
 * icon are all strings, but only the field is held to a fixed set of values, so swapping the key
 * and the icon would still compile.
 */
function plannerDiscipline(
  key: string,
  [pl, en]: [string, string],
  categories: string[],
  field: SurfaceKey,
  phases: readonly ExercisePhase[],
  icon: string,
): PlannerDiscipline {
  // The freeze covers the row's own properties only. The name object and the categories array
  // inside it stay ordinary objects that all importers share, so callers should copy them before
  // changing anything.
  return Object.freeze({ key, name: { pl, en }, categories, field, phases, icon });
}

/** In the order of the choosers. */
// biome-ignore format: a table, one discipline to a line
export const plannerDisciplines: readonly PlannerDiscipline[] = [
  plannerDiscipline('pilka-nozna', ['Piłka nożna', 'Football'], ['Piłka nożna', 'Futsal'], 'football', sportPhases, 'Volleyball'),
  plannerDiscipline('koszykowka', ['Koszykówka', 'Basketball'], ['Koszykówka'], 'basketball', sportPhases, 'Activity'),
  plannerDiscipline('siatkowka', ['Siatkówka', 'Volleyball'], ['Siatkówka'], 'volleyball', sportPhases, 'Volleyball'),
  plannerDiscipline('pilka-reczna', ['Piłka ręczna', 'Handball'], ['Piłka ręczna'], 'handball', sportPhases, 'Activity'),
  plannerDiscipline('tenis', ['Tenis, badminton, tenis stołowy', 'Tennis, badminton, table tennis'], ['Tenis', 'Badminton', 'Tenis stołowy', 'Squash'], 'tennis', sportPhases, 'Activity'),
  plannerDiscipline('badminton', ['Badminton', 'Badminton'], ['Badminton'], 'badminton', sportPhases, 'Activity'),
  plannerDiscipline('tenis-stolowy', ['Tenis stołowy', 'Table tennis'], ['Tenis stołowy', 'Ping-pong'], 'table-tennis', sportPhases, 'Activity'),
  plannerDiscipline('unihokej', ['Unihokej', 'Floorball'], ['Unihokej', 'Floorball'], 'rink', sportPhases, 'Activity'),
  plannerDiscipline('rugby-tag', ['Rugby bezkontaktowe', 'Tag rugby'], ['Rugby', 'Rugby tag'], 'field', sportPhases, 'Activity'),
  plannerDiscipline('ultimate', ['Ultimate frisbee', 'Ultimate frisbee'], ['Frisbee', 'Ultimate'], 'field', sportPhases, 'Activity'),
  plannerDiscipline('orientacja', ['Orientacja sportowa', 'Orienteering'], ['Biegi na orientację', 'Orientacja sportowa'], 'field', sportPhases, 'MapPin'),
  plannerDiscipline('plywanie', ['Pływanie', 'Swimming'], ['Pływanie'], 'pool', sportPhases, 'Waves'),
  plannerDiscipline('lekkoatletyka', ['Lekkoatletyka i bieganie', 'Athletics and running'], ['Lekkoatletyka'], 'track', sportPhases, 'Footprints'),
  plannerDiscipline('gimnastyka-akrobatyka', ['Gimnastyka i akrobatyka', 'Gymnastics and acrobatics'], ['Gimnastyka', 'Akrobatyka'], 'gym', sportPhases, 'PersonStanding'),
  plannerDiscipline('sztuki-walki', ['Sztuki walki', 'Martial arts'], ['Sztuki walki', 'Karate', 'Judo', 'Taekwondo', 'Boks'], 'tatami', sportPhases, 'Swords'),
  plannerDiscipline('taniec', ['Taniec', 'Dance'], ['Taniec', 'Balet', 'Taniec nowoczesny', 'Hip-hop', 'Taniec towarzyski'], 'studio', sportPhases, 'Music'),
  plannerDiscipline('joga-pilates', ['Joga i pilates', 'Yoga and pilates'], ['Joga', 'Pilates'], 'studio', sportPhases, 'Flower2'),
  plannerDiscipline('ogolnorozwojowe', ['Zajęcia ogólnorozwojowe dla dzieci', 'General motor skills for children'], ['Ruch i sprawność', 'Zajęcia ogólnorozwojowe'], 'stations', sportPhases, 'Activity'),
  plannerDiscipline('gimnastyka-korekcyjna', ['Gimnastyka korekcyjna', 'Corrective exercise'], ['Gimnastyka korekcyjna'], 'gym', sportPhases, 'PersonStanding'),
  plannerDiscipline('wspinaczka', ['Wspinaczka', 'Climbing'], ['Wspinaczka'], 'wall', sportPhases, 'Mountain'),
  plannerDiscipline('lyzwiarstwo-rolki', ['Łyżwiarstwo i rolki', 'Skating and inline skating'], ['Łyżwiarstwo', 'Rolki', 'Hokej'], 'rink', sportPhases, 'Activity'),
  plannerDiscipline('szachy', ['Szachy', 'Chess'], ['Szachy'], 'chess', classroomPhases, 'Puzzle'),
  plannerDiscipline('robotyka', ['Robotyka i programowanie', 'Robotics and coding'], ['Robotyka', 'Programowanie', 'Technologia'], 'grid', classroomPhases, 'Bot'),
  plannerDiscipline('muzyka', ['Muzyka, rytmika i śpiew', 'Music, rhythm and singing'], ['Muzyka', 'Rytmika', 'Śpiew', 'Gitara', 'Pianino'], 'room', classroomPhases, 'Music'),
  plannerDiscipline('plastyka', ['Plastyka i ceramika', 'Art and ceramics'], ['Sztuka', 'Plastyka', 'Ceramika', 'Rysunek'], 'room', classroomPhases, 'Palette'),
  plannerDiscipline('jezyki-obce', ['Języki obce', 'Foreign languages'], ['Języki', 'Język angielski', 'Język niemiecki', 'Język hiszpański'], 'room', classroomPhases, 'Languages'),
  plannerDiscipline('matematyka', ['Matematyka i korepetycje', 'Maths and tutoring'], ['Edukacja', 'Matematyka', 'Korepetycje'], 'room', classroomPhases, 'Calculator'),
  plannerDiscipline('teatr', ['Teatr i wystąpienia', 'Theatre and public speaking'], ['Kultura i scena', 'Teatr', 'Wystąpienia publiczne'], 'stage', classroomPhases, 'Drama'),
  plannerDiscipline('polkolonie', ['Półkolonie i gry animacyjne', 'Day camps and group games'], ['Obozy', 'Półkolonie', 'Wydarzenia'], 'field', classroomPhases, 'Tent'),
  plannerDiscipline('maluchy', ['Maluchy: sensoryka i ruch', 'Toddlers: sensory play and movement'], ['Zajęcia rodzinne', 'Maluchy', 'Sensoryka'], 'room', classroomPhases, 'Baby'),
  plannerDiscipline('seniorzy', ['Ruch dla seniorów', 'Movement for seniors'], ['Zajęcia dla seniorów'], 'room', sportPhases, 'HeartPulse'),
  plannerDiscipline('futsal', ['Futsal', 'Futsal'], ['Futsal', 'Piłka halowa'], 'futsal', sportPhases, 'Volleyball'),
  plannerDiscipline('kolarstwo', ['Rower i bezpieczne manewry', 'Cycling skills'], ['Kolarstwo', 'Rower'], 'stations', sportPhases, 'Bike'),
  plannerDiscipline('programowanie', ['Programowanie i myślenie logiczne', 'Coding and logical thinking'], ['Programowanie', 'Kodowanie'], 'grid', classroomPhases, 'Code2'),
  plannerDiscipline('nauki-przyrodnicze', ['Przyroda i doświadczenia', 'Nature and experiments'], ['Przyroda', 'Nauka', 'Eksperymenty'], 'room', classroomPhases, 'FlaskConical'),
  plannerDiscipline('gry-planszowe', ['Gry planszowe i współpraca', 'Board games and teamwork'], ['Gry planszowe', 'Logika'], 'room', classroomPhases, 'Dices'),
  plannerDiscipline('fotografia', ['Fotografia i opowiadanie obrazem', 'Photography and visual storytelling'], ['Fotografia', 'Film'], 'room', classroomPhases, 'Camera'),
];

/*
 * Expands a compact table of drills into full exercise records for one discipline. The discipline
 * key picks the surface, each row picks one of the ready drawings by name, and the table's shared
 * texts become module defaults for the authoring function, which merges them with the row. Ages,
 * minutes, group sizes, levels and tags are fixed here, so a change to them reaches the
 * progression drills of every discipline at once. The two lookup objects also supply the types, so
 * a misspelt discipline or template fails to compile.
 */
import type { Exercise, ExercisePhase, SurfaceKey } from '../../training/exercise';
import { type Drawing, exerciseAuthoring, type Text } from './authoring';
import { conesAt, numbersAt, playerAt, playersAt, pointArrow } from './elements';

/**
 * Checked with satisfies and not given a Record type, so that the keys stay literal:
 * progressionDrills accepts exactly these names. A new discipline must be added here before its
 * table can compile.
 */
const progressionSurfaces = {
  'pilka-nozna': 'football-half',
  koszykowka: 'basketball',
  siatkowka: 'volleyball',
  lekkoatletyka: 'track',
} satisfies Record<string, SurfaceKey>;

/**
 * Positions are in percent, so one drawing serves surfaces of different shapes. Every drill that
 * names a template is handed the same arrays, so moving a figure changes the picture of all those
 * drills, in several disciplines; check their setup texts too. Arrows start and end a little short
 * of the players, as in the lane, where the players stand at 25 and 75 and the pass runs from 30
 * to 70.
 */
const progressionDiagrams = {
  lane: [
    conesAt([20, 35], [80, 35], [20, 65], [80, 65]),
    playerAt(25, 50),
    playerAt(75, 50, 'B'),
    pointArrow('pass', [30, 50], [70, 50]),
  ],
  triangle: [
    playersAt('A', [25, 30], [70, 30], [48, 72]),
    pointArrow('pass', [30, 30], [65, 30]),
    pointArrow('run', [65, 35], [50, 65]),
  ],
  square: [
    conesAt([20, 20], [80, 20], [20, 80], [80, 80]),
    playersAt('A', [30, 30], [70, 30]),
    playersAt('B', [30, 70], [70, 70]),
    pointArrow('pass', [35, 30], [65, 30]),
  ],
  stations: [
    numbersAt([25, 30], [70, 30], [70, 70], [25, 70]),
    playerAt(25, 42),
    pointArrow('run', [30, 40], [60, 40]),
  ],
  track: [conesAt([30, 84], [70, 84]), playerAt(35, 92), pointArrow('run', [40, 92], [67, 92])],
  volley: [
    conesAt([20, 30], [20, 70]),
    playersAt('A', [28, 40], [38, 60]),
    playerAt(68, 50, 'B'),
    pointArrow('pass', [40, 55], [65, 50]),
  ],
} satisfies Record<string, Drawing>;

/**
 * One row of a table. Phase and slug go into the record's id, the template is exchanged for its
 * drawing, and the rest is passed on as texts.
 */
interface ProgressionDrill {
  phase: ExercisePhase;
  /**
   * The prefix is checked by the compiler, but uniqueness is not: the id is made of discipline,
   * phase and slug, as in pilka-nozna.game.r53-a, so two rows with the same phase and slug would
   * share one.
   */
  slug: `r53-${string}`;
  /**
   * Follows the keys of the drawings, so renaming a drawing turns up the rows that still use the
   * old name as type errors.
   */
  template: keyof typeof progressionDiagrams;
  title: Text;
  summary: Text;
  /**
   * A module's setup would win over the drill's; the shared values below leave it out, so this one
   * stands.
   */
  setup: Text;
  /**
   * Exactly two steps, each of them a language pair. The outer brackets count steps and the inner
   * ones languages, which is easy to mix up when editing a table.
   */
  steps: [Text, Text];
  /**
   * A single text here, though the authoring function takes a list; progressionDrills wraps it.
   */
  coaching: Text;
}

/** The four texts stand in every drill of the table. */
interface ProgressionTable {
  /**
   * Each shared text ends up as a list of one entry in every record. Rows have no fields to
   * replace these four, so a rule that holds for one drill alone belongs in its setup, steps or
   * coaching.
   */
  equipment: Text;
  safety: Text;
  easier: Text;
  harder: Text;
  drills: ProgressionDrill[];
}

/**
 * The short, light, cooperative drills with which four disciplines end their lists. Each has its table in
 * progressions/<key>.ts, so that it is fetched with that discipline alone.
 */
export function progressionDrills(discipline: keyof typeof progressionSurfaces, table: ProgressionTable): Exercise[] {
  // The values common to the whole table are given once. The tags are one string, split at the
  // spaces into three. No setup is set, because it would displace the one that each row brings.
  const drill = exerciseAuthoring(discipline, progressionSurfaces[discipline], {
    numbers: { age: [8, 18], minutes: [5, 9], players: [4, 16], levels: 'bi', intensity: 2 },
    tags: 'progresja wspolpraca r53',
    equipment: [table.equipment],
    safety: [table.safety],
    easier: [table.easier],
    harder: [table.harder],
  });
  // Taking the template and coaching out of the row leaves title, summary, setup and steps in
  // texts, under the names the authoring function expects. The coaching text goes back in as a
  // list and the template as its drawing. The records keep the order of the table.
  return table.drills.map(({ phase, slug, template, coaching, ...texts }) =>
    drill(phase, slug, { ...texts, coaching: [coaching], diagram: progressionDiagrams[template] }),
  );
}

import type {
  DiagramElement,
  Exercise,
  ExerciseDiagram,
  ExerciseLevel,
  ExercisePhase,
  Range,
  SurfaceKey,
  TextPair,
} from '../../training/exercise';

export type Text = readonly [pl: string, en: string];

/** Elements, and groups of them such as a formation, in the order of drawing. */
export type Drawing = readonly (DiagramElement | Drawing)[];

type Span = readonly [min: number, max: number];

interface Numbers {
  /** Up to 99 means no upper limit. */
  age: Span;
  minutes: Span;
  players: Span;
  /** The first letters of beginner, intermediate and advanced. */
  levels: 'b' | 'i' | 'a' | 'bi' | 'ia' | 'bia';
  intensity: 1 | 2 | 3 | 4 | 5;
}

/** What a drill may say for itself, or its module for all of its drills. */
interface Shareable {
  setup?: Text;
  easier?: readonly Text[];
  harder?: readonly Text[];
  mistakes?: readonly Text[];
  safety?: readonly Text[];
  equipment?: readonly Text[];
  /** Separated by spaces. */
  tags?: string;
  familySafe?: boolean;
}

interface ModuleDefaults extends Shareable {
  numbers?: Numbers;
  /** Every diagram of the module passes through it. */
  fit?: (diagram: ExerciseDiagram) => ExerciseDiagram;
}

interface Drill extends Shareable {
  numbers?: Partial<Numbers>;
  title: Text;
  summary: Text;
  steps: readonly Text[];
  coaching: readonly Text[];
  /** In place of the module's surface. */
  surface?: SurfaceKey;
  /** Null for a drill that needs no picture; left out, the bare surface is drawn. */
  diagram?: Drawing | null;
  /** Each starts again from `diagram`. One that shows a player, an arrow or a number replaces all of that kind. */
  frames?: readonly { caption: Text; elements: Drawing }[];
}

type DrillBuilder<Written> = (phase: ExercisePhase, slug: string, drill: Written) => Exercise;

const levelLetters = { b: 'beginner', i: 'intermediate', a: 'advanced' } satisfies Record<string, ExerciseLevel>;

/**
 * The drill builder of one discipline. The module's setup, safety and equipment win over a drill's; in everything else
 * the drill wins. Where the module has no numbers, every drill gives all of them.
 */
export function exerciseAuthoring(
  discipline: string,
  surface: SurfaceKey,
  defaults: ModuleDefaults & { numbers: Numbers },
): DrillBuilder<Drill>;
export function exerciseAuthoring(
  discipline: string,
  surface: SurfaceKey,
  defaults?: ModuleDefaults,
): DrillBuilder<Drill & { numbers: Numbers }>;
export function exerciseAuthoring(
  discipline: string,
  surface: SurfaceKey,
  defaults: ModuleDefaults = {},
): DrillBuilder<Drill> {
  return (phase, slug, drill) => {
    const numbers = { ...defaults.numbers, ...drill.numbers } as Numbers;
    const setup = defaults.setup ?? drill.setup;
    const diagram = diagramOf(drill, surface);
    return {
      id: `${discipline}.${phase}.${slug}`,
      discipline,
      phase,
      title: textPair(drill.title),
      summary: textPair(drill.summary),
      ...(setup && { setup: textPair(setup) }),
      steps: textPairList(drill.steps),
      coaching_points: textPairList(drill.coaching),
      variations_easier: textPairList(drill.easier ?? defaults.easier),
      variations_harder: textPairList(drill.harder ?? defaults.harder),
      common_mistakes: textPairList(drill.mistakes ?? defaults.mistakes),
      safety: textPairList(defaults.safety ?? drill.safety),
      equipment: textPairList(defaults.equipment ?? drill.equipment),
      age: rangeOf(numbers.age),
      levels: [...numbers.levels].map((letter) => levelLetters[letter as keyof typeof levelLetters]),
      minutes: rangeOf(numbers.minutes),
      players: rangeOf(numbers.players),
      intensity: numbers.intensity,
      tags: (drill.tags ?? defaults.tags)?.match(/\S+/g) ?? [],
      family_safe: drill.familySafe ?? defaults.familySafe ?? false,
      diagram: diagram && defaults.fit ? defaults.fit(diagram) : diagram,
    };
  };
}

function diagramOf({ diagram = [], frames, surface }: Drill, moduleSurface: SurfaceKey): ExerciseDiagram | null {
  if (diagram === null) return null;
  return {
    field: surface ?? moduleSurface,
    elements: flatten(diagram),
    ...(frames && {
      frames: frames.map(({ caption, elements }) => ({ caption: textPair(caption), elements: flatten(elements) })),
    }),
  };
}

function flatten(drawing: Drawing): DiagramElement[] {
  return drawing.flatMap((part) => ('t' in part ? part : flatten(part)));
}

function textPair([pl, en]: Text): TextPair {
  return { pl, en };
}

function textPairList(texts: readonly Text[] = []): TextPair[] {
  return texts.map(textPair);
}

function rangeOf([min, max]: Span): Range {
  return { min, max };
}

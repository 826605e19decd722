// The rules for every built-in drill. One discipline alone: npx vitest run src/exercise-library/library -t <key>
import { describe, expect, test } from 'vitest';
import { renderDiagramSvg } from '../training/diagram/render';
import { type DiagramElement, diagramLimits, type Exercise, type Range, type TextPair } from '../training/exercise';
import { exerciseLibraryLoaders } from './loaders';

/**
 * Returns one sentence for each breach and an empty list when the drill passes. The second
 * argument holds all drills of the same discipline, the drill itself included, for rules that
 * compare drills.
 */
type Rule = (drill: Exercise, discipline: Exercise[]) => string[];

/**
 * The finding is put together before the call, even when the rule holds, so its text must not
 * throw for a valid drill.
 */
const unless = (holds: boolean, finding: string) => (holds ? [] : [finding]);
const isWhole = (value: number, min: number, max: number) => Number.isInteger(value) && value >= min && value <= max;
/**
 * A single character passes because the group is optional. The empty string fails, as do outer
 * spaces and line breaks, which the dot does not match.
 */
const isLine = (text: string) => /^\S(?:.*\S)?$/.test(text);

function textFindings(name: string, pair: TextPair, length = Number.POSITIVE_INFINITY): string[] {
  return [pair.pl, pair.en].flatMap((text) => [
    ...unless(isLine(text), `${name} is empty, untrimmed or not on one line: "${text}"`),
    ...unless(text.length <= length, `${name} has ${text.length} characters, ${length} at most: "${text}"`),
  ]);
}

/**
 * Without bounds any number of entries passes, and without a length each text may be as long as it
 * likes; easier, harder and mistakes are checked that way.
 */
function listFindings(name: string, list: TextPair[], least = 0, most = Number.POSITIVE_INFINITY, length?: number) {
  return [
    ...unless(isWhole(list.length, least, most), `${list.length} of ${name}, not ${least} to ${most}`),
    ...list.flatMap((pair, index) => textFindings(`${name} ${index + 1}`, pair, length)),
  ];
}

/** The limits are the editor's, so that an own version of a drill loses nothing. */
const texts: Rule = (drill) => [
  ...textFindings('title', drill.title, 80),
  ...textFindings('summary', drill.summary, 240),
  ...(drill.setup ? textFindings('setup', drill.setup, 400) : []),
  ...listFindings('steps', drill.steps, 1, 8, 300),
  ...listFindings('coaching', drill.coaching_points, 1, 6, 200),
  ...listFindings('equipment', drill.equipment, 0, 8, 60),
  ...listFindings('safety', drill.safety, 0, 4, 200),
  ...listFindings('easier', drill.variations_easier),
  ...listFindings('harder', drill.variations_harder),
  ...listFindings('mistakes', drill.common_mistakes),
];

/**
 * The drill is in the list it is compared with, so a distinct id is found exactly once. Two drills
 * with one id are both reported. The slug is what remains after the prefix: "tenis.warmup." has 13
 * characters, so "tenis.warmup.ball-tag" leaves "ball-tag".
 */
const names: Rule = (drill, discipline) => [
  ...unless(discipline.filter(({ id }) => id === drill.id).length === 1, 'the id is not distinct'),
  ...[drill.id.slice(`${drill.discipline}.${drill.phase}.`.length), ...drill.tags].flatMap((name) =>
    unless(/^[a-z0-9]+(?:-[a-z0-9]+)*$/.test(name), `"${name}" is not lower-case ASCII words joined by hyphens`),
  ),
];

const ranges: Rule = (drill) =>
  (['age', 'minutes', 'players'] as const).flatMap((name) => {
    const { min, max }: Range = drill[name];
    // Each bound limits the other, so 10 to 8 fails while 8 to 8 passes.
    return unless(isWhole(min, 1, max) && isWhole(max, min, name === 'age' ? 99 : 999), `${name} is ${min} to ${max}`);
  });

const equipment: Rule = (drill, discipline) =>
  drill.equipment.flatMap(({ pl, en }) => {
    // One language is enough to trigger this: "none" in English demands the "brak – " opening in
    // Polish as well.
    const saysNothing = /^(?:brak|nic|bez sprzętu)\b/i.test(pl) || /^(?:none|nothing|no equipment)\b/i.test(en);
    // Finds the same English item with a different Polish name, ignoring case, within this
    // discipline only. Both drills of such a pair report it.
    const twin = discipline
      .flatMap((other) => other.equipment)
      .find((item) => item.en.toLowerCase() === en.toLowerCase() && item.pl.toLowerCase() !== pl.toLowerCase());
    // The second message is built even when there is no twin, hence the optional access in it.
    return [
      ...unless(!saysNothing || pl.startsWith('brak – '), `"${pl}" must begin "brak – "`),
      ...unless(!twin, `"${en}" is "${pl}" here and "${twin?.pl}" elsewhere`),
    ];
  });

/** A plan shows only the safety lines of its own drills. */
const supervision: Rule = ({ discipline, safety }) =>
  unless(
    discipline !== 'plywanie' || safety.some(({ pl, en }) => /nadz[oó]r/i.test(pl) && /supervis/i.test(en)),
    'no safety line names the supervision of the group (nadzór, supervision)',
  );

function coordinatesOf(element: DiagramElement): number[] {
  // A chess position has no coordinates, and an empty list passes the check that every value lies
  // from 0 to 100.
  if (element.t === 'fen') return [];
  if (element.t === 'arrow') return element.points.flat();
  return [element.x, element.y, ...(element.t === 'zone' ? [element.w ?? 0, element.h ?? 0, element.r ?? 0] : [])];
}

function isWithinLimits(element: DiagramElement): boolean {
  switch (element.t) {
    case 'player':
      return (element.label ?? '').length <= diagramLimits.labelLength;
    case 'arrow':
      // Points are compared as text, since two arrays with equal numbers are still different
      // members of a Set. An arrow from 10,20 to 10,20 gives one entry and fails, having no
      // direction.
      return element.points.length <= diagramLimits.arrowPoints && new Set(element.points.map(String)).size >= 2;
    case 'number':
      return isWhole(element.n, 1, diagramLimits.number);
    case 'text':
      return [element.text, element.en ?? element.text].every(
        (text) => isLine(text) && text.length <= diagramLimits.textLength,
      );
    case 'fen':
      // Digits become that many dots, so "4k3" turns into "....k...", eight squares. The added
      // slash lets all eight ranks match one pattern. Only the piece placement is accepted; a
      // space and further FEN fields fail.
      return /^(?:[pnbrqk.]{8}\/){8}$/i.test(`${element.value.replace(/[1-8]/g, (run) => '.'.repeat(Number(run)))}/`);
    default:
      return true;
  }
}

const picture: Rule = ({ diagram }) => {
  if (!diagram) return [];
  const frames = diagram.frames ?? [];
  return [
    ...unless(frames.length <= diagramLimits.frames, `${frames.length} frames`),
    ...frames.flatMap(({ caption }) => (caption ? textFindings('a caption', caption) : [])),
    ...[diagram, ...frames]
      .flatMap(({ elements }) => elements)
      .flatMap((element) => [
        ...unless(
          coordinatesOf(element).every((value) => value >= 0 && value <= 100),
          `off the surface: ${JSON.stringify(element)}`,
        ),
        ...unless(isWithinLimits(element), `beyond the limits of its kind: ${JSON.stringify(element)}`),
      ]),
  ];
};

/**
 * Index 0 is the diagram itself and index 1 its first frame. A missing number would show up in the
 * SVG text as NaN or undefined.
 */
const drawing: Rule = ({ diagram }) =>
  [diagram, ...(diagram?.frames ?? [])].flatMap((shown, frame) =>
    unless(!shown || !/NaN|undefined/.test(renderDiagramSvg(diagram, { frame })), `frame ${frame} does not draw`),
  );

/**
 * A rule runs only if it is listed here.
 */
const rules = [texts, names, ranges, equipment, supervision, picture, drawing];

describe('the built-in drills', () => {
  test.each(Object.entries(exerciseLibraryLoaders))('%s keeps the rules', async (key, load) => {
    // An empty module fails below too, because an empty set does not equal a set with the key.
    const drills = await load();
    // With this, ids that are distinct in a discipline are distinct in the library.
    expect(new Set(drills.map((drill) => drill.discipline))).toEqual(new Set([key]));
    // Gathers every breach before comparing, so one run lists them all with their drill ids.
    const findings = drills.flatMap((drill) =>
      rules.flatMap((rule) => rule(drill, drills)).map((finding) => `${drill.id}: ${finding}`),
    );
    expect(findings).toEqual([]);
  });
});

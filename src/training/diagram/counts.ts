/*
 * Sums up which things a list of diagram elements contains and how often. Elements are first
 * narrowed by kind, then tallied by team, kind of equipment or style.
 */
import { type ArrowStyle, arrowStyles, type DiagramElement, type EquipmentKind, type Team } from '../exercise';
import { isEquipment } from './equipment';
import { teamOf } from './tokens';

/** The maps keep the order of first appearance. */
export interface ElementCounts {
  players: Map<Team, number>;
  equipment: Map<EquipmentKind, number>;
  arrows: Map<ArrowStyle, number>;
  zones: number;
  numbers: number;
  /** Of the last chess position among the elements. */
  position: string | undefined;
}

/**
 * A Map keeps insertion order and leaves a key in place when its count is updated, which yields
 * the order of first appearance.
 */
function tally<Key>(keys: Key[]): Map<Key, number> {
  const counts = new Map<Key, number>();
  for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1);
  return counts;
}

/**
 * The type guard lets callers read the fields of the chosen kind without a cast.
 */
export function ofKind<Kind extends DiagramElement['t']>(elements: DiagramElement[], kind: Kind) {
  return elements.filter((element): element is Extract<DiagramElement, { t: Kind }> => element.t === kind);
}

export function countDiagramElements(elements: DiagramElement[]): ElementCounts {
  // Styles outside the known list are left out of the count, although such arrows are still drawn.
  const styles = ofKind(elements, 'arrow').map(({ style }) => style);
  return {
    players: tally(ofKind(elements, 'player').map(teamOf)),
    equipment: tally(elements.filter(isEquipment).map(({ t }) => t)),
    arrows: tally(styles.filter((style) => arrowStyles.includes(style))),
    zones: ofKind(elements, 'zone').length,
    numbers: ofKind(elements, 'number').length,
    position: ofKind(elements, 'fen').at(-1)?.value,
  };
}

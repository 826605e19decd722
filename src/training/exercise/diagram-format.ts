// The stored form of a drill's drawing. Positions are in percent of the surface, from its top left corner.
// The server keeps diagrams unchecked, so whoever draws one must bear with values that these types rule out.
import type { TextPair } from './exercise';
import type { ColorName } from './palette';
import type { SurfaceKey } from './surfaces';
import type { ArrowStyle, EquipmentKind, Team } from './vocabulary';

export const diagramLimits = { frames: 4, arrowPoints: 8, labelLength: 3, textLength: 24, number: 20 } as const;

export type Point = readonly [x: number, y: number];

interface Placed {
  x: number;
  y: number;
}

export interface PlayerElement extends Placed {
  t: 'player';
  team?: Team;
  label?: string;
}

export interface EquipmentElement extends Placed {
  t: EquipmentKind;
  color?: ColorName;
  /** Degrees, clockwise. */
  rot?: number;
}

export interface ArrowElement {
  t: 'arrow';
  style: ArrowStyle;
  points: Point[];
}

/** A circle has its centre at (x, y) and `r` in percent of the width; a rectangle its top left corner, `w` and `h`. */
export interface ZoneElement extends Placed {
  t: 'zone';
  shape: 'rect' | 'circle';
  w?: number;
  h?: number;
  r?: number;
  color?: ColorName;
}

export interface NumberElement extends Placed {
  t: 'number';
  n: number;
}

export interface TextElement extends Placed {
  t: 'text';
  text: string;
  en?: string;
}

export interface FenElement {
  t: 'fen';
  value: string;
}

export type DiagramElement =
  PlayerElement | EquipmentElement | ArrowElement | ZoneElement | NumberElement | TextElement | FenElement;

export interface DiagramFrame {
  caption?: TextPair;
  elements: DiagramElement[];
}

export interface ExerciseDiagram {
  field: SurfaceKey;
  /** The whole picture of the setup, and the ground of every step. */
  elements: DiagramElement[];
  frames?: DiagramFrame[];
}

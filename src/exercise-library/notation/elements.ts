import type {
  ArrowElement,
  ArrowStyle,
  ColorName,
  EquipmentElement,
  EquipmentKind,
  NumberElement,
  PlayerElement,
  Point,
  Team,
  TextElement,
  ZoneElement,
} from '../../training/exercise';

export type { ArrowStyle, ColorName, EquipmentKind, Point, Team };

export function playerAt(x: number, y: number, team: Team = 'A', label?: string): PlayerElement {
  return { t: 'player', x, y, team, ...(label !== undefined && { label }) };
}

export function playersAt(team: Team, ...points: Point[]): PlayerElement[] {
  return points.map(([x, y]) => playerAt(x, y, team));
}

/** Players labelled 1, 2, 3 and so on. */
export function numberedPlayersAt(team: Team, ...points: Point[]): PlayerElement[] {
  return points.map(([x, y], index) => playerAt(x, y, team, String(index + 1)));
}

type ItemLook = Pick<EquipmentElement, 'color' | 'rot'>;

export function itemAt(kind: EquipmentKind, x: number, y: number, look?: ItemLook): EquipmentElement {
  return { t: kind, x, y, ...look };
}

export function itemsAt(kind: EquipmentKind, ...points: Point[]): EquipmentElement[] {
  return points.map(([x, y]) => itemAt(kind, x, y));
}

export function coneAt(x: number, y: number, color: ColorName = 'orange'): EquipmentElement {
  return itemAt('cone', x, y, { color });
}

export function conesAt(...points: Point[]): EquipmentElement[] {
  return points.map(([x, y]) => coneAt(x, y));
}

/** One smooth line through the points, with its head at the last. */
export function pointArrow(style: ArrowStyle, ...points: Point[]): ArrowElement {
  return { t: 'arrow', style, points };
}

/** From its top left corner. */
export function rectZone(x: number, y: number, w: number, h: number, color?: ColorName): ZoneElement {
  return { t: 'zone', shape: 'rect', x, y, w, h, ...(color && { color }) };
}

/** Around its centre; the radius is in percent of the surface's width. */
export function circleZone(x: number, y: number, r: number, color?: ColorName): ZoneElement {
  return { t: 'zone', shape: 'circle', x, y, r, ...(color && { color }) };
}

export function numberAt(x: number, y: number, n: number): NumberElement {
  return { t: 'number', x, y, n };
}

/** Order marks 1, 2, 3 and so on. */
export function numbersAt(...points: Point[]): NumberElement[] {
  return points.map(([x, y], index) => numberAt(x, y, index + 1));
}

/** Only a notation that reads the same in both languages goes without its English. */
export function textAt(x: number, y: number, text: string, en?: string): TextElement {
  return { t: 'text', x, y, text, ...(en && { en }) };
}

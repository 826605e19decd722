import type { ArrowElement, ArrowStyle, FenElement, Point } from '../../training/exercise';
import { pointArrow } from './elements';

type UpTo8 = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;

/** On the grid mat, A1 is the top left cell. */
export type Cell = `${'A' | 'B' | 'C' | 'D' | 'E' | 'F' | 'G' | 'H' | 'I' | 'J'}${UpTo8 | 9 | 10}`;

/** On the chessboard, a1 is the bottom left square. */
export type Square = `${'a' | 'b' | 'c' | 'd' | 'e' | 'f' | 'g' | 'h'}${UpTo8}`;

export function gridCell(cell: Cell): Point {
  return [5 + 10 * 'ABCDEFGHIJ'.indexOf(cell.charAt(0)), 5 + 10 * (Number(cell.slice(1)) - 1)];
}

export function cellArrow(style: ArrowStyle, ...cells: Cell[]): ArrowElement {
  return pointArrow(style, ...cells.map(gridCell));
}

export function chessSquare(square: Square): Point {
  return [6.25 + 12.5 * 'abcdefgh'.indexOf(square.charAt(0)), 6.25 + 12.5 * (8 - Number(square.slice(1)))];
}

export function squareArrow(style: ArrowStyle, ...squares: Square[]): ArrowElement {
  return pointArrow(style, ...squares.map(chessSquare));
}

/** A position, given as the first field of its FEN. */
export function fenElement(placement: string): FenElement {
  return { t: 'fen', value: placement };
}

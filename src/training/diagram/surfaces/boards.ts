/*
 * Draws the three square boards: a mat of staggered joints, a lettered grid mat and a chessboard
 * with its pieces. Each drawing joins SVG fragments in paint order, so fills come first and seams,
 * borders and pieces lie over them. Positions go through the geometry, while stroke widths, font
 * sizes and label offsets are pixels. Only the chessboard reads the position, which it parses into
 * pieces.
 */
import type { Palette } from '../../exercise';
import { type PieceLetter, parseFenBoard } from '../fen';
import type { SurfaceGeometry } from '../geometry';
import { centredText, each, ink, outlined, pathEl, repeat, roundJoins, stroke, white } from '../shapes';
import { lineM, rectM, type SurfaceDrawing, segmentPath, surfaceRect } from './primitives';

export const drawTatami: SurfaceDrawing = (g, p) => {
  // Mats of 2 × 1 m in a staggered bond.
  const jointsOf = (row: number) =>
    each(row % 2 ? [1, 3, 5, 7, 9] : [2, 4, 6, 8], (x) => segmentPath(g, x, row, x, row + 1));
  // Even rows have joints at 2, 4, 6 and 8, odd rows at 1 to 9 in twos, so an odd row starts and
  // ends with a half mat.
  const seams = repeat(11, (y) => segmentPath(g, 0, y, 10, y)) + repeat(10, jointsOf);
  return [
    surfaceRect(g, { fill: p.matOuter }),
    rectM(g, 1.5, 1.5, 7, 7, { fill: p.matInner }),
    pathEl(seams, stroke(p.seam, 1)),
    lineM(g, 3.5, 4.6, 3.5, 5.4, stroke(white, 4)),
    lineM(g, 6.5, 4.6, 6.5, 5.4, stroke('#2f6fd1', 4)),
    surfaceRect(g, stroke(p.seam, 2)),
  ].join('');
};

/**
 * Takes pixels, not board units. The weight of 600 wins over the 700 in `centredText`, because the
 * attributes are spread last.
 */
function coordinate(p: Palette, x: number, y: number, name: string | number, size: number): string {
  return centredText(x, y, name, size, { fill: p.muted, 'font-weight': 600 });
}

export const drawGridMat: SurfaceDrawing = (g, p) =>
  [
    surfaceRect(g, { fill: p.gridMat }),
    repeat(9, (i) => {
      const at = i + 1;
      const line = at === 5 ? stroke(p.gridBold, 1.5) : stroke(p.gridLine, 1);
      return lineM(g, at, 0, at, 10, line) + lineM(g, 0, at, 10, at, line);
    }),
    surfaceRect(g, stroke(p.gridBold, 2.5)),
    each([...'ABCDEFGHIJ'], (letter, i) => coordinate(p, g.x(i + 0.5), g.y(0) - 8, letter, 10)),
    repeat(10, (i) => coordinate(p, g.x(0) - 12, g.y(i + 0.5) + 4, i + 1, 10)),
  ].join('');

/**
 * Row 0 is at the top, so the rank label is `8 - i`. The bottom left square has file 0 and row 7,
 * an odd sum, and is dark.
 */
export const drawChessboard: SurfaceDrawing = (g, p, _lang, position) =>
  [
    rectM(g, -0.16, -0.16, 8.32, 8.32, { fill: p.boardFrame, rx: 4 }),
    repeat(8, (row) =>
      repeat(8, (file) => rectM(g, file, row, 1, 1, { fill: (file + row) % 2 ? p.boardDark : p.boardLight })),
    ),
    each([...'abcdefgh'], (letter, i) => coordinate(p, g.x(i + 0.5), g.y(8) + 24, letter, 11)),
    repeat(8, (i) => coordinate(p, g.x(0) - 20, g.y(i + 0.5) + 4, 8 - i, 11)),
    drawChessPieces(g, position, g.scale),
  ].join('');

/** The solid symbols serve both colours: the hollow ones would let the square show through. */
const chessGlyphs = { k: '♚', q: '♛', r: '♜', b: '♝', n: '♞', p: '♟' } satisfies Record<PieceLetter, string>;

/** Keeps phones from showing the pawn as an emoji. */
const asText = '\uFE0E';

const pieceLettering = {
  'font-family': "'Segoe UI Symbol','Noto Sans Symbols 2','Noto Sans Symbols','DejaVu Sans','Arial Unicode MS',serif",
  'font-weight': undefined,
  'paint-order': 'stroke',
  ...roundJoins,
};

/**
 * Keyed by the colour that the parsed piece carries.
 */
const piecePaints = {
  white: outlined(white, ink, 1.3, pieceLettering),
  black: outlined(ink, white, 0.6, pieceLettering),
};

/**
 * A position that parses to nothing leaves the board empty.
 */
function drawChessPieces(g: SurfaceGeometry, position: string | undefined, square: number): string {
  return each(parseFenBoard(position) ?? [], ({ letter, color, file, row }) => {
    // Text hangs from its baseline, so it is lowered to centre the glyph: a 40 px square puts it
    // 10.8 px below the middle, at a font size of 32.
    const baseline = g.y(row + 0.5) + 0.27 * square;
    return centredText(g.x(file + 0.5), baseline, chessGlyphs[letter] + asText, 0.8 * square, piecePaints[color]);
  });
}

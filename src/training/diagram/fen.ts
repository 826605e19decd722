export type PieceLetter = 'p' | 'n' | 'b' | 'r' | 'q' | 'k';

interface ChessPiece {
  letter: PieceLetter;
  color: 'white' | 'black';
  /** 0 for a to 7 for h. */
  file: number;
  rank: number;
  /** From the top, 0 to 7. */
  row: number;
}

/** The pieces of a position in FEN notation, or null when its placement is not a whole board. */
export function parseFenBoard(position: unknown): ChessPiece[] | null {
  if (typeof position !== 'string') return null;
  const [placement = ''] = position.trim().split(' ');
  const rows = placement.split('/');
  if (rows.length !== 8) return null;

  const pieces: ChessPiece[] = [];
  for (const [row, signs] of rows.entries()) {
    let file = 0;
    for (const sign of signs) {
      if ('12345678'.includes(sign)) {
        file += Number(sign);
      } else if ('pnbrqkPNBRQK'.includes(sign)) {
        const letter = sign.toLowerCase() as PieceLetter;
        pieces.push({ letter, color: sign === letter ? 'black' : 'white', file: file++, rank: 8 - row, row });
      } else {
        return null;
      }
    }
    if (file !== 8) return null;
  }
  return pieces;
}

import encodeQR from 'qr';

/** A QR code of error correction level M, in one of the versions 1 to 10. */
export interface QrMatrix {
  /** Modules per side, without the quiet zone. */
  size: number;
  version: number;
  /** Row by row; true is a dark module. */
  dark: boolean[][];
}

/** Encodes a text that takes up to 213 bytes in UTF-8; fails with a `RangeError` for a longer one. */
export function encodeQrMatrix(text: string): QrMatrix {
  if (new TextEncoder().encode(text).length > 213) throw new RangeError('QR payload too long');
  // The package would choose the mask without a look at the format information and the edges.
  const candidates = [0, 1, 2, 3, 4, 5, 6, 7].map((mask) => drawSymbol(text, mask));
  const penalties = candidates.map(penalty);
  const dark = candidates[penalties.indexOf(Math.min(...penalties))]!;
  return { size: dark.length, version: (dark.length - 17) / 4, dark };
}

function drawSymbol(text: string, mask: number): boolean[][] {
  const framed = encodeQR(text, 'raw', { ecc: 'medium', encoding: 'byte', mask, border: 1 });
  return framed.slice(1, -1).map((row) => row.slice(1, -1));
}

/** The dark modules as path data, one unit per module, with the origin at the outer corner of the quiet zone. */
export function qrSvgPath(matrix: QrMatrix, quiet = 4): string {
  let path = '';
  matrix.dark.forEach((row, r) => {
    for (let start = row.indexOf(true); start >= 0; ) {
      const next = row.indexOf(false, start);
      const end = next < 0 ? row.length : next;
      path += `M${start + quiet} ${r + quiet}h${end - start}v1h${start - end}z`;
      start = row.indexOf(true, end);
    }
  });
  return path;
}

/** How hard the symbol is to read: long runs, false finder patterns, blocks of one colour, too much of one colour. */
function penalty(dark: boolean[][]): number {
  const rows = dark.map((row) => row.map(Number).join(''));
  const columns = dark.map((_, column) => dark.map((row) => Number(row[column])).join(''));
  let points = 0;
  for (const line of [...rows, ...columns]) {
    for (const run of line.match(/0{5,}|1{5,}/g) ?? []) points += run.length - 2;
    // Looked at from four modules ahead, so that overlapping patterns count too.
    points += 40 * (`0000${line}0000`.match(/(?=00001011101|.{4}10111010000)/g)?.length ?? 0);
  }

  let darkModules = 0;
  dark.forEach((row, r) => {
    row.forEach((module, c) => {
      if (module) darkModules++;
      const below = dark[r + 1];
      if (below && c + 1 < row.length && row[c + 1] === module && below[c] === module && below[c + 1] === module) {
        points += 3;
      }
    });
  });

  const modules = dark.length ** 2;
  const imbalance = Math.ceil(Math.abs(20 * darkModules - 10 * modules) / modules) - 1;
  return points + 10 * Math.max(0, imbalance);
}

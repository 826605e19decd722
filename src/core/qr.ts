/**
 * QR codes as ISO/IEC 18004 defines them, as far as the program needs them: bytes, error correction level M, versions
 * 1 to 10.
 */
export interface QrMatrix {
  /** Modules per side, without the quiet zone. */
  size: number;
  version: number;
  /** Row by row; true is a dark module. */
  dark: boolean[][];
}

interface Version {
  version: number;
  codewords: number;
  blocks: number;
  /** Error correction codewords of each block. */
  correction: number;
  /** Where the alignment patterns have their centres, in both directions. */
  alignment: number[];
}

const versions: Version[] = [
  { version: 1, codewords: 26, blocks: 1, correction: 10, alignment: [] },
  { version: 2, codewords: 44, blocks: 1, correction: 16, alignment: [6, 18] },
  { version: 3, codewords: 70, blocks: 1, correction: 26, alignment: [6, 22] },
  { version: 4, codewords: 100, blocks: 2, correction: 18, alignment: [6, 26] },
  { version: 5, codewords: 134, blocks: 2, correction: 24, alignment: [6, 30] },
  { version: 6, codewords: 172, blocks: 4, correction: 16, alignment: [6, 34] },
  { version: 7, codewords: 196, blocks: 4, correction: 18, alignment: [6, 22, 38] },
  { version: 8, codewords: 242, blocks: 4, correction: 22, alignment: [6, 24, 42] },
  { version: 9, codewords: 292, blocks: 5, correction: 22, alignment: [6, 26, 46] },
  { version: 10, codewords: 346, blocks: 5, correction: 26, alignment: [6, 28, 50] },
];

/** A mask inverts the modules for which it holds, so that the symbol has no patterns that confuse a reader. */
const masks: ((row: number, column: number) => boolean)[] = [
  (r, c) => (r + c) % 2 === 0,
  (r) => r % 2 === 0,
  (_, c) => c % 3 === 0,
  (r, c) => (r + c) % 3 === 0,
  (r, c) => (Math.floor(r / 2) + Math.floor(c / 3)) % 2 === 0,
  (r, c) => ((r * c) % 2) + ((r * c) % 3) === 0,
  (r, c) => (((r * c) % 2) + ((r * c) % 3)) % 2 === 0,
  (r, c) => (((r + c) % 2) + ((r * c) % 3)) % 2 === 0,
];

/** Encodes a text that takes up to 213 bytes in UTF-8; fails with a `RangeError` for a longer one. */
export function encodeQrMatrix(text: string): QrMatrix {
  const bytes = new TextEncoder().encode(text);
  const version = versions.find((candidate) => bytes.length <= byteCapacity(candidate));
  if (!version) throw new RangeError('QR payload too long');

  const codewords = addCorrection(toCodewords(bytes, version), version);
  const candidates = masks.map((_, mask) => drawSymbol(version, codewords, mask));
  const penalties = candidates.map(penalty);
  const best = candidates[penalties.indexOf(Math.min(...penalties))]!;
  return { size: best.length, version: version.version, dark: best };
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

// The data: a header, the bytes and padding, cut into blocks that each get their error correction.

function dataCodewords({ codewords, blocks, correction }: Version): number {
  return codewords - blocks * correction;
}

function countLength({ version }: Version): number {
  return version < 10 ? 8 : 16;
}

function byteCapacity(version: Version): number {
  return Math.floor((8 * dataCodewords(version) - 4 - countLength(version)) / 8);
}

function toCodewords(bytes: Uint8Array, version: Version): number[] {
  const bits = (value: number, length: number) => value.toString(2).padStart(length, '0');
  // The four zeros at the end are the terminator; with the four bits of the mode they always fill whole bytes.
  const stream = `0100${bits(bytes.length, countLength(version))}${Array.from(bytes, (byte) => bits(byte, 8)).join('')}0000`;
  const codewords = (stream.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2));
  for (let padding = 0xec; codewords.length < dataCodewords(version); padding ^= 0xec ^ 0x11) codewords.push(padding);
  return codewords;
}

function addCorrection(data: number[], version: Version): number[] {
  const generator = correctionGenerator(version.correction);
  const shortLength = Math.floor(data.length / version.blocks);
  const shortBlocks = version.blocks - (data.length % version.blocks);
  const blocks: number[][] = [];
  for (let start = 0; blocks.length < version.blocks; ) {
    const end = start + shortLength + (blocks.length < shortBlocks ? 0 : 1);
    blocks.push(data.slice(start, end));
    start = end;
  }
  return [...interleave(blocks), ...interleave(blocks.map((block) => correctionOf(block, generator)))];
}

/** The first codeword of every block, then the second of every block, and so on. */
function interleave(blocks: number[][]): number[] {
  const longest = Math.max(...blocks.map((block) => block.length));
  return Array.from({ length: longest }, (_, at) => blocks.flatMap((block) => block[at] ?? [])).flat();
}

/** Multiplies in the field GF(256) over x⁸ + x⁴ + x³ + x² + 1. */
function multiply(a: number, b: number): number {
  let product = 0;
  for (let factor = a, rest = b; rest; rest >>= 1) {
    if (rest & 1) product ^= factor;
    factor = (factor << 1) ^ (factor & 0x80 ? 0x11d : 0);
  }
  return product;
}

/** The polynomial with the roots 2⁰, 2¹, … of the field, highest power first. */
function correctionGenerator(degree: number): number[] {
  let generator = [1];
  for (let root = 1; generator.length <= degree; root = multiply(root, 2)) {
    const shorter = generator;
    generator = [...shorter, 0].map((factor, at) => factor ^ multiply(shorter[at - 1] ?? 0, root));
  }
  return generator;
}

/** The Reed-Solomon codewords of a block: what remains of it after division by the generator. */
function correctionOf(block: number[], generator: number[]): number[] {
  const rest = [...block, ...generator.slice(1).fill(0)];
  for (let at = 0; at < block.length; at++) {
    const factor = rest[at] ?? 0;
    generator.forEach((part, offset) => {
      rest[at + offset] = (rest[at + offset] ?? 0) ^ multiply(part, factor);
    });
  }
  return rest.slice(block.length);
}

// The picture: patterns by which readers find their way, and the data around them.

function drawSymbol(version: Version, codewords: number[], mask: number): boolean[][] {
  const modules = drawPatterns(version, mask);
  const bits = codewords.flatMap((codeword) => [7, 6, 5, 4, 3, 2, 1, 0].map((bit) => isSet(codeword, bit)));
  const last = modules.length - 1;
  let next = 0;
  let upwards = true;
  // Two columns at a time from the right, up and down in turns; the timing pattern's column 6 is left out.
  for (let right = last; right > 0; right -= right === 8 ? 3 : 2) {
    for (let step = 0; step <= last; step++) {
      const row = upwards ? last - step : step;
      for (const column of [right, right - 1]) {
        // Only a module that is still free takes the next bit.
        modules[row]![column] ??= (bits[next++] ?? false) !== masks[mask]!(row, column);
      }
    }
    upwards = !upwards;
  }
  return modules as boolean[][];
}

/** Everything but the data, whose modules are left undefined. */
function drawPatterns({ version, alignment }: Version, mask: number): (boolean | undefined)[][] {
  const size = 4 * version + 17;
  const modules = Array.from({ length: size }, () => new Array<boolean | undefined>(size).fill(undefined));
  const set = (row: number, column: number, dark: boolean) => {
    modules[row]![column] = dark;
  };
  /** Nested squares around a centre, cut off at the edge; `light` names the distances of the light ones. */
  const drawSquares = (row: number, column: number, reach: number, light: number[]) => {
    for (let r = Math.max(0, row - reach); r <= Math.min(size - 1, row + reach); r++) {
      for (let c = Math.max(0, column - reach); c <= Math.min(size - 1, column + reach); c++) {
        set(r, c, !light.includes(Math.max(Math.abs(r - row), Math.abs(c - column))));
      }
    }
  };

  for (let at = 0; at < size; at++) {
    set(6, at, at % 2 === 0);
    set(at, 6, at % 2 === 0);
  }

  drawSquares(3, 3, 4, [2, 4]);
  drawSquares(3, size - 4, 4, [2, 4]);
  drawSquares(size - 4, 3, 4, [2, 4]);

  const lastCentre = size - 7;
  for (const row of alignment) {
    for (const column of alignment) {
      const isFinder = (row === 6 && (column === 6 || column === lastCentre)) || (row === lastCentre && column === 6);
      if (!isFinder) drawSquares(row, column, 2, [1]);
    }
  }

  const format = withCheckBits(mask, 0x537) ^ 0x5412;
  const besideFinder = [0, 1, 2, 3, 4, 5, 7, 8];
  for (let bit = 0; bit < 15; bit++) {
    const dark = isSet(format, bit);
    if (bit < 8) {
      set(besideFinder[bit]!, 8, dark);
      set(8, size - 1 - bit, dark);
    } else {
      set(8, besideFinder[14 - bit]!, dark);
      set(size - 15 + bit, 8, dark);
    }
  }
  set(size - 8, 8, true);

  if (version >= 7) {
    const code = withCheckBits(version, 0x1f25);
    for (let bit = 0; bit < 18; bit++) {
      const along = Math.floor(bit / 3);
      const across = size - 11 + (bit % 3);
      set(along, across, isSet(code, bit));
      set(across, along, isSet(code, bit));
    }
  }
  return modules;
}

function isSet(value: number, bit: number): boolean {
  return ((value >> bit) & 1) === 1;
}

/** The value followed by its BCH check bits, one fewer than the generator has. */
function withCheckBits(value: number, generator: number): number {
  const excess = (rest: number) => Math.clz32(generator) - Math.clz32(rest);
  const shifted = value << (31 - Math.clz32(generator));
  let rest = shifted;
  while (excess(rest) >= 0) rest ^= generator << excess(rest);
  return shifted | rest;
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

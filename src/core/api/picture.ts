type Bytes = Uint8Array<ArrayBuffer>;

/** Gives the parts of a picture that stay, or nothing where the bytes make no sense. */
type Cut = (bytes: Bytes) => Bytes[] | undefined;

const formats: [start: RegExp, cut: Cut][] = [
  [/^\xff\xd8\xff/, cutJpeg],
  [/^\x89PNG/, cutPng],
  [/^RIFF.{4}WEBP/s, cutWebp],
];

const latin = (bytes: Bytes, from = 0, length = 12) => String.fromCharCode(...bytes.subarray(from, from + length));

/**
 * The same picture without what a camera or a program wrote beside it: the place, the time, the device, a small copy that
 * still shows what was cut off. Pixels, colours and the way up stay. Any other file, and one that makes no sense, is given back.
 */
export async function withoutOrigin(file: File): Promise<File> {
  try {
    const start = latin(new Uint8Array(await file.slice(0, 12).arrayBuffer()));
    const cut = formats.find(([pattern]) => pattern.test(start))?.[1];
    const kept = cut?.(new Uint8Array(await file.arrayBuffer()));
    return kept ? new File(kept, file.name, { type: file.type }) : file;
  } catch {
    return file;
  }
}

/** Exif data that tell only which way up a picture is shown; none where it is shown as it is stored. */
function wayUp(exif: Bytes): Bytes | undefined {
  const data = latin(exif, 0, 4) === 'Exif' ? exif.subarray(6) : exif;
  const read = (at: number, length: number) => {
    const bytes = [...data.subarray(at, at + length)];
    if (latin(data, 0, 2) === 'II') bytes.reverse();
    return bytes.reduce((value, byte) => value * 256 + byte, 0);
  };
  const first = read(4, 4) + 2;
  for (let at = first; at < first + 12 * read(first - 2, 2); at += 12) {
    if (read(at, 2) !== 0x0112 || read(at + 2, 2) !== 3) continue;
    const way = read(at + 8, 2);
    if (way < 2 || way > 8) return;
    return Uint8Array.of(77, 77, 0, 42, 0, 0, 0, 8, 0, 1, 1, 0x12, 0, 3, 0, 0, 0, 1, 0, way, 0, 0, 0, 0, 0, 0);
  }
}

/** What a JPEG file tells of its colours in places that are otherwise remarks. */
const colourRemarks: Record<number, string> = { 224: 'JFIF\0', 226: 'ICC_PROFILE\0', 238: 'Adobe' };

function cutJpeg(bytes: Bytes) {
  const kept = [bytes.subarray(0, 2)];
  // Before one of these, 0xff is a part of the pixels.
  const isPixels = (next = 0) => next === 0 || next === 0xff || (next >= 0xd0 && next <= 0xd7);
  let hasPixels = false;
  let hasExif = false;
  for (let at = 2; ; ) {
    let mark = bytes.indexOf(0xff, at);
    while (mark >= 0 && isPixels(bytes[mark + 1])) mark = bytes.indexOf(0xff, mark + 1);
    const kind = bytes[mark + 1]!;
    if (mark < 0 || kind === 0xd9) {
      // After its end comes another picture, or a film. Some files lack the end.
      return hasPixels ? [...kept, bytes.subarray(at, mark < 0 ? undefined : mark + 2)] : undefined;
    }
    if (hasPixels) kept.push(bytes.subarray(at, mark));
    at = mark + 2 + bytes[mark + 2]! * 256 + bytes[mark + 3]!;
    if (kind < 0xc0 || !(at <= bytes.length)) return;

    const segment = bytes.subarray(mark, at);
    if (kind === 0xe1 && !hasExif && latin(segment, 4, 6) === 'Exif\0\0') {
      hasExif = true;
      const way = wayUp(segment.subarray(4));
      if (way) kept.push(Uint8Array.of(0xff, 0xe1, 0, 34, 69, 120, 105, 102, 0, 0), way);
    }
    const isRemark = (kind >= 0xe0 && kind <= 0xef) || kind === 0xfe;
    const colours = colourRemarks[kind];
    if (!isRemark || (colours && latin(segment, 4).startsWith(colours))) kept.push(segment);
    hasPixels ||= kind === 0xda;
  }
}

/** Capitals begin what no reader can do without. */
const pngParts = /^([A-Z]|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|mDCV|cLLI|sBIT|bKGD|pHYs|acTL|fcTL|fdAT)/;

function cutPng(bytes: Bytes) {
  const view = new DataView(bytes.buffer);
  const kept = [bytes.subarray(0, 8)];
  for (let at = 8; ; ) {
    const end = at + 12 + view.getUint32(at);
    const name = latin(bytes, at + 4, 4);
    // Half a picture is shown, too.
    if (end > bytes.length) return name === 'IDAT' ? [...kept, bytes.subarray(at)] : undefined;
    const way = name === 'eXIf' && wayUp(bytes.subarray(at + 8, end - 4));
    if (way) kept.push(pngPart(name, way));
    if (pngParts.test(name)) kept.push(bytes.subarray(at, end));
    if (name === 'IEND') return kept;
    at = end;
  }
}

function pngPart(name: string, data: Bytes): Bytes {
  const part = new Uint8Array(data.length + 12);
  part.set(new TextEncoder().encode(name), 4);
  part.set(data, 8);
  let sum = -1;
  for (const byte of part.subarray(4, -4)) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 && 0xedb88320);
  }
  const view = new DataView(part.buffer);
  view.setUint32(0, data.length);
  view.setUint32(data.length + 8, ~sum);
  return part;
}

function cutWebp(bytes: Bytes) {
  const view = new DataView(bytes.buffer);
  const kept = [bytes.subarray(0, 12)];
  const whole = view.getUint32(4, true) + 8;
  if (whole > bytes.length) return;
  // The first part tells whether Exif data (8) and other remarks (4) follow.
  const flags = latin(bytes, 12, 4) === 'VP8X' ? bytes[20]! : 0;
  if (flags) bytes[20] = flags & ~12;
  for (let at = 12; at < whole; ) {
    const length = view.getUint32(at + 4, true);
    const end = at + 8 + length + (length % 2);
    const name = latin(bytes, at, 4);
    if (at + 8 + length > whole) return;
    const way = flags & 8 && name === 'EXIF' && wayUp(bytes.subarray(at + 8, end));
    if (way) {
      bytes[20]! |= 8;
      view.setUint32(at + 4, way.length, true);
      kept.push(bytes.subarray(at, at + 8), way);
    }
    if (/^(VP8[ LX]|ALPH|ANIM|ANMF|ICCP)/.test(name)) kept.push(bytes.subarray(at, end));
    at = end;
  }
  view.setUint32(
    4,
    kept.reduce((sum, { length }) => sum + length, -8),
    true,
  );
  return kept;
}

/*
 * Writes PNG pictures by hand: `encodePng` lays out the header and the rows of pixels, and
 * `pngPart` frames each piece with its length and checksum.
 */
import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';

function pngPart(type: string, data: Buffer): Buffer {
  // The checksum covers the type and the data, but not the length.
  const named = Buffer.concat([Buffer.from(type), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, sum]);
}

/** A plain picture whose colour follows from the id. */
export function makePng(id: string): Uint8Array<ArrayBuffer> {
  // Three bytes of the hash serve as red, green and blue, so an id keeps its colour.
  const colour = createHash('md5').update(id).digest().subarray(0, 3);
  return encodePng(64, () => colour);
}

/** A square picture; `colourAt` gives a pixel's red, green and blue. */
export function encodePng(size: number, colourAt: (x: number, y: number) => Buffer): Uint8Array<ArrayBuffer> {
  // The leading zero byte says that the row is stored without a filter.
  const row = (y: number) =>
    Buffer.concat([Buffer.alloc(1), ...Array.from({ length: size }, (_, x) => colourAt(x, y))]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  // Eight bits a channel, in RGB; the zeros left after them mean standard compression and no
  // interlacing.
  header.set([8, 2], 8);
  return new Uint8Array(
    Buffer.concat([
      Buffer.from('89504e470d0a1a0a', 'hex'),
      pngPart('IHDR', header),
      pngPart('IDAT', deflateSync(Buffer.concat(Array.from({ length: size }, (_, y) => row(y))))),
      pngPart('IEND', Buffer.alloc(0)),
    ]),
  );
}

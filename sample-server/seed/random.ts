import { createHash } from 'node:crypto';

/** The same id for the same thing on every day, in the form of a UUID. */
export function seedId(kind: string, number: string | number): string {
  const hex = createHash('md5').update(`${kind} ${number}`).digest('hex');
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20, 32)}`;
}

/** Gives rows of one kind their ids and first version. */
export const seedRows = <T extends object>(kind: string, list: T[]) =>
  list.map((row, index) => ({ id: seedId(kind, index), version: 1, ...row }));

/** Chance that repeats: the same seed gives the same row of choices. */
export class Chance {
  private state: number;

  constructor(seed: string) {
    this.state = Number.parseInt(createHash('md5').update(seed).digest('hex').slice(0, 8), 16);
  }

  /** From 0 up to 1 (mulberry32). */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  hits(share: number): boolean {
    return this.next() < share;
  }

  /** A whole number from `from` to `to`, both included. */
  between(from: number, to: number): number {
    return from + Math.floor(this.next() * (to - from + 1));
  }

  of<T>(choices: readonly T[]): T {
    return choices[Math.floor(this.next() * choices.length)] as T;
  }
}

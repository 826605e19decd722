/**
 * Gives TypeScript callers the types of clock.mjs; the shift is in milliseconds.
 */
export const usualAfternoon: string;
export function shiftClock(shift: number): void;

import { offlineError } from './error';

/** For what a write still has to ask: a line that was slow for the write is no faster now. */
export const writePatience = 60_000;

/** A slow line may take a quarter of a minute. A question without an answer by then may never get one. */
export const questionPatience = 20_000;

/** The answer, or a failure as without a connection once it has not come for so many milliseconds. */
export function inTime<T>(answer: Promise<T>, patience = 10_000): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(offlineError()), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

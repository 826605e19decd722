import { offlineError } from './error';

/** The answer, or a failure as without a connection once it has not come for so many milliseconds. */
export function inTime<T>(answer: Promise<T>, patience = 10_000): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(offlineError()), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

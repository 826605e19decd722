import { sessionStamp } from './state';

/**
 * What a module remembers between screens, such as a cache or a draft. The function that it gives hands out the same
 * value for as long as the same person is signed in to the same organization, and a fresh one after that. Work that
 * waits for an answer takes the value first, so that a late answer lands in the memory of whoever asked.
 */
export function sessionMemory<T>(fresh: () => T): () => T {
  let kept: { session: string; value: T } | undefined;
  return () => {
    const session = sessionStamp();
    if (kept?.session !== session) kept = { session, value: fresh() };
    return kept.value;
  };
}

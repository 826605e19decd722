import { getSessionGeneration } from '../../../core/session';

/** The call's outcome; neither its answer nor its failure when the session has changed meanwhile. */
export async function inSameSession<Answer>(call: () => Promise<Answer>): Promise<Answer | undefined> {
  const generation = getSessionGeneration();
  try {
    const answer = await call();
    return generation === getSessionGeneration() ? answer : undefined;
  } catch (failure) {
    if (generation === getSessionGeneration()) throw failure;
    return undefined;
  }
}

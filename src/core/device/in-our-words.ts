import { CapacitorException } from '@capacitor/core';

/** The system tells its own failures in English, and in its own terms: whoever asked for `work` reads `words` instead. */
export async function inOurWords<T>(work: () => Promise<T>, words: string): Promise<T> {
  try {
    return await work();
  } catch (error) {
    throw error instanceof CapacitorException ? new Error(words) : error;
  }
}

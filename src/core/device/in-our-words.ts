import { CapacitorException } from '@capacitor/core';

/** Where the phone itself fails with "Invalid google_app_id", the person reads `words`. Other failures stay as they are. */
export async function inOurWords<T>(work: () => Promise<T>, words: string): Promise<T> {
  try {
    return await work();
  } catch (error) {
    throw error instanceof CapacitorException ? new Error(words) : error;
  }
}

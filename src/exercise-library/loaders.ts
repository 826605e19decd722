import { entryOf } from '../core/tables';
import type { Exercise } from '../training/exercise';
import * as notation from './notation';
import { retryableImport } from './retryable-import';

// This use changes nothing, but makes the bundler deliver the notation with this file. Fetched along with a discipline,
// it would fail along with it, and the browser would remember that failure under an address that we cannot change.
Object.preventExtensions(notation);

const modules = import.meta.glob<{ default: Exercise[] }>('./data/*.ts');

/** By discipline key. Each fetches its own drills, on first use; the records are shared and must not be changed. */
export const exerciseLibraryLoaders: Record<string, () => Promise<Exercise[]>> = Object.fromEntries(
  Object.entries(modules).map(([path, importModule]) => {
    const load = retryableImport(importModule);
    return [path.slice('./data/'.length, -'.ts'.length), async () => (await load()).default];
  }),
);

/** Rejects when there is no such discipline or it cannot be fetched; the next call then fetches it again. */
export async function loadDiscipline(key: string): Promise<Exercise[]> {
  const load = entryOf(exerciseLibraryLoaders, key);
  if (!load) throw new Error(`There are no built-in drills of "${key}"`);
  return load();
}

// For Node, where no bundler finds the modules: the sample server. The program uses loaders.ts.
import { readdirSync } from 'node:fs';
import type { Exercise } from '../training/exercise';

/** The drills of every discipline, by its key. */
export async function readLibrary(): Promise<Record<string, Exercise[]>> {
  const keys = readdirSync(new URL('./data/', import.meta.url)).flatMap((file) => /^[a-z-]+(?=\.ts$)/.exec(file) ?? []);
  return Object.fromEntries(
    await Promise.all(keys.map(async (key) => [key, (await import(`./data/${key}.ts`)).default])),
  );
}

import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Area, inSeedOrder } from '../area';

const names = readdirSync(import.meta.dirname).filter((name) =>
  existsSync(join(import.meta.dirname, name, 'index.ts')),
);

async function load(name: string): Promise<[string, Area]> {
  const { area } = await import(`./${name}/index.ts`);
  if (!area) throw new Error(`areas/${name}/index.ts exports no "area"`);
  return [name, area];
}

const found = new Map<string, Area>();
for (const name of names.sort()) found.set(...(await load(name)));

/** Every folder here that has an index. No area may import this file: it would wait for itself. */
export const areas = inSeedOrder(found);

for (const area of areas.values()) area.listen?.();

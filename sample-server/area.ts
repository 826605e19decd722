import { Hono } from 'hono';
import type { Env } from './http';
import type { Chance } from './seed/random';
import type { World } from './world';

/** What a seed is told. */
export interface Seeding {
  now: number;
  today: string;
  /** The area's own, so that no area changes the choices of another. */
  chance: Chance;
  isLarge: boolean;
}

/** What `areas/<name>/index.ts` exports as `area`. */
export interface Area {
  /** Folders of the areas whose seeds this one builds on. Accounts, places, groups and families are always there. */
  after?: readonly string[];
  /** Gives the sample organization its first content. */
  seed?(world: World, seeding: Seeding): void;
  /** Adds paths below /api/v1, one handler each. What is added with `use` runs before the paths of all areas. */
  paths?(api: Hono<Env>): void;
  /** Called once, to listen to the happenings of other areas. */
  listen?(): void;
}

type Areas = ReadonlyMap<string, Area>;

/** The same areas, each behind those that it names in `after`. */
export function inSeedOrder(areas: Areas): Areas {
  const ordered = new Map<string, Area>();
  const place = (name: string, waiting: string[]) => {
    const area = areas.get(name);
    if (!area) throw new Error(`The area ${waiting.at(-1)} comes after ${name}, which does not exist`);
    if (waiting.includes(name)) throw new Error(`Seeds wait for each other: ${[...waiting, name].join(', ')}`);
    if (ordered.has(name)) return;
    for (const earlier of area.after ?? []) place(earlier, [...waiting, name]);
    ordered.set(name, area);
  };
  for (const name of areas.keys()) place(name, []);
  return ordered;
}

/** Sorts a fixed segment before an id in the same place. */
const rank = (path: string) => path.replace(/[^/]+/g, (segment) => (/^[:*]/.test(segment) ? '1' : '0'));

/** The paths of all areas. A method and path that is given twice is refused. */
export function joinPaths(areas: Areas): Hono<Env> {
  const api = new Hono<Env>();
  const owners = new Map<string, string>();
  const routes: typeof api.routes = [];
  for (const [name, area] of areas) {
    const own = new Hono<Env>();
    area.paths?.(own);
    for (const route of own.routes) {
      if (route.method === 'ALL') {
        api.use(route.path, route.handler);
        continue;
      }
      const key = `${route.method} ${route.path.replace(/:\w+/g, ':id')}`;
      if (owners.has(key)) throw new Error(`${key} is given twice: by ${owners.get(key)} and by ${name}`);
      owners.set(key, name);
      routes.push(route);
    }
  }
  routes.sort((a, b) => rank(a.path).localeCompare(rank(b.path)));
  for (const { method, path, handler } of routes) api.on(method, path, handler);
  return api;
}

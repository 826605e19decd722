import { Hono } from 'hono';
import { logGap } from './areas/audit/actions';
import { permissionGap } from './areas/permissions/policy';
import type { Env } from './http';
import type { Chance } from './seed/random';
import type { World } from './world';

/*
 * The sample server stands in for the platform's. An area is a folder `areas/<area>/` whose `index.ts` exports `area`; it is
 * found without a list. `areas/passes` is the model.
 *
 * - `state.ts`: `passesOf = organizationState(() => [])`, or `platformState` for what all organizations share. Every browser
 *   has its own copy of the platform, and a state is copied from the seeded one when it is first asked for. The lists of
 *   `/bootstrap` are `world.data`; `world.platform.found` makes an empty organization. Charges change only through
 *   `areas/invoices/booking.ts`, and figures over the year come from `areas/archive`.
 * - `seed.ts`: the first content, relative to `now` and drawn from the area's own `chance`. The seeds run again every five
 *   minutes, for the copies made from then on.
 * - `paths.ts`: fixed segments win over ids. `notify` fills an inbox, `publish` raises a live event, `files.ts` keeps and
 *   sends files, `csv.ts` writes sheets, `records.ts` checks fields, `lists.ts` orders and sums, `texts.ts` folds words and
 *   writes amounts. The path's first segment names its module (`areas/modules/catalogue.ts`) and its permission.
 * - `happenings.ts`: what the area tells of (`classesMoved`, `enrollmentCancelled`); others listen in their `listen()`.
 *   `sharedDataGathered` lets an area add to one caller's `/bootstrap`. `reach.ts` tells whom one of the team works with, and
 *   `areas/permissions/enforce-reach.ts` refuses a request that names anybody else; a path looks after the ids in its query.
 *
 * Tests take the small club (`small-club.ts`) or one that was founded a moment ago (`new-club.ts`), and arrange a refusal or a
 * lost answer with `/sample/arrange` (`trouble.ts`).
 */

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

/** The paths of all areas. Refuses one that is given twice, or without its permission and its name in the audit log. */
export function joinPaths(areas: Areas): Hono<Env> {
  const api = new Hono<Env>();
  const owners = new Map<string, string>();
  const gaps = new Set<string | undefined>();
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
      gaps.add(permissionGap(route.path)).add(logGap(route.method, route.path));
      routes.push(route);
    }
  }
  gaps.delete(undefined);
  if (gaps.size > 0) throw new Error([...gaps].join('\n'));
  routes.sort((a, b) => rank(a.path).localeCompare(rank(b.path)));
  for (const { method, path, handler } of routes) api.on(method, path, handler);
  return api;
}

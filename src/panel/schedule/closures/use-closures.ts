import { raise, useWindowEvent } from '../../../core/events';
import { useLoad } from '../../../core/hooks';
import type { Closure } from '../../../core/records';
import { sessionMemory } from '../../../core/session';
import { loadClosureList } from './api';

const freshFor = 60_000;
const none: Closure[] = [];

/** The days off of each range that a screen has shown, by "from|to". */
export const closuresCache = sessionMemory(() => new Map<string, { at: number; items: Closure[] }>());

/** Grows with every change, so that an answer to an earlier question is not kept as the present state. */
let changes = 0;

/** Call it after every change of days off: all calendars on screen ask the server again. */
export function notifyClosuresChanged(): void {
  changes++;
  closuresCache().clear();
  raise('orva-closures-changed');
}

async function loadClosures(from: string, to: string): Promise<Closure[]> {
  const key = `${from}|${to}`;
  const cache = closuresCache();
  const known = cache.get(key);
  if (known && Date.now() - known.at < freshFor) return known.items;
  const askedAt = changes;
  const { items = none } = await loadClosureList(from, to);
  if (askedAt === changes) cache.set(key, { at: Date.now(), items });
  return items;
}

/** The days off of a range of days. They only mark a calendar, so a failure counts as none. */
export function useClosures(from: string, to: string, enabled = true): Closure[] {
  const key = `${from}|${to}`;
  const { data, reload } = useLoad(enabled && from && to ? () => loadClosures(from, to) : null, {
    key,
    onChange: 'await',
  });
  useWindowEvent('orva-closures-changed', () => void reload());
  return data ?? closuresCache().get(key)?.items ?? none;
}

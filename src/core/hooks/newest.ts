import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { apiPath, apiRequest } from '../api';
import { inTime } from '../api/in-time';
import type { Items, ServerRecord } from '../records';
import { usePageReturn, useVisibleInterval } from './page';
import { useUnderWay } from './under-way';

/**
 * For a dialog in which somebody orders by a price that the office may have changed since the page was loaded: `look`
 * brings the newest as it opens, when the phone comes out of the pocket, and each half minute. True while the order has
 * to wait for it, ten seconds at most, but never for that of the half minute.
 */
export function useNewest(look: () => Promise<unknown>): boolean {
  const [isLooking, untilLooked] = useUnderWay();
  const waits = useRef(false);
  const ask = () => inTime(look()).catch(() => {});
  const wait = async () => {
    waits.current = true;
    await untilLooked(ask);
    waits.current = false;
  };
  useLayoutEffect(() => void wait(), []);
  usePageReturn(wait);
  // Whoever comes back after half a minute would wait for a second look behind the first.
  useVisibleInterval(() => waits.current || ask(), 30_000);
  return isLooking;
}

/** The same for a record of the panel's shared data, which a large club would otherwise load as a whole. */
export function useNewestRecord<T extends ServerRecord>(kind: 'events' | 'groups', shared: T) {
  const [listed, setListed] = useState<T>();
  const isLooking = useNewest(async () => {
    const { items } = await apiRequest<Items<T>>(apiPath`/resources/${kind}`);
    // One that was withdrawn stays: the server says so to whoever orders it.
    setListed((old) => items?.find(({ id }) => id === shared.id) ?? old);
  });
  // The list may tell of the name alone, and the shared data may have come in after it. True also when nothing has been
  // loaded: no version is smaller for being missing.
  const isNewer = !(Number(listed?.version) < shared.version);
  return [isNewer ? { ...shared, ...listed } : shared, isLooking] as const;
}

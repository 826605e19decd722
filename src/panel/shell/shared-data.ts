import { useCallback, useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { apiRequest, isGone, offlineError } from '../../core/api';
import { inTime } from '../../core/api/in-time';
import { lineOf } from '../../core/api/server';
import { scheduleClassReminders } from '../../core/device';
import { useWindowEvent } from '../../core/events';
import { useCatchUp, useLatest, useMountedRef, useVisibleInterval } from '../../core/hooks';
import { tellApart } from '../../core/namesakes';
import type { BootstrapData } from '../../core/records';

/** The server is known to hold newer shared data than these: they are "loading", or "missing" while no answer comes. */
export type Behind = '' | 'loading' | 'missing';

/** Stands in the place of the data until the first load. */
const noData: BootstrapData = {};

/** Whoever goes on to another section after this time gets newer data there. */
const fresh = 60_000;

/** The data that all sections share, and how new they are. */
export function useSharedData(section = '') {
  const [data, setData] = useState(noData);
  const loaded = data !== noData;
  // With each drawing: a renewed session has forgotten it.
  tellApart(data);

  // A save may end while an answer is on its way, which then lacks it: the data stay outdated.
  const news = useRef(0);
  const [isOutdated, setOutdated] = useState(false);
  const noticeNews = useCallback(() => {
    news.current++;
    setOutdated(true);
  }, []);
  useWindowEvent('orva-outdated', noticeNews);

  const isShown = useMountedRef();
  const [hasFailed, setFailed] = useState(false);
  const loadedAt = useRef(Number.POSITIVE_INFINITY);
  const shared = useShared(async () => {
    const { current: known } = news;
    // A large club on a poor line is still coming in at the next section, and would come in twice.
    loadedAt.current = Number.POSITIVE_INFINITY;
    try {
      const whole = complete(await apiRequest<BootstrapData>('/bootstrap'));
      // Somebody else may have signed in, and would be reminded of the former person's classes.
      if (!isShown.current) return;
      if (known === news.current) setOutdated(false);
      setFailed(false);
      setData(whole);
      scheduleClassReminders(whole).catch(ignore);
    } catch (failure) {
      setFailed(true);
      throw failure;
    } finally {
      loadedAt.current = Date.now();
    }
  });

  // Who changes nothing herself would tell families all day what the timetable said in the morning.
  useEffect(() => {
    if (Date.now() - loadedAt.current <= fresh) return;
    noticeNews();
    void shared.ask();
  }, [section]);

  // A large club on a bus's line takes half a minute: what is coming in is neither missing nor a lost connection.
  const [line, setLine] = useState<ReturnType<typeof lineOf>>('');
  useVisibleInterval(() => setLine(lineOf('/bootstrap', loaded ? 20_000 : 10_000)), 1000);
  const firstError = line === 'silent' ? (shared.error ?? offlineError()) : shared.error;
  const error = loaded ? shared.error : line === 'coming' ? undefined : firstError;

  const isKeptOut = useLatest(!loaded && error !== undefined);
  /** Whoever waits for it goes on after a while: a line that hangs must not keep a dialog open that has done its work. */
  const reload = useCallback(async () => {
    noticeNews();
    // "Spróbuj ponownie" on the first screen: the question that hangs since the tunnel may never be answered.
    if (isKeptOut.current && lineOf('/bootstrap') === 'silent') shared.load().catch(ignore);
    await inTime(shared.reload()).catch(ignore);
  }, []);

  return {
    data,
    /** There is data to show, if only of an earlier load. */
    loaded,
    /** Why the last load failed; undefined after a good one. */
    error,
    isOutdated,
    /** Nothing comes: newer data are not on their way. */
    isCutOff: line !== 'coming' && (hasFailed || line === 'silent'),
    /** The first screen may show something: data, an error, or that they are coming. */
    hasBegun: loaded || line !== '' || error !== undefined,
    reload,
  };
}

/** The data with the marks that this device has saved since they were loaded. */
export function useSavedMarks(data: BootstrapData): BootstrapData {
  const [withMarks, setWithMarks] = useState<(data: BootstrapData) => BootstrapData>();
  useWindowEvent('orva-attendance', (layOver) => setWithMarks(() => layOver));
  return useMemo(() => withMarks?.(data) ?? data, [data, withMarks]);
}

/** Something that all sections show. `reload` tells every failure; a load by itself only that the thing is gone. */
export function useShared(load: () => Promise<void>) {
  const [error, setError] = useState<unknown>();
  const loadAndTell = async () => {
    try {
      await load();
      setError(undefined);
    } catch (failure) {
      if (isGone(failure)) setError(failure);
      throw failure;
    }
  };
  const { ask } = useCatchUp(loadAndTell, null, true);
  return { error, ask, load: loadAndTell, reload: () => ask().then(setError) };
}

/** The server may write an empty list as null, and the status of a planned class as an empty one. */
function complete({ appointments, occurrences, ...lists }: BootstrapData): BootstrapData {
  return {
    ...Object.fromEntries(Object.entries(lists).map(([name, list]) => [name, list ?? []])),
    occurrences: (occurrences ?? []).map((one) => (one.status ? one : { ...one, status: 'scheduled' })),
    appointments: { ...appointments, slots: appointments?.slots ?? [], bookings: appointments?.bookings ?? [] },
  };
}

function ignore() {}

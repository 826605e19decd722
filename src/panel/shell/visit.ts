import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { navigate } from 'wouter-preact/use-browser-location';
import { useAppResume } from '../../core/device';
import { raise, useWindowEvent } from '../../core/events';
import { useExpiry, useVisibleInterval } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import { warsawToday } from '../../core/time';
import { isAtWork } from '../../core/unsaved';
import { lastPress } from '../../ui';

const second = 1000;
const minute = 60 * second;
/** So long away, or with a sleeping device, and what was chosen for the moment is out of date. */
const absence = 30 * minute;
const mostAge = 10 * minute;
/** Whoever has just finished still reads how it went. */
const readingTime = 15 * second;
/** Without an answer by then, one goes on with what there is. */
const patience = 3 * second;

interface Visit {
  /** Changes whenever what was chosen because it was "today" is to be chosen anew: a key for what chooses so. */
  visit: number;
  /** What is shown may be another day's for a moment yet: a press would go to the wrong class. */
  isArriving: boolean;
  /** Something has happened that may have changed what is shown. */
  loadSoon: () => void;
}

/**
 * A page that stays open goes with the time: it loads again every ten minutes, and whoever returns on another day, or to
 * another class, finds it as if it had just been opened. Nobody is disturbed at work, and nothing goes before the server
 * has answered with new `data`.
 */
export function useVisit(data: BootstrapData): Visit {
  const [visit, setVisit] = useState(0);
  const [isArriving, setArriving] = useState(false);
  const { current: page } = useRef({
    day: warsawToday(),
    seenAt: Date.now(),
    loadedAt: Date.now(),
    workedAt: 0,
    /** Whether the page is to be opened anew, and is being loaded for it. */
    anew: 'no' as 'no' | 'due' | 'loading',
  });

  const isDisturbing = () => {
    if (isAtWork()) page.workedAt = Date.now();
    return Date.now() - page.workedAt < readingTime;
  };
  const load = () => {
    if (isDisturbing() || (page.anew !== 'due' && Date.now() - page.loadedAt < mostAge)) return;
    page.loadedAt = Date.now();
    if (page.anew === 'due') {
      page.anew = 'loading';
      setArriving(true);
    }
    raise('orva-outdated');
  };
  const look = () => {
    const now = Date.now();
    const today = warsawToday(now);
    const isBack = now - page.seenAt >= absence;
    // Whoever works past midnight keeps the week, the filters and the place in a list until a pause.
    if (today === page.day ? isBack && hasClassTurned(data, page.seenAt, now) : isBack || !isInUse()) {
      page.anew = 'due';
      page.day = today;
    }
    page.seenAt = now;
    load();
  };
  const loadSoon = () => {
    page.loadedAt = 0;
    load();
  };

  useVisibleInterval(look, 10 * second);
  useAppResume(look);
  useWindowEvent('orva-notification', loadSoon);
  useExpiry(isArriving, patience, () => setArriving(false));
  useLayoutEffect(() => {
    setArriving(false);
    if (page.anew !== 'loading') return;
    page.anew = isDisturbing() ? 'due' : 'no';
    if (page.anew === 'due') return;
    leaveEndedClass(data);
    setVisit((last) => last + 1);
  }, [data]);
  return { visit, isArriving, loadSoon };
}

function isInUse(): boolean {
  const press = lastPress();
  return press !== undefined && performance.now() - press.time < mostAge;
}

/** Within a day, only a class that has begun or ended has another one chosen by itself. */
function hasClassTurned({ occurrences }: BootstrapData, from: number, to: number): boolean {
  const isBetween = (instant: string) => Date.parse(instant) > from && Date.parse(instant) <= to;
  return !!occurrences?.some(({ start, end }) => isBetween(start) || isBetween(end));
}

/** Its list would be opened once more, and today's marks would be saved into it. */
function leaveEndedClass({ occurrences }: BootstrapData): void {
  const query = new URLSearchParams(window.location?.search);
  const id = query.get('occurrence');
  const named = occurrences?.find((one) => one.id === id);
  if (!id || (named && Date.parse(named.end) > Date.now())) return;
  query.delete('occurrence');
  navigate(`${window.location.pathname}${query.size ? `?${query}` : ''}`, { replace: true });
}

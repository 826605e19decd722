import { useCallback, useEffect, useRef } from 'preact/hooks';
import { ApiError, errorStatus, isAnswerLost, isRetryable } from '../api';
import { raise } from '../events';
import { useLatest } from './latest';

/** Loads again without a word: a failure is thrown, and leaves the screen as it stands. */
type QuietLoad = () => Promise<unknown>;

interface Shown {
  load: QuietLoad;
  outdated: boolean;
  loading: boolean;
  /** Its last question got no answer at all. */
  isCutOff?: boolean;
}

const everything = new Set<Shown>();

/**
 * Takes part in every `catchUp` while the screen is open. Another `key` means other data: no question outlasts it. Gives
 * a call for a load that has failed: where the server has not answered, it is asked again with the next ones.
 */
export function useCatchUp(load: QuietLoad, key?: string | null): (failure: unknown) => void {
  const latest = useLatest(load);
  const mine = useRef<Shown>(undefined);
  useEffect(() => {
    const shown = { load: () => latest.current(), outdated: false, loading: false };
    mine.current = shown;
    everything.add(shown);
    return () => {
      everything.delete(shown);
    };
  }, [key]);
  return useCallback((failure) => {
    const { current: shown } = mine;
    if (!shown || !isUnanswered(failure)) return;
    shown.outdated = true;
    shown.isCutOff = isLineDown(failure);
    raise('orva-behind', shown.isCutOff ? 'soon' : 'later');
  }, []);
}

/** The server may hold something else than what is shown now. */
export function outdateEverything(): void {
  for (const shown of everything) shown.outdated = true;
  raise('orva-behind', 'soon');
}

/** The line is back: what was cut off is asked again, so that its error does not stand beside the new success. */
export function noticeAnswer(): void {
  if ([...everything].some(({ outdated, isCutOff }) => outdated && isCutOff)) raise('orva-behind', 'now');
}

/** Quietly loads once more what is outdated. False when some of it has not been answered yet. */
export async function catchUp(): Promise<boolean> {
  await Promise.all([...everything].map(loadAgain));
  return [...everything].every(({ outdated, loading }) => !outdated && !loading);
}

async function loadAgain(shown: Shown): Promise<void> {
  // One question at a time: further news only has it asked once more, and a line that hangs is left alone.
  if (shown.loading) return;
  shown.loading = true;
  while (shown.outdated && everything.has(shown)) {
    shown.outdated = false;
    try {
      await shown.load();
    } catch (error) {
      if (!isUnanswered(error)) continue;
      shown.outdated = true;
      shown.isCutOff = isLineDown(error);
      break;
    }
  }
  shown.loading = false;
}

const isLineDown = (failure: unknown) => errorStatus(failure) === 0;

function isUnanswered(failure: unknown): boolean {
  return failure instanceof ApiError && (isAnswerLost(failure) || isRetryable(failure));
}

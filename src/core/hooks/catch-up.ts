import { useCallback, useEffect, useRef } from 'preact/hooks';
import { ApiError, errorStatus, isAnswerLost, isRetryable } from '../api';
import { inTime, questionPatience } from '../api/in-time';
import { raise } from '../events';
import { useLatest } from './latest';

/** Loads again without a word: a failure is thrown, and leaves the screen as it stands. */
type QuietLoad = () => Promise<unknown>;

interface Shown {
  load: QuietLoad;
  outdated: boolean;
  /** The question under way. */
  loading?: Promise<void>;
  /** Its last question got no answer at all. */
  isCutOff?: boolean;
  /** It also loads under an open form. */
  isShared: boolean;
}

const everything = new Set<Shown>();

/**
 * Takes part in every `catchUp` while the screen is open. Another `key` means other data: no question outlasts it. Gives
 * a call for a load that has failed: where the server has not answered, it is asked again with the next ones.
 */
export function useCatchUp(load: QuietLoad, key?: string | null, isShared = false): (failure: unknown) => void {
  const latest = useLatest(load);
  const mine = useRef<Shown>(undefined);
  useEffect(() => {
    const shown: Shown = { load: () => latest.current(), outdated: false, isShared };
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

/**
 * Quietly loads once more what is outdated; under an open form only the shared data. False when some got no answer. For a
 * question that was under way already, whoever has asked it will know.
 */
export async function catchUp(underForm = false): Promise<boolean> {
  const asked = () => [...everything].filter(({ isShared }) => isShared || !underForm);
  // One question at a time: further news only has it asked once more, and a line that hangs is left alone.
  const free = asked().filter(({ loading }) => !loading);
  for (const shown of free) {
    shown.loading = loadAgain(shown).then(() => {
      shown.loading = undefined;
    });
  }
  await Promise.all(free.map(({ loading }) => loading));
  return asked().every(({ outdated, loading }) => !outdated || loading);
}

/** Ends with all that is being caught up now, whenever it began. */
export function caughtUp(): Promise<unknown> {
  return Promise.all([...everything].map(({ loading }) => loading));
}

async function loadAgain(shown: Shown): Promise<void> {
  while (shown.outdated && everything.has(shown)) {
    shown.outdated = false;
    try {
      await inTime(shown.load(), questionPatience);
    } catch (error) {
      if (!isUnanswered(error)) continue;
      shown.outdated = true;
      shown.isCutOff = isLineDown(error);
      break;
    }
  }
}

const isLineDown = (failure: unknown) => errorStatus(failure) === 0;

function isUnanswered(failure: unknown): boolean {
  return failure instanceof ApiError && (isAnswerLost(failure) || isRetryable(failure));
}

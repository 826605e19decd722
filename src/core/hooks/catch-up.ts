import { useCallback, useEffect, useRef } from 'preact/hooks';
import { ApiError, errorStatus, isAnswerLost, isRetryable } from '../api';
import { useLatest } from './latest';

/** Loads again without a word: a failure is thrown, and leaves the screen as it stands. */
type QuietLoad = () => Promise<unknown>;

/** Something on screen. One question at a time is under way about it. */
interface Shown {
  load: QuietLoad;
  /** It also loads under an open form. */
  isShared: boolean;
  /** There is news of which its last question did not know. */
  outdated: boolean;
  /** Gives the failure, if any, once the answer is as new as the news. */
  loading?: Promise<unknown>;
  /** How long it is left alone after a question without an answer, and until when. */
  pause: number;
  restsUntil: number;
  /** Its last question got no answer at all. */
  isCutOff?: boolean;
}

const everything = new Set<Shown>();

/**
 * Takes part in every `catchUp` while the screen is open. Another `key` means other data: no question outlasts it.
 * `ask` has it loaded again at once, and gives the failure. `rest` is for a load of the screen's own that has failed:
 * where the server has not answered, it is asked again later.
 */
export function useCatchUp(load: QuietLoad, key?: string | null, isShared = false) {
  const latest = useLatest(load);
  const mine = useRef<Shown>(undefined);
  useEffect(() => {
    const shown = { load: () => latest.current(), isShared, outdated: false, pause: 0, restsUntil: 0 };
    mine.current = shown;
    everything.add(shown);
    return () => void everything.delete(shown);
  }, [key]);
  return {
    ask: useCallback(async () => mine.current && askAgain(outdate(mine.current)), []),
    rest: useCallback((failure: unknown) => mine.current && rest(mine.current, failure), []),
  };
}

const outdate = (shown: Shown) => Object.assign(shown, { outdated: true, restsUntil: 0 });

/** The server may hold something else than what is shown now. */
export function outdateEverything(): void {
  everything.forEach(outdate);
}

/** The line is back: what was cut off need not wait, so that its error does not stand beside the new success. */
export function noticeAnswer(): void {
  for (const shown of everything) if (shown.isCutOff) shown.restsUntil = 0;
}

/**
 * Quietly loads once more what is outdated and does not rest; under an open form only the shared data. Ends with all
 * questions that are under way, whenever they began.
 */
export function catchUp(underForm = false): Promise<unknown> {
  for (const shown of everything) {
    const isDue = shown.outdated && shown.restsUntil <= performance.now();
    if (isDue && (shown.isShared || !underForm)) void askAgain(shown);
  }
  return Promise.all([...everything].map(({ loading }) => loading));
}

/** A question under way may be older than the news: then another one follows it. */
function askAgain(shown: Shown): Promise<unknown> {
  shown.loading ??= loadUntilNew(shown);
  return shown.loading;
}

async function loadUntilNew(shown: Shown): Promise<unknown> {
  let failure: unknown;
  do {
    shown.outdated = false;
    failure = await shown.load().then(
      () => undefined,
      (reason) => reason,
    );
  } while (shown.outdated && everything.has(shown));
  // In the same step as the last look for news, which would otherwise find nobody to ask.
  shown.loading = undefined;
  if (failure === undefined) {
    shown.pause = 0;
    noticeAnswer();
  } else rest(shown, failure);
  return failure;
}

/** Five seconds after a cut line, half a minute where the server has to recover, and twice as long each further time. */
function rest(shown: Shown, failure: unknown): void {
  if (!(failure instanceof ApiError && (isAnswerLost(failure) || isRetryable(failure)))) return;
  const isCutOff = errorStatus(failure) === 0;
  const pause = Math.min(Math.max(isCutOff ? 5_000 : 30_000, 2 * shown.pause), 300_000);
  Object.assign(shown, { outdated: true, isCutOff, pause, restsUntil: performance.now() + pause });
}

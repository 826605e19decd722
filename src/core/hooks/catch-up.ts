import { useCallback, useEffect, useRef } from 'preact/hooks';
import { ApiError, errorStatus, isAnswerLost, isRetryable } from '../api';
import { useLatest } from './latest';

/**
 * Something on screen, such as a list of invoices. A write, a lost answer or a live event only marks it as outdated;
 * `catchUp` loads it again. However much happens meanwhile, one question at a time is under way about it.
 */
interface Shown {
  /** Says nothing: a failure is thrown, and leaves the screen as it stands. */
  load: () => Promise<unknown>;
  /** The panel's shared data: they also load under an open form. */
  isShared: boolean;
  outdated: boolean;
  /** Somebody has asked for it during the question under way. */
  isAskedAgain?: boolean;
  /** The question under way. It gives the failure, if any. */
  loading?: Promise<unknown>;
  /** For how long it is left alone after a question without an answer, and until when. */
  pause: number;
  restsUntil: number;
  /** There was no line for its last question. */
  isCutOff?: boolean;
}

const everything = new Set<Shown>();

/**
 * Takes part in every `catchUp` while the screen is open. Another `key` means other data, and begins anew. `ask` has it
 * loaded again at once, and gives the failure. `rest` is for a load of the screen's own that has failed.
 */
export function useCatchUp(load: () => Promise<unknown>, key?: string | null, isShared = false) {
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

/** The phone has its line again: what was cut off loads at once, and its error does not stand beside the new success. */
export function noticeAnswer(): void {
  for (const shown of everything) if (shown.isCutOff) shown.restsUntil = 0;
}

/** Loads what is outdated and does not rest. Ends with all questions that are under way, whenever they began. */
export function catchUp(underForm = false): Promise<unknown> {
  for (const shown of everything) {
    const isDue = shown.outdated && shown.restsUntil <= performance.now();
    if (isDue && (shown.isShared || !underForm)) void askAgain(shown);
  }
  return Promise.all([...everything].map(({ loading }) => loading));
}

function askAgain(shown: Shown): Promise<unknown> {
  shown.isAskedAgain = true;
  shown.loading ??= loadUntilNew(shown);
  return shown.loading;
}

/**
 * A payment that comes in while the invoices load may be missing in the answer: then they load once more, as soon as
 * somebody asks for it. What is merely outdated waits for `catchUp`, which knows whether a form is open.
 */
async function loadUntilNew(shown: Shown): Promise<unknown> {
  let failure: unknown;
  do {
    shown.outdated = shown.isAskedAgain = false;
    failure = await shown.load().then(
      () => undefined,
      (reason) => reason,
    );
  } while (shown.isAskedAgain && everything.has(shown));
  // Nothing may be awaited since the last look at `isAskedAgain`: later news would wait for a question that has ended.
  shown.loading = undefined;
  if (failure === undefined) {
    shown.pause = 0;
    noticeAnswer();
  } else if (!shown.outdated) rest(shown, failure);
  return failure;
}

/** Five seconds after a cut line, half a minute where the server has to recover, and twice as long each further time. */
function rest(shown: Shown, failure: unknown): void {
  if (!(failure instanceof ApiError && (isAnswerLost(failure) || isRetryable(failure)))) return;
  const isCutOff = errorStatus(failure) === 0;
  const pause = Math.min(Math.max(isCutOff ? 5_000 : 30_000, 2 * shown.pause), 300_000);
  Object.assign(shown, { outdated: true, isCutOff, pause, restsUntil: performance.now() + pause });
}

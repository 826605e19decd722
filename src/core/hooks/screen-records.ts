import { useCallback, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { text, translateServerMessage } from '../../ui/translation';
import { failureText, isRetryable } from '../api';
import { inTime } from '../api/in-time';
import { raise } from '../events';
import type { Reload } from '../screen-props';
import { teller, useAction } from './action';
import { useLatest } from './latest';
import { type Loaded, type LoadOptions, loadSource, type Source, sourceKey, useLoad } from './load';
import { useMountedRef } from './mounted';
import { useUnderWay } from './under-way';

interface ScreenOptions extends LoadOptions {
  /** The shell's reload, where a write also changes the shared data. */
  onDone?: Reload;
}

interface SaveOptions<Answer> {
  /** What to say in place of the server's message, as a Polish source text; "" says nothing. */
  notice?: string | ((answer: Answer) => string);
  /** Runs as soon as the server has agreed, before anything is loaded again: closes the dialog. */
  onSaved?: (answer: Answer) => void;
  /** The refusals after which the records load again. After a conflict or a lost answer they do so by themselves. */
  reloadIf?: (failure: unknown) => boolean;
}

export interface ScreenRecords<Data> extends Omit<Loaded<Data>, 'error'> {
  /** What to say of the last write, question or load that failed, until the person does the next thing; or "". */
  error: string;
  /** The thrown values of the last load, for a `LoadFailure`, and of the last write. */
  loadFailure: Loaded<Data>['error'];
  refusal: unknown;
  /** What the last successful write or question said. */
  notice: string;
  /** The name of the write or question under way, until the screen shows its result; or "". */
  busy: string;
  /**
   * A write whose outcome the screen shows. One at a time; then loads the screen's records and the panel's data again.
   * True when the write succeeded.
   */
  write<Answer>(send: () => Promise<Answer>, options?: SaveOptions<Answer> & { name?: string }): Promise<boolean>;
  /** The same for a dialog or form with a `useAction` of its own: a failure is thrown to it, not shown by the screen. */
  save<Answer>(send: () => Promise<Answer>, options?: SaveOptions<Answer>): Promise<Answer>;
  /**
   * A step that changes nothing, such as a preview: nothing is loaded after it. Gives its answer once the pressed button is
   * enabled again, so that a dialog can hand the focus back to it; undefined after a failure, which the screen shows.
   */
  ask<Answer>(
    question: () => Promise<Answer>,
    options?: { name?: string; notice?: string },
  ): Promise<Answer | undefined>;
  /** Loads everything again, after a write made elsewhere, and says `notice` about it. */
  refresh(notice?: string): Promise<void>;
  /** Takes away what is said of the last write. */
  clear(): void;
}

/** The records of a screen with a path of its own, and the one way in which the screen changes them. Null rests. */
export function useScreenRecords<Data>(path: string | null, options?: ScreenOptions): ScreenRecords<Data>;
export function useScreenRecords<Data>(
  loader: Source<Data>,
  options: ScreenOptions & { key: string },
): ScreenRecords<Data>;
export function useScreenRecords<Data>(
  source: Source<Data>,
  { onDone, ...options }: ScreenOptions = {},
): ScreenRecords<Data> {
  const action = useAction();
  const [notice, setNotice] = useState('');
  /** Until its saves and reloads end, the screen shows outdated versions. */
  const [isUnsettled, untilSettled] = useUnderWay();
  const key = sourceKey(source, options) ?? '';
  const { error: loadFailure, hasAnswered, ...loaded } = useTellingLoad(source, { ...options, key });

  // Whoever chooses the next child or loads again has read why the last write failed; a load by itself leaves it standing.
  useLayoutEffect(action.clear, [key]);
  const clear = useCallback(() => {
    action.clear();
    setNotice('');
  }, []);
  const reload: typeof loaded.reload = useCallback(
    (how) => {
      if (!how?.silent) clear();
      return loaded.reload(how);
    },
    [loaded.reload],
  );

  const isShown = useMountedRef();
  const latest = useLatest({ onDone });
  const reloadAll = async () => {
    const isUp = isShown.current && (await inTime(loaded.reload({ silent: true })).then(hasAnswered, () => false));
    if (isUp) await latest.current.onDone?.();
    // The line is dead; or somebody has left and come back during the save, to records from before it. They load later.
    else raise('orva-outdated');
  };
  const refresh = (notice = '') =>
    untilSettled(async () => {
      action.clear();
      setNotice(notice);
      // A reload that fails or hangs neither makes the write a failure nor holds up the next one.
      await inTime(reloadAll()).catch(() => {});
    });

  const save: ScreenRecords<Data>['save'] = (send, { notice = savedMessage, onSaved, reloadIf } = {}) =>
    untilSettled(async () => {
      // "Saved" of the last write must not stand there while this one is on its way.
      clear();
      const tellElsewhere = teller();
      const answer = await send().catch((failure: unknown) => {
        if (reloadIf?.(failure)) void refresh();
        throw failure;
      });
      const said = typeof notice === 'function' ? notice(answer) : notice;
      if (said && !isShown.current) tellElsewhere(translateServerMessage(said));
      onSaved?.(answer);
      await refresh(said);
      return answer;
    });

  const ask: ScreenRecords<Data>['ask'] = async (question, options) => {
    clear();
    let answer: Awaited<ReturnType<typeof question>> | undefined;
    await action.run(async () => {
      answer = await question();
    }, options);
    return answer;
  };

  return {
    ...loaded,
    reload,
    error: failureText(action.error ?? loadFailure),
    loadFailure,
    refusal: action.error,
    notice: translateServerMessage(notice || action.notice),
    busy: action.busy || (isUnsettled ? 'settle' : ''),
    write: (send, { name, ...rest } = {}) => action.run(() => save(send, rest), { name }),
    save,
    ask,
    refresh,
    clear,
  };
}

/** A load that also tells whether its last question reached the server, if only for a refusal. */
function useTellingLoad<Data>(source: Source<Data>, options: LoadOptions & { key: string }) {
  const failure = useRef<unknown>(undefined);
  const load = (from: NonNullable<Source<Data>>) => {
    failure.current = undefined;
    return loadSource(from).catch((reason: unknown) => Promise.reject((failure.current = reason)));
  };
  const hasAnswered = () => failure.current === undefined || !isRetryable(failure.current);
  return { ...useLoad(source && (() => load(source)), options), hasAnswered };
}

function savedMessage(answer: unknown): string {
  const message = (answer as { message?: unknown } | undefined)?.message;
  return message ? String(message) : text('Zmiana została zapisana');
}

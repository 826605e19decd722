import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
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
  /**
   * What to say in place of the server's message, as a Polish source text; "" says nothing. Whoever has left the screen
   * meanwhile reads it in the panel's toast.
   */
  notice?: string | ((answer: Answer) => string);
  /** Runs as soon as the server has agreed, before anything is loaded again: closes the dialog. */
  onSaved?: (answer: Answer) => void;
  /** The refusals after which the records load again. After a conflict or a lost answer they do so by themselves. */
  reloadIf?: (failure: unknown) => boolean;
}

interface WriteOptions<Answer> extends SaveOptions<Answer> {
  /** Tells the pressed button from the others in `busy`. */
  name?: string;
}

export interface ScreenRecords<Data> extends Omit<Loaded<Data>, 'error'> {
  /** Why the last write, question or load failed, until the person loads again, makes another choice or writes; or "". */
  error: string;
  /** The thrown values of the last load and of the last write. */
  loadFailure: unknown;
  refusal: unknown;
  /** What the last successful write or question said. */
  notice: string;
  /** The name of the write or question under way, until the screen shows its result; or "". So too for a dialog that was left. */
  busy: string;
  /**
   * A write whose outcome the screen shows. One at a time; then loads the screen's records and the panel's data again.
   * True when the write succeeded.
   */
  write<Answer>(send: () => Promise<Answer>, options?: WriteOptions<Answer>): Promise<boolean>;
  /** The same for a dialog or form with a `useAction` of its own: a failure is thrown to it, not shown by the screen. */
  save<Answer>(send: () => Promise<Answer>, options?: SaveOptions<Answer>): Promise<Answer>;
  /**
   * A step that changes nothing, such as a preview: nothing is loaded after it. Gives its answer once the pressed button
   * can take the focus back from a dialog; undefined after a failure, which the screen shows.
   */
  ask<Answer>(
    question: () => Promise<Answer>,
    options?: { name?: string; notice?: string },
  ): Promise<Answer | undefined>;
  /** Loads everything again, after a write made elsewhere with what is to be said about it. */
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
  const [isUnsettled, settle] = useUnderWay();
  const latest = useLatest({ onDone });
  const key = sourceKey(source, options) ?? '';
  /** Why the last load failed; a reload tells only that it has. */
  const lastFailure = useRef<unknown>(undefined);
  const load = (from: NonNullable<Source<Data>>) => {
    lastFailure.current = undefined;
    return loadSource(from).catch((failure: unknown) => Promise.reject((lastFailure.current = failure)));
  };
  const { error: loadError, ...loaded } = useLoad(source && (() => load(source)), { ...options, key });

  // Whoever asks for something has read why the last write failed. What loads by itself must not take it away.
  useEffect(action.clear, [key]);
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
  const showResult = async () => {
    const hasAnswered = () => !isDown(lastFailure.current);
    const reload = () => inTime(loaded.reload({ silent: true })).then(hasAnswered, () => false);
    // Somebody who has come back to the screen has loaded it too early, and over a dead line the rest follows later.
    if (isShown.current && (await reload())) await latest.current.onDone?.();
    else raise('orva-outdated');
  };
  const refresh = (notice = '') =>
    settle(async () => {
      action.clear();
      setNotice(notice);
      // What was written stays written, whatever becomes of the reload; and a line that hangs holds up no other write.
      await inTime(showResult()).catch(() => {});
    });

  const save: ScreenRecords<Data>['save'] = (send, { notice = savedMessage, onSaved, reloadIf } = {}) =>
    settle(async () => {
      // The last write's success must not pass for this one's, which may be long in coming.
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
    error: failureText(action.error ?? loadError),
    loadFailure: loadError,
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

const isDown = (failure: unknown) => failure !== undefined && isRetryable(failure);

function savedMessage(answer: unknown): string {
  const message = (answer as { message?: unknown } | undefined)?.message;
  return message ? String(message) : text('Zmiana została zapisana');
}

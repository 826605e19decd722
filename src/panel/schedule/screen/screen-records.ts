import { useCallback, useRef, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { type LoadOptions, useAction, useLoad } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { text, translateServerMessage } from '../../../ui/translation';

interface WriteOptions<Answer> {
  /** Tells the pressed button from the others in `busy`. */
  name?: string;
  /** What to say in place of the server's message, as a Polish source text. */
  notice?: string;
  /** Runs as soon as the server has agreed, before anything is loaded again: closes the dialog. */
  onSaved?: (answer: Answer) => void;
}

export interface ScreenRecords<Data> {
  data: Data | undefined;
  loading: boolean;
  /** Why the last write or load failed, until a load succeeds or another write starts. */
  error: string;
  /** What the last successful write said. */
  notice: string;
  /** The name of the write under way, until the screen shows its result; or "". */
  busy: string;
  /** One at a time; then loads the screen's records and the panel's data again. True when the write succeeded. */
  write<Answer>(send: () => Promise<Answer>, options?: WriteOptions<Answer>): Promise<boolean>;
  /** Loads everything again, after a write made elsewhere with what is to be said about it. */
  refresh(notice?: string): Promise<boolean>;
  /** Takes the error of the last write away. */
  clearError(): void;
}

/** The records of a screen with a path of its own, and the one way in which the screen changes them. */
export function useScreenRecords<Data>(
  source: string | (() => Promise<Data>),
  { onDone, ...options }: LoadOptions & { onDone?: Reload } = {},
): ScreenRecords<Data> {
  const { data, loading, error: loadError, reload } = useLoad<Data>(source, options);
  const { run, busy, error: writeError, clear } = useAction();
  const [notice, setNotice] = useState('');
  const latest = useRef({ data, onDone });
  latest.current = { data, onDone };
  /** The data that a failed write was made on: newer data has answered its error. */
  const failedOn = useRef<Data | undefined>(undefined);

  const write = useCallback<ScreenRecords<Data>['write']>(
    (send, { name, notice, onSaved } = {}) =>
      run(
        async () => {
          try {
            const answer = await send();
            setNotice(notice ?? savedMessage(answer));
            onSaved?.(answer);
          } catch (error) {
            failedOn.current = latest.current.data;
            setNotice('');
            throw error;
          }
          await reload({ silent: true });
          await latest.current.onDone?.();
        },
        { name },
      ),
    [run, reload],
  );

  const refresh = useCallback((notice = '') => write(async () => undefined, { name: 'refresh', notice }), [write]);

  const error = writeError !== undefined && failedOn.current === data ? writeError : loadError;
  return {
    data,
    loading,
    error: error === undefined ? '' : errorText(error),
    notice: translateServerMessage(notice),
    busy,
    write,
    refresh,
    clearError: clear,
  };
}

function savedMessage(answer: unknown): string {
  const message = (answer as { message?: unknown } | undefined)?.message;
  return message ? String(message) : text('Zmiana została zapisana');
}

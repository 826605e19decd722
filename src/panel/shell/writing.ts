import { useCallback, useRef, useState } from 'preact/hooks';
import { ApiError, apiRequest, errorText, type Method } from '../../core/api';
import { inTime } from '../../core/api/in-time';
import { useWindowEvent } from '../../core/events';
import { useExpiry, useUnderWay } from '../../core/hooks';
import type { Act, Reload, WriteAttendance } from '../../core/screen-props';
import { translate, translateServerMessage } from '../../ui/translation';

/** Five seconds, or as long as it takes to read. */
const toastTime = (text: string) => Math.max(5000, text.length * 80);

/** The panel's one way to write, and the toast that tells what became of it. */
export function useWriting(reload: Reload) {
  const [isWriting, followWrite] = useUnderWay();
  const [isSettling, followReload] = useUnderWay();
  const { toast, setToast } = useToast(isSettling);

  const act: Act = useCallback(
    async <T>(path: string, body?: unknown, method?: Method, send = () => apiRequest<T>(path, body, method)) => {
      const answer = await followWrite(send).catch((problem) => {
        if (problem instanceof ApiError) setToast(errorText(problem));
        throw problem;
      });
      const { message } = answer as { message?: unknown };
      setToast(message ? translateServerMessage(String(message)) : translate('Zmiany zostały zapisane'));
      // The dialog waits for the new data: a changed record must not open again as it was. Other writes wait only briefly.
      const isChange = ['version', 'expected_version'].some((name) => name in Object(body));
      await followReload(() => inTime(reload(), isChange ? 10_000 : 2000)).catch(() => {});
      return answer;
    },
    [],
  );

  const writeAttendance: WriteAttendance = useCallback(async (saving) => {
    const answer = await saving;
    // The list shows what was saved already: the data may be long in coming.
    if (answer.status !== 'queued_offline') void reload();
    return answer;
  }, []);

  return { act, writeAttendance, toast, setToast, isWriting };
}

/** Every message is an object of its own: the same words have their time once more, and are read out once more. */
function useToast(isHeld: boolean) {
  const [toast, showToast] = useState({ text: '' });
  const setToast = useCallback((text: string) => showToast({ text }), []);
  // A success is not gone before the dialog that it is about.
  useExpiry(!isHeld && toast.text && toast, toastTime(toast.text), () => setToast(''));
  // A line that breaks ends several writes at once, and each is to be read.
  const lateNews = useRef<string[]>([]);
  useWindowEvent('orva-toast', ({ text }) =>
    showToast((shown) => {
      const told = shown.text === lateNews.current.join('\n') ? lateNews.current : [];
      lateNews.current = [...new Set([...told, text])];
      return { text: lateNews.current.join('\n') };
    }),
  );
  return { toast, setToast };
}

import { useCallback, useRef, useState } from 'preact/hooks';
import { errorStatus, errorText } from '../../../core/api';
import { useExpiry, useLatest, useMountedRef } from '../../../core/hooks';
import type { CheckinAnswer } from '../../../core/records';
import { translate } from '../../../ui/translation';
import { scanCheckinCode } from './api';
import { checkinMessage, withCheckin } from './checkin-rules';

export interface ScannerToast {
  tone: 'success' | 'info' | 'error';
  text: string;
}

const seconds = (count: number) => count * 1000;

/** Sends codes one at a time. A code that stays before the camera is sent once, not five times a second. */
export function useCheckinSubmit(occurrenceId: string, onCheckedIn: (answer: CheckinAnswer) => void) {
  const [checking, setChecking] = useState(false);
  const [toast, setToast] = useState<ScannerToast>();
  const [recent, setRecent] = useState<CheckinAnswer[]>([]);
  const busy = useRef(false);
  const open = useMountedRef();
  const last = useRef({ text: '', ignoredUntil: 0 });
  const latest = useLatest(onCheckedIn);

  useExpiry(toast, seconds(toast?.tone === 'error' ? 6 : 4), () => setToast(undefined));

  /** True when the code was accepted. */
  const submitCheckinCode = useCallback(
    async (typed: string, source: 'camera' | 'manual'): Promise<boolean> => {
      const text = typed.trim();
      const isRepeat = source === 'camera' && text === last.current.text && Date.now() < last.current.ignoredUntil;
      if (!text || busy.current || isRepeat) return false;
      const ignoreFor = (time: number) => {
        last.current = { text, ignoredUntil: Date.now() + time };
      };
      busy.current = true;
      setChecking(true);
      ignoreFor(seconds(3));
      try {
        const answer = await scanCheckinCode(occurrenceId, text);
        if (!open.current) return true;
        ignoreFor(seconds(60));
        setToast({ tone: answer.already ? 'info' : 'success', text: checkinMessage(answer) });
        setRecent((old) => withCheckin(old, answer));
        latest.current(answer);
        return true;
      } catch (problem) {
        const status = errorStatus(problem);
        ignoreFor(seconds(status === 0 || status >= 500 ? 3 : 15));
        const message = errorText(problem, translate('Nie udało się potwierdzić obecności.'));
        if (open.current) setToast({ tone: 'error', text: message });
        return false;
      } finally {
        busy.current = false;
        if (open.current) setChecking(false);
      }
    },
    [occurrenceId],
  );

  return { submitCheckinCode, checking, toast, recent };
}

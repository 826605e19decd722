import { useCallback, useRef, useState } from 'preact/hooks';
import { errorStatus, failureText } from '../../../core/api';
import { inTime } from '../../../core/api/in-time';
import { markOf } from '../../../core/device/attendance-rules';
import { noteTaken, takenMarks } from '../../../core/device/known-attendance';
import { useAction, useExpiry, useLatest, useMountedRef } from '../../../core/hooks';
import type { AttendanceMark, CheckinAnswer } from '../../../core/records';
import { translate } from '../../../ui/translation';
import { scanCheckinCode } from './api';
import { checkinMessage, withCheckin } from './checkin-rules';

export interface ScannerToast {
  tone: 'success' | 'info' | 'error';
  text: string;
}

const seconds = (count: number) => count * 1000;

/** Sends codes one at a time. A code that stays before the camera is sent once, not five times a second. */
export function useCheckinSubmit(
  occurrenceId: string,
  marks: ReadonlyMap<string, AttendanceMark> | undefined,
  onCheckedIn: (mark: AttendanceMark) => void,
) {
  const action = useAction();
  const [accepted, setAccepted] = useState<ScannerToast>();
  const [recent, setRecent] = useState<CheckinAnswer[]>([]);
  const open = useMountedRef();
  const last = useRef({ text: '', ignoredUntil: 0 });
  const latest = useLatest({ marks, onCheckedIn });

  useExpiry(accepted, seconds(4), () => setAccepted(undefined));
  useExpiry(action.error, seconds(6), action.clear);

  /** True when the code was accepted. */
  const submitCheckinCode = useCallback(
    async (typed: string, source: 'camera' | 'manual'): Promise<boolean> => {
      const text = typed.trim();
      const isRepeat = source === 'camera' && text === last.current.text && Date.now() < last.current.ignoredUntil;
      if (!text || isRepeat) return false;
      const ignoreFor = (time: number) => {
        last.current = { text, ignoredUntil: Date.now() + time };
      };
      const check = async () => {
        const taken = takenMarks();
        // A late answer is no word on what the list has heard of the child since.
        const { marks } = latest.current;
        const answer = await scanCheckinCode(occurrenceId, text);
        const participant_id = answer.participant?.id ?? '';
        const status = answer.status || 'present';
        const known = marks?.get(participant_id);
        const isKnown = status === known?.status;
        const mark = isKnown ? { ...known } : markOf(occurrenceId, { note: '', ...known, participant_id, status });
        // With `already` it has written nothing: an unsaved mark stays on the version that it was made on.
        if (answer.already) mark.version = 0;
        if (participant_id) noteTaken(taken, [mark], false);
        latest.current.onCheckedIn(mark);
        if (!open.current) return;
        // Late, it says nothing of the next child: what she was refused for stays, and her code is not sent again.
        if (last.current.text === text) {
          action.clear();
          ignoreFor(seconds(60));
        }
        setAccepted({ tone: answer.already ? 'info' : 'success', text: checkinMessage(answer) });
        setRecent((old) => withCheckin(old, answer));
      };
      return action.run(() => {
        ignoreFor(seconds(3));
        setAccepted(undefined);
        // On a dead line the next child would wait for ever. An answer that comes later still counts.
        return inTime(check()).catch((problem: unknown) => {
          const status = errorStatus(problem);
          ignoreFor(seconds(status === 0 || status >= 500 ? 3 : 15));
          throw problem;
        });
      });
    },
    [occurrenceId, action.run, action.clear],
  );

  const refusal = failureText(action.error, translate('Nie udało się potwierdzić obecności.'));
  const toast: ScannerToast | undefined = refusal ? { tone: 'error', text: refusal } : accepted;
  return { submitCheckinCode, checking: !!action.busy, toast, recent };
}

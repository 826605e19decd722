import { useCallback, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { errorStatus, errorText } from '../../../core/api';
import { hapticFeedback } from '../../../core/device';
import { teller, useAction, useExpiry } from '../../../core/hooks';
import type { AttendanceWrite, SaveResult } from '../../../core/records';
import { plural, translate } from '../../../ui/translation';
import { type AttendanceRowState, itemsToSave, noteFailure } from './rows';
import type { OpenList } from './use-open-list';
import { useOthersChanges } from './use-others-changes';

/** What became of the last save. */
interface AttendanceFeedback {
  tone: 'success' | 'offline' | 'error';
  /** In the language of the moment. */
  text: () => string;
  /** Somebody else saved meanwhile; fresh data lets the person go on. */
  conflict?: boolean;
}

export const people = (count: number) => plural(count, 'osoba', 'osoby', 'osób');

const successTime = 6000;

/** Saves the open list and says what became of it. `onSaved` gets the list that was sent, open still or not. */
export function useSaving(
  list: OpenList,
  rows: readonly AttendanceRowState[],
  write: (marks: AttendanceWrite) => Promise<SaveResult>,
  onSaved: (list: OpenList) => void,
) {
  const [feedback, setFeedback] = useState<AttendanceFeedback>();
  const saving = useAction();
  const busy = saving.busy !== '';
  const tellOfOthers = useOthersChanges(list.id, rows);

  /** A list that was left waits for its answer alone, and keeps nobody from the next class. */
  const leave = useRef(() => {});
  useLayoutEffect(() => () => leave.current(), [list.key]);

  const closeFeedback = useCallback(() => setFeedback(undefined), []);
  /** News of an earlier save end with the next mark; an error stays to be read. */
  const closeNews = useCallback(() => setFeedback((old) => (old?.tone === 'error' ? old : undefined)), []);

  const allSent = feedback?.tone === 'offline' && !rows.some(({ queued }) => queued);
  useLayoutEffect(closeFeedback, [list.key, allSent]);
  useExpiry(feedback?.tone === 'success' && feedback, successTime, closeFeedback);

  /** `leaving`: the person goes on as soon as everything is saved. */
  const saveAttendance = async (leaving: boolean): Promise<boolean> => {
    if (busy) return false;
    const items = itemsToSave(rows);
    if (!items.length) return true;
    closeFeedback();
    const tellElsewhere = teller();
    let isLeft = false;
    const tell = (outcome: AttendanceFeedback) => {
      if (isLeft || (leaving && outcome.tone !== 'error')) tellElsewhere(outcome.text());
      else setFeedback(outcome);
      hapticFeedback(outcome.tone === 'error' ? 'warning' : 'success');
    };
    if (tellOfOthers()) {
      tell(failed(undefined, true));
      return false;
    }
    const save = async () => {
      try {
        const { status } = await write({ occurrence_id: list.id, items });
        onSaved(list);
        tell(status === 'queued_offline' ? keptOnDevice : saved(items.length));
      } catch (error) {
        noteFailure(items, rows);
        tell(failed(error));
        throw error;
      }
    };
    return saving.run(() => {
      const left = new Promise<void>((resolve) => {
        leave.current = () => {
          isLeft = true;
          resolve();
        };
      });
      return Promise.race([save(), left]);
    });
  };

  return { saveAttendance, busy, feedback, closeFeedback, closeNews, tellOfOthers };
}

function saved(count: number): AttendanceFeedback {
  return { tone: 'success', text: () => translate('Zapisano obecność: {0}.', people(count)) };
}

const keptOnDevice: AttendanceFeedback = {
  tone: 'offline',
  text: () => translate('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.'),
};

function failed(error: unknown, conflict = errorStatus(error) === 409): AttendanceFeedback {
  const text = () =>
    conflict
      ? translate('Ktoś w międzyczasie zmienił tę listę. Odśwież dane, sprawdź oznaczone wiersze i zapisz ponownie.')
      : errorText(error, translate('Nie udało się zapisać obecności. Spróbuj ponownie.'));
  return { tone: 'error', conflict, text };
}

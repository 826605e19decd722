/*
 * Offers the steps of one class: start, end, write or correct the summary, open the attendance
 * list. Which buttons show follows from the stored session, if there is one, and otherwise from
 * where `now` lies in the start window. Starting is sent from here and its answer is put into
 * `learning`; the other steps are left to the parent's callbacks.
 */
import { useLayoutEffect } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { ClassOccurrence, LearningSession, LessonPlan } from '../../../core/records';
import { Button, ErrorNote, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { startSession } from './api';
import { startWindow } from './lesson';
import type { useLearningSessions } from './use-learning-sessions';

interface Props {
  occurrence: ClassOccurrence;
  plan?: LessonPlan;
  learning: ReturnType<typeof useLearningSessions>;
  now: number;
  /** Everybody is marked. */
  saved: boolean;
  /**
   * Called before the request goes out, so also for a start that then fails.
   */
  onStart: () => void;
  onSummary: (session: LearningSession) => void;
  onAttendance: () => void;
}

/** Starting a class, ending it, and the way to its attendance list. */
export function LessonSteps({ occurrence, plan, learning, now, saved, onStart, onSummary, onAttendance }: Props) {
  const start = useAction();
  const session = learning.sessions.get(occurrence.id);
  // Once the class is seen to run, nobody is told that it may not have started.
  useLayoutEffect(start.clear, [session?.status]);
  if (learning.state === 'off') return null;
  // The place is held by a skeleton until the sessions are asked for; buttons drawn now could
  // offer to start a class that already runs.
  if (learning.state === 'idle') return <div class="line dp-steps ov-skeleton" aria-hidden="true" />;

  const time = startWindow(occurrence, now);
  // Stands in for the session of a class that was never started, so that its summary can still be
  // written. Version 0 says that the server has none, and the planned start serves as the time of
  // starting.
  const unwritten: LearningSession = {
    occurrence_id: occurrence.id,
    status: 'finished',
    lesson_id: null,
    started_at: occurrence.start,
    topic: occurrence.topic ?? '',
    notes: '',
    version: 0,
  };
  const busy = !!start.busy;
  // A class without a plan is started with a null lesson. If the run does not succeed, the
  // sessions are read again, since the server may hold something other than what is shown.
  const startLesson = async () => {
    onStart();
    const started = await start.run(async () => learning.put(await startSession(occurrence.id, plan?.id ?? null)));
    if (!started) void learning.refresh();
  };

  // Without a session, 'early' gives a disabled start button with a hint, and 'late' replaces it
  // with the summary built from `unwritten`. With a session the time no longer matters: 'running'
  // can be ended, 'finished' can be corrected. The attendance button is there in each case and is
  // only blocked while a start is under way.
  return (
    <>
      <ErrorNote>{failureText(start.error)}</ErrorNote>
      <div class="line dp-steps">
        {!session && time !== 'late' && (
          <Button type="button" busy={busy} disabled={time === 'early'} onClick={startLesson}>
            {!busy && <Icon name="Play" size={18} />}
            {busy ? translate('Rozpoczynamy…') : translate('Rozpocznij zajęcia')}
          </Button>
        )}
        {session?.status === 'running' && (
          <Button type="button" onClick={() => onSummary(session)}>
            {translate('Zakończ zajęcia')}
          </Button>
        )}
        {(session ? session.status === 'finished' : time === 'late') && (
          <Button type="button" secondary onClick={() => onSummary(session ?? unwritten)}>
            {session ? translate('Popraw podsumowanie') : translate('Zapisz podsumowanie')}
          </Button>
        )}
        <Button type="button" secondary disabled={busy} onClick={onAttendance}>
          {saved ? translate('Obecność zapisana') : translate('Lista obecności')}
        </Button>
      </div>
      {!session && time === 'early' && (
        <p class="field-hint">{translate('Zajęcia rozpoczniesz najwcześniej godzinę przed początkiem.')}</p>
      )}
    </>
  );
}

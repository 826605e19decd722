/*
 * Shows one class with its lesson plan, the summary once it is finished, and the buttons that move
 * it from not started to running to finished. The plan comes from the group's plans, the session
 * and the choice in the list, and is sent along when the class starts. Sessions belong to the
 * caller's `learning`: a start puts the server's answer there, and the next drawing takes the
 * session from it. Attendance and the writing of the summary are handed to the caller through
 * callbacks.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { apiPath, apiRequest, errorText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import {
  attendanceProgress,
  type BootstrapData,
  type ClassOccurrence,
  type LearningSession,
  type LessonPlan,
} from '../../../core/records';
import { Button, ErrorNote, Icon, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { newestFirst } from './class-notes';
import { LessonStages } from './LessonStages';
import { currentPlan, startWindow } from './lesson';
import type { useLearningSessions } from './use-learning-sessions';

interface Props {
  occurrence: ClassOccurrence;
  data: BootstrapData;
  now: number;
  learning: ReturnType<typeof useLearningSessions>;
  onAttendance: () => void;
  onSummary: (session: LearningSession, plan?: LessonPlan) => void;
}

/** The lesson plan and the steps of one class. Another class begins with a new one. */
export function ClassLesson({ occurrence, data, now, learning, onAttendance, onSummary }: Props) {
  const plans = newestFirst(data.lesson_plans?.filter(({ group_id }) => group_id === occurrence.group_id));
  const session = learning.sessions.get(occurrence.id);
  // An empty string means that nobody has chosen yet. Nothing here clears the choice when
  // `occurrence` changes, so the caller has to mount a new component for another class, for
  // example with a key.
  const [chosenPlan, setChosenPlan] = useState('');
  const plan = currentPlan(plans, session, chosenPlan);
  const start = useAction();
  // Sends the plan on screen, or null when the group has none. Without a result from the action
  // the sessions are asked for again, so that the buttons follow what the server holds.
  const startLesson = async () => {
    const lesson = { lesson_id: plan?.id ?? null };
    const started = await start.run(async () =>
      learning.put(await apiRequest<LearningSession>(apiPath`/learning/sessions/${occurrence.id}/start`, lesson)),
    );
    if (!started) void learning.refresh();
  };

  // The choice of plan is locked as soon as a session exists, because the plan was sent with the
  // start. The steps wait for the `ready` state: before it, a missing session could just as well
  // be one that has not been loaded, and the start button would be offered wrongly.
  return (
    <>
      {plans.length > 1 && (
        <SelectField
          label={translate('Konspekt')}
          value={plan?.id}
          disabled={!!session}
          onValue={setChosenPlan}
          options={plans.map(({ id, name }) => ({ value: id, label: name }))}
        />
      )}
      {plan ? <LessonStages plan={plan} /> : <NoPlan />}
      {session?.status === 'finished' && (session.topic || session.notes) && (
        <div class="dp-summary">
          {session.topic && (
            <p>
              <b>{translate('Temat:')}</b> {session.topic}
            </p>
          )}
          {session.notes && <p class="dp-lines">{session.notes}</p>}
        </div>
      )}
      <ErrorNote>{start.error !== undefined && errorText(start.error)}</ErrorNote>
      {learning.state === 'ready' && (
        <Steps
          occurrence={occurrence}
          session={session}
          now={now}
          busy={!!start.busy}
          saved={attendanceProgress(data, occurrence).complete}
          onStart={startLesson}
          onSummary={(session) => onSummary(session, plan)}
          onAttendance={onAttendance}
        />
      )}
    </>
  );
}

function NoPlan() {
  return (
    <div class="dp-no-plan">
      <p>{translate('Brak konspektu dla tej grupy.')}</p>
      <Link class="small-link" href="/panel/materialy">
        {translate('Przygotuj konspekt')}
      </Link>
      <Link class="small-link" href="/panel/cwiczenia">
        {translate('Biblioteka ćwiczeń')}
      </Link>
    </div>
  );
}

interface StepsProps extends Pick<Props, 'occurrence' | 'now' | 'onAttendance'> {
  /**
   * Missing until the class is started or its summary is written.
   */
  session?: LearningSession;
  busy: boolean;
  /** Everybody is marked. */
  saved: boolean;
  onStart: () => void;
  /**
   * Takes the session alone; `ClassLesson` adds the plan before it passes the call on.
   */
  onSummary: (session: LearningSession) => void;
}

/**
 * A session decides before the clock does: a running class can be ended however late it is, and
 * `time` matters only while there is no session.
 */
function Steps({ occurrence, session, now, busy, saved, onStart, onSummary, onAttendance }: StepsProps) {
  const time = startWindow(occurrence, now);
  // Stands in for the session of a class that nobody started in time. Its version 0 tells the
  // summary dialog that the server has none yet, and the status makes the dialog speak of a
  // summary instead of ending the class.
  const unwritten: LearningSession = {
    occurrence_id: occurrence.id,
    status: 'finished',
    lesson_id: null,
    started_at: occurrence.start,
    topic: occurrence.topic ?? '',
    notes: '',
    version: 0,
  };
  // Without a session, `early` gives a disabled start button with a hint, `late` gives the button
  // for writing the summary, and anything between gives a working start. Attendance can be opened
  // in every state except during the start; `saved` changes only its label.
  return (
    <>
      <div class="dp-steps">
        {!session && time !== 'late' && (
          <Button type="button" busy={busy} disabled={time === 'early'} onClick={onStart}>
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

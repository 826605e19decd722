/*
 * Picks one of today's classes and shows its plan, its state, the equipment to prepare and the
 * summary of the group's previous class. The class follows the user's choice, then a start just
 * pressed, then the clock; session, plans, exercises and equipment are all derived from it on each
 * drawing. Starting happens in `LessonSteps`, while the summary is written in a dialog that this
 * component opens with its own copy of the class. Both work on the same `learning`, so a saved
 * session shows up in every part of the card.
 */
import { useState } from 'preact/hooks';
import { useOpened } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { attendanceProgress, type ClassOccurrence, type LearningSession, newestFirst } from '../../../core/records';
import { formatDate, formatTime } from '../../../core/time';
import { aggregateEquipment, stageExerciseIds, useExercisesByIds } from '../../../training';
import { Icon, type IconName, LinkButton, pickLocalized, SelectField, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { DayPlanProps } from './day-plan-props';
import { FinishClassDialog, type FinishClassDialogProps } from './FinishClassDialog';
import { LessonStages } from './LessonStages';
import { LessonSteps } from './LessonSteps';
import { currentPlan, defaultClass, previousClass } from './lesson';
import { useLearningSessions } from './use-learning-sessions';

interface Props extends Pick<DayPlanProps, 'data' | 'now' | 'can'> {
  /** Today's, without the cancelled ones, by start. */
  classes: readonly ClassOccurrence[];
  /**
   * Gets the class as an argument, since the dialog may ask for the attendance of another class
   * than the one on the card.
   */
  onAttendance: (occurrence: ClassOccurrence) => void;
}

/** The lesson plan of one of today's classes, by which its instructor starts and ends the class. */
export function ClassLessonPlan({ classes, data, now, can, onAttendance }: Props) {
  const [chosenClass, setChosenClass] = useState('');
  // An id from the plan list, or empty while nobody has chosen; it goes to `currentPlan` together
  // with the session.
  const [chosenPlan, setChosenPlan] = useState('');
  // The class whose start was pressed last. It holds the card in place only until a session for it
  // appears.
  const [pressedClass, setPressedClass] = useState('');
  // Holds its own class: another one may take the place on the screen while the summary is being written.
  const { dialog: summary, open, close } = useOpened<Pick<FinishClassDialogProps, 'occurrence' | 'session' | 'plan'>>();

  // A class without a predecessor gives an empty list, which `flatMap` drops.
  const earlier = classes.flatMap((one) => previousClass(data.occurrences, one) ?? []);
  // The earlier classes are included because their summaries are shown too. The set removes
  // repeated ids: when a group has two classes today, the first may also be the predecessor of the
  // second.
  const learning = useLearningSessions([...new Set([...classes, ...earlier].map(({ id }) => id))], can.materials);
  // An explicit choice wins for as long as that class is in the list. Otherwise, if class A was
  // pressed and the clock would already give B, A stays until its session is known, and then
  // `defaultClass` decides again. With no class at all the result is undefined, and the lines
  // below have to allow for it.
  const occurrence =
    classes.find(({ id }) => id === chosenClass) ??
    // Until the class is known to have started, another press is meant for it, too.
    classes.find(({ id }) => id === pressedClass && !learning.sessions.has(id)) ??
    defaultClass(classes, now);
  const session = occurrence && learning.sessions.get(occurrence.id);
  const before = occurrence && previousClass(data.occurrences, occurrence);
  const plans = newestFirst(
    occurrence && data.lesson_plans?.filter(({ group_id }) => group_id === occurrence.group_id),
  );
  const plan = currentPlan(plans, session, chosenPlan);
  // Without access to materials the list of ids is empty, so no exercises are asked for. The same
  // map serves the equipment line and the stages of the plan.
  const { map: exercises, loading } = useExercisesByIds(can.materials ? stageExerciseIds(plan?.stages) : []);
  const equipment = aggregateEquipment(plan?.stages, exercises);

  // The card needs both a class and access to materials, but the dialog stands outside that
  // condition and stays open when the card goes. The dialog's class, session and plan are those of
  // the moment it was opened, while its attendance progress is counted from the current `data` on
  // each drawing. The previous summary is shown until this class is finished, when its own takes
  // over at the bottom.
  return (
    <>
      {occurrence && can.materials && (
        <section class="card dp-lesson" data-form aria-labelledby="dp-lesson-title">
          <header class="card-head">
            <Icon name="NotebookPen" size={20} />
            <div>
              <h2 id="dp-lesson-title">{translate('Plan zajęć')}</h2>
              <p>
                {occurrence.name} · {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
              </p>
            </div>
            {learning.state === 'ready' && <SessionStatus session={session} />}
          </header>
          {classes.length > 1 && (
            <SelectField
              label={translate('Zajęcia')}
              value={occurrence.id}
              onValue={(id) => {
                setChosenClass(id);
                // The plans offered belong to the group of the class, so a choice made for one
                // class must not be carried to another.
                setChosenPlan('');
              }}
              options={classes.map(({ id, start, name }) => ({ value: id, label: `${formatTime(start)} · ${name}` }))}
            />
          )}
          {/* Above the plan, which unfolds with the start: the buttons keep their place under the thumb */}
          <LessonSteps
            key={occurrence.id}
            occurrence={occurrence}
            plan={plan}
            learning={learning}
            now={now}
            saved={attendanceProgress(data, occurrence).complete}
            onStart={() => setPressedClass(occurrence.id)}
            onSummary={(session) => open({ occurrence, session, plan })}
            onAttendance={() => onAttendance(occurrence)}
          />
          {before && session?.status !== 'finished' && (
            <WrittenSummary
              session={learning.sessions.get(before.id)}
              title={`${translate('Poprzednie zajęcia')} · ${formatDate(before.start)}`}
            />
          )}
          {/* Folded until the lesson runs, so that the day's classes stay in sight */}
          <details open={session?.status === 'running'}>
            <summary>
              <b>{plan?.name ?? translate('Brak konspektu dla tej grupy.')}</b>
              {!!plan?.minutes && plan.minutes > 0 && <span class="num">{translate('{0} min', plan.minutes)}</span>}
              <Icon name="ChevronDown" size={18} />
            </summary>
            {plans.length > 1 && (
              <SelectField
                label={translate('Konspekt')}
                value={plan?.id}
                disabled={!!session}
                onValue={setChosenPlan}
                options={nameOptions(plans)}
              />
            )}
            {plan ? <LessonStages plan={plan} exercises={exercises} /> : <WaysToPlan />}
          </details>
          {(loading || equipment.length > 0) && (
            <p>
              <b>{translate('Przygotuj sprzęt:')}</b>{' '}
              {loading ? <span class="ov-skeleton dp-wait" /> : equipment.map(pickLocalized).join(', ')}
            </p>
          )}
          {session?.status === 'finished' && <WrittenSummary session={session} />}
        </section>
      )}
      {/* Written past midnight, it outlasts the day's classes */}
      {summary && (
        <FinishClassDialog
          {...summary}
          progress={can.participants && attendanceProgress(data, summary.occurrence)}
          onAttendance={() => onAttendance(summary.occurrence)}
          onClose={() => {
            close();
            // The dialog can be closed during a save, and it also closes itself when a save begun
            // before it was opened comes to an end. In neither case does it hand over a session,
            // so the sessions are asked for again.
            void learning.refresh();
          }}
          onSaved={(session) => {
            // The server's answer goes in directly, so the card shows the finished class without
            // another request.
            learning.put(session);
            close();
          }}
        />
      )}
    </>
  );
}

function SessionStatus({ session }: { session?: LearningSession }) {
  // No session means not started, `finished` shows the time of the end, and any other status
  // counts as running since `started_at`.
  const [tone, icon, label]: [Tone, IconName, string] = !session
    ? ['muted', 'Clock3', translate('Nie rozpoczęto')]
    : session.status === 'finished'
      ? ['green', 'CircleCheck', translate('Zakończone o {0}', formatTime(session.ended_at))]
      : ['blue', 'Timer', translate('W trakcie od {0}', formatTime(session.started_at))];
  return (
    <span class={`ov-status ${tone}`}>
      <Icon name={icon} size={13} />
      {label}
    </span>
  );
}

function WaysToPlan() {
  return (
    <p class="line dp-ways">
      <LinkButton href="/panel/materialy">{translate('Przygotuj konspekt')}</LinkButton>
      <LinkButton href="/panel/cwiczenia">{translate('Biblioteka ćwiczeń')}</LinkButton>
    </p>
  );
}

/**
 * Used for the previous class, with a title, and for the present one, without.
 */
function WrittenSummary({ session, title }: { session?: LearningSession; title?: string }) {
  const { topic, notes } = session ?? {};
  // Checked before the title is drawn, so a heading never stands over an empty summary.
  if (!topic && !notes) return null;
  return (
    <div class="dp-summary">
      {title && (
        <p>
          <b>{title}</b>
        </p>
      )}
      {topic && (
        <p>
          <b>{translate('Temat:')}</b> {topic}
        </p>
      )}
      {notes && <p class="typed is-quiet">{notes}</p>}
    </div>
  );
}

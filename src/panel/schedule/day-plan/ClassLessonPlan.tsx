import { useState } from 'preact/hooks';
import {
  attendanceProgress,
  type BootstrapData,
  type ClassOccurrence,
  type LearningSession,
} from '../../../core/records';
import { formatTime } from '../../../core/time';
import { Icon, SelectField, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassLesson } from './ClassLesson';
import { FinishClassDialog, type FinishClassDialogProps } from './FinishClassDialog';
import { defaultClass } from './lesson';
import { useLearningSessions } from './use-learning-sessions';

interface Props {
  /** Today's, without the cancelled ones, by start. */
  classes: readonly ClassOccurrence[];
  data: BootstrapData;
  now: number;
  canMaterials: boolean;
  onAttendance: (occurrence: ClassOccurrence) => void;
}

/** The lesson plan of one of today's classes, by which its instructor starts and ends the class. */
export function ClassLessonPlan({ classes, data, now, canMaterials, onAttendance }: Props) {
  const [chosen, setChosen] = useState('');
  const learning = useLearningSessions(
    classes.map(({ id }) => id),
    canMaterials,
  );
  // Holds its own class: another one may take the place on the screen while the summary is being written.
  const [summary, setSummary] = useState<Pick<FinishClassDialogProps, 'occurrence' | 'session' | 'plan'>>();

  const occurrence = classes.find(({ id }) => id === chosen) ?? defaultClass(classes, now);
  if (!occurrence || !canMaterials) return null;
  return (
    <section class="card dp-lesson" aria-labelledby="dp-lesson-title">
      <header class="card-head">
        <Icon name="NotebookPen" size={20} />
        <div>
          <h2 id="dp-lesson-title">{translate('Plan zajęć')}</h2>
          <p>
            {occurrence.name} · {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
          </p>
        </div>
        {learning.state === 'ready' && <SessionStatus session={learning.sessions.get(occurrence.id)} />}
      </header>
      {classes.length > 1 && (
        <SelectField
          label={translate('Zajęcia')}
          value={occurrence.id}
          onValue={setChosen}
          options={classes.map(({ id, start, name }) => ({ value: id, label: `${formatTime(start)} · ${name}` }))}
        />
      )}
      <ClassLesson
        key={occurrence.id}
        occurrence={occurrence}
        data={data}
        now={now}
        learning={learning}
        onAttendance={() => onAttendance(occurrence)}
        onSummary={(session, plan) => setSummary({ occurrence, session, plan })}
      />
      {summary && (
        <FinishClassDialog
          {...summary}
          progress={attendanceProgress(data, summary.occurrence)}
          onAttendance={() => onAttendance(summary.occurrence)}
          onClose={() => {
            setSummary(undefined);
            void learning.refresh();
          }}
          onSaved={(session) => {
            learning.put(session);
            setSummary(undefined);
          }}
        />
      )}
    </section>
  );
}

function SessionStatus({ session }: { session?: LearningSession }) {
  const [tone, icon, label]: [Tone, string, string] = !session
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

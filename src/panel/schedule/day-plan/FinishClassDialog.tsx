/*
 * Edits the topic and notes of a class and sends them to the server, which ends the class or
 * corrects its summary. The texts live in a draft kept under the id of the class, outside this
 * component, so closing the dialog does not lose them; only `cancel` drops them. A save goes
 * through `send` of that draft, and the session that comes back is given to `onSaved`.
 */
import { useEffect, useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction } from '../../../core/hooks';
import type { attendanceProgress, ClassOccurrence, LearningSession, LessonPlan } from '../../../core/records';
import { formatTime } from '../../../core/time';
import { useKeptDraft } from '../../../core/unsaved';
import { Button, CopyButton, FormDialog, LinkButton, Notice, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { finishSession } from './api';

export interface FinishClassDialogProps {
  occurrence: ClassOccurrence;
  /** Of version 0 while the server has none. */
  session: LearningSession;
  plan?: LessonPlan;
  /** Unknown to whoever may not see participants. */
  progress: ReturnType<typeof attendanceProgress> | false;
  /**
   * Called from the attendance line, and only while somebody is still unmarked.
   */
  onAttendance: () => void;
  onClose: () => void;
  onSaved: (session: LearningSession) => void;
}

/** What was taught and how it went. Ends a running class, or corrects the summary of one that is over. */
export function FinishClassDialog(props: FinishClassDialogProps) {
  const { occurrence, session, plan, progress, onAttendance, onClose, onSaved } = props;
  // An empty topic falls back to the one planned for the class, hence `||`. The notes have no such
  // second source.
  const known = { topic: session.topic || occurrence.topic || '', notes: session.notes ?? '' };
  // A finger beside the dialog must not cost what was written, and on the way to the attendance it waits.
  const { draft: texts, beside, sending, write, drop, send } = useKeptDraft(`summary of ${occurrence.id}`, known);
  const saving = useAction();
  // `saving` knows only the saves of this dialog, while `sending` also covers one begun before the
  // dialog was closed and opened again.
  const busy = !!saving.busy || sending;
  const finished = session.status === 'finished';
  // Whoever came back to a save under way holds the session from before it.
  const [isLate] = useState(sending);
  // `isLate` keeps its value from the first drawing. Such a dialog never gets the result through
  // its own `save`, so it closes when `sending` turns false; a dialog that saves by itself leaves
  // closing to `onSaved`.
  useEffect(() => {
    if (isLate && !sending) onClose();
  }, [sending]);

  const save = () =>
    saving.run(async () => {
      const version = session.version ?? 0;
      // The plan is sent only with the first version. Version 0 without a plan gives `lesson_id:
      // null` beside the texts; version 3 sends the version and texts alone, so a correction does
      // not touch the plan.
      const body = { version, ...texts, ...(version ? {} : { lesson_id: plan?.id ?? null }) };
      // Reached only when the request succeeds. After a failure the dialog stays open with its
      // texts and shows the error.
      onSaved(await send(() => finishSession(occurrence.id, body)));
    });

  // Unlike `onClose` alone, this gives up what was written.
  const cancel = () => {
    drop();
    onClose();
  };

  return (
    <FormDialog
      title={finished ? translate('Podsumowanie zajęć') : translate('Zakończ zajęcia')}
      onClose={onClose}
      subject={
        <>
          <b>{occurrence.name}</b> · {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
        </>
      }
      submitLabel={
        busy ? translate('Zapisujemy…') : finished ? translate('Zapisz zmiany') : translate('Zakończ zajęcia')
      }
      busy={busy}
      closableWhileBusy
      error={failureText(saving.error)}
      actions={
        <Button type="button" secondary disabled={busy} onClick={cancel}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={save}
    >
      {beside && (
        <Notice tone="amber" action={<CopyButton text={`${beside.topic}\n${beside.notes}`} />}>
          {translate('Ta treść zmieniła się w międzyczasie. Twoja wersja, niezapisana:')}{' '}
          {joinFacts(beside.topic, beside.notes)}
        </Notice>
      )}
      <TextField
        label={translate('Temat zajęć')}
        value={texts.topic}
        data-kept
        readOnly={sending}
        onValue={(topic) => write({ ...texts, topic })}
        maxLength={300}
        placeholder={plan?.name || translate('Czego dziś uczyliśmy się?')}
      />
      <TextAreaField
        label={translate('Notatki prowadzącego')}
        value={texts.notes}
        data-kept
        readOnly={sending}
        onValue={(notes) => write({ ...texts, notes })}
        rows={4}
        maxLength={3000}
        placeholder={translate('Co się udało, co powtórzyć, uwagi o grupie.')}
      />
      <AttendanceLine progress={progress} disabled={busy} onComplete={onAttendance} />
      <p class="field-hint">{translate('Temat i notatki widzi kadra. Rodzicom nic nie wysyłamy.')}</p>
    </FormDialog>
  );
}

interface AttendanceLineProps extends Pick<FinishClassDialogProps, 'progress'> {
  disabled: boolean;
  onComplete: () => void;
}

function AttendanceLine({ progress, disabled, onComplete }: AttendanceLineProps) {
  // False means no access, which must not look like a class with nobody in it.
  if (!progress) {
    return <p>{translate('Nie masz dostępu do listy uczestników. Zwróć się do właściciela lub administratora.')}</p>;
  }
  const { total, marked, complete } = progress;
  // Comes before `complete`, so an empty class is never announced as saved for all 0.
  if (!total) return <p>{translate('Brak zapisanych uczestników')}</p>;
  if (complete) return <p>{translate('Obecność zapisana dla wszystkich ({0})', total)}</p>;
  // With 12 enrolled and 9 marked it says that 3 of 12 are missing. The link is disabled during a
  // save.
  return (
    <p class="dp-missing">
      {translate('Obecność do uzupełnienia: brakuje {0} z {1}', total - marked, total)}
      <LinkButton disabled={disabled} onClick={onComplete}>
        {translate('Uzupełnij obecność')}
      </LinkButton>
    </p>
  );
}

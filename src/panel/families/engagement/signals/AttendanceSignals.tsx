/*
 * Shows attendance signals and lets the office answer each one by creating a contact task or
 * marking it as handled. A card reports the chosen step, the dialog collects the answer, and
 * `save` sends it to the matching request. Instructors get the same list without the steps and
 * without the switch for handled signals. The delicate part is a task whose answer got lost, which
 * a repeated attempt must be able to recognise as its own.
 */
import { useRef, useState } from 'preact/hooks';
import { isAnswerLost } from '../../../../core/api';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import type { StaffProfile } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { CheckField, LongList, Notice, PanelEmptyState, RecordGrid } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { type AttendanceSignal, createContactTask, loadSignals, markHandled, type SignalAnswer } from './api';
import { SignalCard } from './SignalCard';
import { SignalDialog, type SignalStep } from './SignalDialog';

interface Props {
  /** The office acts on signals; an instructor only reads those of the own groups. */
  isStaff: boolean;
  staff: readonly StaffProfile[];
  onDone: Reload;
}

interface OpenDialog {
  step: SignalStep;
  signal: AttendanceSignal;
}

/** Who has been missing from a group's classes, so that somebody can ask the family. */
export function AttendanceSignals({ isStaff, staff, onDone }: Props) {
  const [showHandled, setShowHandled] = useState(false);
  // Keeps the two lists apart, both for loading and as the `choice` of LongList, so changing the
  // switch counts as another list and not as a reload of the same one.
  const key = showHandled ? 'all signals' : 'open signals';
  const records = useScreenRecords(() => loadSignals(showHandled), { key, onDone });
  const { dialog, open, close } = useOpened<OpenDialog>(records.clear);

  /** What a task without an answer was to hold. */
  const unanswered = useRef('');
  // Creates the task and decides whether an "already exists" answer is a success. Say the note
  // "call on Monday" is sent and the answer is lost: the words are remembered and the failure is
  // passed on. Sending the same note again may return `already`, and the match shows that the
  // existing task holds this note, so it passes. With a changed note, or no lost attempt before,
  // the same answer becomes an error.
  const createTask = async (signal: AttendanceSignal, answer: SignalAnswer) => {
    // The signal's key is part of the words, so the same note written for another signal does not
    // match.
    const words = signal.key + answer.note;
    const created = await createContactTask(signal, answer).catch((failure: unknown) => {
      // Remembered only when the outcome is unknown. The ref outlives the dialog, and a later lost
      // attempt replaces the earlier one.
      if (isAnswerLost(failure)) unanswered.current = words;
      throw failure;
    });
    // A colleague's task does not hold this note, so it stays in the dialog.
    if (created.already && answer.note && unanswered.current !== words) {
      throw new Error(translate('Zadanie dla tego sygnału już istnieje.'));
    }
    // Also reached with `already` set and no note: nothing typed could be lost, so the existing
    // task is good enough.
    return created;
  };
  // Both steps close the dialog through `onSaved`, so a failed request does not take the typed
  // note with it.
  const save = ({ step, signal }: OpenDialog, answer: SignalAnswer) =>
    step === 'task'
      ? records.save(() => createTask(signal, answer), {
          // `already` can still be set here, after a recognised repeat or an answer without a
          // note, so the notice must not claim a new task.
          notice: ({ already }) =>
            already ? text('Zadanie dla tego sygnału już istnieje.') : text('Utworzono zadanie kontaktowe.'),
          onSaved: close,
          reloadIf: () => true,
        })
      : records.save(() => markHandled(signal, answer), {
          notice: text('Sygnał oznaczono jako obsłużony. Wróci na listę, jeśli pojawią się nowe nieobecności.'),
          onSaved: close,
        });
  // Leaving `onStep` undefined is what makes a card read-only for instructors.
  const drawSignal = (signal: AttendanceSignal) => (
    <SignalCard
      key={signal.key}
      signal={signal}
      busy={!!records.busy}
      onStep={isStaff ? (step) => open({ step, signal }) : undefined}
    />
  );

  return (
    <div class="screen">
      <div class="block">
        <Notice calm icon="Shield">
          {translate(
            'Sygnały dotyczą wyłącznie frekwencji i nie oceniają sytuacji uczestnika ani rodziny. Służą do spokojnej rozmowy o tym, czy plan zajęć nadal pasuje.',
          )}
          {!isStaff && translate(' Widzisz sygnały tylko dla własnych grup.')}
        </Notice>
        <div class="eng-toolbar">
          <p class="footnote">
            {translate(
              'Sygnał pojawia się po co najmniej 3 kolejnych nieobecnościach lub przy frekwencji poniżej 50% w ostatnich 30 dniach (min. 4 zajęcia).',
            )}
          </p>
          {isStaff && (
            <CheckField label={translate('Pokaż obsłużone')} checked={showHandled} onValue={setShowHandled} />
          )}
        </div>
      </div>
      <EngagementFeedback records={records} />
      <EngagementView records={records}>
        {({ items }) =>
          items?.length ? (
            <section aria-label={translate('Sygnały frekwencji')}>
              <RecordGrid>
                <LongList rows={items} choice={key} draw={drawSignal} />
              </RecordGrid>
            </section>
          ) : (
            <PanelEmptyState
              icon="TrendingUp"
              title={translate('Brak sygnałów')}
              text={translate('Frekwencja w Twoich grupach wygląda dobrze — nic nie wymaga uwagi.')}
            />
          )
        }
      </EngagementView>
      {dialog && <SignalDialog {...dialog} staff={staff} onSave={(answer) => save(dialog, answer)} onClose={close} />}
    </div>
  );
}

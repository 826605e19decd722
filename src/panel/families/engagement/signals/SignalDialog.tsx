/*
 * Collects the answer to one attendance signal, either a contact task or a mark that it was
 * handled. The step sets the title, the submit label and whether a responsible person can be
 * picked, while the note field is there in both. Sending passes the trimmed note and the picked
 * account to onSave, which decides what is requested; the dialog itself calls no endpoint.
 */
import { useState } from 'preact/hooks';
import type { StaffProfile } from '../../../../core/records';
import { FormDialog, SelectField, TextAreaField } from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import type { AttendanceSignal, SignalAnswer } from './api';

export type SignalStep = 'task' | 'handle';

interface Props {
  step: SignalStep;
  signal: AttendanceSignal;
  staff: readonly StaffProfile[];
  /**
   * Its promise is returned from send, so FormDialog gets the outcome of the save and not just the
   * press.
   */
  onSave: (answer: SignalAnswer) => Promise<unknown>;
  onClose: () => void;
}

export function SignalDialog({ step, signal, staff, onSave, onClose }: Props) {
  // Stays unset until somebody is picked, and then leaves as undefined, as the optional
  // assignee_id expects. The handle step draws no select, so there it cannot be set.
  const [assignee, setAssignee] = useState('');
  const [note, setNote] = useState('');
  const isTask = step === 'task';
  // A task goes to an account, which not everybody on the staff has.
  const assignees = staff.flatMap(({ user_id, name }) => (user_id ? [{ value: user_id, label: name }] : []));

  return (
    <FormDialog
      narrow
      title={translate(isTask ? 'Zadanie kontaktowe' : 'Oznacz jako obsłużone')}
      subject={
        <>
          <b>{signal.participant_name}</b> · {signal.group_name}
        </>
      }
      submitLabel={translate(isTask ? 'Utwórz zadanie' : 'Zapisz')}
      cancelLabel={translate('Anuluj')}
      send={() => onSave({ note: note.trim(), assignee_id: assignee || undefined })}
      onClose={onClose}
    >
      <p>{translateServerMessage(signal.message)}</p>
      {isTask && (
        <SelectField
          label={translate('Osoba odpowiedzialna (opcjonalnie)')}
          options={[{ value: '', label: translate('Bez przypisania') }, ...assignees]}
          value={assignee}
          onValue={setAssignee}
        />
      )}
      <TextAreaField
        label={translate('Notatka (opcjonalnie)')}
        placeholder={translate('Np. ustalenia dotyczące terminu zajęć')}
        hint={translate(
          'Nie zapisuj informacji o zdrowiu ani sytuacji osobistej uczestnika. Notatka dotyczy wyłącznie organizacji zajęć.',
        )}
        maxLength={500}
        value={note}
        onValue={setNote}
      />
    </FormDialog>
  );
}

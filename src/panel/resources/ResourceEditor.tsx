/*
 * Builds a form from the list of fields of a kind, holds the typed values and gives a finished
 * body to onSave. Each change goes through choose; recordBody turns the values into the body on
 * submit. Notes, options and the required marks are worked out again on each render from the
 * present values, so one field can affect another. A successful save closes the dialog or, for a
 * changed class that concerns families, replaces the form with a note about the change.
 */
import { useState } from 'preact/hooks';
import { errorCode, errorText } from '../../core/api';
import { useAction, useForm } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import type { SessionUser } from '../../core/session';
import { deviceDateTimeToUtc, deviceZoneAbroad } from '../../core/time';
import { FieldGrid, FormDialog, Modal, Notice } from '../../ui';
import { text, translate } from '../../ui/translation';
import { ErrorHelpLink } from '../communication';
import { ChangeDoneNote } from '../schedule';
import type { EditorKind } from './api';
import { resourceKinds } from './kinds';
import { RecordField } from './RecordField';
import {
  broughtToClass,
  concernsFamilies,
  editorFields,
  type FormValues,
  fieldNote,
  fieldOptions,
  initialValues,
  isFieldRequired,
  recordBody,
} from './record-form';

interface ResourceEditorProps {
  /** A row with an `id` is edited; a row without one prefills a new record. */
  editor: { kind: EditorKind; row?: object };
  data: BootstrapData;
  user: SessionUser;
  onClose: () => void;
  onSave: (body: Record<string, unknown>) => Promise<unknown>;
}

/** The one form in which records of the generic kinds and classes are added and changed. */
export function ResourceEditor({ editor, data, user, onClose, onSave }: ResourceEditorProps) {
  const { kind } = editor;
  const row = editor.row as { id?: string; name?: string; version?: number } | undefined;
  const fields = editorFields(kind);
  const categories = data.categories ?? [];
  // Taken once: a reload in the background must not undo what is being typed.
  const [opened] = useState(() => initialValues(fields, row, categories));
  const {
    form: values,
    change,
    fill,
  } = useForm(opened, ['name', 'room_id', 'instructor_id', ...(row?.id ? [] : ['end'])]);
  // Follows the group chosen in the form at the moment, not the one it was opened with, and goes
  // to fieldOptions with the other facts. It is undefined while no known group is chosen.
  const leader = data.groups?.find(({ id }) => id === values.group_id)?.instructor_id;
  // Compared with the values at opening, so a field that is altered and then put back does not
  // count. The notes beside the fields and the question whether families are concerned both rest
  // on this list.
  const changed = fields.map(([key]) => key).filter((key) => values[key] !== opened[key]);
  const { run, busy, error } = useAction();
  /** It is saved, and families have yet to hear of it. */
  const [isUntold, setUntold] = useState(false);

  // The chosen value is applied first; for a class, fill then adds what broughtToClass derives
  // from that choice, such as values that depend on the group.
  const choose = (key: string, value: FormValues[string]) => {
    change({ [key]: value });
    if (kind === 'occurrences') fill(broughtToClass(key, value, editor.row as Record<string, unknown>, data.groups));
  };

  // The body is made before the action starts, so it holds the values as they were at submit. An
  // edited row sends its version along, and a new record sends none. The note or the closing comes
  // only after onSave has succeeded; when it fails, both are skipped, the form keeps its values
  // and the error is shown in it.
  const save = () => {
    const body = recordBody(fields, values, row, categories);
    return run(async () => {
      await onSave(row?.id ? { ...body, version: row.version } : body);
      if (kind === 'occurrences' && row?.id && concernsFamilies(changed, body.start)) setUntold(true);
      else onClose();
    });
  };

  // Of the typed moment: a zone may keep Warsaw's hours in winter alone.
  const times = fields.filter(([, , type]) => type === 'datetime-local').map(([key]) => String(values[key]));
  // A time that cannot be converted is passed as undefined. The first zone found is enough for the
  // notice, and a form without date-time fields has an empty list, so no notice appears.
  const zone = times.map((time) => deviceZoneAbroad(deviceDateTimeToUtc(time) || undefined)).find(Boolean);
  // Classes are named here directly; the other kinds take their title from resourceKinds.
  const kindName = kind === 'occurrences' ? text('zajęcia') : resourceKinds[kind].title;
  const title = `${translate(row?.id ? 'Edytuj' : 'Dodaj')} — ${translate(kindName)}`;
  // Stands before the form's return, so once the change is saved the form cannot be submitted
  // again from this dialog; the note and the window both end with onClose.
  if (isUntold) {
    return (
      <Modal title={translate('Zmiana zapisana')} subject={<b>{row?.name}</b>} onClose={onClose}>
        <ChangeDoneNote
          // The timetable has noted it: it is the first of those that are offered there.
          changeId="ostatnie"
          user={user}
          title={translate('Zmiany zostały zapisane')}
          onClose={onClose}
        />
      </Modal>
    );
  }
  return (
    <FormDialog
      closableWhileBusy
      title={title}
      subject={row?.id && row.name && <b>{row.name}</b>}
      cancelLabel={translate('Anuluj')}
      submitLabel={translate('Zapisz zmiany')}
      busyLabel={translate('Zapisywanie…')}
      submitIcon="Check"
      busy={!!busy}
      error={
        error !== undefined && (
          <>
            {errorText(error)} <ErrorHelpLink error={{ code: errorCode(error) }} role={user.role} />
          </>
        )
      }
      onSubmit={save}
      onClose={onClose}
    >
      <FieldGrid>
        {fields.map((field) => {
          // The skipped middle entry is the label, which RecordField reads from the field itself.
          const [key, , type] = field;
          // Gets the changed keys and the present values, so a hint or a lock on one field can
          // depend on what was done in another.
          const { hint, fixed } = fieldNote(kind, key, editor.row as Record<string, unknown>, user, changed, values);
          return (
            <RecordField
              key={key}
              field={field}
              value={values[key] ?? ''}
              required={isFieldRequired(field, values, user, editor.row as Record<string, unknown>)}
              hint={hint && translate(hint)}
              fixed={fixed}
              options={fieldOptions(type, { data, user, chosen: values[key], opened: opened[key], leader })}
              onValue={(value) => choose(key, value)}
            />
          );
        })}
      </FieldGrid>
      {zone && (
        <Notice>
          {translate('Wpisujesz czas urządzenia: {0}. Zapisane terminy panel pokazuje w Europe/Warsaw.', zone)}
        </Notice>
      )}
    </FormDialog>
  );
}

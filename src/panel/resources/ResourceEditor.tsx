import { useEffect, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { errorCode, errorText } from '../../core/api';
import { useAction } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import type { SessionUser } from '../../core/session';
import { Button, ErrorNote, Icon, Modal } from '../../ui';
import { text, translate } from '../../ui/translation';
import { ErrorHelpLink } from '../communication';
import { resourceKinds } from './kinds';
import { RecordField } from './RecordField';
import {
  type EditorKind,
  editorFields,
  type FormValues,
  fieldOptions,
  initialValues,
  isFieldRequired,
  recordBody,
  withGroup,
} from './record-form';

interface ResourceEditorProps {
  /** A row with an `id` is edited; a row without one prefills a new record. */
  editor: { kind: EditorKind; row?: object };
  data: BootstrapData;
  user: SessionUser;
  onClose: () => void;
  /** Writes the record and closes the editor; the dialog stays open when it fails. */
  onSave: (body: Record<string, unknown>) => Promise<unknown>;
}

/** The one form in which records of the generic kinds and classes are added and changed. */
export function ResourceEditor({ editor, data, user, onClose, onSave }: ResourceEditorProps) {
  const { kind } = editor;
  const row = editor.row as { id?: string } | undefined;
  const fields = editorFields(kind);
  const categories = data.categories ?? [];
  // Taken once: a reload in the background must not undo what is being typed.
  const [values, setValues] = useState(() => initialValues(fields, row, categories));
  const { run, busy, error } = useAction();
  useCloseOnLeaving(onClose);

  const change = (key: string, value: FormValues[string]) => {
    const group =
      kind === 'occurrences' && key === 'group_id' ? data.groups?.find(({ id }) => id === value) : undefined;
    setValues((old) => (group ? withGroup(old, group) : { ...old, [key]: value }));
  };

  const subject = kind === 'occurrences' ? text('zajęcia') : resourceKinds[kind].title;
  return (
    <Modal title={`${translate(row?.id ? 'Edytuj' : 'Dodaj')} — ${translate(subject)}`} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          void run(() => onSave(recordBody(fields, values, row, categories)));
        }}
      >
        <div class="fields">
          {fields.map((field) => {
            const [key, , type] = field;
            return (
              <RecordField
                key={key}
                field={field}
                value={values[key] ?? ''}
                required={isFieldRequired(kind, field, values)}
                options={fieldOptions(type, { data, user, chosen: values[key] })}
                onValue={(value) => change(key, value)}
              />
            );
          })}
        </div>
        {error !== undefined && (
          <div>
            <ErrorNote>{errorText(error)}</ErrorNote>
            <ErrorHelpLink error={{ code: errorCode(error) }} role={user.role} />
          </div>
        )}
        <div class="modal-actions">
          <Button type="button" secondary onClick={onClose}>
            {translate('Anuluj')}
          </Button>
          <Button busy={!!busy}>
            {!busy && <Icon name="Check" size={18} />}
            {translate(busy ? 'Zapisywanie…' : 'Zapisz zmiany')}
          </Button>
        </div>
      </form>
    </Modal>
  );
}

/** The links below a field or an error lead to other sections, which an open dialog would cover. */
function useCloseOnLeaving(onClose: () => void) {
  const [path] = useLocation();
  const openedAt = useRef(path);
  useEffect(() => {
    if (path !== openedAt.current) onClose();
  }, [path]);
}

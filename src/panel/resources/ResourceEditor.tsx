import { useEffect, useState } from 'preact/hooks';
import { useLocation, useSearch } from 'wouter-preact';
import { errorCode, errorText } from '../../core/api';
import { useAction, useOwnChanges } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import type { SessionUser } from '../../core/session';
import { ConfirmDialog, FieldGrid, FormDialog } from '../../ui';
import { text, translate } from '../../ui/translation';
import { ErrorHelpLink } from '../communication';
import { type EditorKind, loadRecord } from './api';
import { resourceKinds } from './kinds';
import { RecordField } from './RecordField';
import {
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
  const row = editor.row as { id?: string; name?: string; version?: number } | undefined;
  const fields = editorFields(kind);
  const categories = data.categories ?? [];
  // Taken once: a reload in the background must not undo what is being typed.
  const [initial] = useState(() => initialValues(fields, row, categories));
  const [values, setValues] = useState(initial);
  const { run, busy, error } = useAction();
  const saveChanges = useOwnChanges(row, async () => (row?.id ? loadRecord(kind, row.id) : undefined));
  const isChanged = fields.some(([key]) => String(values[key]) !== String(initial[key]));

  // The links below a field or an error lead to other sections, which an open dialog would cover.
  const { hasLeft, goBack } = useOrigin();
  useEffect(() => {
    if (hasLeft && !isChanged) onClose();
  }, [hasLeft]);

  const change = (key: string, value: FormValues[string]) => {
    const group =
      kind === 'occurrences' && key === 'group_id' ? data.groups?.find(({ id }) => id === value) : undefined;
    setValues((old) => (group ? withGroup(old, group) : { ...old, [key]: value }));
  };

  const save = () => {
    const body = recordBody(fields, values, row, categories);
    return run(() => (row?.id ? saveChanges(body, (version) => onSave({ ...body, version })) : onSave(body)));
  };

  const kindName = kind === 'occurrences' ? text('zajęcia') : resourceKinds[kind].title;
  const title = `${translate(row?.id ? 'Edytuj' : 'Dodaj')} — ${translate(kindName)}`;
  return (
    <>
      <FormDialog
        closableWhileBusy
        title={title}
        subject={row?.id && row.name && <b>{row.name}</b>}
        cancelLabel={translate('Anuluj')}
        submitLabel={translate(busy ? 'Zapisywanie…' : 'Zapisz zmiany')}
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
        </FieldGrid>
      </FormDialog>
      {hasLeft && isChanged && (
        <ConfirmDialog
          danger
          title={translate('Opuścić formularz?')}
          subject={title}
          cancelLabel={translate('Wróć do formularza')}
          confirmLabel={translate('Odrzuć i przejdź')}
          onConfirm={onClose}
          onClose={goBack}
        >
          {translate('To, co wpisano w formularzu, nie zostało zapisane i przepadnie.')}
        </ConfirmDialog>
      )}
    </>
  );
}

/** Whether the panel has gone to another section since the editor was opened, and the way back. */
function useOrigin() {
  const [path, navigate] = useLocation();
  const search = useSearch();
  const [origin] = useState({ path, address: search ? `${path}?${search}` : path });
  return { hasLeft: path !== origin.path, goBack: () => navigate(origin.address, { replace: true }) };
}

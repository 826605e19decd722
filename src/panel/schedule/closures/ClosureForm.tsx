/*
 * Draws the form that adds a day off or, when `closure` is given, changes one. The fields are kept
 * as plain form values, filled from the entry or from defaults. On submit `closureFieldsError`
 * checks them, and only without a problem do they go to `onSave`, together with the entry, by
 * which the parent tells a change from an addition. A problem found here is shown ahead of the
 * server's refusal.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { useForm } from '../../../core/hooks';
import { nameOptions, optionsOf } from '../../../core/labels';
import type { Branch, Closure } from '../../../core/records';
import { Button, DialogForm, FieldGrid, SelectField, TextAreaField, TextField, takeFocus } from '../../../ui';
import { getIntlLocale, translate } from '../../../ui/translation';
import { type ClosureFields, closureFieldsError, closureKindLabels, knownKind, plannerErrorText } from './closures';

/**
 * `as const` keeps the literal types of the strings when this is spread into both date fields;
 * they would widen to `string` otherwise.
 */
const day = { type: 'date', span: 'half', short: true } as const;

interface Props {
  /** What the dialog says above each of its faces. */
  lead: ComponentChildren;
  /** The entry to change; none for a new one. */
  closure?: Closure;
  today: string;
  branches: readonly Branch[];
  /** Whether the person may close the whole organization. */
  wholeOrganization: boolean;
  busy: boolean;
  /** Why the server refused the last try. */
  error: unknown;
  onSave: (fields: ClosureFields, closure?: Closure) => void;
  onCancel: () => void;
}

export function ClosureForm({
  lead,
  closure,
  today,
  branches,
  wholeOrganization,
  busy,
  error,
  onSave,
  onCancel,
}: Props) {
  // Sorting works in place, so it is done on a copy: the list belongs to the caller.
  const places = [...branches].sort((a, b) => a.name.localeCompare(b.name, getIntlLocale()));
  // Empty strings have a meaning here: no `branch` is the whole organization and no `to` is a
  // single day. A person who may not close the whole organization is not offered the empty choice,
  // so a new entry starts on the first branch in sorted order.
  const { form: fields, field } = useForm<ClosureFields>(() =>
    closure
      ? {
          name: closure.name,
          kind: knownKind(closure.kind),
          from: closure.start_day,
          to: closure.end_day,
          branch: closure.branch_id ?? '',
          note: closure.note ?? '',
        }
      : {
          name: '',
          kind: 'holiday',
          from: today,
          to: '',
          branch: wholeOrganization ? '' : (places[0]?.id ?? ''),
          note: '',
        },
  );
  // Ties a field to its form value and locks it while a write runs. The type parameter keeps each
  // field's own value type.
  const entry = <Name extends keyof ClosureFields>(name: Name) => ({ disabled: busy, ...field(name) });
  const [problem, setProblem] = useState('');

  // `noValidate` turns the browser's own checks off, so this one decides whether anything is sent.
  // The result is stored even when it is empty: that clears the problem of the try before.
  const submit = () => {
    const found = closureFieldsError(fields);
    setProblem(found);
    if (!found) onSave(fields, closure);
  };

  return (
    <DialogForm
      noValidate
      submitLabel={translate(closure ? 'Zapisz zmiany' : 'Dodaj dzień wolny')}
      busyLabel={translate('Zapisywanie…')}
      busy={busy}
      error={problem || (!!error && plannerErrorText(error, translate('Nie udało się zapisać dnia wolnego')))}
      actions={
        <Button type="button" secondary disabled={busy} onClick={onCancel}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={submit}
    >
      {lead}
      <h3 class="clo-title">{translate(closure ? 'Edytuj dzień wolny' : 'Nowy dzień wolny')}</h3>
      <FieldGrid>
        <TextField
          ref={takeFocus}
          label={translate('Nazwa')}
          placeholder={translate('np. Ferie zimowe')}
          maxLength={120}
          {...entry('name')}
        />
        <SelectField
          span="half"
          label={translate('Rodzaj')}
          options={optionsOf(closureKindLabels)}
          {...entry('kind')}
        />
        <SelectField
          span="half"
          label={translate('Dotyczy')}
          {...entry('branch')}
          options={[
            ...(wholeOrganization ? [{ value: '', label: translate('Cała organizacja') }] : []),
            ...nameOptions(places),
          ]}
        />
        <TextField {...day} label={translate('Od')} {...entry('from')} />
        <TextField {...day} label={translate('Do (opcjonalnie)')} min={fields.from} {...entry('to')} />
        <TextAreaField label={translate('Notatka (opcjonalnie)')} maxLength={500} rows={2} {...entry('note')} />
      </FieldGrid>
    </DialogForm>
  );
}

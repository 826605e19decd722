import { useState } from 'preact/hooks';
import { nameOptions } from '../../../../core/labels';
import type { Group } from '../../../../core/records';
import { FieldGrid, FormDialog, Notice, SelectField, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ProposalDraft } from '../api';

interface Props {
  draft: ProposalDraft;
  groups: readonly Group[];
  busy: boolean;
  error: string;
  onSave: (draft: ProposalDraft) => void;
  onClose: () => void;
}

export function ProposalDialog({ draft, groups, busy, error, onSave, onClose }: Props) {
  const [edited, setEdited] = useState(draft);
  const values: Record<string, string> = edited.data;
  const field = (name: 'name' | 'group_id' | 'body' | 'description' | 'due') => ({
    required: true,
    value: values[name] ?? '',
    onValue: (value: string) => setEdited((old) => ({ ...old, data: { ...old.data, [name]: value } }) as ProposalDraft),
  });
  const isTask = edited.kind === 'tasks';

  return (
    <FormDialog
      closableWhileBusy
      title={translate('Sprawdź propozycję przed zapisaniem')}
      submitLabel={translate('Zapisz do decyzji')}
      busy={busy}
      error={error}
      onSubmit={() => onSave(edited)}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa')} {...field('name')} />
        {!isTask && <SelectField label={translate('Grupa')} options={nameOptions(groups)} {...field('group_id')} />}
        <TextAreaField
          label={translate('Treść')}
          rows={10}
          maxLength={6000}
          {...field(isTask ? 'description' : 'body')}
        />
        {isTask && <TextField type="date" span="half" label={translate('Termin')} {...field('due')} />}
      </FieldGrid>
      <Notice>{translate('Zapisujesz propozycję. Utworzenie właściwego wpisu wymaga osobnego zatwierdzenia.')}</Notice>
    </FormDialog>
  );
}

/*
 * Lets a person correct a proposal before it is stored. Edits stay in a local copy until the
 * dialog sends it through `onSave`, so closing leaves the original draft as it was. Tasks and
 * lesson plans share the dialog, and the draft's kind picks the fields.
 */
import { useState } from 'preact/hooks';
import { fillIn } from '../../../../core/fill-in';
import { nameOptions } from '../../../../core/labels';
import type { Group } from '../../../../core/records';
import { FieldGrid, FormDialog, Notice, SelectField, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ProposalDraft } from '../api';
import { lessonDraft } from './drafts';

interface Props {
  draft: ProposalDraft;
  groups: readonly Group[];
  onSave: (draft: ProposalDraft) => Promise<unknown>;
  onClose: () => void;
}

export function ProposalDialog({ draft, groups, onSave, onClose }: Props) {
  // The prop is read on the first render only; showing another draft needs a new mount.
  const [edited, setEdited] = useState(draft);
  // Seen as a plain string record, so a key this kind lacks reads as undefined and the field shows
  // an empty string.
  const values: Record<string, string> = edited.data;
  const field = (name: 'name' | 'group_id' | 'body' | 'description' | 'due') => ({
    required: true,
    value: values[name] ?? '',
    onValue: (value: string) => setEdited((old) => ({ ...old, data: { ...old.data, [name]: value } }) as ProposalDraft),
  });
  const isTask = edited.kind === 'tasks';
  // The template data for a group, or an empty object when no group has that id.
  const plannedFor = (id = ''): Record<string, string> =>
    groups.flatMap((group) => (group.id === id ? lessonDraft(group).data : []))[0] ?? {};
  // `values` still holds the old group here, so its template can go in as `filled` beside the new
  // one. That lets prefilled text be told from text the person wrote.
  const chooseGroup = (group_id: string) => {
    const { form } = fillIn(
      { form: { ...values, group_id }, filled: plannedFor(values.group_id) },
      plannedFor(group_id),
    );
    setEdited({ ...edited, data: form } as ProposalDraft);
  };

  // On the group select, `onValue` must follow the spread, or the plain setter from `field` would
  // win and the template would not change with the group.
  return (
    <FormDialog
      closableWhileBusy
      title={translate('Sprawdź propozycję przed zapisaniem')}
      submitLabel={translate('Zapisz do decyzji')}
      send={() => onSave(edited)}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa')} {...field('name')} />
        {!isTask && (
          <SelectField
            label={translate('Grupa')}
            options={nameOptions(groups)}
            {...field('group_id')}
            onValue={chooseGroup}
          />
        )}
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

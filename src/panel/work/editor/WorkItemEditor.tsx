/*
 * Shows the dialog in which an item is created or its details are edited. The form is filled by
 * `formOf` when it starts, changed field by field through `control`, and turned back by `fieldsOf`
 * when it is saved. `useWorkItemSaving` does the sending, and `useAction` holds the progress and
 * the failure, which are fed back into the fields and the dialog. Without an `item` the dialog
 * creates, and there is then no stage to choose.
 */
import { failureText, fieldErrors } from '../../../core/api';
import { useAction, useForm } from '../../../core/hooks';
import { nameOptions, optionsOf } from '../../../core/labels';
import type { WorkItem, WorkItemKind } from '../../../core/records';
import { FieldGrid, FormDialog, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { WorkMember } from '../api';
import { leadSources, priorities, ticketCategories, workKinds, workStages } from '../kinds';
import { memberName, strangerText } from '../work-item';
import { fieldsOf, formOf, type WorkItemForm } from './form';
import { useWorkItemSaving } from './saving';

interface Props {
  kind: WorkItemKind;
  /** None for a new one. */
  item?: WorkItem;
  members: readonly WorkMember[];
  /**
   * Without it the person in charge cannot be chosen; it is also handed on to the saving.
   */
  managed: boolean;
  onClose: () => void;
  onSaved: (item: WorkItem) => void;
}

export function WorkItemEditor({ kind, item, members, managed, onClose, onSaved }: Props) {
  const { form, field } = useForm(() => formOf(kind, item));
  const action = useAction();
  const send = useWorkItemSaving(kind, managed, item);
  const busy = !!action.busy;
  // Refusals by field name, so that each message can stand at the field it is about.
  const refused = fieldErrors(action.error);
  const isLead = kind === 'leads';

  // Gives a field its value and handler, its lock during saving and its error. The steps need a
  // name of their own here: they are typed as text under `steps` but saved as `checklist`, so a
  // refusal of `checklist` has to show at that field.
  const control = (name: keyof WorkItemForm) => ({
    ...field(name),
    disabled: busy,
    error: refused[name === 'steps' ? 'checklist' : name],
  });
  // `onSaved` runs only once the sending has succeeded; a failure skips it, so the parent does not
  // close the dialog and what was typed stays. `fieldsOf` gets the item as well, because the typed
  // steps take their ids and ticks from its checklist.
  const save = () => action.run(async () => onSaved(await send(fieldsOf(kind, form, item))));

  // Which fields appear follows from the kind, from `managed` and from whether there is an item.
  // The field for a closing reason or a resolution follows the stage chosen in the form, not the
  // stored one: it appears as soon as "closed" is picked, and is then required.
  return (
    <FormDialog
      title={translate(item ? 'Edytuj szczegóły' : workKinds[kind].create)}
      submitLabel={translate('Zapisz szczegóły')}
      busyLabel={translate('Zapisywanie…')}
      busy={busy}
      error={failureText(action.error)}
      onSubmit={save}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField
          label={translate(isLead ? 'Imię i nazwisko kontaktu' : 'Temat')}
          required
          maxLength={250}
          {...control('name')}
        />
        {isLead && (
          <>
            <TextField span="half" type="email" label={translate('E-mail')} required {...control('email')} />
            <TextField span="half" type="tel" label={translate('Telefon')} maxLength={30} {...control('phone')} />
          </>
        )}
        <TextAreaField
          label={translate(isLead ? 'Potrzeby i kontekst' : 'Opis')}
          rows={4}
          maxLength={10_000}
          hint={kind === 'support' && item && managed && translate('Zgłaszający to przeczyta.')}
          {...control(isLead ? 'message' : 'description')}
        />
        {managed && (
          <SelectField
            span={item && 'half'}
            label={translate('Osoba odpowiedzialna')}
            options={assigneeOptions(members, item)}
            {...control('assignee_id')}
          />
        )}
        {item && (
          <SelectField
            span="half"
            label={translate('Etap')}
            // Only a conversion wins a contact.
            options={optionsOf(workStages[kind]).filter(({ value }) => value !== 'won')}
            {...control('status')}
          />
        )}
        {isLead ? (
          <>
            <SelectField
              span="half"
              label={translate('Źródło')}
              options={optionsOf(leadSources)}
              {...control('source')}
            />
            <TextField
              span="half"
              type="datetime-local"
              label={translate('Następny kontakt · czas urządzenia')}
              {...control('follow_up')}
            />
          </>
        ) : (
          <SelectField
            span="half"
            label={translate('Priorytet')}
            options={optionsOf(priorities)}
            {...control('priority')}
          />
        )}
        {kind === 'support' && (
          <SelectField
            span="half"
            label={translate('Kategoria')}
            options={optionsOf(ticketCategories)}
            {...control('category')}
          />
        )}
        {kind === 'tasks' && (
          <>
            <TextField span="half" type="date" label={translate('Termin')} required {...control('due')} />
            <TextAreaField
              label={translate('Lista kroków · jeden w wierszu, maks. 20')}
              rows={4}
              {...control('steps')}
            />
          </>
        )}
        {form.status === 'closed' && (
          <TextField
            label={translate(isLead ? 'Powód zamknięcia' : 'Rozwiązanie widoczne dla zgłaszającego')}
            required
            maxLength={250}
            {...control(isLead ? 'closure_reason' : 'resolution')}
          />
        )}
      </FieldGrid>
    </FormDialog>
  );
}

/** Somebody who is no longer among the members keeps the item until another person is chosen. */
function assigneeOptions(members: readonly WorkMember[], item?: WorkItem) {
  // Holds an id only if the item has an assignee whom `memberName` does not find. With members a
  // and b, an item assigned to c gives "c"; one assigned to a, or to nobody, gives a falsy value
  // and adds no option.
  const outsider = item && !memberName(members, item) && item.assignee_id;
  // Without the extra option the select would hold a value that none of its options has, and so
  // could not show that somebody is already in charge.
  return [
    { value: '', label: translate('Do przypisania') },
    ...nameOptions(members),
    ...(outsider ? [{ value: outsider, label: strangerText(members, translate('Zespół obsługi')) }] : []),
  ];
}

/*
 * Holds the form for one person who may collect a child and serves both adding and editing. The
 * fields start from `person` when there is one and are empty otherwise. The dialog sends nothing
 * by itself: on submit it hands `onSave` a function, and the caller decides when to run it, shows
 * its progress through `busy` and its failure through `error`, and closes the dialog.
 */
import { useForm, useRequestKey } from '../../../../core/hooks';
import { FieldGrid, FormDialog, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { addPickupPerson, changePickupPerson, type PersonDetails } from '../api';
import type { FamilySafetyChild, PickupPerson } from '../records';

interface Props {
  child: FamilySafetyChild;
  /** Left out for a new one. */
  person?: PickupPerson;
  busy: boolean;
  error: string;
  onSave: (send: () => Promise<unknown>) => void;
  onClose: () => void;
}

/**
 * What is left in `dialog` after the three named props is `busy`, `error` and `onClose`, which go
 * to `FormDialog` as they are.
 */
export function PersonDialog({ child, person, onSave, ...dialog }: Props) {
  const { form: details, field } = useForm<PersonDetails>({
    name: person?.name ?? '',
    relation: person?.relation ?? '',
    phone: person?.phone ?? '',
    note: person?.note ?? '',
  });
  // Goes only with an addition. A change names its record through `person` and needs no key.
  const key = useRequestKey();
  // The presence of `person` decides here, as it does for the title, so the two agree.
  const send = () => (person ? changePickupPerson(person, details) : addPickupPerson(child, details, key.current()));

  return (
    <FormDialog
      narrow
      title={translate(person ? 'Edycja osoby upoważnionej' : 'Nowa osoba upoważniona')}
      subject={<b>{child.name}</b>}
      submitLabel={translate('Zapisz')}
      busyLabel={translate('Zapisywanie…')}
      onSubmit={() => onSave(send)}
      {...dialog}
    >
      <FieldGrid>
        <TextField
          label={translate('Imię i nazwisko')}
          required
          minLength={2}
          maxLength={120}
          autoComplete="off"
          {...field('name')}
        />
        <TextField
          span="half"
          label={translate('Relacja')}
          required
          minLength={2}
          maxLength={60}
          placeholder={translate('np. babcia')}
          {...field('relation')}
        />
        <TextField
          span="half"
          label={translate('Telefon')}
          type="tel"
          required
          maxLength={30}
          autoComplete="off"
          {...field('phone')}
        />
        <TextAreaField
          label={translate('Notatka dla prowadzącego (opcjonalnie)')}
          hint={translate('Telefon i notatkę widzą też pozostali opiekunowie dziecka.')}
          rows={2}
          maxLength={300}
          placeholder={translate('np. odbiera w piątki. Notatka jest widoczna dla prowadzącego.')}
          {...field('note')}
        />
      </FieldGrid>
    </FormDialog>
  );
}

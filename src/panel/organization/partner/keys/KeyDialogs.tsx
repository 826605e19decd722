/*
 * Provides the dialogs that create, rotate and revoke a partner API key. None of them calls the
 * server itself: each hands its input to a callback and returns that promise through the send
 * prop. What follows a success, such as showing the secret or closing, is left to the caller.
 */
import { useState } from 'preact/hooks';
import { useForm, useRequestKey } from '../../../../core/hooks';
import { entryOf } from '../../../../core/tables';
import { Checklist, ChoiceGroup, ConfirmDialog, FormDialog, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { partnerScopes } from '../contract';
import type { NewPartnerKey } from './api';

function scopeChoice(scope: string) {
  // offered holds plain strings, so a scope may have no entry in partnerScopes. It can still be
  // chosen, with its raw name as the label and no description.
  const known = entryOf(partnerScopes, scope);
  return {
    value: scope,
    label: known ? translate(known.label) : scope,
    note: (
      <>
        <code class="code">{scope}</code>
        {known && ` · ${translate(known.description)}`}
      </>
    ),
  };
}

interface NewKeyProps {
  offered: string[];
  onCreate: (key: NewPartnerKey) => Promise<unknown>;
  onClose: () => void;
}

/**
 * Submitting needs at least one scope and a name of two characters after trimming, so a letter
 * followed by a blank, which is long enough for minLength, is still held back.
 */
export function NewKeyDialog({ offered, onCreate, onClose }: NewKeyProps) {
  // Read when the form is sent, not when it renders, and added beside the fields as request_key,
  // which is why the form's type omits it.
  const requestKey = useRequestKey();
  // Preselects offers:read only if it is offered: from ['leads:write'] the filter gives an empty
  // list, and submit stays disabled until a scope is ticked.
  const { form, field } = useForm<Omit<NewPartnerKey, 'request_key'>>(() => ({
    name: '',
    scopes: offered.filter((scope) => scope === 'offers:read'),
  }));
  return (
    <FormDialog
      narrow
      title={translate('Nowy klucz API')}
      submitLabel={translate('Utwórz klucz')}
      busyLabel={translate('Tworzenie…')}
      submitDisabled={form.scopes.length === 0 || form.name.trim().length < 2}
      send={() => onCreate({ ...form, request_key: requestKey.current() })}
      onClose={onClose}
    >
      <TextField
        label={translate('Nazwa integracji')}
        placeholder={translate('np. Strona akademii')}
        required
        minLength={2}
        maxLength={80}
        {...field('name')}
      />
      <Checklist
        className="pa-scopes"
        label={translate('Zakresy dostępu')}
        hint={translate('Nadaj tylko te zakresy, których integracja naprawdę potrzebuje.')}
        options={offered.map(scopeChoice)}
        {...field('scopes')}
      />
    </FormDialog>
  );
}

interface RotateKeyProps {
  name: string;
  onRotate: (graceHours: number) => Promise<unknown>;
  onClose: () => void;
}

export function RotateKeyDialog({ name, onRotate, onClose }: RotateKeyProps) {
  // Hours kept as a string to match the option values. Number(grace) turns '24' into 24 on
  // sending, and the preset '0' ends the old key at once.
  const [grace, setGrace] = useState('0');
  return (
    <FormDialog
      narrow
      title={translate('Wymień klucz „{0}”', name)}
      submitLabel={translate('Wymień klucz')}
      busyLabel={translate('Wymiana…')}
      send={() => onRotate(Number(grace))}
      onClose={onClose}
    >
      <ChoiceGroup
        label={translate('Co z dotychczasowym kluczem?')}
        value={grace}
        onValue={setGrace}
        options={[
          {
            value: '0',
            label: translate('Unieważnij natychmiast'),
            note: translate('Zapytania ze starym kluczem zakończą się błędem 401.'),
          },
          {
            value: '24',
            label: translate('Zostaw na 24 godziny'),
            note: translate('Czas na podmianę klucza w integracji. Potem stary klucz przestanie działać.'),
          },
        ]}
      />
    </FormDialog>
  );
}

interface RevokeKeyProps {
  name: string;
  onConfirm: () => Promise<unknown>;
  onClose: () => void;
}

export function RevokeKeyDialog({ name, onConfirm, onClose }: RevokeKeyProps) {
  return (
    <ConfirmDialog
      danger
      title={translate('Unieważnić klucz „{0}”?', name)}
      submitLabel={translate('Unieważnij klucz')}
      send={onConfirm}
      onClose={onClose}
    >
      {translate(
        'Integracja używająca tego klucza natychmiast straci dostęp. Tej operacji nie można cofnąć — możesz jedynie utworzyć nowy klucz.',
      )}
    </ConfirmDialog>
  );
}

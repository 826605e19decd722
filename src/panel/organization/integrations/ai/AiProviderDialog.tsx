/*
 * Edits, saves and, on request, checks the settings of one AI provider. Only the edits are kept in
 * state; they are laid over the provider as the list has it now, and `bind` ties each field to the
 * merged form and to the server's refusal. Both buttons submit the same form, and a ref tells the
 * handler whether a check should follow. A submit runs in a fixed order: save, clear the secret,
 * reload the list, then close or check. `mirelo` is a broker with an address and a contract
 * version, while the others have a model, a budget and a consent.
 */
import { useRef, useState } from 'preact/hooks';
import { errorText, fieldErrors } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { Button, CheckField, FormDialog, Notice, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type IntegrationValues, loadIntegrations, saveIntegration } from '../api';
import { StoredSecretField } from '../StoredSecretField';
import { useSaveOverNewest } from '../stored-secret';
import { checkConnection, type Finding } from './connection';
import { IntegrationNotice } from './IntegrationNotice';
import { ModelField } from './ModelField';
import { type Binding, BudgetAndConsent, ProviderCheck } from './ProviderFields';
import { type AiProvider, aiProviders, awaitsApproval, hasSecret, isUnlisted, settingsBody } from './provider';

interface Props {
  /** As the list has it now; what was changed in the form stays. */
  provider: AiProvider;
  /** Loads the list again. True when it is there. */
  onChanged: () => Promise<boolean>;
  onClose: () => void;
}

export function AiProviderDialog({ provider, onChanged, onClose }: Props) {
  const { key, verification } = provider;
  const isBroker = key === 'mirelo';
  const stored = hasSecret(provider);
  const [edits, setEdits] = useState<IntegrationValues>({});
  const change = (values: IntegrationValues) => setEdits((old) => ({ ...old, ...values }));
  // Later spreads win. If only `monthly_limit` was edited and a reload brings another model, the
  // form shows the new model and keeps the typed limit. The secret starts empty whatever the
  // provider's values hold.
  const form: IntegrationValues = { ...provider.values, enabled: provider.enabled, secret: '', ...edits };
  const model = String(form.model ?? '');
  // The initial value counts for the first render only. After that the mode changes when the
  // person switches it or when a check brings a new list.
  const [typedModel, setTypedModel] = useState(isUnlisted(model, verification?.models ?? []));
  const [removeSecret, setRemoveSecret] = useState(false);
  /** The fields that were typed into since the last refusal. */
  const [mended, setMended] = useState<string[]>([]);
  const [finding, setFinding] = useState<Finding>();
  const action = useAction();
  const saveOverNewest = useSaveOverNewest(loadIntegrations, provider);
  const isToBeChecked = useRef(false);
  const refused = fieldErrors(action.error);

  // Every value is handed out as text: a ticked box arrives as 'true', which `ProviderCheck`
  // compares with, and a missing value as ''.
  const bind = (field: string): Binding => ({
    name: `integration-${key}-${field}`,
    value: String(form[field] ?? ''),
    error: mended.includes(field) ? undefined : refused[field],
    onValue(value) {
      change({ [field]: value });
      // If `model` and `input_rate` were refused, typing into `model` hides only its own error. A
      // repeated entry does no harm, since the list is only asked whether it includes a field.
      if (refused[field]) setMended([...mended, field]);
    },
  });

  const submitAiProviderSettings = () => {
    // Read before anything is awaited, because the click handler resets the ref as soon as
    // `requestSubmit` returns, long before the save is done.
    const isChecked = isToBeChecked.current;
    return action.run(async () => {
      setMended([]);
      setFinding(undefined);
      // When this is refused, nothing below runs: the dialog stays open with the edits and the
      // removal flag as they were.
      await saveOverNewest(form, (settings) => saveIntegration(key, settingsBody(provider, settings, removeSecret)));
      // An empty text would take the key back again.
      change({ secret: undefined });
      // After a check the dialog stays open, and a flag left on would ask for the removal again
      // with the next save.
      setRemoveSecret(false);
      // What is saved is no change any more: a colleague's next one would be written over.
      if (await onChanged()) setEdits({});
      // A plain save ends here. Otherwise the check follows, and it must come after the save
      // because it is given only the key, not the form.
      if (!isChecked) return onClose();
      const found = await checkConnection(key);
      setFinding(found);
      // The list comes from the finding, since `verification` in this closure still dates from the
      // submit. Without any models the chosen mode is left alone.
      if (found.models?.length) setTypedModel(isUnlisted(model, found.models));
      // Whoever has read the finding may go.
      void onChanged();
    });
  };

  // Refused fields show their own messages, so the dialog only points to them. Any other error is
  // put into words here.
  const failure = () =>
    Object.keys(refused).length > 0 ? translate('Popraw zaznaczone pola i zapisz ponownie.') : errorText(action.error);

  return (
    <FormDialog
      noValidate
      title={translate('Konfiguracja — {0}', translate(aiProviders[key].title))}
      submitIcon="Lock"
      submitLabel={translate('Zapisz bezpiecznie')}
      busyLabel={translate('Zapisywanie…')}
      busy={!!action.busy}
      error={action.error ? failure() : ''}
      actions={
        <Button
          type="button"
          secondary
          icon="Zap"
          disabled={!!action.busy || awaitsApproval(provider)}
          onClick={({ currentTarget }) => {
            // `requestSubmit` raises the submit event at once, so the handler sees the flag within
            // this click. The dialog's own submit button leaves it false.
            isToBeChecked.current = true;
            currentTarget.form?.requestSubmit();
            // Also when a half-typed day has kept the form from being sent.
            isToBeChecked.current = false;
          }}
        >
          {translate('Zapisz i sprawdź połączenie')}
        </Button>
      }
      onSubmit={submitAiProviderSettings}
      onClose={onClose}
    >
      <Notice calm icon="Lock">
        {translate(
          isBroker
            ? 'Token jest szyfrowany na serwerze i nie wraca do przeglądarki. Połączenie z brokerem jest możliwe dopiero po zatwierdzeniu kontraktu przez właściciela platformy; generowanie odpowiedzi pozostaje wyłączone do odbioru kontraktu.'
            : 'Klucz jest szyfrowany na serwerze i nie wraca do przeglądarki. Sprawdzenie połączenia pobiera tylko listę modeli i nie generuje płatnej odpowiedzi.',
        )}
      </Notice>
      {isBroker && (
        <TextField
          type="url"
          label={translate('Adres brokera')}
          hint={translate(
            'HTTPS albo lokalny adres http://127.0.0.1:port. Adres musi być na liście zatwierdzonej przez właściciela platformy.',
          )}
          {...bind('url')}
        />
      )}
      <StoredSecretField
        label={translate(isBroker ? 'Token backendu' : 'Klucz API')}
        placeholder={translate(stored ? 'Zapisany · wpisz nowy, aby zastąpić' : 'Wprowadź prywatny sekret')}
        hint={secretHint(provider)}
        disabled={removeSecret}
        {...bind('secret')}
      />
      {stored && (
        <CheckField
          label={translate('Usuń zapisany klucz przy zapisie')}
          checked={removeSecret}
          onValue={(remove) => {
            setRemoveSecret(remove);
            // Ticking the box drops a key that was just typed, so a replacement and a removal are
            // not sent together. Unticking leaves the field empty.
            change({ secret: '' });
          }}
        />
      )}
      {isBroker ? (
        <TextField
          label={translate('Wersja kontraktu (SemVer)')}
          placeholder="1.0.0"
          hint={translate('Na przykład 1.0.0. Wersję potwierdza właściciel platformy.')}
          {...bind('contract')}
        />
      ) : (
        <>
          <ModelField verification={verification} typed={typedModel} onTyped={setTypedModel} {...bind('model')} />
          <BudgetAndConsent bind={bind} />
        </>
      )}
      <ProviderCheck label={translate('Włącz integrację po zapisaniu')} {...bind('enabled')} />
      <p class="footnote">
        {translate(
          isBroker
            ? 'Włączenie nie uruchamia agenta ani modeli. Generowanie odpowiedzi pozostaje wyłączone do odbioru kontraktu.'
            : 'Sprawdzenie połączenia działa także przy wyłączonej integracji. Płatne zapytania wymagają zgody, limitu i potwierdzonych stawek.',
        )}
      </p>
      {finding && <IntegrationNotice {...finding} />}
    </FormDialog>
  );
}

/**
 * A stored key comes first, whichever provider it belongs to; only without one does the hint
 * depend on the kind of provider.
 */
function secretHint(provider: AiProvider): string {
  if (hasSecret(provider))
    return translate('Klucz jest zapisany. Zostaw pole puste, aby go zachować, albo wklej nowy, aby go zastąpić.');
  return translate(
    provider.key === 'mirelo'
      ? 'Od 16 do 512 znaków, bez spacji.'
      : 'Wklej klucz z panelu dostawcy. Spacje i znaki nowej linii na początku i końcu zostaną usunięte.',
  );
}

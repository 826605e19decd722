/*
 * Shows the settings of one provider and lets the operator save and try them. The loaded values
 * and the enabled flag are the base, the edits lie on top, and this merged form is both what the
 * fields show and what is saved. Saving, checking the connection and sending a test all go through
 * one function, which holds the busy flag shared with the other cards and turns the sentence that
 * each returns into the notice. The name of the running action tells which button shows progress.
 */
import { useRef, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { makerContactAddress } from '../../../core/settings';
import { entryOf } from '../../../core/tables';
import { Button, Card, CheckField, ErrorNote, FieldGrid, Notice, StatusPill, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { sendTest } from '../../communication';
import { type FieldDescriptor, type IntegrationValues, useSaveOverNewest } from '../../organization';
import { type DeliveryProvider, loadDelivery, type ProviderUsage, saveProvider, verifySmtp } from './api';
import { ProviderField } from './ProviderField';
import { isConfigured, providerLooks, providerStates, savedMessage, testMessage } from './provider';

/**
 * The card does not change its provider itself: new settings arrive through the props after
 * onSaved.
 */
interface Props {
  provider: DeliveryProvider;
  usage: ProviderUsage | undefined;
  /** An action runs, in this card or another. */
  busy: boolean;
  onBusy: (busy: boolean) => void;
  /** Loads the providers again. True when they are there. */
  onSaved: () => Promise<boolean>;
}

/**
 * A field descriptor is a tuple, and its third element is the kind of input.
 */
const isCheckbox = ([, , kind]: FieldDescriptor) => kind === 'checkbox';

export function ProviderCard({ provider, usage, busy, onBusy, onSaved }: Props) {
  const { key, values, enabled, builtin, status } = provider;
  /** They outlast a reload, and only they replace what it brings. */
  const [edits, setEdits] = useState<IntegrationValues>({});
  const action = useAction();
  const saveOverNewest = useSaveOverNewest(loadDelivery, provider);
  const actions = useRef<HTMLDivElement>(null);
  useKeptFocus(actions, busy);

  // The enabled flag lies beside the values in the provider but joins them here, so its box can be
  // edited like any field. Values with host "a", a flag of false and an edit of the flag to true
  // give host "a" and true.
  const form: IntegrationValues = { ...values, enabled, ...edits };
  // Builds on the state as it is when the update runs, so two edits in quick succession are both
  // kept.
  const edit = (name: string) => (value: string | boolean) => setEdits((old) => ({ ...old, [name]: value }));
  const all = provider.fields ?? [];
  // Boxes go last, and both groups keep the server's order: text A, box B, text C become A, C, B.
  const fields = [...all.filter((field) => !isCheckbox(field)), ...all.filter(isCheckbox)];
  // A provider without a look is still usable: its key becomes the title, a general icon is taken
  // and the description is left out.
  const look = entryOf(providerLooks, key);
  const isMail = key === 'smtp';

  // The flag is raised before the work starts and lowered only after it has ended, and it blocks
  // the buttons of all cards in between. This counts on action.run keeping a failure in
  // action.error: if it rejected instead, the last line would be skipped and the cards would stay
  // disabled.
  const run = async (name: string, work: () => Promise<string>) => {
    onBusy(true);
    await action.run(work, { name, notice: (message) => message });
    onBusy(false);
  };
  const save = async () => {
    // The whole merged form goes in, not just the edits; what is then written is the settings
    // object handed to the callback.
    const saved = await saveOverNewest(form, (settings) => saveProvider(key, settings));
    // The edits may go only once the new values have arrived, otherwise the fields would jump back
    // to the old ones. If loading fails they stay, and the form still shows what was saved.
    if (await onSaved()) setEdits({});
    // Made from the answer to the save, so success is told even when loading the providers again
    // failed.
    return savedMessage(saved);
  };
  const verify = async () =>
    translate(
      (await verifySmtp()).local_relay
        ? 'Lokalny serwer pocztowy przyjął połączenie. Nie wysłano żadnej wiadomości.'
        : 'Serwer SMTP przyjął połączenie i logowanie. Nie wysłano żadnej wiadomości.',
    );
  // The mail provider is tried with an e-mail, any other with a push message.
  const test = () => sendTest(isMail ? 'email' : 'push').then(testMessage);
  // Common props of the buttons that try the settings. The type keeps a click from submitting the
  // form, which would save it. Whether the provider is configured is judged by what was loaded, so
  // unsaved edits do not enable these buttons.
  const trial = (name: string, work: () => Promise<string>) => ({
    type: 'button' as const,
    secondary: true,
    busy: action.busy === name,
    disabled: busy || !isConfigured(provider),
    onClick: () => run(name, work),
  });

  return (
    <form
      autoComplete="off"
      onSubmit={(event) => {
        // Keeps the browser from submitting the form itself, which would reload the page and lose
        // the edits.
        event.preventDefault();
        void run('save', save);
      }}
    >
      <Card
        padded
        className="form-card"
        icon={look?.icon ?? 'Settings2'}
        title={look ? translate(look.title) : key}
        action={<StatusPill states={providerStates} status={status} otherTone="gold" />}
      >
        {look && <p class="sub">{translate(look.text)}</p>}
        {usage && (
          <p class="footnote">
            {translate(
              'Własną konfigurację ma {0} z {1} organizacji.',
              usage.organizations_with_own,
              usage.organizations,
            )}
          </p>
        )}
        {builtin === 'local_relay' && (
          <Notice calm icon="Mail">
            {translate(
              'Poczta platformy wychodzi przez lokalny serwer pocztowy (127.0.0.1:25, bez logowania) z adresu {0}. Zapisanie formularza zastąpi to ustawienie.',
              String(values?.from || makerContactAddress),
            )}
          </Notice>
        )}
        <CheckField
          label={translate('Włącz tego dostawcę dla platformy')}
          checked={form.enabled === true}
          onValue={edit('enabled')}
        />
        <FieldGrid>
          {fields.map((field) => {
            // The same name reads both the stored value and the one with edits, so the field can
            // tell them apart.
            const [name] = field;
            return (
              <ProviderField key={name} field={field} saved={values?.[name]} value={form[name]} onValue={edit(name)} />
            );
          })}
        </FieldGrid>
        {action.error !== undefined && <ErrorNote>{errorText(action.error)}</ErrorNote>}
        {action.notice && (
          <Notice tone="green" live="status">
            {action.notice}
          </Notice>
        )}
        <div ref={actions} class="line">
          <Button
            secondary={Object.keys(edits).length === 0}
            icon="Check"
            busy={action.busy === 'save'}
            disabled={busy}
          >
            {translate('Zapisz')}
          </Button>
          {isMail && (
            <Button {...trial('verify', verify)} icon="ShieldCheck">
              {translate('Sprawdź połączenie')}
            </Button>
          )}
          <Button {...trial('test', test)} icon={isMail ? 'Mail' : 'Send'}>
            {translate(isMail ? 'Wyślij próbny e-mail do mnie' : 'Wyślij próbne powiadomienie do mnie')}
          </Button>
        </div>
      </Card>
    </form>
  );
}

/*
 * Shows the account's login aliases and lets the person add one or switch one on or off. Nothing
 * is sent straight away: a row's button or the form stores a Change, which opens AliasDialog, and
 * the dialog hands the entered confirmation to send. The request runs as an action and the list is
 * read again afterwards; a save then closes the dialog and empties the typed name. Card and dialog
 * share that one action, so its error shows in the dialog while it is open and under the form
 * otherwise.
 */
import { useId, useState } from 'preact/hooks';
import { failureText, isConflict } from '../../../core/api';
import { useAction, useLoad, useOpened } from '../../../core/hooks';
import { Button, ErrorNote, FormDialog, Icon, Pill, Skeleton, TextField, tidied } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { addAlias, loadAliases, type Proof, switchAlias } from './api';
import { ConfirmationFields } from './ConfirmationFields';
import { SettingsCard } from './SettingsCard';
import { confirmationBody, emptyConfirmation } from './security';

/**
 * Counts active aliases only: with two active and five switched off the add button still works,
 * with three active it is disabled. Until the list has come, the count is 0.
 */
const mostActive = 3;

/** What the person is about to confirm: a new alias, or one that goes on or off. */
type Change = { kind: 'add' | 'on' | 'off'; alias: string };

/**
 * Keyed by the kind of Change, so a new kind needs a word here too. The dialog translates the word
 * when it renders.
 */
const changeWords = { add: text('Dodajesz'), on: text('Włączasz'), off: text('Wyłączasz') };

/** Short names of the person's own, with which the account can be signed in to besides its e-mail. */
export function LoginAliasCard() {
  const aliases = useLoad(loadAliases, { key: 'aliases' });
  const action = useAction();
  const [typed, setTyped] = useState('');
  const { dialog: change, open, close } = useOpened<Change>(action.clear);
  const items = aliases.data?.items;
  const hintId = useId();
  // The error of the last action goes before that of loading the list. It is shown only while no
  // dialog is open.
  const problem = action.error ?? aliases.error;

  // Sends the change that the dialog confirmed. A change holds just its kind and alias, so
  // everything else that the request needs is looked up at this point.
  const send = async ({ kind, alias }: Change, proof: Proof) => {
    const saved = await action.run(
      async () => {
        try {
          // Read at sending time and not stored in the change: after a conflict has reloaded the
          // list, a second try from the same open dialog picks up the new version. A new alias is
          // not in the list, and adding it sends no version.
          const version = items?.find((item) => item.alias === alias)?.version;
          await (kind === 'add'
            ? addAlias(alias, proof)
            : switchAlias(alias, { version, active: kind === 'on' }, proof));
        } catch (error) {
          // The next try needs the version that the alias has by now.
          if (isConflict(error)) await aliases.reload({ silent: true });
          // Thrown on so that the action learns of the failure; swallowing it here would let the
          // change pass for a saved one.
          throw error;
        }
        // Part of the action, so the dialog stays until the list has been read again and the row
        // already shows its new state when it closes.
        await aliases.reload({ silent: true });
      },
      { notice: text('Alias zapisany. E-mail nadal służy do logowania i odzyskiwania konta.') },
    );
    // After a failure the dialog stays open with the error, and the typed alias is kept for
    // another try.
    if (!saved) return;
    close();
    setTyped('');
  };

  return (
    <SettingsCard
      eyebrow={translate('TWÓJ WŁASNY SKRÓT DO ORVANO')}
      title={translate('Loguj się po swojemu.')}
      lead={translate(
        'Do 3 aktywnych aliasów do tego samego konta. Obecny e-mail, hasło i 2FA pozostają ważne. Wyłączone nazwy nadal należą do Ciebie.',
      )}
    >
      {aliases.loading && !items && <Skeleton shape="rows" count={1} label={translate('Wczytywanie…')} />}
      {items && items.length > 0 && (
        <ul class="rows">
          {items.map(({ alias, active }) => (
            <li key={alias} class="row">
              <Icon name="AtSign" />
              <b class="grow">{alias}</b>
              <Pill tone={active ? 'green' : 'gold'}>{translate(active ? 'Aktywny' : 'Wyłączony')}</Pill>
              <Button type="button" secondary small onClick={() => open({ kind: active ? 'off' : 'on', alias })}>
                {translate(active ? 'Wyłącz' : 'Włącz')}
              </Button>
            </li>
          ))}
        </ul>
      )}
      <form
        class="acc-form"
        onSubmit={(event) => {
          event.preventDefault();
          // The browser lets the submit through only when the field matches its pattern: one
          // letter and 2 to 39 further characters, 3 to 40 in all. This step just opens the
          // dialog.
          open({ kind: 'add', alias: typed });
        }}
      >
        <div class="acc-add">
          <TextField
            label={translate('Nowy alias')}
            aria-describedby={hintId}
            placeholder={translate('np. moje.zajecia')}
            {...tidied({ value: typed, onValue: setTyped }, (alias) => alias.toLowerCase())}
            pattern="[a-z][a-z0-9._\-]{2,39}"
            minLength={3}
            maxLength={40}
            title={translate('Zacznij od małej litery. Dalej małe litery, cyfry, kropki, myślniki i podkreślenia.')}
            autocomplete="off"
            autocapitalize="none"
            spellcheck={false}
            required
          />
          <Button secondary icon="Plus" disabled={(items ?? []).filter(({ active }) => active).length >= mostActive}>
            {translate('Dodaj alias')}
          </Button>
        </div>
        <p id={hintId} class="sub">
          {translate(
            '3–40 znaków: małe litery, cyfry, kropki, myślniki i podkreślenia. To identyfikator logowania, nie dodatkowa skrzynka e-mail.',
          )}
        </p>
        <p class="acc-done" role="status">
          {translate(action.notice)}
        </p>
        {!change && <ErrorNote>{failureText(problem)}</ErrorNote>}
      </form>
      {change && (
        <AliasDialog
          change={change}
          busy={action.busy !== ''}
          error={failureText(action.error)}
          onSend={(proof) => send(change, proof)}
          onClose={close}
        />
      )}
    </SettingsCard>
  );
}

interface AliasDialogProps {
  change: Change;
  busy: boolean;
  error: string;
  /**
   * Resolves after a failed save as well, so its end does not tell whether the change was saved.
   */
  onSend: (proof: Proof) => Promise<void>;
  onClose: () => void;
}

/**
 * The props gathered in dialog (busy, error and onClose) go to FormDialog unchanged.
 */
function AliasDialog({ change, onSend, ...dialog }: AliasDialogProps) {
  const [confirmation, setConfirmation] = useState(emptyConfirmation);
  const send = async () => {
    await onSend(confirmationBody(confirmation));
    // Emptied after a failed try too: the password and codes have to be entered again for the next
    // one.
    setConfirmation(emptyConfirmation);
  };
  return (
    <FormDialog
      narrow
      title={translate('Potwierdź zmianę aliasu')}
      subject={
        <>
          {translate(changeWords[change.kind])}
          {translate(' alias ')}
          <b>{change.alias}</b>.
        </>
      }
      submitLabel={translate('Potwierdź zmianę')}
      onSubmit={send}
      {...dialog}
    >
      <ConfirmationFields
        value={confirmation}
        onChange={setConfirmation}
        codes={{ otp: translate('Kod 2FA, jeśli włączony'), recovery: translate('Lub kod odzyskiwania') }}
      />
    </FormDialog>
  );
}

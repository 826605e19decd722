/*
 * Lets a sole owner ask the platform's operator to close the organization. A button unfolds the
 * form, which needs a complete proof and a ticked statement before it can be sent. The state lives
 * outside the folded part, so toggling has to reset it by hand. On success the server's message
 * goes to onDone, and the parent decides what happens next.
 */
import { useRef, useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { Button, CheckField, ErrorNote } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type AccountDeletionBlocker, type AccountDeletionState, requestOrganizationClosure } from './api';
import { ProofFields } from './ProofFields';
import { isProofComplete, noProof, proofBody } from './proof';

interface Props {
  blocker: AccountDeletionBlocker;
  state: AccountDeletionState;
  onDone: (message: string) => void;
}

export function OrganizationClosureRequest({ blocker, state: { mfa_enabled }, onDone }: Props) {
  const [open, setOpen] = useState(false);
  const [proof, setProof] = useState(noProof);
  const [understood, setUnderstood] = useState(false);
  const { run, busy, error, clear } = useAction();
  // The ref sits on the wrapper, and the button is looked up inside it when focus has to move.
  const opener = useRef<HTMLDivElement>(null);
  const name = blocker.tenant_name ?? '';

  // Serves both the opening button and the one that goes back. It wipes the proof, the tick and
  // the last error each time, so a typed password does not outlive a closed form and a reopened
  // form starts blank. Both buttons are disabled while a request runs, so the form cannot be
  // folded away halfway through.
  const toggle = () => {
    setOpen(!open);
    setProof(noProof);
    setUnderstood(false);
    clear();
    // Going back removes the very button that had the focus. Moving it to the opener keeps
    // keyboard users at their place instead of dropping them at the top of the page.
    opener.current?.querySelector('button')?.focus();
  };
  // The form stays open after a success, as nothing here folds it; onDone is the only signal.
  const submit = (event: Event) => {
    event.preventDefault();
    void run(() =>
      requestOrganizationClosure(proofBody(proof, mfa_enabled)).then(({ message }) => onDone(message ?? '')),
    );
  };

  return (
    <>
      <div ref={opener} class="line">
        <Button type="button" secondary danger icon="Building2" aria-expanded={open} disabled={!!busy} onClick={toggle}>
          {translate('Zamknij organizację')}
        </Button>
      </div>
      {open && (
        <form class="acc-form" onSubmit={submit}>
          <p>
            {translate(
              'Wniosek o zamknięcie trafi do operatora platformy, który zaplanuje usunięcie danych osobowych organizacji „{0}”. Faktury, płatności i dokumenty księgowe pozostają przez okres wymagany przepisami. Po złożeniu wniosku możesz zaplanować usunięcie konta.',
              name,
            )}
          </p>
          <ProofFields value={proof} onChange={setProof} needsCode={mfa_enabled} />
          <CheckField
            required
            label={translate('Rozumiem, że organizacja „{0}” zostanie zgłoszona do zamknięcia.', name)}
            checked={understood}
            onValue={setUnderstood}
          />
          <ErrorNote>{failureText(error)}</ErrorNote>
          <div class="line">
            <Button type="button" secondary disabled={!!busy} onClick={toggle}>
              {translate('Wróć')}
            </Button>
            <Button
              danger
              icon="Building2"
              busy={!!busy}
              disabled={!understood || !isProofComplete(proof, mfa_enabled)}
            >
              {translate('Zgłoś zamknięcie organizacji')}
            </Button>
          </div>
        </form>
      )}
    </>
  );
}

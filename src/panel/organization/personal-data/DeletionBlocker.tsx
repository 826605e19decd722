/*
 * Explains what keeps an account from being deleted and offers the ways out. An operator's account
 * gets only a contact address. A sole owner gets a form to pass the ownership on, if there is a
 * candidate, and a request to close the organization, but both only while that organization is the
 * selected one. Each form sends its own request and hands the server's message up to the parent.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { makerContactAddress } from '../../../core/settings';
import { Button, EnterGuard, ErrorNote, Notice, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type AccountDeletionBlocker, type AccountDeletionState, transferOwnership } from './api';
import { OrganizationClosureRequest } from './OrganizationClosureRequest';
import { ProofFields } from './ProofFields';
import { noProof, proofBody } from './proof';

interface Props {
  blocker: AccountDeletionBlocker;
  state: AccountDeletionState;
  /** Both get the server's message. */
  onTransferred: (message: string) => void;
  onClosureRequested: (message: string) => void;
}

export function DeletionBlocker({ blocker, state, onTransferred, onClosureRequested }: Props) {
  // This is the one code told apart. Whatever else arrives is treated as sole ownership, so a new
  // kind of blocker needs its own branch before this point or it will show the ownership text.
  if (blocker.code === 'PLATFORM_ACCOUNT') {
    return (
      <Notice calm tone="amber" icon="ShieldAlert">
        {translate('Konto operatora platformy usuwa się w procedurze platformy. Napisz na {0}.', makerContactAddress)}
      </Notice>
    );
  }
  const name = blocker.tenant_name ?? '';
  // Neither request names the organization: the transfer sends a candidate's id and the proof, the
  // closure sends the proof alone. The forms are therefore shown only when the blocker's tenant_id
  // equals current_tenant; otherwise the person is told to switch first.
  return (
    <section class="acc-form" aria-label={`${translate('Własność organizacji')}: ${name}`}>
      <Notice calm tone="amber" icon="Crown">
        {translate(
          'Jesteś jedynym właścicielem organizacji „{0}”. Przekaż własność innemu administratorowi albo zamknij organizację.',
          name,
        )}
      </Notice>
      {blocker.tenant_id === state.current_tenant ? (
        <>
          {blocker.candidates?.length ? (
            <OwnershipTransfer candidates={blocker.candidates} needsCode={state.mfa_enabled} onDone={onTransferred} />
          ) : (
            <p>
              {translate(
                'W tej organizacji nie ma innego administratora. Dodaj go w sekcji „Dostępy i zaproszenia” albo złóż wniosek o zamknięcie organizacji.',
              )}
            </p>
          )}
          <OrganizationClosureRequest blocker={blocker} state={state} onDone={onClosureRequested} />
        </>
      ) : (
        <p>
          {translate(
            'Aby przekazać własność albo zamknąć organizację, przełącz organizację na „{0}” w karcie konta.',
            name,
          )}
        </p>
      )}
    </section>
  );
}

interface OwnershipTransferProps {
  candidates: readonly { id: string; name: string }[];
  needsCode: boolean | undefined;
  onDone: (message: string) => void;
}

function OwnershipTransfer({ candidates, needsCode, onDone }: OwnershipTransferProps) {
  // The first candidate is preselected, and the list is read for this only on the first render. If
  // candidates change later, the chosen id stays as it was. An empty id keeps the button disabled.
  const [chosen, setChosen] = useState(candidates[0]?.id ?? '');
  const [proof, setProof] = useState(noProof);
  const { run, busy, error } = useAction();

  // Without preventDefault the browser would submit the form itself and reload the page.
  const submit = (event: Event) => {
    event.preventDefault();
    // An answer without a message still counts as done and passes an empty string. A failure skips
    // onDone and is shown by ErrorNote, with the typed values kept for another try.
    void run(() => transferOwnership(chosen, proofBody(proof, needsCode)).then(({ message }) => onDone(message ?? '')));
  };

  return (
    <form class="acc-form" onSubmit={submit}>
      <EnterGuard />
      <SelectField
        label={translate('Nowy właściciel')}
        required
        value={chosen}
        onValue={setChosen}
        options={nameOptions(candidates)}
      />
      <ProofFields value={proof} onChange={setProof} needsCode={needsCode} />
      <ErrorNote>{failureText(error)}</ErrorNote>
      <div class="line">
        <Button secondary icon="UserRoundCheck" busy={!!busy} disabled={!chosen || !proof.password}>
          {joinFacts(translate('Przekaż własność'), candidates.find(({ id }) => id === chosen)?.name)}
        </Button>
      </div>
    </form>
  );
}

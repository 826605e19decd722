/*
 * Collects the password, a second factor when the account uses one, and a ticked statement, then
 * asks the server to plan the deletion of the whole account. The server's answer is the new
 * deletion state and goes to onDone unchanged.
 */
import { useState } from 'preact/hooks';
import { formatLongDate } from '../../../core/time';
import { CheckField, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type AccountDeletionState, scheduleAccountDeletion } from './api';
import { ProofFields } from './ProofFields';
import { noProof, proofBody } from './proof';

interface Props {
  state: AccountDeletionState;
  onClose: () => void;
  onDone: (state: AccountDeletionState) => void;
}

/**
 * The date in the text is worked out from the browser's clock: with grace_days at 14 it is now
 * plus 14 × 86,400,000 = 1,209,600,000 ms. It is only a forecast shown before sending; the planned
 * date itself comes back as request.scheduled_for in the returned state.
 */
export function AccountDeletionDialog({ state: { grace_days, mfa_enabled }, onClose, onDone }: Props) {
  const [proof, setProof] = useState(noProof);
  const [understood, setUnderstood] = useState(false);
  return (
    <FormDialog
      narrow
      danger
      title={translate('Usuń konto')}
      cancelLabel={translate('Wróć')}
      submitLabel={translate('Zaplanuj usunięcie konta')}
      submitIcon="Trash2"
      submitDisabled={!understood || !proof.password}
      send={() => scheduleAccountDeletion(proofBody(proof, mfa_enabled)).then(onDone)}
      onClose={onClose}
    >
      <p>
        {translate(
          'Konto zostanie usunięte {0}. Do tego dnia możesz anulować usunięcie w sekcji „Moje konto”.',
          formatLongDate(Date.now() + grace_days * 86_400_000),
        )}
      </p>
      <ProofFields value={proof} onChange={setProof} needsCode={mfa_enabled} />
      <CheckField
        required
        label={translate(
          'Rozumiem, że po {0} dniach konto zostanie trwale usunięte i nie będzie można go przywrócić.',
          grace_days,
        )}
        checked={understood}
        onValue={setUnderstood}
      />
    </FormDialog>
  );
}

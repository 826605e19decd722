/*
 * Asks for confirmation before one of four steps, with the texts chosen by kind. Confirming runs
 * the parent's handler and does not close the dialog; closing is left to the parent. Progress and
 * errors come from the shared calls object, so they may stem from a call made elsewhere.
 */
import { useState } from 'preact/hooks';
import { ConfirmDialog } from '../../ui';
import { text, translate } from '../../ui/translation';
import type { StudioCalls } from './use-studio';

/**
 * Each entry is a pair of title and consequence, read by position. The keys form the type of the
 * kind prop, so a new question here is at once a permitted kind.
 */
const questions = {
  publish: [
    text('Udostępnić materiał rodzinom?'),
    text(
      'Opiekunowie aktywnie zapisanych uczestników otrzymają informację i dostęp do podsumowania, zadania i linków. Nowa wersja zadania będzie miała osobne potwierdzenia.',
    ),
  ],
  withdraw: [
    text('Wycofać udostępnienie?'),
    text('Materiał zniknie z widoku rodzin. Konspekt i historia potwierdzeń pozostaną zachowane.'),
  ],
  draft: [
    text('Przygotować szkic przebiegu?'),
    text(
      'Asystent zastąpi aktualne etapy szkicem regułowym. Pozostałe pola pozostaną bez zmian. Nic nie zostanie zapisane ani udostępnione.',
    ),
  ],
  discard: [text('Odrzucić niezapisane zmiany?'), text('Wrócisz do ostatniej zapisanej wersji konspektu.')],
} as const;

interface Props {
  kind: keyof typeof questions;
  calls: StudioCalls;
  onConfirm: () => unknown;
  onClose: () => void;
}

export function StudioDialog({ kind, calls, onConfirm, onClose }: Props) {
  const [title, consequence] = questions[kind];
  // An error that is older than the dialog has nothing to do with its question.
  const [tried, setTried] = useState(false);
  return (
    <ConfirmDialog
      title={translate(title)}
      submitLabel={translate('Potwierdź')}
      cancelLabel={translate('Wróć')}
      danger={kind === 'withdraw' || kind === 'discard'}
      // Nobody waits for a save that hangs to be able to leave.
      busy={calls.busy && kind !== 'discard'}
      error={tried && calls.error}
      onSubmit={() => {
        // Set before the handler starts, so that a failure of this attempt shows up in the dialog.
        // The handler's result is returned to ConfirmDialog.
        setTried(true);
        return onConfirm();
      }}
      onClose={onClose}
    >
      {translate(consequence)}
    </ConfirmDialog>
  );
}

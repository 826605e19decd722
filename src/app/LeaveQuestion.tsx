import { useState } from 'preact/hooks';
import { useVisibleInterval } from '../core/hooks';
import type { LeaveQuestion as Question } from '../core/unsaved';
import { ConfirmDialog } from '../ui';
import { translate } from '../ui/translation';

const moment = 300;

/** The one question before typed work is lost, whichever way it is left. */
export function LeaveQuestion({ question, onClose }: { question: Question; onClose: () => void }) {
  const leave = () => {
    onClose();
    question.go();
  };
  const [atStake, setAtStake] = useState(question.atStake);
  // It may be saved, or be refused, while the question stands.
  useVisibleInterval(() => {
    setAtStake(question.atStake);
    if (!question.atStake()) leave();
  }, moment);

  return (
    <ConfirmDialog
      danger
      title={translate('Opuścić formularz?')}
      subject={question.subject}
      cancelLabel={translate('Wróć do formularza')}
      submitLabel={translate('Odrzuć i przejdź')}
      onSubmit={leave}
      onClose={onClose}
    >
      {atStake === 'sent'
        ? translate('Zapisywanie jeszcze trwa. Jeśli się nie uda, to, co wpisano w formularzu, przepadnie.')
        : translate('To, co wpisano w formularzu, nie zostało zapisane i przepadnie.')}
    </ConfirmDialog>
  );
}

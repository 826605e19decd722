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
  const [warning, setWarning] = useState(question.warn);
  // It may be saved, or be refused, while the question stands.
  useVisibleInterval(() => {
    setWarning(question.warn);
    if (!question.warn()) leave();
  }, moment);

  return (
    <ConfirmDialog
      danger
      title={translate('Opuścić formularz?')}
      subject={question.subject}
      cancelLabel={translate('Wróć do formularza')}
      confirmLabel={translate('Odrzuć i przejdź')}
      onConfirm={leave}
      onClose={onClose}
    >
      {warning}
    </ConfirmDialog>
  );
}

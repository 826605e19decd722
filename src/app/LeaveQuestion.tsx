import { useVisibleInterval } from '../core/hooks';
import type { LeaveQuestion as Question } from '../core/leaving';
import { ConfirmDialog } from '../ui';
import { translate } from '../ui/translation';

const moment = 300;

/** The one question before typed work is lost, whichever way it is left. */
export function LeaveQuestion({ question, onClose }: { question: Question; onClose: () => void }) {
  const leave = () => {
    onClose();
    question.go();
  };
  // It may have been saved while the question stood.
  useVisibleInterval(() => question.isNeeded() || leave(), moment);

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
      {translate('To, co wpisano w formularzu, nie zostało zapisane i przepadnie.')}
    </ConfirmDialog>
  );
}

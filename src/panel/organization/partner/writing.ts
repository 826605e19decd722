import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { translate } from '../../../ui/translation';

export function refusalText(refusal: unknown): string {
  return failureText(refusal, translate('Nie udało się wykonać operacji'));
}

/** The write of one dialog, and what the dialog's frame shows of it. */
export function useWriting(onClose: () => void) {
  const { run, busy, error } = useAction();
  return { run, frame: { busy: !!busy, error: refusalText(error), onClose } };
}

import { failureText } from '../../../core/api';
import type { ScreenRecords } from '../../../core/hooks';
import { translate } from '../../../ui/translation';

/** What a tab tells the dialog that writes through it. */
export interface Writing {
  busy: boolean;
  error: string;
  onClose: () => void;
}

export function refusalText(refusal: unknown): string {
  return failureText(refusal, translate('Nie udało się wykonać operacji'));
}

/** A list that could not be loaded again is not the dialog's failure. */
export function writingOf<Data>({ busy, refusal }: ScreenRecords<Data>, onClose: () => void): Writing {
  return { busy: !!busy, error: refusalText(refusal), onClose };
}

/*
 * Turns the error of a failed load into a red alert, with a retry link only when the caller passes
 * onRetry.
 */
import { errorText } from '../../../core/api';
import { LinkButton, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';

/** Why a load failed; nothing while it has not. */
export function RetryNotice({ failure, onRetry }: { failure: unknown; onRetry?: () => unknown }) {
  if (!failure) return null;
  return (
    <Notice tone="red" icon="AlertTriangle" live="alert">
      {errorText(failure)}{' '}
      {onRetry && <LinkButton onClick={() => onRetry()}>{translate('Spróbuj ponownie')}</LinkButton>}
    </Notice>
  );
}

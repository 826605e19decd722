import type { Loaded } from '../../../core/hooks';
import { LinkButton, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { announcementErrorText } from './announcement';

/** Why a dialog's data are missing, and a way to ask again that keeps what was typed. */
export function LoadFailure({
  of: { error, loading, reload },
}: {
  of: Pick<Loaded<unknown>, 'error' | 'loading' | 'reload'>;
}) {
  if (error === undefined || loading) return null;
  return (
    <Notice tone="red" live="alert">
      <p>{announcementErrorText(error)}</p>
      <LinkButton onClick={() => reload()}>{translate('Spróbuj ponownie')}</LinkButton>
    </Notice>
  );
}

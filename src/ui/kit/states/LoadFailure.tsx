import { errorText } from '../../../core/api';
import type { LoadState } from '../../../core/hooks';
import { translate } from '../../translation';
import { LinkButton } from '../controls/Button';
import { ErrorState } from './ErrorState';
import { Notice } from './Notice';

interface Props {
  of: LoadState;
  /** In place of the failure's own message. */
  text?: string;
  /** A card would be too much, as for one field of a form. */
  small?: boolean;
}

/** Why something could not be loaded, with a retry: in its place, or as a line above what an earlier load has left. */
export function LoadFailure({ of: { data, error, loading, reload }, text = errorText(error), small }: Props) {
  if (error === undefined || loading) return null;
  if (data === undefined && !small) return <ErrorState text={text} onRetry={reload} />;
  return (
    <Notice
      tone="red"
      live="alert"
      action={<LinkButton onClick={() => reload()}>{translate('Spróbuj ponownie')}</LinkButton>}
    >
      {text}
    </Notice>
  );
}

/*
 * Draws a failure through StateCard, whose failed flag makes it an alert and keeps the note on old
 * data out.
 */
import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { Button } from '../controls/Button';
import { Icon, type IconName } from '../icons/Icon';
import { StateCard } from './StateCard';

interface ErrorStateProps {
  icon?: IconName;
  title?: string;
  text?: string;
  /** Left out where trying again cannot help. */
  onRetry?: () => void;
  /**
   * An empty text counts as missing here, as for title and text: all three fall back with ||.
   */
  retryLabel?: string;
  compact?: boolean;
  action?: ComponentChildren;
}

export function ErrorState({
  icon = 'CircleAlert',
  title,
  text,
  onRetry,
  retryLabel,
  compact = false,
  action,
}: ErrorStateProps) {
  // With neither onRetry nor action, actions is falsy and StateCard draws no row for them. The
  // retry is called without the click event.
  return (
    <StateCard
      failed
      icon={icon}
      title={title || translate('Nie udało się wczytać danych.')}
      text={text || translate('Sprawdź połączenie z internetem i spróbuj ponownie.')}
      compact={compact}
      actions={
        (onRetry || action) && (
          <>
            {onRetry && (
              <Button type="button" secondary onClick={() => onRetry()}>
                <Icon name="RefreshCw" size={16} />
                {retryLabel || translate('Spróbuj ponownie')}
              </Button>
            )}
            {action}
          </>
        )
      }
    />
  );
}

import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import type { IconName } from '../icons/Icon';
import { StateCard } from './StateCard';

interface EmptyStateProps {
  title?: string;
  text?: string;
  action?: ComponentChildren;
  icon?: IconName;
  /** An illustration in place of the icon. */
  art?: ComponentChildren;
  className?: string;
}

/** Has no frame of its own: for the inside of a card or a dialog. `PanelEmptyState` is the same in its own card. */
export function EmptyState({ title, text, action, icon = 'Sparkles', art, className }: EmptyStateProps) {
  return (
    <StateCard
      className={classNames('empty', !!art && 'has-art', className)}
      icon={icon}
      iconSize={32}
      art={art}
      title={title ?? translate('Jeszcze tu spokojnie')}
      text={text ?? translate('Dodaj pierwszy wpis, aby zacząć.')}
      actions={action}
    />
  );
}

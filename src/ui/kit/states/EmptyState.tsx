import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { Icon } from '../icons/Icon';

interface EmptyStateProps {
  title?: string;
  text?: string;
  action?: ComponentChildren;
  icon?: string;
  /** An illustration in place of the icon. */
  art?: ComponentChildren;
  className?: string;
}

export function EmptyState({ title, text, action, icon = 'Sparkles', art, className }: EmptyStateProps) {
  return (
    <div class={['empty', art && 'has-art', className].filter(Boolean).join(' ')}>
      {art ? <div aria-hidden="true">{art}</div> : <Icon name={icon} size={32} aria-hidden="true" />}
      <h2>{title ?? translate('Jeszcze tu spokojnie')}</h2>
      <p>{text ?? translate('Dodaj pierwszy wpis, aby zacząć.')}</p>
      {action}
    </div>
  );
}

import type { ComponentChildren } from 'preact';
import { Icon } from '../icons/Icon';

interface StateCardProps {
  icon: string;
  title: ComponentChildren;
  text?: ComponentChildren;
  compact: boolean;
  failed?: boolean;
  actions?: ComponentChildren;
}

/** The card that stands where data would be. */
export function StateCard({ icon, title, text, compact, failed = false, actions }: StateCardProps) {
  return (
    <div
      class={['ov-state', failed && 'is-error', compact && 'is-compact'].filter(Boolean).join(' ')}
      role={failed ? 'alert' : undefined}
    >
      <span class="ov-state-icon" aria-hidden="true">
        <Icon name={icon} size={compact ? 22 : 26} />
      </span>
      <h2>{title}</h2>
      {text && <p>{text}</p>}
      {actions && <div class="actions">{actions}</div>}
    </div>
  );
}

import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';

interface StateCardProps {
  icon: IconName;
  iconSize?: number;
  /** An illustration in place of the icon. */
  art?: ComponentChildren;
  title: ComponentChildren;
  text?: ComponentChildren;
  compact?: boolean;
  failed?: boolean;
  className?: string;
  actions?: ComponentChildren;
}

/** What stands where data would be: every empty state and every error. */
export function StateCard({ icon, iconSize, art, title, text, compact, failed, className, actions }: StateCardProps) {
  return (
    <div
      class={classNames('ov-state', failed && 'is-error', compact && 'is-compact', className)}
      role={failed ? 'alert' : undefined}
    >
      <div class={art ? undefined : 'ov-state-icon'} aria-hidden="true">
        {art || <Icon name={icon} size={iconSize ?? (compact ? 22 : 26)} />}
      </div>
      <h2>{title}</h2>
      {text && <p>{text}</p>}
      {actions && <div class="actions">{actions}</div>}
    </div>
  );
}

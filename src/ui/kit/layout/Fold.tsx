import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';

interface FoldProps {
  title: ComponentChildren;
  icon?: IconName;
  /** At first; from then on the reader decides. */
  open?: boolean;
  onToggle?: () => void;
  className?: string;
  children: ComponentChildren;
}

/** A line with a caret that unfolds its content. */
export function Fold({ title, icon, className, children, ...rest }: FoldProps) {
  return (
    <details {...rest} class={classNames('fold', className)}>
      <summary class="inset-focus">
        {icon && <Icon name={icon} />}
        <span class="grow">{title}</span>
        <Icon name="ChevronDown" size={18} className="fold-caret" />
      </summary>
      <div>{children}</div>
    </details>
  );
}

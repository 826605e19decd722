import type { ComponentChildren } from 'preact';
import { classNames, Icon, type IconName } from '../../../ui';

interface Props {
  title: string;
  icon?: IconName;
  /** At first; from then on the reader decides. */
  open?: boolean;
  onToggle?: () => void;
  className?: string;
  children: ComponentChildren;
}

/** A line with a caret that unfolds its content. */
export function Fold({ title, icon, className, children, ...rest }: Props) {
  return (
    <details {...rest} class={classNames('hc-fold', className)}>
      <summary class="inset-focus">
        {icon && <Icon name={icon} />}
        <span class="grow">{title}</span>
        <Icon name="ChevronDown" size={18} className="hc-caret" />
      </summary>
      <div>{children}</div>
    </details>
  );
}

import type { ComponentChildren } from 'preact';
import { Icon, type IconName } from '../icons/Icon';

/** What is known of something, a line for each `Fact`. */
export function Facts({ children }: { children: ComponentChildren }) {
  return <dl class="ov-facts">{children}</dl>;
}

interface FactProps {
  icon: IconName;
  label: string;
  /** In small type below. */
  note?: ComponentChildren;
  /** Without a value the line is left out. */
  children: ComponentChildren;
}

export function Fact({ icon, label, note, children }: FactProps) {
  if (!children) return null;
  return (
    <div>
      <dt>
        <Icon name={icon} size={18} />
        {label}
      </dt>
      <dd>
        {children}
        {note && <small>{note}</small>}
      </dd>
    </div>
  );
}

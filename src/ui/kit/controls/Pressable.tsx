import type { ComponentChildren } from 'preact';
import { Link } from 'wouter-preact';
import { Icon, type IconName } from '../icons/Icon';
import type { ButtonAttributes } from '../props';

interface AsButton extends ButtonAttributes {
  href?: undefined;
  /** Shows a spinner in the icon's place and takes no presses. */
  busy?: boolean;
}

interface AsLink {
  /** A path of this program, or with `external` an address that has passed `safeHref`. */
  href: string;
  /** Opens in a new tab. */
  external?: boolean;
  title?: string;
  'aria-label'?: string;
  onClick?: () => void;
  className?: string;
  children?: ComponentChildren;
}

/** A button, or a link when it has `href`. `className` adds to the kit's own classes. */
export type PressableProps = (AsButton | AsLink) & { icon?: IconName };

/** What buttons of every look share. */
export function Pressable({ icon, iconSize, className, children, ...props }: PressableProps & { iconSize: number }) {
  const drawing = icon && <Icon name={icon} size={iconSize} />;
  if (props.href === undefined) {
    const { busy, disabled, ...rest } = props;
    return (
      <button {...rest} class={className} disabled={disabled || busy} aria-busy={busy || undefined}>
        {busy ? <span class="ov-spinner" aria-hidden="true" /> : drawing}
        {children}
      </button>
    );
  }
  const { external, ...rest } = props;
  return external ? (
    <a {...rest} class={className} target="_blank" rel="noopener noreferrer">
      {drawing}
      {children}
    </a>
  ) : (
    <Link {...rest} className={className}>
      {drawing}
      {children}
    </Link>
  );
}

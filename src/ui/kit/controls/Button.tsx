import { classNames } from '../class-names';
import type { IconName } from '../icons/Icon';
import { Pressable, type PressableProps } from './Pressable';

type ButtonProps = PressableProps & {
  secondary?: boolean;
  small?: boolean;
  /** The one leading action of a record: small, outlined, violet. */
  lead?: boolean;
  /** Withdraws, cancels or deletes. Filled only in the dialog that confirms it; elsewhere with `secondary`. */
  danger?: boolean;
};

/** Submits its form unless `type` says otherwise. */
export function Button({ lead, secondary = lead, small = lead, danger, className, ...rest }: ButtonProps) {
  const classes = classNames(
    'button',
    secondary && 'secondary',
    small && 'small',
    lead && 'is-lead',
    danger && (secondary ? 'is-danger' : 'pp-danger'),
    className,
  );
  return <Pressable {...rest} className={classes} iconSize={small ? 16 : 18} />;
}

/** Keeps a button from submitting the form that it stands in; a link has no type. */
const withoutSubmit = (props: PressableProps): PressableProps =>
  props.href === undefined ? { type: 'button', ...props } : props;

type LinkButtonProps = PressableProps & { quiet?: boolean; danger?: boolean };

/** An action that looks like a link: violet invites, `quiet` serves, `danger` destroys. */
export function LinkButton({ quiet, danger, className, ...rest }: LinkButtonProps) {
  const classes = classNames('small-link', quiet && 'is-quiet', danger && 'is-danger', className);
  return <Pressable {...withoutSubmit(rest)} className={classes} iconSize={16} />;
}

type IconButtonProps = PressableProps & { icon: IconName; label: string; lined?: boolean };

/** An icon alone; `label` is read out and shown on hover. An arrow steps, as often as it is pressed. */
export function IconButton({ label, lined, className, ...rest }: IconButtonProps) {
  const classes = classNames('icon-button', lined && 'lined', className);
  const props = { 'data-steps': rest.icon.startsWith('Chevron') || undefined, ...withoutSubmit(rest) };
  return <Pressable title={label} {...props} aria-label={label} className={classes} iconSize={18} />;
}

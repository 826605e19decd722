import type { ButtonAttributes } from '../props';

interface ButtonProps extends ButtonAttributes {
  secondary?: boolean;
  /** Shows a spinner and takes no presses. */
  busy?: boolean;
}

/** Submits its form unless `type` says otherwise. `className` replaces the default classes entirely. */
export function Button({ secondary = false, busy = false, className, disabled, children, ...rest }: ButtonProps) {
  return (
    <button
      {...rest}
      class={className ?? (secondary ? 'button secondary' : 'button')}
      disabled={disabled || busy}
      aria-busy={busy || undefined}
    >
      {busy && <span class="ov-spinner" aria-hidden="true" />}
      {children}
    </button>
  );
}

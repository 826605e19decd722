import type { ComponentChildren } from 'preact';
import { Icon } from '../icons/Icon';

/** Why a form or a field was refused, read out at once. Draws nothing without a text. */
export function ErrorNote({ id, children }: { id?: string; children?: ComponentChildren }) {
  if (!children) return null;
  return (
    <p id={id} class="form-error" role="alert">
      <Icon name="CircleAlert" size={16} />
      <span>{children}</span>
    </p>
  );
}

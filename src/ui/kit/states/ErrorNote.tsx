import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { Icon } from '../icons/Icon';
import { useOutcomeShown } from '../press/outcome';

/** Why a form or a field was refused, read out at once and brought into view. Draws nothing without a text. */
export function ErrorNote({ id, children }: { id?: string; children?: ComponentChildren }) {
  const line = useRef<HTMLParagraphElement>(null);
  useOutcomeShown(line);
  if (!children) return null;
  return (
    <p ref={line} id={id} class="form-error" data-refusal role="alert">
      <Icon name="CircleAlert" size={16} />
      <span>{children}</span>
    </p>
  );
}

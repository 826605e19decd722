import { useEffect, useRef } from 'preact/hooks';
import { Icon } from '../../../ui';
import './safety.css';

/** Stands in the place of a link that has done its work, and takes the focus that would have gone back to it. */
export function DoneNote({ children }: { children: string }) {
  const note = useRef<HTMLSpanElement>(null);
  useEffect(() => note.current?.focus({ preventScroll: true }), []);
  return (
    <span ref={note} class="safety-done" role="status" tabIndex={-1}>
      <Icon name="CircleCheck" size={14} />
      {children}
    </span>
  );
}

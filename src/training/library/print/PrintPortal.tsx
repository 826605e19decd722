import { type ComponentChildren, createPortal } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { useLatest } from '../../../core/hooks';
import { startPrinting } from './printing';
import './print.css';

/** Prints its children in place of the page. Mount it to print, and take it away in `onDone`. */
export function PrintPortal({ children, onDone }: { children: ComponentChildren; onDone: () => void }) {
  const done = useLatest(onDone);
  useLayoutEffect(() => startPrinting(() => done.current()), []);
  return createPortal(<div class="ov-print-root">{children}</div>, document.body);
}

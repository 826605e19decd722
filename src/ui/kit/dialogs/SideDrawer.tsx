import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { Dialog, type DialogHeadProps } from './Dialog';

interface SideDrawerProps extends DialogHeadProps {
  /** Lined tabs that stay under the head while the children scroll. */
  tabs?: ComponentChildren;
  /** 560 px in place of 720. */
  narrow?: boolean;
  /** Its content has no controls, so the keyboard stops on the content itself to scroll it. */
  readOnly?: boolean;
  className?: string;
  children?: ComponentChildren;
}

/** A dialog at the right edge, as high as the window. */
export function SideDrawer({ tabs, narrow, readOnly, className, children, ...head }: SideDrawerProps) {
  return (
    <Dialog
      {...head}
      className={classNames('sheet', narrow && 'is-narrow', className)}
      firstFocus={(dialog) => dialog.querySelector<HTMLElement>('.dialog-close')}
    >
      {tabs}
      <div class="sheet-body" tabIndex={readOnly ? 0 : undefined}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </div>
    </Dialog>
  );
}

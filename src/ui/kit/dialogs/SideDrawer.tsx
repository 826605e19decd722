import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { CloseButton, Dialog } from './Dialog';

interface SideDrawerProps {
  title: string;
  /** A lighter line under the title. */
  subject?: ComponentChildren;
  /** Stands before the title. */
  avatar?: ComponentChildren;
  /** Lined tabs that stay under the head while the children scroll. */
  tabs?: ComponentChildren;
  /** 560 px in place of 720. */
  narrow?: boolean;
  /** Its content has no controls, so the keyboard stops on the content itself to scroll it. */
  readOnly?: boolean;
  closeLabel?: string;
  className?: string;
  onClose: () => void;
  children?: ComponentChildren;
}

/** A dialog at the right edge, as high as the window. */
export function SideDrawer(props: SideDrawerProps) {
  const { title, subject, avatar, tabs, narrow, readOnly, closeLabel, className, onClose, children } = props;
  return (
    <Dialog
      title={title}
      onClose={onClose}
      className={classNames('sheet', narrow && 'is-narrow', className)}
      backdropClass="sheet-layer"
      firstFocus={(dialog) => dialog.querySelector<HTMLElement>('.dialog-close')}
    >
      <div class="sheet-head">
        {avatar}
        <div>
          <h2>{title}</h2>
          {subject && <p>{subject}</p>}
        </div>
        <CloseButton onClose={onClose} label={closeLabel} />
      </div>
      {tabs}
      <div class="sheet-body" tabIndex={readOnly ? 0 : undefined}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </div>
    </Dialog>
  );
}

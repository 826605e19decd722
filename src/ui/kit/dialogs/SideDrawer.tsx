import type { ComponentChildren } from 'preact';
import { CloseButton, Dialog } from './Dialog';

interface SideDrawerProps {
  /** Names the drawer; also its heading unless `header` takes that place. */
  title: string;
  onClose: () => void;
  children?: ComponentChildren;
  /** Stands left of the close button in place of the heading. */
  header?: ComponentChildren;
  closeLabel?: string;
  locked?: boolean;
  className?: string;
}

/** A dialog at the right edge, as high as the window. */
export function SideDrawer({ title, onClose, children, header, closeLabel, locked, className }: SideDrawerProps) {
  return (
    <Dialog
      title={title}
      onClose={onClose}
      locked={locked}
      className={className ? `side-drawer ${className}` : 'side-drawer'}
      backdropClass="side-backdrop"
      firstFocus={(dialog) => dialog.querySelector<HTMLElement>('.dialog-close')}
    >
      <div class="side-drawer-head">
        {header ?? <h2>{title}</h2>}
        <CloseButton onClose={onClose} locked={locked} label={closeLabel} />
      </div>
      <div class="side-drawer-body">{children}</div>
    </Dialog>
  );
}

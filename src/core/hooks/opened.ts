import { useState } from 'preact/hooks';

interface Opened<Dialog> {
  /** What the open dialog is about; undefined while none is open. */
  dialog: Dialog | undefined;
  open: (dialog: Dialog) => void;
  /** Closes the dialog that was open when this was drawn. A late answer to it closes no other. */
  close: () => void;
}

/** The one open dialog of a screen. */
export function useOpened<Dialog>(): Opened<Dialog> {
  const [dialog, setDialog] = useState<Dialog>();
  return {
    dialog,
    open: (next) => setDialog(() => next),
    close: () => setDialog((now) => (now === dialog ? undefined : now)),
  };
}

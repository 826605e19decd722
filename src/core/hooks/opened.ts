import { useState } from 'preact/hooks';
import { useStableCall } from './latest';

interface Opened<Dialog> {
  /** What the open dialog is about; undefined while none is open. */
  dialog: Dialog | undefined;
  open: (dialog: Dialog) => void;
  /** Closes the dialog that was open when this was drawn. A late answer to it closes no other, also about the same thing. */
  close: () => void;
}

/** The one open dialog of a screen. `onOpen` takes away what the screen still says of the last one. */
export function useOpened<Dialog>(onOpen?: () => void): Opened<Dialog> {
  const [opened, setOpened] = useState<{ dialog: Dialog }>();
  return {
    dialog: opened?.dialog,
    open: useStableCall((dialog) => {
      onOpen?.();
      setOpened({ dialog });
    }),
    close: () => setOpened((now) => (now === opened ? undefined : now)),
  };
}

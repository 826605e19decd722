import { useState } from 'preact/hooks';
import { useStableCall } from './latest';

/** The one open dialog of a screen. `onOpen` takes away what the screen still says of the last one. */
export function useOpened<Dialog>(onOpen?: () => void) {
  const [opened, setOpened] = useState<{ dialog: Dialog }>();
  return {
    /** What the open dialog is about; undefined while none is open. */
    dialog: opened?.dialog,
    open: useStableCall((dialog: Dialog) => {
      onOpen?.();
      setOpened({ dialog });
    }),
    /** Closes the dialog that was open when this was drawn. A late answer to it closes no other, also about the same. */
    close: () => setOpened((now) => (now === opened ? undefined : now)),
  };
}

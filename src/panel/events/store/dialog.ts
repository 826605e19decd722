/** What a screen of the store hands to its dialogs: they write through the screen and show how that went. */
export interface DialogFrame {
  error: string;
  busy: boolean;
  onClose: () => void;
}

/** What a screen of the store hands to its dialogs. */
export interface DialogFrame {
  /** A write of the screen is under way. */
  busy: boolean;
  onClose: () => void;
}

import { useState } from 'preact/hooks';
import { isOutdated } from '../../../core/api';
import type { ScreenRecords } from '../../../core/hooks';
import { text } from '../../../ui/translation';
import type { CampsData } from './api';

export type CampsRecords = ScreenRecords<CampsData>;

/** What every dialog of the screen is given. */
export interface CampDialogProps {
  error: string;
  busy: boolean;
  /** Sends the dialog's write; its success closes the dialog. */
  submit: (send: () => Promise<unknown>, notice?: string) => Promise<unknown>;
  onClose: () => void;
}

const savedNotice = text('Zmiany zapisane z kontrolą dostępności i historii.');

/** The one open dialog of a tab. It may be closed while it saves: that save then closes no other. */
export function useCampDialog<Dialog extends object>(records: CampsRecords) {
  const [dialog, setDialog] = useState<Dialog>();
  const props: CampDialogProps = {
    error: records.error,
    busy: !!records.busy,
    submit: (send, notice = savedNotice) =>
      records.write(send, {
        notice,
        reloadIf: isOutdated,
        onSaved: () => setDialog((open) => (open === dialog ? undefined : open)),
      }),
    onClose: () => setDialog(undefined),
  };
  const open = (next: Dialog) => {
    records.clearError();
    setDialog(next);
  };
  return { dialog, open, props };
}

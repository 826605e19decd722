import type { ScreenRecords, useReference } from '../../../core/hooks';
import type { CampsData } from './api';

export type CampsRecords = ScreenRecords<CampsData>;

/** Sends an order with its `reference`. */
export type Refer = ReturnType<typeof useReference>;

/** What every dialog of the screen is given. */
export interface CampDialogProps {
  records: CampsRecords;
  onClose: () => void;
}

import type { ScreenRecords } from '../../../core/hooks';
import type { CampsData } from './api';

export type CampsRecords = ScreenRecords<CampsData>;

/** What every dialog of the screen is given. */
export interface CampDialogProps {
  records: CampsRecords;
  onClose: () => void;
}

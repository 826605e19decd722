import type { Act } from '../../../../core/screen-props';
import type { ProfileEnrollment } from '../history';

export interface PanelRequest {
  kind: 'transfer' | 'cancel' | 'settle';
  enrollment: ProfileEnrollment;
}

/** What the drawer hands to the panel of any operation. */
export interface OperationProps {
  enrollment: ProfileEnrollment;
  act: Act;
  /** Gets the server's message. */
  onDone: (message?: string) => void;
  onBack: () => void;
}

import type { BootstrapData } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import type { SessionUser } from '../../core/session';

export interface LibraryProps {
  user: SessionUser;
  data: BootstrapData;
  /** The shared data hold the lesson plans too. */
  onPlanSaved: Reload;
}

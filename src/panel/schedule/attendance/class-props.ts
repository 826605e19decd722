import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import type { AttendanceListState } from './use-attendance-list';

/** What every part of a class's list is given. */
export interface ClassProps {
  data: BootstrapData;
  user: SessionUser;
  occurrence: ClassOccurrence;
  list: AttendanceListState;
}

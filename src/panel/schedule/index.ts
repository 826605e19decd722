export { AbsenceReportDialog } from './absence';
export { attendanceStatusLabel } from './attendance/statuses';
export { OnlineJoinButton } from './occurrence';
export { PassesPage } from './passes';

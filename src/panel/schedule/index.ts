export { AbsenceReportDialog } from './absence';
export { attendanceStatusLabel } from './attendance/statuses';
export { ChangeDoneNote, OnlineJoinButton } from './occurrence';
export { EndedPassNote, PassesPage } from './passes';

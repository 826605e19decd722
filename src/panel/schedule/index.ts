export { AbsenceReportDialog } from './absence';
export { OnlineJoinButton } from './occurrence';
export { PassesPage } from './passes';

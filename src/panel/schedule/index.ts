export { AbsenceReportDialog } from './absence';
export { OnlineJoinButton } from './occurrence';

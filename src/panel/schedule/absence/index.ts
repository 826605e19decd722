export { AbsenceReportDialog } from './AbsenceReportDialog';

export { SemesterCopyDialog } from './SemesterCopyDialog';

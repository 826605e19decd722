export { useKeptDraft } from './kept-draft';
export { useLeaveGuard } from './leave-guard';
export { answerLeaving, type LeaveQuestion, leave, navigateCarefully, watchLeaving } from './leaving';

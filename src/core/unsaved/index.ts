export { useKeptDraft } from './kept-draft';
export { answerLeaving, type LeaveQuestion, leave, navigateCarefully, useLeaveGuard, watchLeaving } from './leaving';

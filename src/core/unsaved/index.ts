export { answer } from './being-saved';
export { useKeptDraft } from './kept-draft';
export { askOnLeaving, type LeaveQuestion, leave, navigateCarefully, useLeaveGuard, watchLeaving } from './leaving';

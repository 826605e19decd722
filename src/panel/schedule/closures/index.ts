export { loadClosureList } from './api';
export { ClosuresDialog } from './ClosuresDialog';
export { branchName, closureLabel, closuresOnDay, formatClosureRange, plannerErrorText } from './closures';
export { useClosures } from './use-closures';

export { ClosuresDialog } from './ClosuresDialog';
export { closureLabel, closuresOnDay, formatClosureRange, plannerErrorText } from './closures';
export { useClosures } from './use-closures';

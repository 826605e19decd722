export { ClosuresDialog } from './ClosuresDialog';
export { closureLabel, closuresOnDay, formatClosureRange, plannerErrorText } from './closures';
export { closuresCache, notifyClosuresChanged, useClosures } from './use-closures';

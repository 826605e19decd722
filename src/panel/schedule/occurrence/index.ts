export { CancelOccurrenceDialog } from './CancelOccurrenceDialog';
export { ChangeDoneNote } from './ChangeDoneNote';
export { OnlineJoinButton } from './OnlineJoinButton';
export { RepeatWeeklyDialog } from './RepeatWeeklyDialog';

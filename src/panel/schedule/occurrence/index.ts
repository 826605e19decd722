export { CancelOccurrenceDialog } from './CancelOccurrenceDialog';
export { ChangeDoneNote } from './ChangeDoneNote';
export { DoneNote } from './DoneNote';
export { OnlineJoinButton } from './OnlineJoinButton';
export { RepeatWeeklyDialog } from './RepeatWeeklyDialog';

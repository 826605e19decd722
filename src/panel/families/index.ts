export {
  ClassPhoto,
  ClassRow,
  type ClassRowProps,
  categoryIcon,
  categoryTone,
  classCountLabel,
  firstName,
  KidsRow,
  occurrenceStatusChips,
  type StatusChip,
  StatusChipRow,
} from './classes';
export { InlineEnrollmentCancel } from './InlineEnrollmentCancel';

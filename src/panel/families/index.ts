export {
  ChildChips,
  ClassPhoto,
  ClassRow,
  type ClassRowProps,
  categoryIcon,
  categoryTone,
  classCountText,
  classStatusChips,
  firstName,
  type StatusChip,
  StatusChipRow,
} from './classes';
export { InlineEnrollmentCancel } from './InlineEnrollmentCancel';

export {
  ClassPhoto,
  ClassRow,
  type ClassRowProps,
  categoryIcon,
  categoryTone,
  classCountText,
  classStatusChips,
  firstName,
  KidsRow,
  type StatusChip,
  StatusChipRow,
} from './classes';
export { InlineEnrollmentCancel } from './InlineEnrollmentCancel';

export {
  ChildChips,
  ClassPhoto,
  ClassRow,
  categoryIcon,
  categoryTone,
  classCountText,
  classStatusChips,
  StatusChipRow,
} from './classes';
export { InlineEnrollmentCancel, ParticipantProfile } from './profile';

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
export { AcceptancePill, InlineEnrollmentCancel, ParticipantProfile } from './profile';

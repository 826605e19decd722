export {
  ChildChips,
  ClassPhoto,
  ClassRow,
  categoryIcon,
  categoryTone,
  classCountText,
  classStatusChips,
  GuestNotice,
  StatusChipRow,
} from './classes';
export { offeredOccurrences } from './makeup/credit';
export { AcceptancePill, InlineEnrollmentCancel, ParticipantProfile } from './profile';

export { InlineEnrollmentCancel } from './operations/InlineEnrollmentCancel';
export { ParticipantProfileButton } from './ParticipantProfileButton';

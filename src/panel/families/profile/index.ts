export { ParticipantProfile } from './on-demand';
export { InlineEnrollmentCancel } from './operations/InlineEnrollmentCancel';

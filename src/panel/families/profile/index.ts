export { AcceptancePill } from './AcceptancePill';
export { ParticipantProfile } from './on-demand';
export { InlineEnrollmentCancel } from './operations/InlineEnrollmentCancel';

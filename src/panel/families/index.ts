export { InlineEnrollmentCancel } from './InlineEnrollmentCancel';

export type { GuardianLink, MediaConsent } from './records';

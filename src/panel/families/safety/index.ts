export type { GuardianLink, MediaConsent, MediaConsentKind } from './records';

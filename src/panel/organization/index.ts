export { enterOrganization } from './account/api';
export { StoredSecretField } from './integrations/StoredSecretField';
export { configuredSentinel } from './integrations/stored-secret';
export { useAiConsentFields } from './legal/ai-consent';
export { grantAiConsent, withdrawConsent } from './legal/api';
export { LegalHtml } from './legal/LegalHtml';
export { LegalReacceptNotice } from './legal/LegalReacceptNotice';

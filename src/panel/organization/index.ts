export { grantAiConsent, withdrawConsent } from './legal/api';
export { LegalHtml } from './legal/LegalHtml';

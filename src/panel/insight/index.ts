export { type AiProviderKey, readinessText } from './ai/providers';

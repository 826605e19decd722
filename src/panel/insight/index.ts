export { type AiProviderKey, readinessText } from './ai/providers';
export { WorkspaceBoard } from './work/on-demand';

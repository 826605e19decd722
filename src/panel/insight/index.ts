export { WorkspaceBoard } from './work/on-demand';

export { WorkspaceBoard } from './on-demand';

import { lazyScreen } from '../../ui';

/** For other areas, which must not wait for this code. */
export const WorkspaceBoard = lazyScreen(() => import('./WorkspaceBoard').then((m) => m.WorkspaceBoard));

import { LoadingState, lazyScreen } from '../../ui';

export { AbsenceReportDialog } from './absence';
export { OnlineJoinButton } from './occurrence';
/** Fetched when it is first drawn, so that nobody who takes something else from here waits for it. */
export const PassesPage = lazyScreen(
  () => import('./passes/PassesPage').then((module) => module.PassesPage),
  () => LoadingState({}),
);

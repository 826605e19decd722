import { lazyScreen } from '../../../ui';

export { loadPasses, type PassList, type Saved } from './api';
export { EndedPassNote } from './EndedPassNote';
export { passesToBookWith } from './pass';

/** Fetched when it is first drawn, so that nobody who takes something else from here waits for it. */
export const PassesPage = lazyScreen(() => import('./PassesPage').then((module) => module.PassesPage));

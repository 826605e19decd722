/*
 * Wraps safety components in dynamic imports, so that importing this module does not load theirs;
 * each `then` picks the one named export that the lazy wrapper is to render.
 */
import { lazyCard, lazyScreen } from '../../../ui';

/** For other areas, which must not wait for this code. */
export const SafetyCasesDialog = lazyCard(() => import('./cases/SafetyCasesDialog').then((m) => m.SafetyCasesDialog));
export const MessageSafetyCheck = lazyCard(() => import('./scam/MessageSafetyCheck').then((m) => m.MessageSafetyCheck));
export const ReportContentButton = lazyCard(() => import('./ReportContentButton').then((m) => m.ReportContentButton));
export const SafetyReportsQueue = lazyScreen(() =>
  import('./queue/SafetyReportsQueue').then((m) => m.SafetyReportsQueue),
);

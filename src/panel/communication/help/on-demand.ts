import { isTeam } from '../../../core/session';
import { lazyCard } from '../../../ui';

export const canUseQuickAnswers = isTeam;

/** For other screens, which must not wait for this code. */
export const QuickAnswersButton = lazyCard(() =>
  import('./answers/QuickAnswersButton').then((m) => m.QuickAnswersButton),
);
export const PublicFaq = lazyCard(() => import('./faq/PublicFaq').then((m) => m.PublicFaq));

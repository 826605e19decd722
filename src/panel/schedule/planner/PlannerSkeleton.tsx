/*
 * Holds the place of the planner with grey bones while a hidden status line tells screen readers
 * it is loading.
 */
import { translate } from '../../../ui/translation';

export function PlannerSkeleton() {
  return (
    <section class="wp" aria-busy="true">
      <p class="sr-only" role="status">
        {translate('Wczytywanie planu zajęć')}
      </p>
      <span class="ov-skeleton wp-bone-title" />
      <span class="ov-skeleton wp-bone-line" />
      <span class="ov-skeleton wp-bone-grid" />
    </section>
  );
}

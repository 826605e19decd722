/*
 * Fills the place of the attendance list while it loads: screen readers get one status line, and
 * the five placeholder rows are hidden from them because they carry nothing to read.
 */
import { translate } from '../../../ui/translation';

export function AttendanceSkeleton() {
  return (
    <section class="ova" aria-busy="true">
      <span class="sr-only" role="status">
        {translate('Wczytywanie listy obecności')}
      </span>
      <span class="ov-skeleton ova-wait-chips" />
      <span class="ov-skeleton ova-wait-head" />
      <div class="card ova-list" aria-hidden="true">
        {[0, 1, 2, 3, 4].map((row) => (
          <div key={row} class="ova-wait-row">
            <span class="ov-skeleton" />
            <span class="ov-skeleton" />
            <span class="ov-skeleton" />
          </div>
        ))}
      </div>
    </section>
  );
}

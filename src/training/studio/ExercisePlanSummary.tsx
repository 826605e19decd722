/*
 * Sums up the drills of a plan in one notice, from the figures it is handed: a missing count reads
 * as 0, while zero minutes and an empty equipment list are left out.
 */
import { joinFacts } from '../../core/facts';
import type { LessonExercisePlan } from '../../core/records';
import { Notice, pickLocalized } from '../../ui';
import { translate } from '../../ui/translation';

/** How many drills a plan has, and what to bring for them. */
export function ExercisePlanSummary({ plan }: { plan: LessonExercisePlan }) {
  // The note on missing drills waits for library_loading to end, so that drills are not reported
  // as gone while the library is still being read.
  const { exercise_count, exercise_minutes, equipment, missing, library_loading } = plan;
  return (
    <Notice calm icon="Dumbbell">
      <b>
        {joinFacts(
          translate('Ćwiczenia z biblioteki: {0}', exercise_count ?? 0),
          !!exercise_minutes && translate('{0} min', exercise_minutes),
        )}
      </b>
      {!!equipment?.length && (
        <p>
          {translate('Sprzęt do przygotowania:')} {equipment.map((thing) => pickLocalized(thing)).join(', ')}
        </p>
      )}
      {!!missing?.length && !library_loading && (
        <p class="footnote">{translate('Niektóre ćwiczenia nie są już dostępne w bibliotece.')}</p>
      )}
    </Notice>
  );
}

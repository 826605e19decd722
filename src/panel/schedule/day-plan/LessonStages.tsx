import { Link } from 'wouter-preact';
import { withQuery } from '../../../core/api';
import type { LessonPlan } from '../../../core/records';
import { pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { equipmentOf, exerciseIds } from './lesson';
import { useExercisesByIds } from './use-exercises';

/** What happens in the lesson, step by step, and what to bring. */
export function LessonStages({ plan }: { plan: LessonPlan }) {
  const ids = exerciseIds(plan);
  const { map: exercises } = useExercisesByIds(ids);
  const equipment = equipmentOf(ids, exercises);
  return (
    <div class="dp-plan">
      <h3>
        {plan.name}
        {!!plan.minutes && <span class="num">{translate('{0} min', plan.minutes)}</span>}
      </h3>
      {plan.stages?.length ? (
        <ol>
          {plan.stages.map((stage) => (
            <li key={stage.id}>
              <span class="num">{stage.minutes}′</span>
              <div>
                <b>{stage.name}</b>
                {stage.exercises?.map(({ id, minutes, note }, index) => (
                  <p key={index}>
                    <Link href={withQuery('/panel/cwiczenia', { cwiczenie: id })}>
                      {pickLocalized(exercises.get(id)?.title) || translate('Ćwiczenie z biblioteki')}
                    </Link>{' '}
                    <small>{[translate('{0} min', minutes), note].filter(Boolean).join(' · ')}</small>
                  </p>
                ))}
              </div>
            </li>
          ))}
        </ol>
      ) : (
        <p>{translate('Konspekt nie ma jeszcze etapów.')}</p>
      )}
      {equipment.length > 0 && (
        <p class="dp-equipment">
          <b>{translate('Przygotuj sprzęt:')}</b> {equipment.map(pickLocalized).join(', ')}
        </p>
      )}
    </div>
  );
}

/*
 * Lists the stages of a lesson plan in their stored order, each with its exercises as links into
 * the library. Titles come from the map passed in; nothing is loaded here.
 */
import { Link } from 'wouter-preact';
import { withQuery } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import type { LessonPlan } from '../../../core/records';
import type { ExerciseMap } from '../../../training';
import { pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';

/** What happens in a lesson, step by step. */
export function LessonStages({ plan, exercises }: { plan: LessonPlan; exercises: ExerciseMap }) {
  // Missing and empty stages both end here, so no empty list is drawn.
  if (!plan.stages?.length) return <p>{translate('Konspekt nie ma jeszcze etapów.')}</p>;
  // A stage without minutes keeps its empty number cell. An exercise id that the map lacks still
  // gets its link, under a general title. The index is the key because one exercise may occur
  // twice in a stage.
  return (
    <ol class="dp-stages">
      {plan.stages.map((stage) => (
        <li key={stage.id}>
          <span class="num">{stage.minutes ? `${stage.minutes}′` : ''}</span>
          <div>
            <b>{stage.name}</b>
            {stage.exercises?.map(({ id, minutes, note }, index) => (
              <p key={index}>
                <Link href={withQuery('/panel/cwiczenia', { cwiczenie: id })}>
                  {pickLocalized(exercises.get(id)?.title) || translate('Ćwiczenie z biblioteki')}
                </Link>{' '}
                <small>{joinFacts(!!minutes && translate('{0} min', minutes), note)}</small>
              </p>
            ))}
          </div>
        </li>
      ))}
    </ol>
  );
}

/*
 * Shows the stages of a plan for reading, in the order of the array. Each drill of a stage becomes
 * a link to the exercise page with its id in the query, and its title is looked up in the map by
 * that id. A drill that the map lacks keeps its line and link under a general title.
 */
import { Link } from 'wouter-preact';
import { withQuery } from '../../core/api';
import { joinFacts } from '../../core/facts';
import type { LessonStage } from '../../core/records';
import { Pill } from '../../ui';
import { translate } from '../../ui/translation';
import { type ExerciseMap, phaseLabel, phaseTone } from '../library';
import { drillTitle } from './drill-title';

/**
 * Minutes are turned into a boolean before the &&, since a plain 0 would be printed as text.
 * Drills are keyed by place, so one that occurs twice in a stage causes no clash of keys. A stage
 * without a phase is muted and has no pill.
 */
export function StageTimeline({ stages, map }: { stages: readonly LessonStage[]; map: ExerciseMap }) {
  return (
    <ol class="ls-part ls-timeline">
      {stages.map(({ id, name, minutes, phase, instructions, exercises }) => (
        <li key={id} class={phase ? phaseTone(phase) : 'muted'}>
          <b class="num">{!!minutes && translate('{0} min', minutes)}</b>
          <div>
            <div class="line ls-line">
              <h3 class="ls-heading">{name}</h3>
              {phase && <Pill tone={phaseTone(phase)}>{phaseLabel(phase)}</Pill>}
            </div>
            {instructions && <p class="typed is-quiet">{instructions}</p>}
            {exercises?.map((entry, place) => (
              <p key={place}>
                <Link href={withQuery('/panel/cwiczenia', { cwiczenie: entry.id })}>
                  {drillTitle(map.get(entry.id))}
                </Link>{' '}
                <span class="footnote">
                  {joinFacts(!!entry.minutes && translate('{0} min', entry.minutes), entry.note)}
                </span>
              </p>
            ))}
          </div>
        </li>
      ))}
    </ol>
  );
}

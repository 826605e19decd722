/*
 * Lays a lesson plan out for print: the facts on top, a section for each stage with its drills,
 * and the staff notes at the end. Stages hold only references to drills, which are looked up by id
 * in the map and written out by PrintedDrill. The map should be loaded beforehand, and PlanDetail
 * keeps its print button disabled until then.
 */
import { joinFacts } from '../../core/facts';
import type { LessonPlan, LessonStageExercise } from '../../core/records';
import { pickLocalized } from '../../ui';
import { translate } from '../../ui/translation';
import { DrillDiagramFrames } from '../diagram';
import {
  aggregateEquipment,
  type ExerciseMap,
  type LibraryExercise,
  PrintSection,
  PrintSheet,
  phaseLabel,
} from '../library';
import { drillTitle } from './drill-title';

/** A plan on paper, with its drills written out. It holds the staff's notes, so it is not for families. */
export function LessonPlanSheet({ plan, group, map }: { plan: LessonPlan; group: string; map: ExerciseMap }) {
  const stages = plan.stages ?? [];
  // The equipment is gathered from the stages and the map together, so it is only as full as the
  // map.
  const equipment = aggregateEquipment(stages, map).map((thing) => pickLocalized(thing));
  // Stages are numbered from 1: the one at place 0 named 'Start' is titled '1. Start', followed by
  // its minutes and phase if it has them. Drills are keyed by place, since one stage may hold the
  // same drill twice.
  return (
    <PrintSheet
      eyebrow={joinFacts(translate('Konspekt zajęć'), group)}
      title={plan.name}
      lead={plan.objective}
      facts={[
        [translate('Czas zajęć'), plan.minutes && translate('{0} min', plan.minutes)],
        [translate('Etapy'), String(stages.length)],
        [translate('Sprzęt'), equipment.join(', ')],
      ]}
    >
      {stages.map(({ id, name, minutes, phase, instructions, exercises }, place) => (
        <PrintSection
          key={id}
          title={joinFacts(
            `${place + 1}. ${name}`,
            !!minutes && translate('{0} min', minutes),
            phase && phaseLabel(phase),
          )}
        >
          {instructions && <p class="ls-printed-text">{instructions}</p>}
          {exercises?.map((entry, order) => (
            <PrintedDrill key={order} entry={entry} drill={map.get(entry.id)} />
          ))}
        </PrintSection>
      ))}
      {plan.body && (
        <PrintSection title={translate('Notatki dla kadry')}>
          <p class="ls-printed-text">{plan.body}</p>
        </PrintSection>
      )}
    </PrintSheet>
  );
}

/**
 * A drill that is not in the map still gets its line, with the minutes and the note of the entry;
 * the summary, steps and safety rules are left out.
 */
function PrintedDrill({ entry, drill }: { entry: LessonStageExercise; drill: LibraryExercise | undefined }) {
  const title = drillTitle(drill);
  // Minutes and note come from this plan's entry, the rest from the library. The double negation
  // turns 0 minutes into false, so no '0 min' is printed.
  const facts = joinFacts(!!entry.minutes && translate('{0} min', entry.minutes), entry.note);
  const summary = pickLocalized(drill?.summary);
  return (
    <div class="ls-printed-drill">
      <p>
        <b>{title}</b>
        {facts && ` · ${facts}`}
      </p>
      {summary && <p>{summary}</p>}
      {!!drill?.steps?.length && (
        <ol>
          {drill.steps.map((step, place) => (
            <li key={place}>{pickLocalized(step)}</li>
          ))}
        </ol>
      )}
      {!!drill?.safety?.length && (
        <p>
          <b>{translate('Zasady bezpieczeństwa')}:</b> {drill.safety.map((rule) => pickLocalized(rule)).join(' ')}
        </p>
      )}
      <DrillDiagramFrames diagram={drill?.diagram} title={title} />
    </div>
  );
}

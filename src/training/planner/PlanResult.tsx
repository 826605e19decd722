/*
 * Shows a finished plan: its totals, its equipment and its stages in order, each in a fold of its
 * own. The plan comes in ready made and nothing here changes it. Only the first stage starts
 * unfolded, so at first just one drill's diagrams are drawn.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../core/facts';
import { bringIntoView, Figures, Fold, Notice, Pill, StatTile } from '../../ui';
import { translate } from '../../ui/translation';
import { DrillDiagramFrames } from '../diagram';
import { phaseTone, TextList } from '../library';
import { plannerPhaseLabels, plannerText } from './planner-text';
import type { TrainingPlan } from './training-plan';

/**
 * The scrolling effect has no dependencies and runs once, on mounting. Another plan given to a
 * mounted result does not scroll the page again. The reserve tile is left out at zero spare
 * minutes, and an empty equipment list falls back to the words for no equipment.
 */
export function PlanResult({ plan }: { plan: TrainingPlan }) {
  const { minutes, spareMinutes, stages, equipment } = plan;
  const overview = useRef<HTMLDivElement>(null);
  // On a phone the form fills the screen, and the plan would come unseen below it.
  useEffect(() => bringIntoView(overview.current), []);

  return (
    <>
      <div ref={overview} role="status">
        <Figures look="small">
          <StatTile label={translate('Czas ćwiczeń w planie')} value={translate('{0} min', minutes)} />
          <StatTile label={translate('Etapy zajęć')} value={stages.length} />
          {spareMinutes > 0 && (
            <StatTile
              label={translate('Rezerwa na przerwy lub organizację')}
              value={translate('{0} min', spareMinutes)}
            />
          )}
        </Figures>
      </div>
      <p>{joinFacts(translate('Sprzęt'), equipment.map(plannerText).join(', ') || translate('Bez sprzętu'))}</p>
      <ol class="card rows tp-stages">
        {stages.map((stage, place) => (
          <li key={stage.drill.id}>
            <Stage {...stage} open={place === 0} />
          </li>
        ))}
      </ol>
      <Notice calm icon="ShieldCheck">
        {translate('Przed zajęciami sprawdź poziom, warunki i zasady bezpieczeństwa dla swojej grupy.')}
      </Notice>
    </>
  );
}

/**
 * Takes a stage's fields spread out, along with whether it starts unfolded.
 */
function Stage({ drill, minutes, open }: TrainingPlan['stages'][number] & { open: boolean }) {
  const title = plannerText(drill.title);
  // The diagrams cost more than the search: they are drawn when their stage is first unfolded.
  const [isSeen, setSeen] = useState(open);
  // The toggle only ever sets the flag to true. Folding a stage again therefore keeps its diagrams
  // mounted, and a second unfolding does not have to build them anew. The safety notice is left
  // out when the drill lists nothing for it, so no empty box appears.
  return (
    <Fold
      open={open}
      onToggle={() => setSeen(true)}
      title={
        <span class={`tp-stage ${phaseTone(drill.phase)}`}>
          <span class="grow">
            <small>{plannerText(plannerPhaseLabels[drill.phase])}</small>
            {title}
          </span>
          <Pill tone="muted">{translate('{0} min', minutes)}</Pill>
        </span>
      }
    >
      <p>{plannerText(drill.summary)}</p>
      {isSeen && <DrillDiagramFrames diagram={drill.diagram} title={title} theme="color" />}
      <TextList numbered items={drill.steps} />
      {drill.safety.length > 0 && (
        <Notice tone="amber">
          <TextList items={drill.safety} />
        </Notice>
      )}
    </Fold>
  );
}

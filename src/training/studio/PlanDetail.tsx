/*
 * Shows one plan to the staff, with ways to lead, edit, print, copy and share it. The drills of
 * its stages are loaded once here, and the resulting map serves the timeline, the printed sheet
 * and the runner. Editing and copying are left to the parent, while a lesson under way is kept in
 * this component and ends if it is unmounted.
 */
import { useState } from 'preact/hooks';
import type { Group, LessonPlan } from '../../core/records';
import type { SessionUser } from '../../core/session';
import { Button, Fold, Icon } from '../../ui';
import { plural, translate } from '../../ui/translation';
import { PrintButton, stageExerciseIds, useExercisesByIds } from '../library';
import { DetailHead } from './DetailHead';
import { ExercisePlanSummary } from './ExercisePlanSummary';
import { FamilyPreview } from './FamilyPreview';
import { LessonPlanSheet } from './LessonPlanSheet';
import { LessonRunner } from './runner/LessonRunner';
import { StageTimeline } from './StageTimeline';
import type { StudioCalls } from './use-studio';
import { Workspace } from './Workspace';

interface Props {
  plan: LessonPlan;
  /**
   * Undefined when the plan's group is not found; the sheet is then printed with an empty group
   * name.
   */
  group: Group | undefined;
  user: SessionUser;
  calls: StudioCalls;
  onEdit: () => void;
  onCopy: () => void;
  /**
   * FamilyPreview calls it with the plan and its new publication after sharing or withdrawing.
   */
  onChanged: (plan: LessonPlan) => void;
  onClose: () => void;
}

export function PlanDetail({ plan, group, user, calls, onEdit, onCopy, onChanged, onClose }: Props) {
  // A plan without stages cannot be led: the button is disabled and the timeline left out.
  const stages = plan.stages ?? [];
  /** The lesson under way, by the plan with which it was begun. */
  const [led, lead] = useState<LessonPlan>();
  // Drills of both the shown plan and the one being led are asked for. If a newer version drops a
  // drill while the lesson runs, its id is still in the list through led, and the runner does not
  // lose it.
  const { map, loading } = useExercisesByIds(stageExerciseIds([...stages, ...(led?.stages ?? [])]));
  const { busy } = calls;

  // The runner gets led, not plan, so a plan that changes during the lesson does not alter its
  // stages. Printing waits for the drills as well as for running calls, because the sheet writes
  // them out from the map. Leading waits only for calls, so the runner can open while the map is
  // still being filled.
  return (
    <Workspace
      name={translate('Szczegóły materiału')}
      label={translate('KONSPEKT · WERSJA {0}', plan.version)}
      group={group}
    >
      <DetailHead plan={plan} group={group} calls={calls} onClose={onClose} />
      <div class="ls-part">
        <p class="ls-facts">
          {!!plan.minutes && (
            <span>
              <Icon name="Clock3" size={18} />
              {plural(plan.minutes, 'minuta', 'minuty', 'minut')}
            </span>
          )}
          <span>
            <Icon name="ListOrdered" size={18} />
            {plural(stages.length, 'etap', 'etapy', 'etapów')}
          </span>
        </p>
        <p class={plan.objective ? 'typed is-quiet' : 'sub'}>
          {plan.objective || translate('Uzupełnij cel spotkania w edytorze.')}
        </p>
        {plan.exercise_plan && <ExercisePlanSummary plan={plan.exercise_plan} />}
        <div class="line ls-actions">
          <Button type="button" icon="Play" disabled={busy || stages.length === 0} onClick={() => lead(plan)}>
            {translate('Prowadź zajęcia')}
          </Button>
        </div>
      </div>
      {stages.length > 0 && <StageTimeline stages={stages} map={map} />}
      {plan.body && (
        <Fold icon="LockKeyhole" title={translate('Notatki dla kadry')}>
          <p class="typed is-quiet">{plan.body}</p>
        </Fold>
      )}
      <div class="ls-part">
        <div class="line ls-actions">
          <Button type="button" secondary icon="Pencil" disabled={busy} onClick={onEdit}>
            {translate('Edytuj')}
          </Button>
          <PrintButton label={translate('Drukuj konspekt')} disabled={busy || loading}>
            <LessonPlanSheet plan={plan} group={group?.name ?? ''} map={map} />
          </PrintButton>
          <Button type="button" secondary icon="Copy" disabled={busy} onClick={onCopy}>
            {translate('Zapisz osobną kopię')}
          </Button>
        </div>
      </div>
      <FamilyPreview plan={plan} calls={calls} onChanged={onChanged} />

      {led && <LessonRunner plan={led} user={user} map={map} onClose={() => lead(undefined)} />}
    </Workspace>
  );
}

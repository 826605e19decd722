/*
 * Edits the ordered stages of a lesson and fills them with drills from the library. The array
 * belongs to the parent, and each change hands it a new one; only the place of the stage being
 * filled is local state. A drill chosen in the picker is added to that stage and the stage is put
 * back at its place. The map of drills is fetched here for all stages together and shared by their
 * fields and the summary.
 */
import { useState } from 'preact/hooks';
import type { LessonStage } from '../../../core/records';
import { Button, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import {
  aggregateEquipment,
  type ExerciseMap,
  ExercisePicker,
  type LibraryExercise,
  stageExerciseIds,
  sumMinutes,
  useExercisesByIds,
} from '../../library';
import { ExercisePlanSummary } from '../ExercisePlanSummary';
import { addDrill, limits, moveStage, newStage } from './draft';
import { StageFields } from './StageFields';

interface Props {
  stages: LessonStage[];
  /** The length of the lesson. */
  minutes: number;
  /** Of the plan's group. */
  category: string;
  /**
   * The editor grants this when no call is running, the trimmed name has at least 3 characters and
   * a group is chosen.
   */
  canPropose: boolean;
  onChange: (stages: LessonStage[]) => void;
  /**
   * Opens the question first; the stages are replaced only after it is confirmed.
   */
  onPropose: () => void;
}

export function StagesPart({ stages, minutes, category, canPropose, onChange, onPropose }: Props) {
  // The map may still lack drills while they load, so its readers have to accept undefined.
  const { map } = useExercisesByIds(stageExerciseIds(stages));
  /** The place of the stage that the picker fills. */
  const [picking, setPicking] = useState(-1);
  // Undefined for -1 and for a place past the end, and then no picker is drawn.
  const filled = stages[picking];
  const total = sumMinutes(stages);
  // Stages of 20 and 30 minutes in a lesson of 45 give 50, so the pill turns red and the notice
  // appears; an exact fit does not count as too long. While the lesson's length is empty it is
  // NaN, the comparison is false and no warning is given.
  const isOverlong = total > minutes;

  // The other stages remain the same objects. Removal depends on identity, as it drops the stage
  // that is the very object drawn.
  const replace = (place: number, changed: LessonStage) =>
    onChange(stages.map((stage, at) => (at === place ? changed : stage)));
  // Called only from the open picker, so picking is a valid place here.
  const pick = (stage: LessonStage, drill: LibraryExercise) => {
    // Kept in a variable because the stages prop still holds the old stage until the next render,
    // and the check for a full stage needs the new one.
    const changed = addDrill(stage, drill);
    replace(picking, changed);
    // A full stage takes no more, so there is nothing left to pick.
    if (changed.exercises?.length === limits.drills) setPicking(-1);
  };

  return (
    <div class="ls-part">
      <div class="line ls-line">
        <div>
          <p class="eyebrow">{translate('01 / PRZEBIEG')}</p>
          <h3>{translate('Każdy etap ma swoje miejsce.')}</h3>
        </div>
        <Pill tone={isOverlong ? 'red' : 'purple'}>{translate('{0} / {1} min', total, minutes || 0)}</Pill>
      </div>
      <p class="footnote">{translate('Kolejność zmienisz strzałkami. Etapy i notatki pozostają w pracowni kadry.')}</p>
      {isOverlong && (
        <Notice tone="amber" live="alert">
          {translate('Etapy trwają dłużej niż zajęcia. Wydłuż czas zajęć albo skróć etapy.')}
        </Notice>
      )}
      <StagePlanSummary stages={stages} map={map} />
      {stages.map((stage, place) => (
        <StageFields
          key={stage.id}
          stage={stage}
          number={place + 1}
          isLast={place === stages.length - 1}
          map={map}
          onChange={(changed) => replace(place, changed)}
          onMove={(by) => onChange(moveStage(stages, place, by))}
          onRemove={() => onChange(stages.filter((other) => other !== stage))}
          onPick={() => setPicking(place)}
        />
      ))}
      <div class="line ls-actions">
        <Button
          type="button"
          secondary
          data-steps
          icon="Plus"
          disabled={stages.length >= limits.stages}
          onClick={() => onChange([...stages, newStage()])}
        >
          {translate('Dodaj etap')}
        </Button>
        <Button type="button" secondary icon="Sparkles" disabled={!canPropose} onClick={onPropose}>
          {translate('Zaproponuj przebieg')}
        </Button>
      </div>
      <p class="footnote">
        {translate('Szkic asystenta powstaje lokalnie z szablonu. Sprawdź ćwiczenia i dostosuj je do grupy.')}
      </p>
      {filled && (
        <ExercisePicker
          title={translate('Ćwiczenia do etapu {0}', picking + 1)}
          category={category}
          phase={filled.phase ?? ''}
          picked={stageExerciseIds([filled])}
          onPick={(drill) => pick(filled, drill)}
          onClose={() => setPicking(-1)}
        />
      )}
    </div>
  );
}

/**
 * Sums up the drills of all stages and draws nothing when there are none. The live region lets
 * screen readers announce the figures when they change.
 */
function StagePlanSummary({ stages, map }: { stages: readonly LessonStage[]; map: ExerciseMap }) {
  // Counts entries and not different drills: one drill used in two stages adds 2 to the count, and
  // the minutes of both.
  const entries = stages.flatMap(({ exercises }) => exercises ?? []);
  if (entries.length === 0) return null;
  return (
    <div aria-live="polite">
      <ExercisePlanSummary
        plan={{
          exercise_count: entries.length,
          exercise_minutes: sumMinutes(entries),
          equipment: aggregateEquipment(stages, map),
        }}
      />
    </div>
  );
}

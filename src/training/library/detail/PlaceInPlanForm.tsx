import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { type Action, useForm } from '../../../core/hooks';
import { distinctName } from '../../../core/namesakes';
import type { Group, LessonPlan } from '../../../core/records';
import {
  Button,
  DialogForm,
  ErrorNote,
  FieldGrid,
  NumberField,
  pickLocalized,
  SelectField,
  TextAreaField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { saveStages } from '../api';
import type { LibraryExercise } from '../exercise';
import { addExerciseToStages, drillMinutes, longestDrill, sumMinutes } from '../stages';

interface Props {
  exercise: LibraryExercise;
  /** At least one; the first is chosen. */
  plans: readonly LessonPlan[];
  groups: readonly Group[];
  action: Action;
  /** Gets the write; its failure is shown in the form. */
  onSubmit: (plan: LessonPlan, send: () => Promise<Partial<LessonPlan>>) => unknown;
  onCancel: () => void;
}

/** Into which plan and stage an exercise goes, and what the plan then adds up to. */
export function PlaceInPlanForm({ exercise, plans, groups, action, onSubmit, onCancel }: Props) {
  const { form, change, field } = useForm({
    planId: plans[0]?.id ?? '',
    stageId: '',
    minutes: String(exercise.minutes?.min ?? 10),
    note: '',
  });
  const plan = plans.find(({ id }) => id === form.planId);
  const present = plan?.stages ?? [];
  const index = present.findIndex(({ id }) => id === form.stageId);
  const stages = addExerciseToStages(
    present,
    index < 0 ? 'new' : index,
    exercise,
    drillMinutes(form.minutes),
    form.note,
  );
  const sum = sumMinutes(stages);
  const over = sum > (plan?.minutes ?? Infinity);
  const busy = !!action.busy;
  const save = () => plan && onSubmit(plan, () => saveStages(plan, stages));

  return (
    <DialogForm
      submitLabel={translate('Dodaj do konspektu')}
      busyLabel={translate('Zapisujemy…')}
      submitDisabled={over || !plan}
      busy={busy}
      error={failureText(action.error)}
      actions={
        <Button type="button" secondary disabled={busy} onClick={onCancel}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={save}
    >
      <FieldGrid>
        <SelectField
          label={translate('Konspekt')}
          value={form.planId}
          onValue={(planId) => change({ planId, stageId: '' })}
          options={plans.map(({ id, name, group_id }) => ({
            value: id,
            label: joinFacts(name, distinctName(groups.find((group) => group.id === group_id))),
          }))}
        />
        <SelectField
          label={translate('Etap')}
          value={index < 0 ? '' : form.stageId}
          onValue={(stageId) => change({ stageId })}
          options={present.map(({ id, name, minutes }, place) => ({
            value: id,
            label: translate('Etap {0}: {1}', place + 1, name) + (minutes ? ` (${minutes} min)` : ''),
          }))}
        >
          <option value="">{translate('Nowy etap: {0}', pickLocalized(exercise.title))}</option>
        </SelectField>
        <div class="ex-timing">
          <NumberField
            required
            label={translate('Minuty na ćwiczenie')}
            min={1}
            max={longestDrill}
            value={form.minutes}
            // An emptied field stays empty, or the next digit would land behind a 1.
            onValue={(typed) => change({ minutes: typed && String(drillMinutes(typed)) })}
          />
          <p class={over ? 'ex-total red' : 'ex-total muted'} aria-live="polite" aria-atomic="true">
            {translate('Plan po dodaniu')}
            <b class="num">
              {sum} / {plan?.minutes ?? '–'} min
            </b>
          </p>
        </div>
        <ErrorNote>
          {over && translate('Etapy przekroczą czas zajęć. Wydłuż zajęcia w konspekcie albo skróć ćwiczenie.')}
        </ErrorNote>
        <TextAreaField
          {...field('note')}
          label={translate('Notatka do ćwiczenia (opcjonalna)')}
          rows={2}
          maxLength={500}
          placeholder={translate('np. w parach, piłki nr 4')}
        />
      </FieldGrid>
    </DialogForm>
  );
}

/*
 * Edits a logistics plan or starts a new one. The fields become the terms to save, with the
 * capacity held as text in the form and as a number everywhere else. Beside the form, useSavedOver
 * is told what the tournament holds at present, and the save builds on what it returns. The notice
 * shown afterwards depends on which terms changed and on whether a seat is already confirmed.
 */
import { changesOf } from '../../../core/changes';
import { useForm } from '../../../core/hooks';
import { optionsOf } from '../../../core/labels';
import { FieldGrid, FormDialog, NumberField, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { withAdviceToTell } from '../advice';
import { savePlan } from './api';
import { newLogisticsPlan, planTerms } from './desk-rules';
import { planStateLabels } from './labels';
import type { PageDialogProps } from './page';
import { planKinds } from './plan-kinds';
import type { LogisticsPlan } from './records';
import { useSavedOver } from './saved-over';

export function PlanEditor({ tournament, plan, onAction, ...dialog }: PageDialogProps & { plan?: LogisticsPlan }) {
  const { form, field } = useForm(() => {
    // An existing plan fills the form with its own terms; a new one gets defaults worked out from
    // the tournament's date.
    const terms = plan ? planTerms(plan) : newLogisticsPlan(tournament.date);
    return { ...terms, capacity: String(terms.capacity) };
  });
  // A tournament without logistics counts as having no plans.
  const plans = tournament.logistics?.items ?? [];
  // One more plan may be this new one, whose answer was lost.
  const standing = plan ? plans.filter(({ id }) => id === plan.id).map(planTerms) : plans.length;
  // When editing, `standing` is a list with this plan's terms as the tournament now has them,
  // empty if the plan is gone. For a new plan it is just the number of plans. The result, not the
  // tournament itself, must go to savePlan.
  const over = useSavedOver(tournament, standing);
  // Follows the kind chosen in the form, not the one saved, so the labels of place, start and end
  // change as soon as another kind is picked.
  const names = planKinds[form.kind];
  // A cleared field would become 0 here, which the field's minimum of 1 does not allow.
  const terms = { ...form, capacity: Number(form.capacity) };
  const save = () => {
    // A new plan has nothing to compare with, so its changes stay empty and it gets the plain
    // notice.
    const changes = plan ? changesOf(terms, planTerms(plan)) : {};
    const isMoved = (['place', 'destination', 'start', 'end'] as const).some((name) => name in changes);
    // The state counts only if this edit changed it: saving new instructions for a plan cancelled
    // earlier is no news.
    const isNews = isMoved || changes.state === 'cancelled';
    // Only confirmed seats count, not requests that are waiting or declined. Moving the start of a
    // plan with one confirmed seat adds the advice to tell people, while raising its capacity from
    // 20 to 24 gives the plain notice.
    const isAwaited = plan?.requests.some(({ state }) => state === 'confirmed');
    const notice = translate('Plan wyjazdu zapisany.');
    return onAction(() => savePlan(over, plan?.id, terms), isNews && isAwaited ? withAdviceToTell(notice) : notice);
  };
  return (
    <FormDialog
      title={translate(plan ? 'Edytuj plan' : 'Dodaj plan wyjazdu')}
      subject={tournament.name}
      submitLabel={translate('Zapisz plan wyjazdu')}
      onSubmit={save}
      {...dialog}
    >
      <FieldGrid>
        <SelectField {...field('kind')} label={translate('Rodzaj planu')} span="half" options={optionsOf(planKinds)} />
        <TextField
          {...field('title')}
          label={translate('Nazwa planu')}
          span="half"
          required
          minLength={3}
          maxLength={120}
        />
        <TextField {...field('place')} label={translate(names.place)} required minLength={3} maxLength={220} />
        {form.kind === 'transport' && (
          <TextField
            {...field('destination')}
            label={translate('Cel podróży')}
            required
            minLength={3}
            maxLength={220}
          />
        )}
        <TextField {...field('start')} label={translate(names.start)} span="half" type="datetime-local" required />
        <TextField {...field('end')} label={translate(names.end)} span="half" type="datetime-local" required />
        <NumberField {...field('capacity')} label={translate('Liczba miejsc')} span="half" required min={1} max={256} />
        <SelectField
          {...field('state')}
          label={translate('Stan planu')}
          span="half"
          options={optionsOf(planStateLabels)}
        />
        <TextAreaField {...field('instructions')} label={translate('Instrukcje dla rodzin')} maxLength={1500} />
      </FieldGrid>
    </FormDialog>
  );
}

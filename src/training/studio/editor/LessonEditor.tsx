/*
 * Holds one lesson plan as a form and saves it through the shared calls object. Simple fields are
 * bound by name, while the stages and the materials get their arrays and hand back whole
 * replacements. A proposed course of stages is fetched after a confirmation and changes only the
 * form, so the plan itself is stored by submitting. Giving up the edit passes through the same
 * kind of question.
 */
import { useForm, useOpened } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import type { Group, LessonPlan } from '../../../core/records';
import { useLeaveGuard } from '../../../core/unsaved';
import { Button, FieldGrid, Pill, SaveBar, SelectField, TextAreaField, TextField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type LessonDraft, proposeStages, saveLessonPlan } from '../api';
import { StudioDialog } from '../StudioDialog';
import type { StudioCalls } from '../use-studio';
import { Workspace } from '../Workspace';
import { MaterialsPart } from './MaterialsPart';
import { MinutesField } from './MinutesField';
import { StagesPart } from './StagesPart';
import './editor.css';

interface Props {
  /**
   * Fills the form and remains the yardstick for isMade.
   */
  initial: LessonDraft;
  groups: readonly Group[];
  calls: StudioCalls;
  onSaved: (plan: LessonPlan) => void;
  /**
   * Called after a successful save and after a confirmed discard.
   */
  onClose: () => void;
}

export function LessonEditor({ initial, groups, calls, onSaved, onClose }: Props) {
  const { form, change, field } = useForm(initial);
  const { dialog, open: ask, close: closeDialog } = useOpened<'draft' | 'discard'>();
  // Undefined until a group is chosen. The cover then has no group to go by, and the stages get an
  // empty category.
  const group = groups.find(({ id }) => id === form.group_id);
  const { busy } = calls;
  // The calls object has one busy flag for everything. A proposal runs while its dialog is still
  // open, so being busy without a dialog is taken as saving, and only then does the button say so.
  const saving = busy && !dialog;
  // A copy, or the planner's draft, is work from the beginning, and drills are chosen without a word.
  const partsOf = ({ stages, materials }: LessonDraft) => JSON.stringify([stages, materials]);
  // Compared as JSON, so equal content in new arrays is no change, and undoing an edit makes the
  // two equal again. A new plan without a name starts as false, a copy named "Kolaż" without an id
  // as true. An emptied minutes field of a stage is NaN, which JSON writes as null, so it differs
  // from a stored 10.
  const isMade = (!initial.id && !!initial.name) || partsOf(form) !== partsOf(initial);
  // During a save the form still differs from initial, and the save ends in onClose, so the guard
  // is lifted for that time.
  useLeaveGuard(isMade && !saving);

  const save = (event: Event) => {
    // Otherwise the browser would send the form itself and load a new page.
    event.preventDefault();
    void calls.write(
      () => saveLessonPlan(form),
      text('Konspekt zapisany. Treść dla rodziny wymaga osobnego udostępnienia.'),
      (saved) => {
        // The parent receives the stored plan first, while the editor is still open, and is told
        // to close it after that.
        onSaved(saved);
        onClose();
      },
    );
  };
  // Runs once the question is confirmed. The request takes the group, the topic and the minutes
  // from the form as it stands, saved or not.
  const propose = () =>
    calls.ask(async () => {
      // If the request fails, neither this change nor the closing below is reached: the present
      // stages stay, and the dialog remains open to show the error.
      change({ stages: await proposeStages(form) });
      closeDialog();
    }, translate('Szkic przebiegu jest gotowy do sprawdzenia.'));

  return (
    <>
      <form onSubmit={save}>
        <Workspace
          name={translate('Edytor konspektu')}
          label={translate('TWÓJ WARSZTAT')}
          group={group}
          foot={
            <SaveBar last>
              <Button type="button" secondary disabled={busy} onClick={() => ask('discard')}>
                {translate('Anuluj edycję')}
              </Button>
              <Button busy={saving} disabled={busy || !form.group_id}>
                {translate(saving ? 'Zapisujemy…' : 'Zapisz konspekt')}
              </Button>
            </SaveBar>
          }
        >
          <div class="ls-part ls-head">
            <div class="line ls-line">
              <h2>{translate(form.id ? 'Dopracuj konspekt' : 'Nowe spotkanie')}</h2>
              <Pill>{translate('Prywatny szkic')}</Pill>
            </div>
            <FieldGrid>
              <TextField label={translate('Temat zajęć')} required minLength={3} maxLength={200} {...field('name')} />
              <SelectField
                label={translate('Grupa')}
                span="half"
                required
                disabled={!!form.id}
                options={[{ value: '', label: translate('Wybierz grupę') }, ...nameOptions(groups)]}
                {...field('group_id')}
              />
              <MinutesField label={translate('Czas zajęć (min)')} span="half" min={15} {...field('minutes')} />
              <TextAreaField label={translate('Cel spotkania')} rows={2} maxLength={1500} {...field('objective')} />
            </FieldGrid>
          </div>

          <StagesPart
            stages={form.stages}
            minutes={form.minutes}
            category={group?.category ?? ''}
            canPropose={!busy && form.name.trim().length >= 3 && !!form.group_id}
            onChange={(stages) => change({ stages })}
            onPropose={() => ask('draft')}
          />
          <div class="ls-part">
            <TextAreaField label={translate('Notatki tylko dla kadry')} maxLength={10_000} {...field('body')} />
          </div>

          <div class="ls-part">
            <div>
              <p class="eyebrow">{translate('02 / MOST DO DOMU')}</p>
              <h3>{translate('Co zabieramy ze spotkania?')}</h3>
            </div>
            <FieldGrid>
              <TextAreaField
                label={translate('Podsumowanie dla rodziny')}
                maxLength={3000}
                {...field('family_summary')}
              />
              <TextAreaField
                label={translate('Zadanie lub propozycja ćwiczenia')}
                maxLength={3000}
                {...field('homework')}
              />
              <TextField label={translate('Termin zadania (opcjonalny)')} type="date" span="half" {...field('due')} />
            </FieldGrid>
          </div>
          <MaterialsPart materials={form.materials} onChange={(materials) => change({ materials })} />
        </Workspace>
      </form>
      {dialog && (
        <StudioDialog
          kind={dialog}
          calls={calls}
          onConfirm={dialog === 'draft' ? propose : onClose}
          onClose={closeDialog}
        />
      )}
    </>
  );
}

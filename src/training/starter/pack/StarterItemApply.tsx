/*
 * Puts an imported template to use through a small form that opens in place. The outer component
 * picks the call by the kind of item, and the form loads groups, and for a skill map participants
 * too, only after it is first opened. Loading and saving keep separate states, which meet in one
 * error line.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction, useForm, useLoad } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { Button, ErrorNote, FieldGrid, Notice, SelectField, useKeptFocus } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { applyLessonTemplate, applySkillMap, loadChoices, type Named, type StarterItem } from '../api';

/** Turns an imported skill map into a participant's goal, or a lesson template into a group's plan. */
export function StarterItemApply({ item }: { item: StarterItem }) {
  // Both calls need the organization's own record, so without its id there is nothing to apply.
  if (!item.entity_id) return null;
  // The fallback to an empty array matters: the form takes any array, even an empty one, as the
  // sign of a skill map, whereas undefined would turn it into the form for a lesson template.
  if (item.kind === 'skill_map') return <ApplyForm id={item.entity_id} levels={item.preview?.levels ?? []} />;
  return item.kind === 'lesson_template' ? <ApplyForm id={item.entity_id} /> : null;
}

const goalAdded = text('Cel dodano w Postępach jako szkic. Rodzina zobaczy go dopiero po udostępnieniu.');
const planAdded = text('Konspekt utworzono w Materiałach. Przed zajęciami dostosuj go do grupy.');

/** Only a skill map has `levels`. */
function ApplyForm({ id, levels }: { id: string; levels?: readonly Named[] }) {
  // Closed differs from unused: once the form has been opened, the loader stays in place, so
  // closing it does not go back to the state in which nothing is asked for.
  const [face, setFace] = useState<'unused' | 'open' | 'closed'>('unused');
  // The order is groups, then participants, and is relied on where the data is taken apart. A
  // lesson template puts a plain empty array in the second place, which Promise.all passes through
  // without a request. If either request fails, the whole load fails.
  const load = () => Promise.all([loadChoices('groups'), levels ? loadChoices('participants') : []]);
  // The null in the unused state keeps a long list of rows from asking for groups and participants
  // before anyone needs them.
  const choices = useLoad(face === 'unused' ? null : load, { key: id });
  // The first level is chosen in advance, as its field has no blank option. Participant and group
  // start blank, so a required one must be picked by hand.
  const { form, field } = useForm({ participant_id: '', level_id: levels?.[0]?.id ?? '', group_id: '' });
  const action = useAction();
  const busy = !!action.busy;
  const frame = useRef<HTMLDivElement>(null);
  useKeptFocus(frame, busy);
  // Each face takes away the button that led to it.
  useLayoutEffect(() => {
    // Focus goes to the frame, which outlives both faces. The unused state is left out so that a
    // row does not seize the focus when it first appears.
    if (face !== 'unused') frame.current?.focus();
  }, [face]);

  // Reopening clears the notice or error of the last save. A load that failed before is started
  // again here, since the unchanged key gives it no other reason to run.
  const open = () => {
    action.clear();
    if (choices.error) void choices.reload();
    setFace('open');
  };
  // The submit is handled here, so the browser's own must be stopped or it would leave the page. A
  // skill map sends the whole form, in which an empty group_id means no group; a lesson template
  // sends just the group, which its field requires.
  const save = (event: Event) => {
    event.preventDefault();
    if (levels) void action.run(() => applySkillMap(id, form), { notice: goalAdded });
    else void action.run(() => applyLessonTemplate(id, form.group_id), { notice: planAdded });
  };

  // Before the data arrives both lists are empty, so the names exist at each render.
  const [groups = [], participants = []] = choices.data ?? [];
  // While choices load, no error is shown, so a retry does not stand beside the failure it is
  // trying to mend. Otherwise an error from saving comes before one from loading.
  const failure = choices.loading ? undefined : (action.error ?? choices.error);
  return (
    <div ref={frame} class="sl-apply" tabIndex={-1}>
      {face === 'open' ? (
        <form onSubmit={save}>
          {choices.loading && <p role="status">{translate('Wczytywanie…')}</p>}
          {choices.data && (
            <FieldGrid>
              {levels && (
                <>
                  <SelectField
                    {...field('participant_id')}
                    required
                    span="half"
                    label={translate('Uczestnik')}
                    options={nameOptions(participants)}
                  >
                    <option value="">{translate('Wybierz uczestnika')}</option>
                  </SelectField>
                  <SelectField
                    {...field('level_id')}
                    required
                    span="half"
                    label={translate('Poziom')}
                    options={nameOptions(levels)}
                  />
                </>
              )}
              <SelectField
                {...field('group_id')}
                required={!levels}
                label={translate(levels ? 'Grupa (opcjonalnie)' : 'Grupa')}
                options={nameOptions(groups)}
              >
                <option value="">{translate(levels ? 'Bez przypisania do grupy' : 'Wybierz grupę')}</option>
              </SelectField>
            </FieldGrid>
          )}
          {failure !== undefined && <ErrorNote>{errorText(failure)}</ErrorNote>}
          {action.notice && (
            <Notice tone="green" live="status">
              {translate(action.notice)}
            </Notice>
          )}
          <div class="sl-actions">
            <Button type="button" secondary small disabled={busy} onClick={() => setFace('closed')}>
              {translate('Zamknij')}
            </Button>
            <Button lead busy={busy} disabled={!choices.data}>
              {translate(busy ? 'Zapisywanie…' : 'Zapisz')}
            </Button>
          </div>
        </form>
      ) : (
        <Button type="button" lead icon={levels ? 'UserPlus' : 'NotebookPen'} onClick={open}>
          {translate(levels ? 'Przypisz uczestnikowi' : 'Utwórz konspekt dla grupy')}
        </Button>
      )}
    </div>
  );
}

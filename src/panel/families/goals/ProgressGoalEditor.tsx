/*
 * Edits a draft of a goal in a form dialog and hands the finished write to the parent. The draft
 * lives in the form state, apart from the level, which is kept as text beside it. Steps and level
 * exclude each other: as soon as there is a step, the level field disappears and the typed level
 * is not used. On saving, both parts are joined into one content, which is sent as a change or a
 * creation depending on whether it has an id.
 */
import { useState } from 'preact/hooks';
import { useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import type { BootstrapData } from '../../../core/records';
import {
  CheckField,
  FieldGrid,
  FormDialog,
  NoOptionsHint,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { changeGoal, createGoal, type GoalDraft } from './api';
import { areaOf, developmentAreas, groupChoices } from './goal';
import { StepsField } from './StepsField';

interface Props {
  /**
   * A draft with an id is an existing goal; one without it is new and carries a request key
   * instead.
   */
  goal: GoalDraft;
  data: BootstrapData;
  onClose: () => void;
  /** Gets the write; its failure is shown in the editor. */
  onSave: (send: () => Promise<unknown>) => Promise<unknown>;
}

/**
 * The group choices are built from the group that the goal was opened with, not the one in the
 * draft, so the saved group can be picked again after trying another. Choosing another participant
 * empties the group, since the old one may not be among that person's groups.
 */
export function ProgressGoalEditor({ goal, data, onClose, onSave }: Props) {
  const { form: draft, change, field } = useForm(goal);
  // Held as text so that the field can be empty or half typed, and turned into a number only for
  // the content. It outlives the field: a level typed before a step was added is back when the
  // last step is removed.
  const [level, setLevel] = useState(String(goal.level));

  // Locks the participant of an existing goal. The content of a change does not carry the
  // participant, so another choice would not be sent.
  const exists = 'id' in goal;
  const participants = data.participants ?? [];
  // Null becomes an empty list, which shows the level field and gives the steps field an array to
  // work on.
  const milestones = draft.milestones ?? [];
  // With steps the level's field is hidden, so that nothing has checked what it holds.
  const content = { ...draft, milestones, level: milestones.length ? goal.level : Number(level) };
  // The id comes through from the draft that was opened, so it tells a change from a creation. The
  // write is passed on as a function, which leaves it to the parent to start it.
  const save = () => onSave(() => ('id' in content ? changeGoal(content) : createGoal(content)));
  // Follows the sharing box as it is ticked, so the button tells whether a guardian will see the
  // result before anything is saved.
  const saveLabel = draft.approved ? translate('Zapisz i udostępnij') : translate('Zapisz prywatnie');

  return (
    <FormDialog
      title={exists ? translate('Aktualizuj obserwację') : translate('Nowy cel rozwoju')}
      cancelLabel={translate('Anuluj')}
      submitLabel={saveLabel}
      busyLabel={translate('Zapisywanie…')}
      send={save}
      onClose={onClose}
    >
      <FieldGrid>
        <SelectField
          span="half"
          label={translate('Uczestnik')}
          required
          disabled={exists}
          value={draft.participant_id}
          onValue={(participant_id) => change({ participant_id, group_id: '' })}
          options={[{ value: '', label: translate('Wybierz osobę') }, ...nameOptions(participants)]}
          hint={participants.length === 0 && <NoOptionsHint type="participants" />}
        />
        <SelectField
          span="half"
          label={translate('Obszar rozwoju')}
          value={areaOf(draft)}
          onValue={(category) => change({ category })}
          options={developmentAreas.map((area) => ({ value: area, label: translate(area) }))}
        />
        <TextField label={translate('Nazwa celu')} required maxLength={250} {...field('name')} />
        <SelectField
          span="half"
          label={translate('Grupa (opcjonalnie)')}
          value={draft.group_id ?? ''}
          onValue={(group_id) => change({ group_id })}
          options={[
            { value: '', label: translate('Cel indywidualny') },
            ...groupChoices(data, draft.participant_id, goal.group_id).map(({ id, name }) => ({
              value: id,
              label: name,
            })),
          ]}
        />
        <TextField
          span="half"
          label={translate('Planowany termin (opcjonalnie)')}
          type="date"
          value={draft.target_date ?? ''}
          onValue={(target_date) => change({ target_date })}
        />
        <TextAreaField
          label={translate('Obserwacja prowadzącego')}
          rows={4}
          maxLength={10_000}
          value={draft.description ?? ''}
          onValue={(description) => change({ description })}
        />
        <StepsField steps={milestones} onValue={(milestones) => change({ milestones })} />
        {milestones.length === 0 && (
          <NumberField
            span="half"
            label={translate('Postęp obserwacji (0–100%)')}
            required
            min={0}
            max={100}
            value={level}
            onValue={setLevel}
          />
        )}
      </FieldGrid>
      <CheckField
        label={translate('Udostępnij tę obserwację opiekunowi')}
        note={translate(
          'Opiekun zobaczy treść i otrzyma powiadomienie. Nieudostępnione wpisy pozostają w przestrzeni kadry.',
        )}
        checked={draft.approved}
        onValue={(approved) => change({ approved })}
      />
    </FormDialog>
  );
}

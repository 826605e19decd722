/*
 * Edits an organization's own exercise or creates a new one. `formOf` turns the given exercise
 * into flat form values, the fields change those, and on saving `bodyOf` builds the request body,
 * `refusalOf` checks it and `saveExercise` sends it. The original exercise is needed at both ends:
 * it fills the form first, and later supplies the texts and data that the form does not show.
 */
import { useForm, useLoad } from '../../../core/hooks';
import { labelOf, optionsOf } from '../../../core/labels';
import { CheckField, Checklist, FieldGrid, FormDialog, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadDisciplines, saveExercise } from '../api';
import { disciplineOption } from '../disciplines';
import type { LibraryExercise } from '../exercise';
import { IconNote } from '../IconNote';
import { levelKeys, levelLabels, phaseLabels } from '../labels';
import { IntensityField, LinesField, RangeFields } from './EditorFields';
import { bodyOf, formOf, refusalOf } from './exercise-form';

/**
 * `initial` may hold content without an id, so the id, and not the presence of other fields, tells
 * editing from creating.
 */
interface Props {
  /** Empty for a new exercise. */
  initial: Partial<LibraryExercise>;
  onClose: () => void;
  /**
   * Gets the exercise that the server returned, not the body that was sent.
   */
  onSaved: (exercise: LibraryExercise) => void;
}

export function ExerciseEditor({ initial, onClose, onSaved }: Props) {
  const list = useLoad(loadDisciplines, { key: 'disciplines' });
  // The values are taken from `initial` once, through a function; what is typed afterwards lives
  // in the form alone.
  const { form, field } = useForm(() => formOf(initial));
  const disciplines = list.data?.items ?? [];
  // A new exercise has "" here, hence `||` and not `??`. The first loaded discipline then stands
  // in, and "" remains only while there is none. This value is derived on each render and is not
  // written back to the form.
  const discipline = form.discipline || (disciplines[0]?.key ?? '');

  const save = async () => {
    // Puts the derived discipline over the form's own. Without this, a person who leaves the
    // select untouched would see the first discipline chosen but send "".
    const body = bodyOf({ ...form, discipline }, initial);
    const refusal = refusalOf(body);
    // Throwing rejects the promise that `send` returns, so neither the request nor `onSaved`
    // follows a refusal. The message is already translated.
    if (refusal) throw new Error(refusal);
    onSaved(await saveExercise(initial, body));
  };

  // The note about homework appears only for an existing exercise that was marked for home use and
  // has just been unmarked: with `family_safe` true in `initial` and false in the form. Ticking
  // the box again hides it. A new exercise cannot have been listed yet, so it gets no note.
  return (
    <FormDialog
      title={initial.id ? translate('Edytuj ćwiczenie organizacji') : translate('Nowe ćwiczenie organizacji')}
      submitLabel={translate('Zapisz ćwiczenie')}
      busyLabel={translate('Zapisujemy…')}
      cancelLabel={translate('Anuluj')}
      send={save}
      onClose={onClose}
    >
      <p>{translate('Ćwiczenie zobaczy kadra Twojej organizacji. Każdą pozycję listy wpisz w osobnej linii.')}</p>
      <FieldGrid>
        <SelectField
          {...field('discipline')}
          value={discipline}
          required
          span="half"
          label={translate('Dyscyplina')}
          options={disciplines.map(disciplineOption)}
        />
        <SelectField {...field('phase')} span="half" label={translate('Etap zajęć')} options={optionsOf(phaseLabels)} />
        <TextField {...field('title')} required span="half" label={translate('Nazwa ćwiczenia')} maxLength={80} />
        <TextField
          {...field('englishTitle')}
          span="half"
          label={translate('Nazwa po angielsku (opcjonalnie)')}
          maxLength={80}
        />
        <TextAreaField {...field('summary')} required label={translate('Cel i krótki opis')} rows={2} maxLength={240} />
        <TextAreaField
          {...field('setup')}
          label={translate('Organizacja: miejsce, ustawienie, podział')}
          rows={2}
          maxLength={400}
        />
        <LinesField
          {...field('steps')}
          list="steps"
          required
          rows={4}
          label={translate('Przebieg (krok w linii, do 8)')}
        />
        <LinesField
          {...field('coaching_points')}
          list="coaching_points"
          label={translate('Na co zwrócić uwagę (do 6)')}
        />
        <LinesField {...field('equipment')} list="equipment" span="half" label={translate('Sprzęt (do 8)')} />
        <LinesField {...field('safety')} list="safety" span="half" label={translate('Bezpieczeństwo (do 4)')} />
        <div class="ex-ranges">
          <RangeFields {...field('age')} from={translate('Wiek od')} to={translate('Wiek do')} most={99} />
          <RangeFields {...field('minutes')} from={translate('Minuty od')} to={translate('Minuty do')} most={120} />
          <RangeFields {...field('players')} from={translate('Osób od')} to={translate('Osób do')} most={60} />
        </div>
        <Checklist
          {...field('levels')}
          label={translate('Poziom')}
          options={levelKeys.map((value) => ({ value, label: labelOf(levelLabels, value) }))}
        />
        <IntensityField {...field('intensity')} />
      </FieldGrid>
      <CheckField
        label={translate('Bezpieczne do wykonania w domu bez prowadzącego')}
        checked={form.family_safe}
        onValue={field('family_safe').onValue}
      />
      {initial.id && initial.family_safe && !form.family_safe && (
        <IconNote icon="Info">{translate('Zniknie z ćwiczeń domowych. Wysłane już wiadomości zostaną.')}</IconNote>
      )}
      {initial.diagram && <IconNote icon="Info">{translate('Rysunek z oryginału zostaje bez zmian.')}</IconNote>}
    </FormDialog>
  );
}

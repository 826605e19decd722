/*
 * A dialog for creating or editing a personal shortcut. It copies the recipe into a form, lets the
 * fields change that copy, and gives the result to `onSave` on submit. The same dialog serves both
 * cases: a recipe with an id is an existing shortcut, one without is new. Saving, the busy flag
 * and the error text belong to the caller.
 */
import { useForm } from '../../../../core/hooks';
import {
  CheckField,
  FieldGrid,
  FormDialog,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
  tidied,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { RecipeForm } from './api';
import { formatLabel, formats } from './formats';

interface Props {
  recipe: RecipeForm;
  busy: boolean;
  error: string;
  /**
   * Receives the full recipe, including the id if there was one, with `minutes` turned back into a
   * number.
   */
  onSave: (recipe: RecipeForm) => void;
  onClose: () => void;
}

/**
 * `dialog` gathers `busy`, `error` and `onClose`, which go to `FormDialog` unchanged.
 */
export function ShortcutDialog({ recipe, onSave, ...dialog }: Props) {
  // Fields work on strings, so 45 becomes "45" here and 45 again on save. A null or missing
  // instruction becomes an empty string, and is saved as one if left blank.
  const { form, change, field } = useForm({
    ...recipe,
    minutes: String(recipe.minutes),
    instruction: recipe.instruction ?? '',
  });

  // The alias is lowercased because its pattern accepts only lower-case letters: one letter plus 2
  // to 31 further characters makes the 3 to 32 the hint promises. The active box appears only for
  // a saved shortcut; a new one keeps the `active` value the caller passed in.
  return (
    <FormDialog
      title={translate(recipe.id ? 'Edytuj własny skrót' : 'Nowy własny skrót')}
      submitLabel={translate('Zapisz skrót')}
      onSubmit={() => onSave({ ...form, minutes: Number(form.minutes) })}
      {...dialog}
    >
      <FieldGrid>
        <TextField
          required
          span="half"
          label={translate('Nazwa skrótu')}
          minLength={3}
          maxLength={80}
          {...field('name')}
        />
        <TextField
          required
          span="half"
          label={translate('Alias skrótu')}
          hint={translate('Od 3 do 32 znaków: litery a–z, cyfry i łączniki, na początku litera.')}
          placeholder="robotyka-start"
          pattern="[a-z][a-z0-9\-]{2,31}"
          maxLength={32}
          autoCapitalize="none"
          {...tidied(field('alias'), (alias) => alias.toLowerCase())}
        />
        <SelectField
          span="third"
          label={translate('Format')}
          options={Object.keys(formats).map((kind) => ({ value: kind, label: formatLabel(kind) }))}
          {...field('kind')}
        />
        <SelectField
          span="third"
          short
          label={translate('Styl')}
          options={[
            { value: 'warm', label: translate('Ciepły') },
            { value: 'professional', label: translate('Formalny') },
          ]}
          {...field('tone')}
        />
        <NumberField
          required
          span="third"
          short
          label={translate('Czas (min)')}
          min={15}
          max={180}
          {...field('minutes')}
        />
        <TextAreaField label={translate('Własne wskazówki')} rows={4} maxLength={600} {...field('instruction')} />
        {recipe.id && (
          <CheckField
            label={translate('Aktywny w mojej pracowni')}
            checked={!!form.active}
            onValue={(active) => change({ active })}
          />
        )}
      </FieldGrid>
    </FormDialog>
  );
}

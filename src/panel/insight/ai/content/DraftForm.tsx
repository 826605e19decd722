/*
 * A controlled form that collects what a content draft needs: group, topic, tone and length. It
 * keeps no state of its own: the values are read from `brief`, and each edit goes out through
 * `onBrief` as a one-field change. The caller has to merge that change and render again, or the
 * typed text does not stick. Submitting passes no data, because the caller already holds the
 * brief.
 */
import { nameOptions } from '../../../../core/labels';
import type { Group } from '../../../../core/records';
import { Button, FieldGrid, NoOptionsHint, NumberField, Pill, SelectField, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ContentRecipe, ContentTone } from './api';
import { formatLabel } from './formats';

/** The form as typed. */
export interface Brief {
  /**
   * An empty string selects the "choose your group" option.
   */
  group_id: string;
  topic: string;
  tone: ContentTone;
  /**
   * Kept as typed, so an empty or half-typed number can be held; `DraftOrder` wants a number, so
   * it is converted before sending.
   */
  minutes: string;
}

interface Props {
  /**
   * Undefined until a format is chosen; the pill then shows a prompt and the submit button is
   * disabled.
   */
  recipe: ContentRecipe | undefined;
  groups: readonly Group[];
  brief: Brief;
  busy: boolean;
  onBrief: (change: Partial<Brief>) => void;
  onSubmit: () => void;
}

export function DraftForm({ recipe, groups, brief, busy, onBrief, onSubmit }: Props) {
  // Wires one control to one key of the brief. The computed key widens to a plain string key, so
  // the compiler does not check a tone against `ContentTone`; the two select options are what
  // limit it.
  const field = (name: keyof Brief) => ({
    required: true,
    value: brief[name],
    // Typing "robot" as the topic sends `{ topic: 'robot' }` and nothing else.
    onValue: (value: string) => onBrief({ [name]: value }),
  });
  const submit = (event: Event) => {
    // Without this the browser would submit the form itself and load a new page.
    event.preventDefault();
    onSubmit();
  };

  return (
    <form class="card form-card ai-card" onSubmit={submit}>
      <p>
        <Pill>{recipe ? formatLabel(recipe.kind) : translate('Wybierz format')}</Pill>
      </p>
      <FieldGrid>
        <SelectField
          label={translate('Grupa do projektu')}
          hint={groups.length === 0 && <NoOptionsHint type="groups" />}
          options={[{ value: '', label: translate('Wybierz swoją grupę') }, ...nameOptions(groups)]}
          {...field('group_id')}
        />
        <TextAreaField
          label={translate('Temat lub cel')}
          placeholder={translate('Np. budujemy robota, który omija przeszkody')}
          minLength={3}
          maxLength={300}
          {...field('topic')}
        />
        <SelectField
          span="half"
          label={translate('Styl wypowiedzi')}
          options={[
            { value: 'warm', label: translate('Ciepły i bezpośredni') },
            { value: 'professional', label: translate('Formalny') },
          ]}
          {...field('tone')}
        />
        <NumberField span="half" label={translate('Czas zajęć (min)')} min={15} max={180} {...field('minutes')} />
      </FieldGrid>
      <div class="ai-actions">
        <Button icon="Sparkles" disabled={busy || !recipe}>
          {translate('Przygotuj projekt')}
        </Button>
      </div>
      <p class="footnote">
        {translate(
          'Ten tryb wykorzystuje szablony i dane Twojej grupy. Działa bez modelu językowego i połączenia z dostawcą AI.',
        )}
      </p>
    </form>
  );
}

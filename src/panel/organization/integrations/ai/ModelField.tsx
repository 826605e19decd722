/*
 * Lets the person choose a model from the list of the last connection check, or type its
 * identifier. The parent owns both the value and the `typed` flag, so a fresh check can change the
 * mode from outside. Without a list there is only the text field. Switching by hand replaces one
 * control with the other and moves the focus to the new one.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { LinkButton, Notice, SelectField, TextField } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import type { AiProviderVerification } from '../api';
import type { Binding } from './ProviderFields';
import { isUnlisted } from './provider';

interface Props extends Binding {
  verification: AiProviderVerification | null | undefined;
  /** The identifier is typed, though there may be a list to choose from. */
  typed: boolean;
  onTyped: (typed: boolean) => void;
}

/** No model's identifier has a blank. */
const another = 'another model';

export function ModelField({ verification, typed, onTyped, ...binding }: Props) {
  const models = verification?.models ?? [];
  const others = models.filter(({ suggested }) => !suggested);
  const hasList = models.length > 0;
  // The account's total is preferred to the length of the list: with 120 in total and 40 listed,
  // the hint says 120. A total of 0 or none falls back to the length.
  const count = verification?.models_total || models.length;
  // Without a list there is nothing to compare with, so no warning is given.
  const unlisted = hasList && isUnlisted(binding.value, models);
  // The select and the text field share these props. The common `id` lets the effect below find
  // whichever of them is mounted.
  const field = {
    ...binding,
    id: binding.name,
    label: translate('Model'),
    hint: hasList
      ? translate(
          polishForm(
            count,
            'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} model na koncie).',
            'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} modele na koncie).',
            'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} modeli na koncie).',
          ),
          count,
        )
      : translate('Zapisz klucz i wybierz „Zapisz i sprawdź połączenie”, aby pobrać modele dostępne na koncie.'),
  };

  // The control that was used to switch is gone, so its successor takes the focus.
  const switched = useRef(false);
  // The flag is set before the parent is told, so that the render that follows finds it.
  const switchTo = (next: boolean) => {
    switched.current = true;
    onTyped(next);
  };
  // It has no dependency list and so runs after every render, when the new control is already in
  // the document. The flag limits it to a switch; without it each keystroke or reload would pull
  // the focus here.
  useLayoutEffect(() => {
    if (switched.current) document.getElementById(field.id)?.focus();
    switched.current = false;
  });

  // The select shows an unlisted value as no choice, but the value itself stays until another is
  // picked. The `another` option is never stored as a model; it only switches to typing. A
  // suggested model named 'A' with the id 'a-1' reads 'A · a-1', and one without a distinct name
  // just 'a-1'.
  return (
    <div class="block">
      {hasList && !typed ? (
        <SelectField
          {...field}
          value={unlisted ? '' : field.value}
          onValue={(model) => (model === another ? switchTo(true) : field.onValue(model))}
        >
          <option value="">{translate('Wybierz model')}</option>
          <optgroup label={translate('Modele do tworzenia tekstu')}>
            {models
              .filter(({ suggested }) => suggested)
              .map(({ id, name }) => (
                <option key={id} value={id}>
                  {name && name !== id ? `${name} · ${id}` : id}
                </option>
              ))}
          </optgroup>
          {others.length > 0 && (
            <optgroup label={translate('Pozostałe modele na koncie')}>
              {others.map(({ id }) => (
                <option key={id} value={id}>
                  {id}
                </option>
              ))}
            </optgroup>
          )}
          <option value={another}>{translate('Inny identyfikator…')}</option>
        </SelectField>
      ) : (
        <TextField {...field} autoComplete="off" placeholder={translate('Identyfikator z konta dostawcy')} />
      )}
      {hasList && typed && (
        <div>
          <LinkButton onClick={() => switchTo(false)}>{translate('Wybierz z listy modeli konta')}</LinkButton>
        </div>
      )}
      {/* Read out, but not brought into view as a live notice: it speaks of the field above. */}
      <div role="status">
        {unlisted && (
          <Notice tone="amber">
            {translate(
              'Tego identyfikatora nie było na liście z ostatniego sprawdzenia. Włączenie wymaga modelu dostępnego na koncie.',
            )}
          </Notice>
        )}
      </div>
    </div>
  );
}

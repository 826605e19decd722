/*
 * Renders the text area for a reasoning, with a hint that counts the characters against the limit.
 * The caller owns the text and gets each input through `change`.
 */
import { Field } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { rationaleLength } from './report';

export function RationaleField({ value, change }: { value: string; change: (value: string) => void }) {
  const pair = useLanguagePair();
  // The limits are written out in both languages, so a change of `rationaleLength` has to be
  // repeated here.
  const advice = pair(
    'Od 10 do 600 znaków. Pomiń dane osób i treść prywatnych wiadomości.',
    '10–600 characters. Leave out personal details and private messages.',
  );
  return (
    <Field label={pair('Uzasadnienie', 'Reasoning')} hint={`${advice} · ${value.length}/${rationaleLength.most}`}>
      {(control) => (
        <textarea
          {...control}
          class="textarea"
          rows={3}
          required
          minLength={rationaleLength.least}
          maxLength={rationaleLength.most}
          value={value}
          onInput={(event) => change(event.currentTarget.value)}
        />
      )}
    </Field>
  );
}

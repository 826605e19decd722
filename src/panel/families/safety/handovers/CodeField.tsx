import { useLayoutEffect, useRef } from 'preact/hooks';
import { Field } from '../../../../ui';
import { translate } from '../../../../ui/translation';

export const codeLength = 6;

/** Has no `maxLength`, which would cut a pasted "123 456" before its space is dropped. */
export function CodeField({ value, onValue }: { value: string; onValue: (digits: string) => void }) {
  const input = useRef<HTMLInputElement>(null);
  // The tap that asked for the code also brings up the keypad; whoever walks the methods by arrows stays among them.
  useLayoutEffect(() => {
    if (document.activeElement?.matches('[type="radio"]:not(:focus-visible)')) input.current?.focus();
  }, []);

  return (
    <Field
      label={translate('Kod odbioru (6 cyfr)')}
      hint={translate(
        'Kod jest jednorazowy i ważny 4 godziny. Po 5 błędnych próbach wpisywanie kodu jest blokowane na 15 minut — wybierz wtedy osobę z listy.',
      )}
    >
      {(control) => (
        <input
          {...control}
          ref={input}
          class="input code fs-digits"
          required
          inputMode="numeric"
          autoComplete="one-time-code"
          pattern={`[0-9]{${codeLength}}`}
          value={value}
          onInput={({ currentTarget: field }) => {
            // A dropped letter changes no state, so no drawing would take it out of the field.
            field.value = field.value.replace(/\D/g, '').slice(0, codeLength);
            onValue(field.value);
          }}
        />
      )}
    </Field>
  );
}

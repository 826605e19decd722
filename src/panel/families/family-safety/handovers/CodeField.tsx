import { useLayoutEffect, useRef } from 'preact/hooks';
import { TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';

export const codeLength = 6;

interface Props {
  value: string;
  onValue: (digits: string) => void;
  onFocus: () => void;
}

export function CodeField(props: Props) {
  const input = useRef<HTMLInputElement>(null);
  // The tap that asked for the code also brings up the keypad; whoever walks the methods by arrows stays among them.
  useLayoutEffect(() => {
    if (document.activeElement?.matches('[type="radio"]:not(:focus-visible)')) input.current?.focus();
  }, []);

  return (
    <TextField
      ref={input}
      label={translate('Kod odbioru (6 cyfr)')}
      hint={translate(
        'Kod jest jednorazowy i ważny 4 godziny. Po 5 błędnych próbach wpisywanie kodu jest blokowane na 15 minut — wybierz wtedy osobę z listy.',
      )}
      className="input code fs-digits"
      required
      inputMode="numeric"
      autocomplete="one-time-code"
      pattern={`[0-9]{${codeLength}}`}
      maxLength={codeLength}
      {...props}
    />
  );
}

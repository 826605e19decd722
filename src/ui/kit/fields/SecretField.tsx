/*
 * Draws a text area whose content is covered until the button below it is pressed. A text area has
 * no password type, so the cover is a class alone: the value stays in the element as it is.
 */
import { useId, useState } from 'preact/hooks';
import { translate } from '../../translation';
import type { TextAreaProps } from '../props';
import { RevealButton } from './PasswordField';

type SecretFieldProps = Omit<TextAreaProps, 'className'>;

/** A key of several lines, covered until somebody asks to see it. */
export function SecretField({ id, ...rest }: SecretFieldProps) {
  const ownId = useId();
  const areaId = id ?? ownId;
  // Only the button changes this; unlike in `PasswordField`, submitting a form does not cover the
  // text again.
  const [shown, setShown] = useState(false);
  return (
    <span class="password-field secret-area">
      <textarea
        {...rest}
        id={areaId}
        class={shown ? undefined : 'masked-secret'}
        autoComplete="off"
        autoCapitalize="none"
        autoCorrect="off"
        spellcheck={false}
      />
      <RevealButton
        controls={areaId}
        shown={shown}
        disabled={rest.disabled}
        label={shown ? translate('Ukryj klucz') : translate('Pokaż klucz')}
        onToggle={() => setShown(!shown)}
      />
    </span>
  );
}

/*
 * Draws a password input with a button that switches it between dots and plain text.
 * `PasswordField` holds that state and passes it down; `RevealButton` holds none and only reports
 * the click, so another field with its own way of covering can use it too.
 */
import { useEffect, useId, useRef, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { Icon } from '../icons/Icon';
import type { InputProps } from '../props';

type PasswordFieldProps = Omit<InputProps, 'type' | 'ref'>;

/** A password that can be looked at while typing; sending the form covers it again. */
export function PasswordField({ id, className = 'input', ...rest }: PasswordFieldProps) {
  const ownId = useId();
  const inputId = id ?? ownId;
  const input = useRef<HTMLInputElement>(null);
  const [shown, setShown] = useState(false);
  // Runs once after the first draw, when the ref is set. Outside a form nothing is listened to. A
  // form that fails the browser's checks sends no submit event, so the password then stays
  // readable for correction.
  useEffect(() => {
    const form = input.current?.form;
    const cover = () => setShown(false);
    form?.addEventListener('submit', cover);
    return () => form?.removeEventListener('submit', cover);
  }, []);
  return (
    <span class="password-field">
      <input
        {...rest}
        ref={input}
        id={inputId}
        class={className}
        type={(shown ? 'text' : 'password') as 'text'}
        autoCapitalize="none"
        autoCorrect="off"
        spellcheck={false}
      />
      <RevealButton
        controls={inputId}
        shown={shown}
        disabled={rest.disabled}
        label={shown ? translate('Ukryj hasło') : translate('Pokaż hasło')}
        onToggle={() => setShown(!shown)}
      />
    </span>
  );
}

interface RevealButtonProps {
  controls: string;
  shown: boolean;
  disabled?: boolean;
  label: string;
  onToggle: () => void;
}

export function RevealButton({ controls, shown, disabled, label, onToggle }: RevealButtonProps) {
  return (
    <button
      type="button"
      class="password-eye"
      aria-controls={controls}
      aria-pressed={shown}
      aria-label={label}
      title={label}
      disabled={disabled}
      onClick={onToggle}
    >
      <Icon name={shown ? 'EyeOff' : 'Eye'} size={19} />
    </button>
  );
}

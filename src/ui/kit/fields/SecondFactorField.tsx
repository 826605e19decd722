import { useState } from 'preact/hooks';
import { recoveryCode } from '../../../core/numbers';
import { translate } from '../../translation';
import { LinkButton } from '../controls/Button';
import { takeFocus } from '../dialogs/focus';
import { Field, takeCode } from './Field';

/**
 * Appears when the server asks for a second factor. Its form gets `otp` or `recovery`, whichever is shown; `backLabel`
 * names the way from the recovery code back to the app's.
 */
export function SecondFactorField({ backLabel }: { backLabel: string }) {
  const [kind, setKind] = useState<'otp' | 'recovery'>('otp');
  const isCode = kind === 'otp';
  const rules = isCode
    ? {
        inputMode: 'numeric' as const,
        autocomplete: 'one-time-code' as const,
        pattern: '[0-9]{6}',
        title: translate('Sześć cyfr z aplikacji uwierzytelniającej'),
      }
    : {
        autocomplete: 'off' as const,
        autocapitalize: 'none' as const,
        spellcheck: false,
        pattern: '[0-9a-fA-F]{6}-[0-9a-fA-F]{6}',
        placeholder: 'xxxxxx-xxxxxx',
        title: translate('Jeden z kodów zapisanych przy włączaniu drugiego składnika'),
      };
  return (
    <Field key={kind} id={kind} label={translate(isCode ? 'Kod uwierzytelniający' : 'Kod odzyskiwania 2FA')}>
      {(control) => (
        <>
          <input
            {...control}
            {...rules}
            class="input"
            name={kind}
            required
            ref={takeFocus}
            // Safari tells no change of a field that was rewritten while it was typed.
            onInput={(event) => isCode && takeCode(event.currentTarget)}
            onChange={({ currentTarget: field }) => {
              field.value = recoveryCode(field.value);
            }}
          />
          <LinkButton onClick={() => setKind(isCode ? 'recovery' : 'otp')}>
            {isCode ? translate('Użyj kodu odzyskiwania') : backLabel}
          </LinkButton>
        </>
      )}
    </Field>
  );
}

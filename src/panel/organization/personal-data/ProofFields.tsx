/*
 * Renders the password field and, when needsCode is set, a field for the second factor. It keeps
 * no state: each edit passes a whole new value to onChange, with the other field copied over, and
 * the parent must hand that value back.
 */
import { FieldGrid, PasswordEntry, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { TypedProof } from './proof';

interface Props {
  value: TypedProof;
  onChange: (value: TypedProof) => void;
  /**
   * Undefined counts as no, so the code is asked for only when the server has said that it is
   * needed.
   */
  needsCode: boolean | undefined;
  passwordLabel?: string;
}

export function ProofFields({ value, onChange, needsCode, passwordLabel = translate('Aktualne hasło') }: Props) {
  // The password takes half the row only when the code stands beside it. The code's limit of 13
  // characters fits a recovery code with its dash: 6 + 1 + 6.
  const span = needsCode ? 'half' : undefined;
  return (
    <FieldGrid>
      <PasswordEntry
        label={passwordLabel}
        span={span}
        autocomplete="current-password"
        maxLength={128}
        required
        value={value.password}
        onValue={(password) => onChange({ ...value, password })}
      />
      {needsCode && (
        <TextField
          label={translate('Kod 2FA lub kod odzyskiwania')}
          hint={translate('6 cyfr z aplikacji uwierzytelniającej albo niewykorzystany kod odzyskiwania.')}
          span={span}
          autocomplete="one-time-code"
          autocapitalize="none"
          spellcheck={false}
          maxLength={13}
          required
          value={value.code}
          onValue={(code) => onChange({ ...value, code })}
        />
      )}
    </FieldGrid>
  );
}

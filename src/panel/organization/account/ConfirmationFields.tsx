import { FieldGrid, PasswordEntry, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Confirmation } from './api';

interface ConfirmationFieldsProps {
  value: Confirmation;
  onChange: (value: Confirmation) => void;
  /** The code fields' names; without them only the password is asked for. */
  codes?: { otp: string; recovery: string };
}

/** The present password and, where there is a second factor, one of its codes: the key to every change of the account. */
export function ConfirmationFields({ value, onChange, codes }: ConfirmationFieldsProps) {
  return (
    <FieldGrid>
      <PasswordEntry
        label={translate('Aktualne hasło')}
        autocomplete="current-password"
        required
        value={value.password}
        onValue={(password) => onChange({ ...value, password })}
      />
      {codes && (
        <>
          <TextField
            label={codes.otp}
            span="half"
            value={value.otp}
            onValue={(otp) => onChange({ ...value, otp })}
            inputMode="numeric"
            autocomplete="one-time-code"
            maxLength={6}
          />
          <TextField
            label={codes.recovery}
            span="half"
            value={value.recovery}
            onValue={(recovery) => onChange({ ...value, recovery })}
            placeholder="xxxxxx-xxxxxx"
            autocomplete="off"
            autocapitalize="none"
            spellcheck={false}
          />
        </>
      )}
    </FieldGrid>
  );
}

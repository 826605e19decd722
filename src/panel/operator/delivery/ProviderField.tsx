import { CheckField, Field, LinkButton, NumberField, PasswordField, SecretField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { configuredSentinel, type FieldDescriptor, type IntegrationValues } from '../../organization';

interface Props {
  field: FieldDescriptor;
  /** As the server has it. */
  saved: IntegrationValues[string];
  value: IntegrationValues[string];
  onValue: (value: string | boolean) => void;
}

export function ProviderField({ field: [name, polishLabel, kind], saved, value, onValue }: Props) {
  const label = translate(polishLabel);
  if (kind === 'checkbox') return <CheckField label={label} checked={value === true} onValue={onValue} />;

  const typed = { label, value: String(value ?? ''), onValue };
  if (kind === 'password') {
    return <Secret {...typed} multiline={name === 'private_key'} isStored={saved === configuredSentinel} />;
  }
  if (kind === 'number') return <NumberField {...typed} span="half" />;
  return <TextField {...typed} span="half" type={kind === 'email' ? 'email' : 'text'} spellcheck={false} />;
}

interface SecretProps {
  label: string;
  multiline: boolean;
  /** The server has one. */
  isStored: boolean;
  /** The marker keeps the stored secret, "" removes it, anything else replaces it. */
  value: string;
  onValue: (value: string) => void;
}

function Secret({ label, multiline, isStored, value, onValue }: SecretProps) {
  const isKept = value === configuredSentinel;
  const isRemoved = isStored && value === '';
  const hint = (isKept || isRemoved) && (
    <>
      {isRemoved && `${translate('Zapisana wartość zostanie usunięta po zapisaniu.')} `}
      <LinkButton danger={isKept} onClick={() => onValue(isKept ? '' : configuredSentinel)}>
        {translate(isKept ? 'Usuń zapisaną wartość' : 'Zachowaj')}
      </LinkButton>
    </>
  );
  const shown = isKept ? '' : value;

  return (
    <Field label={label} hint={hint} span={multiline ? undefined : 'half'}>
      {(control) =>
        multiline ? (
          <SecretField
            {...control}
            rows={isKept ? 2 : 5}
            placeholder={isKept ? translate('Zapisany — wklej nowy, aby zastąpić') : '-----BEGIN PRIVATE KEY-----'}
            value={shown}
            onInput={(event) => onValue(event.currentTarget.value)}
          />
        ) : (
          <PasswordField
            {...control}
            autoComplete="new-password"
            placeholder={isKept ? translate('Zapisane — wpisz nowe, aby zastąpić') : ''}
            value={shown}
            onInput={(event) => onValue(event.currentTarget.value)}
          />
        )
      }
    </Field>
  );
}

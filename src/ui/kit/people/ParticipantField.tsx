import { translate } from '../../translation';
import { SelectField } from '../fields/Field';
import { NoOptionsHint } from '../fields/NoOptionsHint';

interface Props {
  participants: readonly { id: string; name: string }[];
  value: string;
  onValue: (id: string) => void;
}

/** Whom a purchase or a booking is for. */
export function ParticipantField({ participants, value, onValue }: Props) {
  return (
    <SelectField
      label={translate('Uczestnik')}
      required
      value={value}
      onValue={onValue}
      options={[
        { value: '', label: translate('Wybierz uczestnika') },
        ...participants.map(({ id, name }) => ({ value: id, label: name })),
      ]}
      hint={participants.length === 0 && <NoOptionsHint type="participants" />}
    />
  );
}

/*
 * Draws a required choice of one participant on top of the general select field, with an empty
 * option first. The value, its handler and the span pass through in the rest properties, and an
 * empty list of participants adds a hint.
 */
import { nameOptions } from '../../../core/labels';
import { translate } from '../../translation';
import { SelectField } from '../fields/Field';
import { NoOptionsHint } from '../fields/NoOptionsHint';

interface Props {
  participants: readonly { id: string; name: string }[];
  value: string;
  onValue: (id: string) => void;
  label?: string;
  /** The words of the empty choice. */
  placeholder?: string;
  span?: 'half';
}

/** Whom a purchase or a booking is for. */
export function ParticipantField({ participants, label, placeholder, ...field }: Props) {
  return (
    <SelectField
      {...field}
      label={label ?? translate('Uczestnik')}
      required
      data-person
      options={[{ value: '', label: placeholder ?? translate('Wybierz uczestnika') }, ...nameOptions(participants)]}
      hint={participants.length === 0 && <NoOptionsHint type="participants" />}
    />
  );
}

/*
 * Reserves a number of pieces of one resource for a period. The times and the quantity stay as
 * typed until submit, when `send` converts them and adds the request's reference; `CampEditor`
 * does the saving, the error and the closing.
 */
import { useForm, useRequestKey } from '../../../core/hooks';
import { deviceDateTimeToUtc } from '../../../core/time';
import { NumberField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type EquipmentResource, reserveResource } from './api';
import { CampEditor } from './CampEditor';
import type { CampDialogProps } from './dialog';
import { mostPieces } from './equipment';

interface Props extends CampDialogProps {
  resource: EquipmentResource;
}

export function ReservationEditor({ resource, ...dialog }: Props) {
  // One piece is the usual start; the period has no default and both ends are required.
  const { form, field } = useForm({ start: '', end: '', quantity: '1' });
  const reference = useRequestKey();
  // The inputs give times in the device's zone: 10:00 typed on a phone at UTC+2 is sent as 08:00
  // UTC.
  const send = () =>
    reserveResource({
      resource_id: resource.id,
      quantity: Number(form.quantity),
      start: deviceDateTimeToUtc(form.start),
      end: deviceDateTimeToUtc(form.end),
      reference: reference.current(),
    });

  return (
    <CampEditor narrow title={translate('Rezerwacja wyposażenia')} subject={resource.name} send={send} {...dialog}>
      <TextField type="datetime-local" label={translate('Rozpoczęcie')} required {...field('start')} />
      <TextField type="datetime-local" label={translate('Zakończenie')} required {...field('end')} />
      <NumberField short label={translate('Liczba sztuk')} required min={1} max={mostPieces} {...field('quantity')} />
    </CampEditor>
  );
}

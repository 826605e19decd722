/*
 * Collects the terms of a new individual slot and publishes them. The fields hold text as typed,
 * and `publish` turns it into the UTC times and numbers that `SlotTerms` asks for just before
 * calling `onPublish`. Instructors and rooms come from `data`, and an empty list of either shows a
 * hint in its field.
 */
import { useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { moneyAsTyped, parseMoney } from '../../../core/money';
import type { BootstrapData } from '../../../core/records';
import { deviceDateTimeToUtc } from '../../../core/time';
import { FieldGrid, FormDialog, MoneyField, NoOptionsHint, NumberField, SelectField, TextField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { SlotTerms } from './api';

interface Props {
  data: BootstrapData;
  /**
   * Receives the converted terms, with the price in hundredths and not as the text typed.
   */
  onPublish: (slot: SlotTerms) => Promise<unknown>;
  onClose: () => void;
}

export function SlotForm({ data, onPublish, onClose }: Props) {
  // The defaults are strings because the inputs edit text. `100_00` counts hundredths, so the
  // price starts at 100.00, and the field's limit of `100_000_00` is 100,000.00 by the same
  // reckoning.
  const { form, field } = useForm({
    name: '',
    instructor_id: '',
    room_id: '',
    /** The device's own wall clock. */
    deviceStart: '',
    deviceEnd: '',
    price: moneyAsTyped(100_00),
    cancel_hours: '24',
  });
  // Somebody without an account cannot be named as the instructor.
  const staff = (data.staff ?? []).flatMap(({ user_id, name }) => (user_id ? [{ value: user_id, label: name }] : []));
  // Missing rooms count as none, so the select still renders with its prompt and the hint.
  const rooms = nameOptions(data.rooms ?? []);

  const publish = () => {
    // Takes out the four fields that need converting, which leaves `name`, `instructor_id` and
    // `room_id` in `slot` to go as they are. The device fields must not slip into the rest, as
    // `SlotTerms` has `start` and `end` instead.
    const { deviceStart, deviceEnd, price, cancel_hours, ...slot } = form;
    // Times are read on the clock of the device: 10:00 typed where the clock is two hours ahead of
    // UTC stands for 08:00 UTC. The hours go from text to number, '24' to 24.
    return onPublish({
      ...slot,
      start: deviceDateTimeToUtc(deviceStart),
      end: deviceDateTimeToUtc(deviceEnd),
      price: parseMoney(price) ?? 0,
      cancel_hours: Number(cancel_hours),
    });
  };

  // The end field takes the typed start as its `min`, so the browser's own check follows each
  // change of the start.
  return (
    <FormDialog
      title={translate('Udostępnij termin indywidualny')}
      submitLabel={translate('Sprawdź i udostępnij')}
      send={publish}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa zajęć')} maxLength={150} required {...field('name')} />
        <SelectField
          span="half"
          label={translate('Prowadzący')}
          required
          {...field('instructor_id')}
          options={[{ value: '', label: translate('Wybierz prowadzącego') }, ...staff]}
          hint={
            staff.length === 0 && <NoOptionsHint what={{ object: text('osoby w Dostępach'), path: '/panel/dostepy' }} />
          }
        />
        <SelectField
          span="half"
          label={translate('Sala')}
          required
          {...field('room_id')}
          options={[{ value: '', label: translate('Wybierz salę') }, ...rooms]}
          hint={rooms.length === 0 && <NoOptionsHint type="rooms" />}
        />
        <TextField
          label={translate('Początek (czas tego urządzenia)')}
          span="half"
          type="datetime-local"
          required
          {...field('deviceStart')}
        />
        <TextField
          label={translate('Koniec')}
          span="half"
          type="datetime-local"
          min={form.deviceStart}
          required
          {...field('deviceEnd')}
        />
        <MoneyField span="half" label={translate('Cena (PLN)')} max={100_000_00} required {...field('price')} />
        <NumberField
          span="half"
          label={translate('Termin anulowania (godziny przed)')}
          min={0}
          max={168}
          required
          {...field('cancel_hours')}
        />
      </FieldGrid>
    </FormDialog>
  );
}

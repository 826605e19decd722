import { useState } from 'preact/hooks';
import { typedGrosze } from '../../../core/money';
import type { AppointmentSlot, BootstrapData } from '../../../core/records';
import { deviceDateTimeToUtc } from '../../../core/time';
import { Button, ErrorNote, Modal, NoOptionsHint, SelectField, TextField } from '../../../ui';
import { text, translate } from '../../../ui/translation';

interface Props {
  data: BootstrapData;
  error: string;
  busy: boolean;
  onPublish: (slot: Omit<AppointmentSlot, 'id' | 'version' | 'available'>) => void;
  onClose: () => void;
}

export function SlotForm({ data, error, busy, onPublish, onClose }: Props) {
  const [form, setForm] = useState({
    name: '',
    instructor_id: '',
    room_id: '',
    /** The device's own wall clock. */
    deviceStart: '',
    deviceEnd: '',
    price: '100',
    cancel_hours: '24',
  });
  const field = (name: keyof typeof form) => ({
    required: true,
    value: form[name],
    onValue: (value: string) => setForm((old) => ({ ...old, [name]: value })),
  });
  // Somebody without an account cannot be named as the instructor.
  const staff = (data.staff ?? []).flatMap(({ user_id, name }) => (user_id ? [{ value: user_id, label: name }] : []));
  const rooms = (data.rooms ?? []).map(({ id, name }) => ({ value: id, label: name }));

  return (
    <Modal title={translate('Udostępnij termin indywidualny')} locked={busy} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          const { name, instructor_id, room_id, deviceStart, deviceEnd, price, cancel_hours } = form;
          onPublish({
            name,
            instructor_id,
            room_id,
            start: deviceDateTimeToUtc(deviceStart),
            end: deviceDateTimeToUtc(deviceEnd),
            price: typedGrosze(price),
            cancel_hours: Number(cancel_hours),
          });
        }}
      >
        <div class="fields">
          <TextField wide label={translate('Nazwa zajęć')} maxLength={150} {...field('name')} />
          <SelectField
            label={translate('Prowadzący')}
            {...field('instructor_id')}
            options={[{ value: '', label: translate('Wybierz prowadzącego') }, ...staff]}
            hint={
              staff.length === 0 && <NoOptionsHint what={{ object: text('osobę do kadry'), path: '/panel/kadra' }} />
            }
          />
          <SelectField
            label={translate('Sala')}
            {...field('room_id')}
            options={[{ value: '', label: translate('Wybierz salę') }, ...rooms]}
            hint={rooms.length === 0 && <NoOptionsHint type="rooms" />}
          />
          <TextField
            label={translate('Początek (czas tego urządzenia)')}
            type="datetime-local"
            {...field('deviceStart')}
          />
          <TextField label={translate('Koniec')} type="datetime-local" min={form.deviceStart} {...field('deviceEnd')} />
          <TextField
            label={translate('Cena (PLN)')}
            type="number"
            inputMode="decimal"
            min={0}
            max={100000}
            step="0.01"
            {...field('price')}
          />
          <TextField
            label={translate('Termin anulowania (godziny przed)')}
            type="number"
            inputMode="numeric"
            min={0}
            max={168}
            {...field('cancel_hours')}
          />
        </div>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button busy={busy}>{translate('Sprawdź i udostępnij')}</Button>
        </div>
      </form>
    </Modal>
  );
}

import { useState } from 'preact/hooks';
import type { StaffAvailability, StaffingData } from '../../../core/records';
import { isStaff, type SessionUser } from '../../../core/session';
import { deviceDateTimeToUtc } from '../../../core/time';
import { Button, ErrorNote, Modal, NoOptionsHint, Notice, SelectField, TextField } from '../../../ui';
import { text, translate } from '../../../ui/translation';

interface Props {
  user: SessionUser;
  staff: StaffingData['staff'];
  error: string;
  busy: boolean;
  onSave: (range: Omit<StaffAvailability, 'id' | 'version'>) => void;
  onClose: () => void;
}

export function AvailabilityForm({ user, staff, error, busy, onSave, onClose }: Props) {
  const choosesPerson = isStaff(user.role);
  const [form, setForm] = useState(() => ({
    name: '',
    staff_id: choosesPerson ? (staff[0]?.user_id ?? '') : user.id,
    status: 'available' as StaffAvailability['status'],
    /** The device's own wall clock. */
    deviceStart: '',
    deviceEnd: '',
  }));
  const change = (part: Partial<typeof form>) => setForm((old) => ({ ...old, ...part }));

  return (
    <Modal title={translate('Twój czas w planie')} locked={busy} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          const { deviceStart, deviceEnd, ...range } = form;
          onSave({ ...range, start: deviceDateTimeToUtc(deviceStart), end: deviceDateTimeToUtc(deviceEnd) });
        }}
      >
        <div class="fields">
          <TextField
            wide
            label={translate('Nazwa przedziału')}
            required
            maxLength={250}
            value={form.name}
            onValue={(name) => change({ name })}
          />
          {choosesPerson && (
            <SelectField
              label={translate('Prowadzący')}
              required
              value={form.staff_id}
              onValue={(staff_id) => change({ staff_id })}
              options={staff.map(({ user_id, name }) => ({ value: user_id, label: name }))}
              hint={
                staff.length === 0 && <NoOptionsHint what={{ object: text('osobę do kadry'), path: '/panel/kadra' }} />
              }
            />
          )}
          <SelectField
            label={translate('Rodzaj')}
            value={form.status}
            onValue={(status) => change({ status: status as StaffAvailability['status'] })}
            options={[
              { value: 'available', label: translate('Dostępność') },
              { value: 'leave', label: translate('Nieobecność') },
            ]}
          />
        </div>
        <div class="fields">
          <TextField
            label={translate('Początek')}
            type="datetime-local"
            required
            value={form.deviceStart}
            onValue={(deviceStart) => change({ deviceStart })}
          />
          <TextField
            label={translate('Koniec')}
            type="datetime-local"
            required
            min={form.deviceStart}
            value={form.deviceEnd}
            onValue={(deviceEnd) => change({ deviceEnd })}
          />
        </div>
        <Notice>
          {translate(
            'Wpisujesz czas urządzenia: {0}. Zapisane terminy panel pokazuje w Europe/Warsaw.',
            Intl.DateTimeFormat().resolvedOptions().timeZone,
          )}
        </Notice>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button busy={busy}>{translate('Zapisz przedział')}</Button>
        </div>
      </form>
    </Modal>
  );
}

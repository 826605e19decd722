/*
 * Collects one named time range for a member of staff, marked as readiness or as absence. Somebody
 * with a staff role picks the person from the list; anybody else files the range for themselves.
 * While the form is open, start and end are kept as the device's wall-clock strings, and they
 * become UTC only in the submit step. The promise from onSave is handed on to the dialog.
 */
import { joinFacts } from '../../../core/facts';
import { useForm } from '../../../core/hooks';
import type { StaffAvailability, StaffingData } from '../../../core/records';
import { isStaff, type SessionUser } from '../../../core/session';
import { deviceDateTimeToUtc } from '../../../core/time';
import { FieldGrid, FormDialog, NoOptionsHint, Notice, SelectField, TextField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { TimeRange } from './api';

/**
 * Shared by the start and end fields, so both stay required and half a row wide. The const
 * assertion keeps the literal types, which would otherwise widen to plain strings.
 */
const moment = { type: 'datetime-local', span: 'half', required: true } as const;

interface Props {
  user: SessionUser;
  staff: StaffingData['staff'];
  onSave: (range: TimeRange) => Promise<unknown>;
  onClose: () => void;
}

export function AvailabilityForm({ user, staff, onSave, onClose }: Props) {
  // Settles who the range belongs to. With a staff role, staff_id starts at the first person
  // listed, or at '' when the list is empty, and the select can change it. Without one it is
  // user.id, and no field is drawn that could alter it.
  const choosesPerson = isStaff(user.role);
  const { form, field } = useForm(() => ({
    name: '',
    staff_id: choosesPerson ? (staff[0]?.user_id ?? '') : user.id,
    // Never taken for granted: nobody looks for a substitute for an illness that was saved as readiness.
    status: '' as StaffAvailability['status'],
    /** The device's own wall clock. */
    deviceStart: '',
    deviceEnd: '',
  }));
  const save = () => {
    // The two device fields are taken out so that they don't travel with the record; name,
    // staff_id and status remain in range. For example, 09:00 typed on a device one hour ahead of
    // UTC is sent as a start of 08:00 UTC.
    const { deviceStart, deviceEnd, ...range } = form;
    return onSave({ ...range, start: deviceDateTimeToUtc(deviceStart), end: deviceDateTimeToUtc(deviceEnd) });
  };

  // The empty status option is drawn only until a status is chosen, so afterwards the field can't
  // go back to ''. The end field takes the typed start as its minimum; both are device time, so
  // the two strings compare directly.
  return (
    <FormDialog
      byButton={choosesPerson}
      title={translate('Twój czas w planie')}
      submitLabel={joinFacts(
        translate('Zapisz przedział'),
        choosesPerson && staff.find(({ user_id }) => user_id === form.staff_id)?.name,
      )}
      send={save}
      onClose={onClose}
    >
      <FieldGrid>
        <TextField label={translate('Nazwa przedziału')} required maxLength={250} {...field('name')} />
        {choosesPerson && (
          <SelectField
            span="half"
            label={translate('Prowadzący')}
            required
            {...field('staff_id')}
            options={staff.map(({ user_id, name }) => ({ value: user_id, label: name }))}
            hint={
              staff.length === 0 && (
                <NoOptionsHint what={{ object: text('osoby w Dostępach'), path: '/panel/dostepy' }} />
              )
            }
          />
        )}
        <SelectField
          span={choosesPerson ? 'half' : undefined}
          label={translate('Rodzaj')}
          required
          {...field('status')}
          options={[
            { value: 'available', label: translate('Dostępność') },
            { value: 'leave', label: translate('Nieobecność') },
          ]}
        >
          {!form.status && <option value="">{translate('Wybierz…')}</option>}
        </SelectField>
        <TextField {...moment} label={translate('Początek')} {...field('deviceStart')} />
        <TextField {...moment} label={translate('Koniec')} min={form.deviceStart} {...field('deviceEnd')} />
      </FieldGrid>
      <Notice>
        {translate(
          'Wpisujesz czas urządzenia: {0}. Zapisane terminy panel pokazuje w Europe/Warsaw.',
          Intl.DateTimeFormat().resolvedOptions().timeZone,
        )}
      </Notice>
    </FormDialog>
  );
}

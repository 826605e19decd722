/*
 * Asks the operator for a retention note and a day before a deletion request is scheduled. The
 * form is held here and handed over whole on submit; the parent sends it and closes the dialog.
 */
import { useForm } from '../../../../core/hooks';
import { FormDialog, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { DeletionPlan } from './api';
import { deletionDays } from './rules';

interface Props {
  organization: string;
  onSchedule: (plan: DeletionPlan) => Promise<unknown>;
  onClose: () => void;
}

export function ScheduleDialog({ organization, onSchedule, onClose }: Props) {
  // Gives the earliest and latest day as min and max, named so that they can be spread straight
  // into the date field.
  const days = deletionDays(Date.now());
  // Starts on the earliest day allowed, so the date is valid even if the operator leaves it alone.
  const { form, field } = useForm<DeletionPlan>({ retention_note: '', scheduled_for: days.min });
  // The note needs 10 characters after trimming, which is stricter than the field's minLength: ten
  // spaces satisfy that, but trim to 0 and keep the button disabled.
  return (
    <FormDialog
      narrow
      title={translate('Zaplanuj: {0}', organization)}
      submitLabel={translate('Zaplanuj')}
      submitDisabled={form.retention_note.trim().length < 10}
      send={() => onSchedule(form)}
      onClose={onClose}
    >
      <TextAreaField
        label={translate('Notatka o przechowywaniu danych księgowych')}
        placeholder={translate(
          'Które dokumenty i do kiedy muszą zostać zachowane, kto jest odpowiedzialny za usunięcie.',
        )}
        rows={4}
        required
        minLength={10}
        maxLength={1000}
        {...field('retention_note')}
      />
      <TextField
        label={translate('Planowana data usunięcia danych osobowych')}
        hint={translate('Właściciel organizacji otrzyma powiadomienie w aplikacji i może wycofać wniosek.')}
        type="date"
        required
        {...days}
        {...field('scheduled_for')}
      />
    </FormDialog>
  );
}

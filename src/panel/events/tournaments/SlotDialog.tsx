/*
 * Puts up the dialog that gives one match its day, time, length, room and referee, or frees its
 * slot again. The fields start from what slotTerms returns for the match and the tournament's
 * date, and their values become the slot handed to setSlot. Saving and freeing both go through
 * onAction, and both take their tournament argument from useSavedOver. With no rooms or no staff
 * to choose from, a notice stands in place of the form.
 */
import { useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { Button, FieldGrid, FormDialog, Modal, Notice, NumberField, SelectField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { clearSlot, setSlot } from './api';
import { slotTerms } from './desk-rules';
import { entrantLabels, pairLabel } from './labels';
import type { PageDialogProps } from './page';
import type { Named, TournamentMatch } from './records';
import { useSavedOver } from './saved-over';

/**
 * The prompt carries the empty value, so a required select that still shows it counts as not
 * filled in.
 */
const choices = (prompt: string, named: Named[]) => [{ value: '', label: prompt }, ...nameOptions(named)];

export function SlotDialog({ tournament, match, onAction, ...dialog }: PageDialogProps & { match: TournamentMatch }) {
  const { form, field } = useForm(() => {
    const terms = slotTerms(match, tournament.date);
    // The number field works on text, so the length is held as a string and turned back when the
    // slot is built: 60 becomes "60" here and 60 again below.
    return { ...terms, duration: String(terms.duration) };
  });
  const over = useSavedOver(tournament, match.schedule);
  const { fixture_rooms: rooms, staff } = tournament;
  const frame = {
    title: translate('Termin meczu'),
    subject: pairLabel(match, entrantLabels(tournament.entrants)),
    narrow: true,
    onClose: dialog.onClose,
  };

  // The hooks have to stay above this return, so that they run in the same order on each render. A
  // missing list and an empty one are treated alike, and either one is enough to stop here, since
  // a slot needs both a room and a referee.
  if (!rooms?.length || !staff?.length) {
    return (
      <Modal {...frame}>
        <div class="modal-body">
          <Notice>{translate('Dodaj obiekt w placówce i przypisz obsługę w ustawieniach turnieju.')}</Notice>
        </div>
      </Modal>
    );
  }

  const slot = { ...form, duration: Number(form.duration) };
  return (
    <FormDialog
      {...frame}
      {...dialog}
      submitLabel={translate('Zapisz termin meczu')}
      submitDisabled={tournament.status === 'cancelled'}
      actions={
        match.schedule && (
          <Button
            type="button"
            secondary
            danger
            disabled={dialog.busy}
            onClick={() => onAction(() => clearSlot(over, match.id), translate('Zwolniono termin meczu.'))}
          >
            {translate('Zwolnij termin meczu')}
          </Button>
        )
      }
      onSubmit={() => onAction(() => setSlot(over, match.id, slot), translate('Zapisano godzinę, obiekt i sędziego.'))}
    >
      <FieldGrid>
        <TextField {...field('day')} label={translate('Dzień meczu')} type="date" required min={tournament.date} />
        <TextField {...field('time')} label={translate('Godzina w Polsce')} span="half" short type="time" required />
        <NumberField
          {...field('duration')}
          label={translate('Czas meczu w minutach')}
          span="half"
          short
          required
          min={5}
          max={360}
        />
        <SelectField
          {...field('room_id')}
          label={translate('Obiekt / boisko')}
          required
          options={choices(translate('Wybierz obiekt'), rooms)}
        />
        <SelectField
          {...field('referee_id')}
          label={translate('Sędzia meczu')}
          required
          options={choices(translate('Wybierz sędziego'), staff)}
        />
      </FieldGrid>
    </FormDialog>
  );
}

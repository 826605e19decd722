/*
 * Holds the two dialogs that change an existing renewal campaign, one moving its deadline and one
 * closing it. Each hands its decision to `onSave` and leaves the request to the caller.
 */
import { useState } from 'preact/hooks';
import { warsawToday } from '../../../../core/time';
import { ConfirmDialog, FormDialog, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { deadlineDay } from '../formats';
import type { RenewalCampaign } from './api';

/**
 * `Value` is what `onSave` receives: the new day for a deadline, nothing for closing.
 */
interface Props<Value = void> {
  campaign: RenewalCampaign;
  onSave: (value: Value) => Promise<unknown>;
  onClose: () => void;
}

export function DeadlineDialog({ campaign, onSave, onClose }: Props<string>) {
  // Cut to the first ten characters, the day form a date input takes. The same cut makes the
  // comparison below work: an untouched field equals `current`, which keeps the submit button
  // disabled.
  const current = deadlineDay(campaign.deadline);
  const [deadline, setDeadline] = useState(current);
  return (
    <FormDialog
      narrow
      title={translate('Zmień termin odpowiedzi')}
      subject={campaign.name}
      submitLabel={translate('Zapisz termin')}
      cancelLabel={translate('Anuluj')}
      submitDisabled={!deadline || deadline === current}
      send={() => onSave(deadline)}
      onClose={onClose}
    >
      <TextField
        type="date"
        label={translate('Nowy termin odpowiedzi')}
        hint={translate('Późniejszy termin przywraca oferty, które wygasły po poprzednim terminie.')}
        required
        min={warsawToday()}
        value={deadline}
        onValue={setDeadline}
      />
    </FormDialog>
  );
}

/**
 * The text tells how many pending offers will expire, counting 0 when the campaign has no
 * statistics.
 */
export function CloseCampaignDialog({ campaign, onSave, onClose }: Props) {
  return (
    <ConfirmDialog
      danger
      title={translate('Zamknąć kampanię?')}
      subject={campaign.name}
      submitLabel={translate('Zamknij kampanię')}
      send={onSave}
      onClose={onClose}
    >
      {translate(
        'Oczekujące oferty ({0}) wygasną, a opiekunowie nie będą mogli już odpowiedzieć. Przyjęte zapisy pozostaną bez zmian. Tej operacji nie można cofnąć.',
        campaign.stats?.pending ?? 0,
      )}
    </ConfirmDialog>
  );
}

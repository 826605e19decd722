import { useState } from 'preact/hooks';
import { warsawToday } from '../../../../core/time';
import { TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { EngagementDialog } from '../EngagementDialog';
import { deadlineDay } from '../formats';
import type { RenewalCampaign } from './api';

interface Props<Value = void> {
  campaign: RenewalCampaign;
  onSave: (value: Value) => Promise<unknown>;
  onClose: () => void;
}

export function DeadlineDialog({ campaign, onSave, onClose }: Props<string>) {
  const current = deadlineDay(campaign.deadline);
  const [deadline, setDeadline] = useState(current);
  return (
    <EngagementDialog
      title={translate('Zmień termin odpowiedzi')}
      subject={campaign.name}
      submitLabel={translate('Zapisz termin')}
      submitDisabled={!deadline || deadline === current}
      onSubmit={() => onSave(deadline)}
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
    </EngagementDialog>
  );
}

export function CloseCampaignDialog({ campaign, onSave, onClose }: Props) {
  return (
    <EngagementDialog
      danger
      focusForm={false}
      title={translate('Zamknąć kampanię?')}
      subject={campaign.name}
      submitLabel={translate('Zamknij kampanię')}
      onSubmit={onSave}
      onClose={onClose}
    >
      <p>
        {translate(
          'Oczekujące oferty ({0}) wygasną, a opiekunowie nie będą mogli już odpowiedzieć. Przyjęte zapisy pozostaną bez zmian. Tej operacji nie można cofnąć.',
          campaign.stats?.pending ?? 0,
        )}
      </p>
    </EngagementDialog>
  );
}

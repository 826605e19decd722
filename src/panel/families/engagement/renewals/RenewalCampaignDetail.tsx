import { useState } from 'preact/hooks';
import { useScreenRecords } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { Button, LinkButton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { addNewMembers, changeCampaign, loadCampaign, remind, type StaffOffer } from './api';
import { CloseCampaignDialog, DeadlineDialog } from './CampaignDialogs';
import { CampaignOffers } from './CampaignOffers';
import { CampaignSummary } from './CampaignSummary';
import { addedText, campaignState, movedText, remindedText } from './words';

type OpenDialog = 'deadline' | 'closing';

export function RenewalCampaignDetail({ id, onChanged }: { id: string; onChanged: Reload }) {
  const records = useScreenRecords(() => loadCampaign(id), { key: id, onDone: onChanged });
  const [dialog, setDialog] = useState<OpenDialog>();
  const { busy } = records;
  const campaign = records.data?.campaign;
  const isActive = !!campaign && campaignState(campaign) === 'active';

  const open = (next: OpenDialog) => {
    records.clearOutcome();
    setDialog(next);
  };
  const close = () => setDialog(undefined);
  const remindAll = () => records.write(() => remind(id), { name: 'remind', notice: remindedText });
  const remindOne = (offer: StaffOffer) =>
    records.write(() => remind(id, offer.id), { name: offer.id, notice: text('Wysłano przypomnienie.') });
  const addMembers = () => records.write(() => addNewMembers(id), { name: 'add', notice: addedText });

  return (
    <section class="screen eng-campaign" aria-label={campaign && translate('Kampania: {0}', campaign.name)}>
      <EngagementFeedback records={records} />
      <EngagementView records={records} missingText={translate('Brak danych kampanii')}>
        {({ campaign, offers }) => (
          <>
            <CampaignSummary campaign={campaign} />
            {isActive && (
              <div class="eng-actions">
                <Button type="button" disabled={!!busy} lead icon="Send" busy={busy === 'remind'} onClick={remindAll}>
                  {translate('Przypomnij oczekującym')}
                </Button>
                <LinkButton quiet disabled={!!busy} icon="Plus" busy={busy === 'add'} onClick={addMembers}>
                  {translate('Dodaj nowych uczestników')}
                </LinkButton>
                <LinkButton quiet disabled={!!busy} icon="Pencil" onClick={() => open('deadline')}>
                  {translate('Zmień termin')}
                </LinkButton>
                <LinkButton danger disabled={!!busy} icon="CircleX" onClick={() => open('closing')}>
                  {translate('Zamknij kampanię')}
                </LinkButton>
              </div>
            )}
            <CampaignOffers offers={offers ?? []} busy={busy} onRemind={isActive ? remindOne : undefined} />
          </>
        )}
      </EngagementView>

      {campaign && dialog === 'deadline' && (
        <DeadlineDialog
          campaign={campaign}
          onSave={(deadline) =>
            records.save(() => changeCampaign(campaign, { deadline }), { notice: movedText, onSaved: close })
          }
          onClose={close}
        />
      )}
      {campaign && dialog === 'closing' && (
        <CloseCampaignDialog
          campaign={campaign}
          onSave={() =>
            records.save(() => changeCampaign(campaign, { status: 'closed' }), {
              notice: text('Kampania została zamknięta.'),
              onSaved: close,
            })
          }
          onClose={close}
        />
      )}
    </section>
  );
}

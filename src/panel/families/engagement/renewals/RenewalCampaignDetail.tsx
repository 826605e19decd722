/*
 * Shows one campaign to the staff, with its summary, its offers and the actions that an active
 * campaign permits. Reminders and adding members are written at once; moving the deadline and
 * closing go through a dialog and then `changeCampaign`. All of them share one records object, so
 * a single busy name locks the action buttons together. `onChanged` is handed to that object as
 * `onDone`, which is how the list beside this view learns of a change.
 */
import { useEffect, useRef } from 'preact/hooks';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { Button, bringIntoView, LinkButton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { addNewMembers, changeCampaign, type DetailedCampaign, loadCampaign, remind, type StaffOffer } from './api';
import { CloseCampaignDialog, DeadlineDialog } from './CampaignDialogs';
import { CampaignOffers } from './CampaignOffers';
import { CampaignSummary } from './CampaignSummary';
import { addedText, campaignState, movedText, remindedText } from './words';

interface OpenDialog {
  /**
   * Tells which of the two dialogs is drawn; one value holds both cases, so they cannot be open
   * together.
   */
  kind: 'deadline' | 'closing';
  /**
   * The campaign as it was when the dialog opened. `changeCampaign` sends this object's version,
   * not that of a later reload.
   */
  campaign: DetailedCampaign;
}

interface Props {
  id: string;
  /** The press that asked for it; none when it only fills the place. */
  chosen: object | undefined;
  onChanged: Reload;
}

export function RenewalCampaignDetail({ id, chosen, onChanged }: Props) {
  const records = useScreenRecords(() => loadCampaign(id), { key: id, onDone: onChanged });
  const { dialog, open, close } = useOpened<OpenDialog>(records.clear);
  const { busy } = records;
  const campaign = records.data?.campaign;
  // False while nothing is loaded. It hides the action bar and also withholds `onRemind` from the
  // offers, so a closed campaign can only be read.
  const isActive = !!campaign && campaignState(campaign) === 'active';

  const detail = useRef<HTMLElement>(null);
  // `!campaign` is a dependency so that a press made before the data is there still scrolls: the
  // effect runs again when the campaign arrives. A reload that merely replaces the object leaves
  // the value false and does not move the page.
  useEffect(() => {
    if (chosen && campaign) bringIntoView(detail.current);
  }, [chosen, !campaign]);

  // The names 'remind' and 'add' must match the comparisons at the buttons below, or the wrong
  // button, or none, shows progress.
  const remindAll = () => records.write(() => remind(id), { name: 'remind', notice: remindedText });
  // Named by the offer's id, so the list of offers can tell which reminder is under way.
  const remindOne = (offer: StaffOffer) =>
    records.write(() => remind(id, offer.id), { name: offer.id, notice: text('Wysłano przypomnienie.') });
  const addMembers = () => records.write(() => addNewMembers(id), { name: 'add', notice: addedText });

  return (
    <section
      ref={detail}
      class="screen eng-campaign"
      aria-label={campaign && translate('Kampania: {0}', campaign.name)}
    >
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
                <LinkButton quiet disabled={!!busy} icon="Pencil" onClick={() => open({ kind: 'deadline', campaign })}>
                  {translate('Zmień termin')}
                </LinkButton>
                <LinkButton danger disabled={!!busy} icon="CircleX" onClick={() => open({ kind: 'closing', campaign })}>
                  {translate('Zamknij kampanię')}
                </LinkButton>
              </div>
            )}
            <CampaignOffers offers={offers ?? []} busy={busy} onRemind={isActive ? remindOne : undefined} />
          </>
        )}
      </EngagementView>

      {dialog?.kind === 'deadline' && (
        <DeadlineDialog
          campaign={dialog.campaign}
          onSave={(deadline) =>
            records.save(() => changeCampaign(dialog.campaign, { deadline }), { notice: movedText, onSaved: close })
          }
          onClose={close}
        />
      )}
      {dialog?.kind === 'closing' && (
        <CloseCampaignDialog
          campaign={dialog.campaign}
          onSave={() =>
            records.save(() => changeCampaign(dialog.campaign, { status: 'closed' }), {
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

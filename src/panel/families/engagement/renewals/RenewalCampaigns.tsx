/*
 * Lists the renewal campaigns and keeps the details of one of them open beside the list. The shown
 * id is the staff's latest choice or, before any, the first campaign that was loaded. Creating a
 * campaign closes the dialog and chooses the new one. The details load their own data and call
 * this list's `refresh` after a change, so the progress in the rows follows.
 */
import { useRef, useState } from 'preact/hooks';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import type { Group } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { Button, Icon, PanelEmptyState, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { createCampaign, loadCampaigns, type NewCampaign, type RenewalCampaign } from './api';
import { NewRenewalCampaignDialog } from './NewRenewalCampaignDialog';
import { RenewalCampaignDetail } from './RenewalCampaignDetail';
import { campaignState, campaignStates, createdText, passageText, progressText } from './words';

interface Props {
  /** The shared groups: those of a campaign come without a price. */
  known: readonly Group[];
  onDone: Reload;
}

/** The staff's campaigns, and beside them the chosen one. */
export function RenewalCampaigns({ known, onDone }: Props) {
  const records = useScreenRecords(loadCampaigns, { key: 'campaigns', onDone });
  /** Every press is a new choice, also of the campaign that is shown already. */
  const [chosen, setChosen] = useState<{ id: string }>();
  // The dialog edits no existing record, so `true` merely stands for "open".
  const { dialog: isCreating, open, close } = useOpened<true>(records.clear);
  const campaigns = records.data?.campaigns ?? [];
  // A change may cost a campaign the first place in the list; it stays in view all the same.
  const first = useRef<string>(undefined);
  // Filled during rendering and kept from then on. While the list is loading or empty the value
  // stays undefined and the next render tries again. If A and B are loaded first, A is remembered,
  // and it is still shown after a reload that returns B before A.
  first.current ??= campaigns[0]?.id;
  // Undefined only when nothing was chosen and no campaign has been loaded yet; the placeholder is
  // drawn then. The id is also the `key` of the details, so another campaign gets a fresh
  // component instead of inheriting the previous one's dialog.
  const shownId = chosen?.id ?? first.current;

  // Passed to the dialog as `onSave`; the answer is used twice, for the notice with its counts and
  // for the id of the new campaign.
  const create = (campaign: NewCampaign) =>
    records.save(() => createCampaign(campaign), {
      notice: createdText,
      onSaved: (answer) => {
        close();
        // Chooses by the id in the answer, so it need not wait for the reloaded list. An answer
        // without a campaign clears the choice, and the view falls back to the remembered first
        // one.
        setChosen(answer.campaign && { id: answer.campaign.id });
      },
    });
  // Drawn in the toolbar and once more, as a secondary button, in the empty state.
  const newButton = (secondary: boolean) => (
    <Button type="button" secondary={secondary} icon="Plus" onClick={() => open(true)}>
      {translate('Nowa kampania')}
    </Button>
  );

  return (
    <div class="screen">
      <EngagementFeedback records={records} />
      <EngagementView records={records}>
        {() => (
          <div class="eng-renewals">
            <div class="block">
              <div class="eng-toolbar">
                <p class="footnote">
                  {translate(
                    'Automatyczne oferty kontynuacji dla uczestników, z terminem odpowiedzi i zachowaniem miejsca.',
                  )}
                </p>
                {newButton(false)}
              </div>
              {campaigns.length > 0 ? (
                <CampaignChoice campaigns={campaigns} shownId={shownId} onChoose={(id) => setChosen({ id })} />
              ) : (
                <PanelEmptyState
                  icon="Repeat"
                  title={translate('Brak kampanii odnowień')}
                  text={translate('Utwórz kampanię, aby zaproponować rodzinom kontynuację zajęć w kolejnym okresie.')}
                  action={newButton(true)}
                />
              )}
            </div>
            {shownId ? (
              <RenewalCampaignDetail key={shownId} id={shownId} chosen={chosen} onChanged={records.refresh} />
            ) : (
              <div class="eng-placeholder" aria-hidden="true">
                <Icon name="Repeat" size={40} />
              </div>
            )}
          </div>
        )}
      </EngagementView>
      {isCreating && (
        <NewRenewalCampaignDialog groups={records.data?.groups ?? []} known={known} onSave={create} onClose={close} />
      )}
    </div>
  );
}

interface CampaignChoiceProps {
  campaigns: readonly RenewalCampaign[];
  /**
   * Marks the pressed row. It may match none, for instance when the shown campaign is not in the
   * list yet.
   */
  shownId: string | undefined;
  onChoose: (id: string) => void;
}

function CampaignChoice({ campaigns, shownId, onChoose }: CampaignChoiceProps) {
  return (
    <ul class="card rows eng-campaigns" aria-label={translate('Kampanie odnowień')}>
      {campaigns.map((campaign) => (
        <li key={campaign.id}>
          <button
            type="button"
            class="row"
            aria-pressed={campaign.id === shownId}
            onClick={() => onChoose(campaign.id)}
          >
            <b>{campaign.name}</b>
            <span>{passageText(campaign)}</span>
            <small>{progressText(campaign)}</small>
            <StatusPill states={campaignStates} status={campaignState(campaign)} />
          </button>
        </li>
      ))}
    </ul>
  );
}

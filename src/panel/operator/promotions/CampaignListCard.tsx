/*
 * Lists the campaigns as buttons and marks the one that is in the editor. The parent owns both the
 * list and the choice; a press only reports the campaign to it.
 */
import { joinFacts } from '../../../core/facts';
import { entryOf } from '../../../core/tables';
import type { Promotion } from '../../../promotions';
import { Card, LinkButton, QuietLine } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { stateLabels } from './campaign';

interface Props {
  /** Missing until they have been loaded. */
  campaigns: Promotion[] | undefined;
  loading: boolean;
  /** The id of the one in the editor. */
  chosen: string;
  onNew: () => void;
  onChoose: (campaign: Promotion) => void;
}

/**
 * Undefined campaigns give neither rows nor the empty line, because undefined is not a length of
 * 0. Only a loaded, empty list says that there are no campaigns.
 */
export function CampaignListCard({ campaigns, loading, chosen, onNew, onChoose }: Props) {
  const pick = useLanguagePair();
  const stateLabel = (state: string) => {
    // A state that has no entry in the table is shown as the server sent it, so the row does not
    // lose its state.
    const pair = entryOf(stateLabels, state);
    return pair ? pick(...pair) : state;
  };
  return (
    <Card
      title={pick('Kampanie', 'Campaigns')}
      loading={loading}
      action={
        <LinkButton icon="Plus" onClick={onNew}>
          {pick('Nowa kampania', 'New campaign')}
        </LinkButton>
      }
    >
      {campaigns?.length === 0 && <QuietLine icon="Megaphone">{pick('Brak kampanii.', 'No campaigns.')}</QuietLine>}
      <ul class="rows cmp-list">
        {campaigns?.map((campaign) => (
          <li key={campaign.id}>
            <button type="button" class="row" aria-pressed={campaign.id === chosen} onClick={() => onChoose(campaign)}>
              <span class="grow">
                <b>{campaign.title}</b>
                <span class="sub">{joinFacts(stateLabel(campaign.state), campaign.sponsor)}</span>
              </span>
            </button>
          </li>
        ))}
      </ul>
    </Card>
  );
}

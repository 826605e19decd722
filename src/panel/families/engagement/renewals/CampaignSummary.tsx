/*
 * Shows a campaign's terms in a card and the families' answers as a row of figures. It only
 * displays what it is given: the deadline, state and passage are worded by shared helpers, and the
 * counts come ready in `stats`, with no adding up here.
 */
import { Detail, FactList, Figures, RecordHead, StatTile, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatDeadline } from '../formats';
import type { DetailedCampaign } from './api';
import { campaignState, campaignStates, passageText } from './words';

/** A campaign's terms, and how the families have answered. */
export function CampaignSummary({ campaign }: { campaign: DetailedCampaign }) {
  // `stats` may be absent, so the tiles read it with `?.` and then receive undefined rather than
  // 0. The status pill takes its state from `campaignState`, which is given the whole campaign,
  // not from a field read here.
  const { stats } = campaign;
  return (
    <>
      <div class="card eng-summary">
        <RecordHead
          eyebrow={translate('KAMPANIA ODNOWIEŃ')}
          title={campaign.name}
          detail={passageText(campaign)}
          pill={<StatusPill states={campaignStates} status={campaignState(campaign)} />}
        />
        <FactList>
          <Detail label={translate('Termin odpowiedzi')}>{formatDeadline(campaign.deadline)}</Detail>
          <Detail label={translate('Wolne miejsca w grupie docelowej')}>{campaign.target_seats_left}</Detail>
          <Detail label={translate('Cena')}>{campaign.price_note}</Detail>
        </FactList>
      </div>
      <Figures look="small" label={translate('Statystyki odpowiedzi')}>
        <StatTile label={translate('Wysłano ofert')} value={stats?.offered} />
        <StatTile label={translate('Oczekuje')} value={stats?.pending} />
        <StatTile label={translate('Przyjęte')} value={stats?.accepted} tone="green" />
        <StatTile label={translate('Lista oczekujących')} value={stats?.waitlisted} tone="gold" />
        <StatTile label={translate('Odrzucone')} value={stats?.declined} tone="pink" />
        <StatTile label={translate('Wygasłe')} value={stats?.expired} tone="muted" />
      </Figures>
    </>
  );
}

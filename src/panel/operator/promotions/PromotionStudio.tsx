/*
 * Lays out the campaign list, the editor and the hiding-right card around one set of loaded
 * records. Choosing a campaign or starting a new one goes through leave first, and show then swaps
 * what the editor works on. Two states are kept apart: opened is the campaign the editor started
 * from, chosenId the one marked in the list. The editor and the rights card work on the same
 * records, so one busy flag disables all the columns and one line at the top tells the outcome.
 */
import { useRef, useState } from 'preact/hooks';
import { useScreenRecords } from '../../../core/hooks';
import { leave } from '../../../core/unsaved';
import type { Promotion } from '../../../promotions';
import { Block, LinkButton, Notice, ScreenOutcome } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { loadStudio, setHidingRight } from './api';
import { CampaignEditor } from './CampaignEditor';
import { CampaignListCard } from './CampaignListCard';
import { newCampaign } from './campaign';
import { HidingRightCard } from './HidingRightCard';
import './studio.css';

/** The operator's editor of sponsored campaigns, and of the organizations' right to hide them. */
export function PromotionStudio() {
  const pick = useLanguagePair();
  const records = useScreenRecords(loadStudio, { key: 'promotions' });
  // The function itself is passed, not its result, so the first draft is built once, at the first
  // render, and not again at each one.
  const [opened, setOpened] = useState(newCampaign);
  const [chosenId, setChosenId] = useState('');
  // Until the first load has answered there is no data: organizations then falls back to an empty
  // list, while campaigns stays undefined and reaches the list card so, together with the loading
  // flag.
  const { campaigns, organizations = [], scope } = records.data ?? {};
  const busy = !!records.busy;

  const editor = useRef<HTMLDivElement>(null);
  // The editor is keyed by the opened object, and Preact tells object keys apart by identity. The
  // copy is therefore a new key even for the same campaign, and the editor is mounted afresh with
  // none of its former state.
  const show = (campaign: Promotion) => {
    // Chosen once more, it is opened anew.
    setOpened({ ...campaign });
    // A new campaign has an empty id, so no saved one is marked until onSaved brings its id. That
    // callback leaves opened alone, so saving does not remount the editor.
    setChosenId(campaign.id);
    records.clear();
  };
  // The ref is read at the moment of the click, as the element does not exist yet while the first
  // render runs.
  const open = (campaign: Promotion) => leave(() => show(campaign), { place: editor.current });

  return (
    <div class="screen">
      <Block
        eyebrow={pick('Centrum operatora', 'Platform operations')}
        title={pick('Kampanie reklamowe', 'Promotional campaigns')}
        note={pick(
          'Zaplanuj materiały partnerów na stronie i w panelu kadry. Kampanie nie śledzą odbiorców.',
          'Schedule partner content for the website and the staff dashboard. Campaigns do not track viewers.',
        )}
      >
        {scope === 'qa' && (
          <Notice calm>
            {pick(
              'Organizacja przykładowa. Kampanie są widoczne tylko dla jej kadry.',
              'Sample organisation. Campaigns are visible to its staff only.',
            )}
          </Notice>
        )}
      </Block>
      <ScreenOutcome
        error={records.error}
        notice={records.notice && !busy ? pick('Zmiany zapisane.', 'Changes saved.') : ''}
        busy={busy}
        action={
          <LinkButton disabled={busy} onClick={() => records.refresh()}>
            {pick('Odśwież listę', 'Refresh the list')}
          </LinkButton>
        }
      />
      <fieldset class="cmp-columns" disabled={busy}>
        <CampaignListCard
          campaigns={campaigns}
          loading={records.loading}
          chosen={chosenId}
          onNew={() => open(newCampaign())}
          onChoose={open}
        />
        <div ref={editor} class="screen">
          <CampaignEditor key={opened} opened={opened} records={records} onSaved={({ id }) => setChosenId(id)} />
          <HidingRightCard
            organizations={organizations}
            onChange={(organization, allowed) => records.write(() => setHidingRight(organization, allowed))}
          />
        </div>
      </fieldset>
    </div>
  );
}

import { useState } from 'preact/hooks';
import { useForm, useScreenRecords } from '../../../core/hooks';
import type { Promotion } from '../../../promotions';
import { Block, Button, CheckField, LinkButton, Notice, SaveBar, ScreenOutcome } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { flipHidingRight, loadStudio, removeCampaignMedia, saveCampaign, uploadCampaignMedia } from './api';
import { CampaignFields } from './CampaignFields';
import { CampaignListCard } from './CampaignListCard';
import { CampaignMediaCard } from './CampaignMediaCard';
import { type CampaignForm, formOf, mediaOf, newCampaign, writeOf } from './campaign';
import { HidingRightCard } from './HidingRightCard';
import './studio.css';

/** The operator's editor of sponsored campaigns, and of the organizations' right to hide them. */
export function PromotionStudio() {
  const pick = useLanguagePair();
  const records = useScreenRecords(loadStudio, { key: 'promotions' });
  const editor = useForm(newCampaign);
  const [rights, setRights] = useState(false);
  const [file, setFile] = useState<File>();
  const { form, change } = editor;
  const { campaigns, organizations = [], scope } = records.data ?? {};
  const busy = !!records.busy;

  const select = (campaign: CampaignForm) => {
    change(campaign);
    setRights(false);
    setFile(undefined);
    records.clearOutcome();
  };
  const save = (event: Event) => {
    event.preventDefault();
    void records.write(() => saveCampaign(form.id, writeOf(form, rights)), {
      name: 'save',
      onSaved: (saved) => change(formOf(saved)),
    });
  };
  const takeMedia = (saved: Promotion) => change(mediaOf(saved));
  const upload = (chosen: File) =>
    records.write(() => uploadCampaignMedia(form, chosen), {
      onSaved(saved) {
        takeMedia(saved);
        setFile(undefined);
      },
    });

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
          chosen={form.id}
          onNew={() => select(newCampaign())}
          onChoose={(campaign) => select(formOf(campaign))}
        />
        <div class="screen">
          <form class="block" onSubmit={save}>
            <CampaignFields editor={editor}>
              <CheckField
                required
                label={pick(
                  'Mam prawa do publikacji materiału i sprawdziłem treść oraz adres docelowy.',
                  'I have publishing rights and have reviewed the content and destination.',
                )}
                checked={rights}
                onValue={setRights}
              />
            </CampaignFields>
            <SaveBar state={form.title}>
              <Button icon="Check" busy={records.busy === 'save'}>
                {pick('Zapisz kampanię', 'Save campaign')}
              </Button>
            </SaveBar>
          </form>
          {form.id && (
            <CampaignMediaCard
              campaign={form}
              rights={rights}
              file={file}
              onFile={setFile}
              onUpload={upload}
              onRemove={() => records.write(() => removeCampaignMedia(form), { onSaved: takeMedia })}
            />
          )}
          <HidingRightCard
            organizations={organizations}
            onFlip={(organization) => records.write(() => flipHidingRight(organization))}
          />
        </div>
      </fieldset>
    </div>
  );
}

import { defaultSeconds, type Promotion, type PromotionPlacement, type PromotionState } from '../../../promotions';
import type { CampaignWrite } from './api';

type Pair = readonly [polish: string, english: string];

export const stateLabels: Record<PromotionState, Pair> = {
  draft: ['Szkic', 'Draft'],
  scheduled: ['Według harmonogramu', 'Scheduled'],
  paused: ['Wstrzymana', 'Paused'],
  archived: ['Archiwum', 'Archived'],
};

export const placementLabels: Record<PromotionPlacement, Pair> = {
  both: ['Strona i panel kadry', 'Website and staff dashboard'],
  staff: ['Panel kadry', 'Staff dashboard'],
  marketing: ['Strona publiczna', 'Public website'],
};

/** A campaign in the editor, with its numbers as they were typed. */
export interface CampaignForm extends Omit<Promotion, 'href' | 'link_text' | 'priority' | 'seconds'> {
  href: string;
  link_text: string;
  priority: string;
  seconds: string;
}

const week = 604_800_000;

export function newCampaign(now = Date.now()): CampaignForm {
  return formOf({
    id: '',
    version: 0,
    title: '',
    sponsor: '',
    body: '',
    placement: 'both',
    state: 'draft',
    starts_at: new Date(now).toISOString(),
    ends_at: new Date(now + week).toISOString(),
    priority: 50,
    seconds: defaultSeconds,
  });
}

/** What changes with the file. Everything else in the editor may be typed and not saved yet. */
export function mediaOf({ version, media_type = null, media_url = null }: Promotion) {
  return { version, media_type, media_url };
}

export function formOf(campaign: Promotion): CampaignForm {
  return {
    ...campaign,
    ...mediaOf(campaign),
    href: campaign.href ?? '',
    link_text: campaign.link_text ?? '',
    priority: String(campaign.priority),
    seconds: String(campaign.seconds),
  };
}

export function writeOf(form: CampaignForm, rights: boolean): CampaignWrite {
  const { title, sponsor, body, href, link_text, placement, state, starts_at, ends_at } = form;
  return {
    title,
    sponsor,
    body,
    href,
    link_text,
    placement,
    state,
    starts_at,
    ends_at,
    priority: Number(form.priority),
    seconds: Number(form.seconds),
    expected_version: form.version,
    rights,
  };
}

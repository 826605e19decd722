/*
 * Gives campaigns their labels and turns them into an editable form and back. A campaign, stored
 * or fresh from newCampaign, passes through formOf, which makes its numbers text for the inputs,
 * and contentOf later makes them numbers again and keeps what may be written.
 */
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

/** What the editor changes. The file has requests of its own. */
type CampaignContent = Omit<CampaignWrite, 'expected_version' | 'rights'>;

/** Its numbers stand as they were typed. */
export interface CampaignForm extends Omit<CampaignContent, 'href' | 'link_text' | 'priority' | 'seconds'> {
  href: string;
  link_text: string;
  priority: string;
  seconds: string;
}

/**
 * Seven days in milliseconds: 7 × 24 × 3,600 × 1,000. It is a fixed span, so across a clock change
 * the local hour of the end differs from that of the start.
 */
const week = 604_800_000;

export function nextWeek(now = Date.now()) {
  return { starts_at: new Date(now).toISOString(), ends_at: new Date(now + week).toISOString() };
}

/**
 * The empty id is what makes saveCampaign create a record instead of changing one.
 */
export function newCampaign(): Promotion {
  return {
    id: '',
    version: 0,
    title: '',
    sponsor: '',
    body: '',
    placement: 'both',
    state: 'draft',
    ...nextWeek(),
    priority: 50,
    seconds: defaultSeconds,
  };
}

/**
 * The spread also carries the id, the version and the media fields along, though the type does not
 * show them. They stay out of a request because contentOf names each field it takes.
 */
export function formOf(campaign: Promotion): CampaignForm {
  return {
    ...campaign,
    href: campaign.href ?? '',
    link_text: campaign.link_text ?? '',
    priority: String(campaign.priority),
    seconds: String(campaign.seconds),
  };
}

/**
 * "50" becomes 50, an emptied field 0 and text that is no number NaN; no range is applied here.
 */
export function contentOf(form: CampaignForm): CampaignContent {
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
  };
}

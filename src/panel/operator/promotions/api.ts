/*
 * Holds the requests of the promotion studio: loading its data, saving a campaign, changing its
 * media and setting an organization's hiding right. Changes to an existing record carry the
 * version the caller last saw, in the body as expected_version or, for media, in the query. Saving
 * a campaign and setting a right also give apiChange a function that reads the present state,
 * built on the same loadStudio that fills the screen.
 */
import { apiChange, apiPath, apiRequest, withQuery } from '../../../core/api';
import { apiMedia } from '../../../core/api/download';
import { withoutOrigin } from '../../../core/api/picture';
import type { Items, ServerRecord } from '../../../core/records';
import type { Promotion } from '../../../promotions';

export interface CampaignList extends Items<Promotion> {
  /** "qa" for the operator of a sample organization, whose campaigns reach only its staff. */
  scope?: string | null;
}

/** Its id is the organization's. */
export interface HidingRight extends ServerRecord {
  name: string;
  slug: string;
  allowed: boolean;
}

/**
 * The omitted fields travel in other ways: the id in the path, the version as expected_version,
 * and the media through requests of its own.
 */
export interface CampaignWrite extends Omit<Promotion, 'id' | 'version' | 'media_type' | 'media_url'> {
  expected_version: number;
  /** The operator declares to have the right to publish it. */
  rights: boolean;
}

export interface RightChange {
  allowed: boolean;
  expected_version: number;
}

export interface StudioData {
  campaigns: Promotion[];
  scope?: string | null;
  organizations: HidingRight[];
}

export async function loadStudio(): Promise<StudioData> {
  // Both requests start together, and if either fails the whole load rejects, so a caller gets
  // both lists or none.
  const [campaigns, rights] = await Promise.all([
    apiRequest<CampaignList>('/platform-center/promotions'),
    apiRequest<Items<HidingRight>>('/platform-center/promotions/enterprise'),
  ]);
  return { campaigns: campaigns.items, scope: campaigns.scope, organizations: rights.items };
}

/** Without an id it makes a new campaign. */
export function saveCampaign(id: string, campaign: CampaignWrite): Promise<Promotion> {
  // A campaign not yet created has no id to look up afterwards, so it is sent as a plain request,
  // without a load function.
  if (!id) return apiRequest('/platform-center/promotions', campaign);
  // These two describe the request and are no fields of a campaign, so they stay out of what the
  // saved record is expected to hold.
  const { expected_version, rights, ...leaves } = campaign;
  // Gives undefined when the campaign is no longer in the list.
  const load = async () => (await loadStudio()).campaigns.find((one) => one.id === id);
  return apiChange(apiPath`/platform-center/promotions/${id}`, campaign, load, { method: 'PUT', leaves });
}

const mediaPath = (id: string) => apiPath`/platform-center/promotions/${id}/media`;
/**
 * The declaration is a constant here, so whoever uploads must have obtained it before; the media
 * card does so by keeping its upload button disabled until rights is true.
 */
const mediaChangePath = ({ id, version }: ServerRecord) => withQuery(mediaPath(id), { version, rights: 'yes' });

export function fetchCampaignMedia(id: string, signal: AbortSignal): Promise<string> {
  return apiMedia(mediaPath(id), { signal });
}

export async function uploadCampaignMedia(campaign: ServerRecord, file: File): Promise<Promotion> {
  return apiMedia(mediaChangePath(campaign), { file: await withoutOrigin(file) });
}

export function removeCampaignMedia(campaign: ServerRecord): Promise<Promotion> {
  return apiRequest(mediaChangePath(campaign), undefined, 'DELETE');
}

export function setHidingRight({ id, version }: HidingRight, allowed: boolean): Promise<unknown> {
  const change: RightChange = { allowed, expected_version: version };
  return apiChange(apiPath`/platform-center/promotions/enterprise/${id}`, change, loadStudio, { method: 'PUT' });
}

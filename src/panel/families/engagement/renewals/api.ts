/*
 * Describes renewal campaigns and offers as the API exchanges them and wraps the endpoints for the
 * screens. Staff load the list of campaigns and then one of them with its offers; families load
 * their own offers. Changes to an existing campaign or offer go through `apiChange` with the
 * version last seen and a loader for the current state, so callers must pass the record they show,
 * not just its id. Lists and counts may be missing or null, and callers supply the fallback.
 */
import { apiChange, apiPath, apiQuestion, apiRequest } from '../../../../core/api';

export type RenewalOfferStatus = 'pending' | 'accepted' | 'declined' | 'waitlisted' | 'expired';

/** From which group to which. */
export interface Passage {
  source_group_name: string;
  target_group_name: string;
}

export interface RenewalCampaign extends Passage {
  id: string;
  name: string;
  /** Whatever is not "active" is closed. */
  status: string;
  /** A day, or an instant that begins with it. */
  deadline: string;
  /**
   * Counts by status, and under 'offered' the total that progress is measured against. Any count
   * may be absent.
   */
  stats?: Partial<Record<'offered' | RenewalOfferStatus, number>> | null;
}

export interface DetailedCampaign extends RenewalCampaign {
  version: number;
  target_seats_left: number;
  price_note?: string | null;
}

interface RenewalOffer {
  id: string;
  participant_name: string;
  status: RenewalOfferStatus;
  /** The guardian's, for declining. */
  reason?: string | null;
}

export interface StaffOffer extends RenewalOffer {
  last_reminded_at?: string | null;
  can_remind?: boolean;
}

export interface FamilyOffer extends RenewalOffer, Passage {
  /**
   * Sent back with an answer, so it must come from the same load as the offer on the screen.
   */
  version: number;
  deadline: string;
  /**
   * Zero does not rule out accepting: the card then offers the waiting list.
   */
  seats_left: number;
  price_note?: string | null;
  message?: string | null;
  can_respond?: boolean;
  /** Also set for a place on the waiting list that may be given up. */
  can_decline?: boolean;
}

export interface CampaignGroup {
  id: string;
  name: string;
  capacity: number;
}

export interface CampaignList {
  campaigns?: RenewalCampaign[] | null;
  groups?: CampaignGroup[] | null;
}

export interface CampaignDetails {
  campaign: DetailedCampaign;
  offers?: StaffOffer[] | null;
}

export interface FamilyOffers {
  offers?: FamilyOffer[] | null;
}

export interface NewCampaign {
  name: string;
  source_group_id: string;
  target_group_id: string;
  deadline: string;
  price_note: string;
  message: string;
  request_key: string;
}

export interface CampaignCreated {
  campaign: { id: string };
  /** The same request has made it before. */
  idempotent?: boolean;
  created?: number;
  skipped?: number;
}

export interface CampaignChange {
  expected_version: number;
  deadline?: string;
  status?: 'closed';
}

export interface Reminded {
  sent?: number;
  skipped?: number;
}

export interface OfferAnswer {
  version: number;
  reason?: string;
}

export function loadCampaigns(): Promise<CampaignList> {
  return apiRequest('/engagement/renewals');
}

export function createCampaign(campaign: NewCampaign): Promise<CampaignCreated> {
  return apiRequest('/engagement/renewals', campaign);
}

/**
 * Turns an answer without a campaign into undefined, so that callers test one thing. `offers` is
 * passed on as it came, null included.
 */
export async function loadCampaign(id: string): Promise<CampaignDetails | undefined> {
  const answer = await apiRequest<Partial<CampaignDetails>>(apiPath`/engagement/renewals/${id}`);
  return answer.campaign ? { campaign: answer.campaign, offers: answer.offers } : undefined;
}

/** Without an offer, everybody who has not answered yet. */
export function remind(campaignId: string, offerId?: string): Promise<Reminded> {
  return apiRequest(apiPath`/engagement/renewals/${campaignId}/remind`, { offer_id: offerId });
}

export function addNewMembers(campaignId: string): Promise<{ created?: number }> {
  return apiQuestion(apiPath`/engagement/renewals/${campaignId}/sync`, {});
}

/**
 * Takes either a new deadline or the closing, never both, and returns how many expired offers a
 * later deadline brought back.
 */
export function changeCampaign(
  { id, version }: DetailedCampaign,
  values: { deadline: string } | { status: 'closed' },
): Promise<{ reopened?: number }> {
  const change: CampaignChange = { expected_version: version, ...values };
  // Fetches the campaign in the form in which the change was sent. A deadline may return as an
  // instant, so "2030-05-31T00:00:00Z" is cut to "2030-05-31"; otherwise it would differ from the
  // same day in `values`.
  const load = async () => {
    const campaign = (await loadCampaign(id))?.campaign;
    return campaign && { ...campaign, deadline: campaign.deadline.slice(0, 10) };
  };
  return apiChange(apiPath`/engagement/renewals/${id}`, change, load, { method: 'PATCH' });
}

/** The same path as the staff's campaigns: the server answers by role. */
export function loadFamilyOffers(): Promise<FamilyOffers> {
  return apiRequest('/engagement/renewals');
}

export function acceptOffer({ id, version }: FamilyOffer): Promise<{ message?: string | null }> {
  // Finds the offer again in the family's whole list; if it is no longer there, the result is
  // undefined.
  const load = async () => {
    const offer = (await loadFamilyOffers()).offers?.find((one) => one.id === id);
    // Accepting can end in a place or on the waiting list, depending on the seats. Both statuses
    // become `accepted: true`, the one value that `leaves` below can name for either outcome.
    return offer && { version: offer.version, accepted: offer.status === 'accepted' || offer.status === 'waitlisted' };
  };
  const answer: OfferAnswer = { version };
  return apiChange(apiPath`/engagement/renewal-offers/${id}/accept`, answer, load, { leaves: { accepted: true } });
}

/**
 * The reason is optional for the guardian but is sent every time, as an empty string when none was
 * given.
 */
export function declineOffer({ id, version }: FamilyOffer, reason: string): Promise<unknown> {
  const answer: OfferAnswer = { version, reason };
  const leaves = { status: 'declined' };
  return apiChange(apiPath`/engagement/renewal-offers/${id}/decline`, answer, loadFamilyOffers, { leaves });
}

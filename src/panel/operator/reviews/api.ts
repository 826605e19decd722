/*
 * Describes reviews and sends the requests for them, both for the author's own review and for the
 * operator's moderation. Each change goes through apiChange with the version last seen, a function
 * that reads the present state and, where given, what the record should look like afterwards. The
 * moderation calls share moderateReview and go by moderation_version, while the author's calls go
 * by version. Moderated reviews are read from a paged list, so checking one of them walks through
 * all the pages.
 */
import { apiChange, apiPath, apiRequest } from '../../../core/api';

export interface ReviewReply {
  text: string;
  created_at?: string | null;
  updated_at?: string | null;
}

/** A review as the public site shows it. */
export interface ShownReview {
  rating: number;
  title?: string | null;
  text?: string | null;
  author?: string | null;
  role_label?: string | null;
  organization?: string | null;
  created_at?: string | null;
  reply?: ReviewReply | null;
}

/** What both its author and the moderator know of a review. */
export interface ProductReview extends Omit<ShownReview, 'author' | 'organization'> {
  status: 'published' | 'hidden';
  /** Written from a sample account: never public. */
  test?: boolean;
  hidden_reason?: string | null;
  updated_at?: string | null;
}

export interface OwnReview extends ProductReview {
  version: number;
  show_organization?: boolean;
  as_participant?: boolean;
  visible_publicly?: boolean;
  public?: ShownReview | null;
}

export interface ReviewEligibility {
  can_write: boolean;
  reason?: string | null;
  role?: string | null;
  author?: string | null;
  /** The person acts for an organization. */
  organization_role?: boolean;
  can_show_organization?: boolean;
  /** Empty when the name fails the rules of publication. */
  organization?: string | null;
  can_choose_participant?: boolean;
  test?: boolean;
}

export interface OwnReviewAnswer {
  review?: OwnReview | null;
  eligibility: ReviewEligibility;
}

export interface ReviewForm {
  /** 0 until one is chosen. */
  rating: number;
  title: string;
  text: string;
  show_organization: boolean;
  as_participant: boolean;
}

/**
 * ProductReview leaves out the author and the organization; extending ShownReview as well brings
 * both back for the moderator.
 */
export interface ModeratedReview extends ProductReview, ShownReview {
  id: string;
  tenant?: { name?: string | null } | null;
  edited_after_hide?: boolean;
  edited_after_reply?: boolean;
  /**
   * Sent as expected_version with each moderation call, so a review has to come from a recent list
   * for its change to be accepted.
   */
  moderation_version: number;
}

export interface ModerationLimits {
  reply: number;
  reason: number;
}

export interface ModerationList {
  items: ModeratedReview[];
  total: number;
  summary?: { all?: number; published?: number; hidden?: number } | null;
  limits?: Partial<ModerationLimits> | null;
}

export interface ReviewFilters {
  status: 'all' | 'published' | 'hidden';
  /** Empty for all. */
  rating: string;
  test: 'all' | 'real' | 'test';
}

export function loadOwnReview(): Promise<OwnReviewAnswer> {
  return apiRequest('/me/review');
}

export function submitReview(form: ReviewForm, former?: OwnReview | null): Promise<Partial<OwnReviewAnswer>> {
  const load = async () => {
    const own = await loadOwnReview();
    // Lifts the review's fields, its version among them, to the top level, where they stand under
    // the same names as in the form. When there is no review yet, spreading null or undefined adds
    // nothing and the answer stays as it was.
    return { ...own, ...own.review };
  };
  // Version 0 stands for a first submission, when no former review is known.
  return apiChange('/me/review', { ...form, expected_version: former?.version ?? 0 }, load, { method: 'PUT' });
}

export function withdrawReview({ version }: OwnReview): Promise<unknown> {
  // Once the review is withdrawn this gives null or undefined, in line with the null in leaves
  // below.
  const load = async () => (await loadOwnReview()).review;
  return apiChange('/me/review', { expected_version: version }, load, { method: 'DELETE', leaves: null });
}

export function loadModerationList(
  { status, rating, test }: ReviewFilters,
  limit: number,
  offset = 0,
): Promise<ModerationList> {
  // Not `withQuery`: an empty rating is sent too.
  const query = new URLSearchParams({ status, rating, test, limit: String(limit), offset: String(offset) });
  return apiRequest(`/platform-center/reviews?${query}`);
}

/** All of them: a review that is missing here counts as deleted. */
async function loadAllReviews(): Promise<ModeratedReview[]> {
  const found: ModeratedReview[] = [];
  for (;;) {
    // What has been collected so far doubles as the next offset. With 130 reviews the first call
    // asks from 0 and gets 100, the second asks from 100 and gets 30, and 130 >= 130 ends the
    // loop.
    const { items, total } = await loadModerationList({ status: 'all', rating: '', test: 'all' }, 100, found.length);
    found.push(...items);
    // The empty page is a second way out: if reviews vanish between two calls, the count may never
    // reach total, and the loop would otherwise ask for ever.
    if (!items.length || found.length >= total) return found;
  }
}

type Moderation = { method: 'PUT' | 'POST' | 'DELETE'; leaves: object | null };

/**
 * The version is written after the spread of body, so no body can replace it. A call without a
 * body of its own still sends the version.
 */
function moderateReview({ id, moderation_version }: ModeratedReview, suffix: string, how: Moderation, body = {}) {
  // Moderated records name their counter moderation_version. It is copied to version, the name
  // that the author's own review uses, before the list is handed to apiChange.
  const load = async () =>
    (await loadAllReviews()).map((review) => ({ ...review, version: review.moderation_version }));
  const path = apiPath`/platform-center/reviews/${id}` + suffix;
  return apiChange(path, { ...body, expected_version: moderation_version }, load, how);
}

/**
 * The text goes out flat but is kept inside reply: for "Thanks" the body holds { text: "Thanks" }
 * and the expected record { reply: { text: "Thanks" } }. The dates of the reply are not part of
 * that expectation.
 */
export const saveReply = (review: ModeratedReview, text: string) =>
  moderateReview(review, '/reply', { method: 'PUT', leaves: { reply: { text } } }, { text });
export const removeReply = (review: ModeratedReview) =>
  moderateReview(review, '/reply', { method: 'DELETE', leaves: { reply: null } });
/**
 * The same reason has two names, reason in the request and hidden_reason in the record.
 */
export const hideReview = (review: ModeratedReview, reason: string) =>
  moderateReview(review, '/hide', { method: 'POST', leaves: { status: 'hidden', hidden_reason: reason } }, { reason });
export const unhideReview = (review: ModeratedReview) =>
  moderateReview(review, '/unhide', { method: 'POST', leaves: { status: 'published' } });
/**
 * With no suffix the request addresses the review itself, not its reply or its visibility. The
 * null in leaves means that no record should remain.
 */
export const deleteReview = (review: ModeratedReview) =>
  moderateReview(review, '', { method: 'DELETE', leaves: null }, { confirm: true });

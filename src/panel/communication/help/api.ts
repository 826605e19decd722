/*
 * Describes the help data and holds the requests for articles, votes, the organization's questions
 * and ready replies. Reads go through `read`, which adds the current language; writes send their
 * content without it. Changing, restoring or archiving a question also sends the version the
 * caller last saw and passes `loadQuestions` along for reading the questions back. Most lists may
 * be missing or null, so callers need a fallback.
 */
import { apiChange, apiPath, apiQuestion, apiRequest, withQuery } from '../../../core/api';
import { getLanguage } from '../../../ui/translation';

/** Whose help is shown: the reader's own, or another role's as a preview. */
export type HelpPreviewAudience = 'self' | 'parent' | 'instructor';

export interface HelpArticleSummary {
  slug: string;
  title: string;
  summary: string;
  icon?: string | null;
  category: string;
  category_title: string;
  reading_minutes: number;
}

interface HelpCategory {
  id: string;
  title: string;
  icon?: string | null;
  count: number;
}

export interface HelpOverview {
  articles?: HelpArticleSummary[] | null;
  categories?: HelpCategory[] | null;
  recommended?: HelpArticleSummary[] | null;
  preview_options?: HelpPreviewAudience[] | null;
  /** No article has all the words; these are the closest. */
  partial?: boolean | null;
  faq_matches?: FaqAnswer[] | null;
}

/**
 * Serves both ways: as the body of a vote and as the earlier vote that comes with an article.
 */
export interface HelpVote {
  helpful: boolean;
}

/**
 * A full article carries the title of its category but not the id.
 */
export interface HelpArticleRecord extends Omit<HelpArticleSummary, 'category'> {
  /** A day key. */
  updated: string;
  revision: number;
  steps?: string[] | null;
  tips?: string[] | null;
  links?: { path: string; label: string }[] | null;
  /** The reader's earlier vote. */
  feedback?: HelpVote | null;
  related?: HelpArticleSummary[] | null;
}

export interface HelpRatings {
  items?: { slug: string; title: string; helpful: number; not_helpful: number }[] | null;
}

export interface FaqAnswer {
  id: string;
  question: string;
  answer: string;
}

export interface PublicFaqItem extends FaqAnswer {
  topic: string;
  topic_title?: string | null;
}

export interface PublicFaqSection {
  section_enabled?: boolean | null;
  items?: PublicFaqItem[] | null;
}

/** An empty English text means that readers of English see the Polish one. */
export interface FaqText {
  pl: string;
  en?: string | null;
}

/** Only those who manage the questions get the optional fields. */
export interface FaqQuestion extends PublicFaqItem {
  /**
   * Goes back as `expected_version` with a change, a restore or an archiving.
   */
  version?: number;
  question_i18n?: FaqText | null;
  answer_i18n?: FaqText | null;
  /** Ready-made, the organization's copy of a ready-made one, or its own. */
  source?: 'builtin' | 'copy' | 'custom';
  customized?: boolean;
  update_available?: boolean;
  enabled?: boolean;
  publish_on_site?: boolean;
  /** On the public site, which this person may not change. */
  locked?: boolean;
}

export type FaqTopic = HelpCategory;

export interface OrganizationFaq {
  items?: FaqQuestion[] | null;
  topics?: FaqTopic[] | null;
  can_manage?: boolean;
  can_edit?: boolean;
  can_publish?: boolean;
  org_wide?: boolean;
  counts?: Partial<
    Record<'enabled' | 'total' | 'published' | 'custom' | 'customized' | 'updates', number | null>
  > | null;
}

export interface FaqContent {
  topic: string;
  question: FaqText;
  answer: FaqText;
  enabled: boolean;
  publish_on_site: boolean;
}

export interface FaqVersion {
  /**
   * The key is required though its value may be undefined, so a body that leaves it out does not
   * compile.
   */
  expected_version: number | undefined;
}

export interface FaqBulk {
  ids: string[];
  enabled: boolean;
}

export interface QuickAnswer {
  id: string;
  topic: string;
  title: string;
  body: string;
}

export interface QuickAnswersData {
  items?: QuickAnswer[] | null;
  topics?: { id: string; title: string }[] | null;
  /**
   * These carry their topic's title themselves, because `topics` is used for the built-in `items`
   * alone.
   */
  faq?: (QuickAnswer & { topic_title: string })[] | null;
}

function read<T>(path: string, query: Record<string, string | false> = {}): Promise<T> {
  // The caller's query is spread last, so a `locale` in it would replace the current language.
  return apiRequest(withQuery(path, { locale: getLanguage(), ...query }));
}

const versionOf = ({ version }: FaqQuestion): FaqVersion => ({ expected_version: version });

export function loadHelp(q: string, audience: HelpPreviewAudience): Promise<HelpOverview> {
  // The reader's own help is asked for with false in place of an audience; only a preview names a
  // role.
  return read('/help', { q, audience: audience !== 'self' && audience });
}

export function loadArticle(slug: string, audience: HelpPreviewAudience): Promise<{ article: HelpArticleRecord }> {
  return read(apiPath`/help/${slug}`, { audience: audience !== 'self' && audience });
}

export function voteOnArticle(slug: string, helpful: boolean): Promise<unknown> {
  return apiQuestion(apiPath`/help/${slug}/feedback`, { helpful } satisfies HelpVote);
}

export function loadRatings(): Promise<HelpRatings> {
  return read('/help/feedback');
}

export function loadFaq(): Promise<OrganizationFaq> {
  return read('/help/faq');
}

export function loadPublicFaq(slug: string): Promise<PublicFaqSection> {
  return read(apiPath`/public/faq/${slug}`);
}

/** Each with its texts in the words of `FaqContent`. */
async function loadQuestions() {
  const { items } = await loadFaq();
  // The plain `question` and `answer` are single strings. They are replaced by the two-language
  // texts, so that a loaded question can be compared field by field with a `FaqContent`. For
  // someone who does not manage the questions both become undefined.
  return items?.map((one) => ({ ...one, question: one.question_i18n, answer: one.answer_i18n }));
}

/**
 * Takes the whole content and no version, as there is no earlier question to compare with.
 */
export function addQuestion(content: FaqContent): Promise<unknown> {
  return apiRequest('/help/faq', content);
}

export function changeQuestion(item: FaqQuestion, changes: Partial<FaqContent>): Promise<unknown> {
  // Only the changed fields need to be given. For version 3 and a switch turned off the body is
  // `expected_version: 3, enabled: false`.
  const body = { ...versionOf(item), ...changes };
  return apiChange(apiPath`/help/faq/${item.id}`, body, loadQuestions, { method: 'PATCH' });
}

export function restoreQuestion(item: FaqQuestion): Promise<unknown> {
  // The body holds nothing but the version, so the outcome is named separately: the question is a
  // ready-made one again.
  const leaves = { source: 'builtin' };
  return apiChange(apiPath`/help/faq/${item.id}/restore`, versionOf(item), loadQuestions, { leaves });
}

export function archiveQuestion(item: FaqQuestion): Promise<unknown> {
  const body = versionOf(item);
  // Here `leaves` is null, as no question remains in the list afterwards.
  return apiChange(apiPath`/help/faq/${item.id}`, body, loadQuestions, { method: 'DELETE', leaves: null });
}

export function enableQuestions(ids: string[]): Promise<unknown> {
  // Sends ids without versions, unlike the changes to a single question, and can only switch
  // questions on.
  return apiRequest('/help/faq/bulk', { ids, enabled: true } satisfies FaqBulk);
}

/**
 * Asks the server on every call; `loadQuickAnswers` is the one that remembers the result.
 */
export function requestQuickAnswers(): Promise<QuickAnswersData> {
  return read('/help/answers');
}

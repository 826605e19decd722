/*
 * Describes the data of the starter library and sends its requests. The listing carries packs with
 * bare items, the detail of one pack adds titles and previews, and an import plan becomes an order
 * whose answer counts what was created and skipped. Loading and importing name a content language.
 * The apply calls come after an import and take the id of the organization's own record, not that
 * of the library item.
 */
import { apiPath, apiRequest, withQuery } from '../../core/api';
import type { Language } from '../../ui/translation';

/**
 * A list may arrive as null, and as an optional field it may be absent too. Readers treat both as
 * empty, with optional chaining or a fallback to an empty array.
 */
type List<Entry = string> = Entry[] | null;

export interface Named {
  id: string;
  name: string;
}

interface StarterLevel extends Named {
  summary?: string | null;
  skills?: List<Named>;
}

/** What an item shows of itself, by its kind. */
export interface StarterPreviews {
  program: {
    description?: string | null;
    age_min?: number | null;
    /**
     * A missing upper limit means open-ended, but without age_min the preview shows no range, even
     * if this one is set.
     */
    age_max?: number | null;
    group_size?: string | null;
    duration?: string | null;
    levels?: List;
    equipment?: List;
  };
  skill_map: { description?: string | null; levels?: List<StarterLevel> };
  lesson_template: {
    objective?: string | null;
    stages?: List<Named & { minutes: number; instructions?: string }>;
    materials?: List;
    safety?: List;
  };
  document: { placeholders?: List; body?: string | null };
  message_template: { subject?: string | null; variables?: List; body?: string | null; category?: string | null };
  checklist: { description?: string | null; items?: List };
}

/**
 * The kinds are the keys of StarterPreviews, so a new key widens this union. The starterKinds
 * array is not checked for completeness by the compiler: a kind left out there gets no section in
 * the dialog.
 */
export type StarterItemKind = keyof StarterPreviews;

/** An item as far as the listing carries it. */
export interface ListedItem {
  id: string;
  kind: string;
  /** `available`, `imported`, or `exists` when the organization has a record of this name. */
  status: string;
  languages?: List;
}

/**
 * Intersecting the plain string kind with each literal yields a union told apart by kind. That is
 * why a switch on item.kind also narrows item.preview to the matching shape.
 */
export type StarterItem = ListedItem & {
  title: string;
  summary?: string | null;
  /** The organization's record that was made from it. */
  entity_id?: string | null;
} & { [Kind in StarterItemKind]: { kind: Kind; preview?: StarterPreviews[Kind] | null } }[StarterItemKind];

export interface StarterPack {
  id: string;
  title: string;
  discipline?: string | null;
  description?: string | null;
  icon?: string | null;
  /** `discipline` or `organization`. */
  group: string;
  recommended?: boolean;
  /** Further words that find it. */
  roots?: List;
  counts?: Partial<Record<StarterItemKind, number>> | null;
  total: number;
  imported: number;
  available: number;
  /** How many items have English content. */
  bilingual?: number | null;
  items?: List<ListedItem>;
}

export type Labels = Record<string, string> | null | undefined;

export interface StarterLibraryListing {
  packs: StarterPack[];
  totals: { imported: number; items: number; bilingual?: number | null };
  can_import: boolean;
  import_blocked?: { code?: string | null } | null;
  /** Of the placeholders in message templates. */
  variables?: Labels;
  message_categories?: Labels;
}

export interface StarterPackDetail {
  id: string;
  title: string;
  description?: string | null;
  items: StarterItem[];
}

/**
 * The plan is the screen's own form of an import; importStarterItems turns it into the order that
 * is sent.
 */
export interface StarterImportPlan {
  packIds: string[];
  /** Without them, the whole packs. */
  itemIds?: string[];
}

export interface StarterImportOrder {
  pack_ids: string[];
  item_ids?: string[];
  locale: Language;
}

export type StarterSkipReason =
  'already_imported' | 'exists' | 'module_disabled' | 'policy_denied' | 'category_disabled' | 'category_unavailable';

export interface StarterImportResult {
  created: number;
  skipped: number;
  /**
   * The keys are plain strings, so a reason outside StarterSkipReason can occur and must be
   * reckoned with when labels are looked up.
   */
  by_reason?: Record<string, number> | null;
  by_kind?: Partial<Record<StarterItemKind, { created?: number | null }>> | null;
}

export interface SkillMapUse {
  participant_id: string;
  level_id: string;
  /** "" for none. */
  group_id: string;
}

export function loadStarterLibrary(locale: Language): Promise<StarterLibraryListing> {
  return apiRequest(withQuery('/starter-library', { locale }));
}

export function loadStarterPack(id: string, locale: Language): Promise<StarterPackDetail> {
  return apiRequest(withQuery(apiPath`/starter-library/packs/${id}`, { locale }));
}

export function importStarterItems(plan: StarterImportPlan, locale: Language): Promise<StarterImportResult> {
  // A plan for pack p with items a and b gives pack_ids [p] and item_ids [a, b]. For whole packs
  // item_ids stays undefined; an empty array would be a different order.
  const order: StarterImportOrder = { pack_ids: plan.packIds, item_ids: plan.itemIds, locale };
  return apiRequest('/starter-library/import', order);
}

/**
 * A null or absent list becomes an empty array, so callers can build options without a check. A
 * failed request still rejects.
 */
export async function loadChoices(kind: 'groups' | 'participants'): Promise<Named[]> {
  const { items } = await apiRequest<{ items?: List<Named> }>(apiPath`/resources/${kind}`);
  return items ?? [];
}

/**
 * The answer is left unknown because the form that calls this needs to learn only whether it
 * succeeded.
 */
export function applySkillMap(id: string, use: SkillMapUse): Promise<unknown> {
  return apiRequest(apiPath`/skills/maps/${id}/apply`, use);
}

export function applyLessonTemplate(id: string, group_id: string): Promise<unknown> {
  return apiRequest(apiPath`/lesson-plans/templates/${id}/apply`, { group_id });
}

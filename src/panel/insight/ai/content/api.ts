/*
 * Describes the data of the content studio and sends its requests: loading and saving recipes,
 * drafting content, and loading the notice setup and drafting a notice under it. Drafts go through
 * `apiQuestion`, the rest through `apiRequest`.
 */
import { apiPath, apiQuestion, apiRequest } from '../../../../core/api';
import type { Language } from '../../../../ui/translation';

/**
 * A new format also needs an entry in the `formats` table, which will not compile without it.
 */
export type ContentFormat = 'lesson' | 'message' | 'description' | 'checklist';
export type ContentTone = 'warm' | 'professional';

export interface ContentRecipe {
  id: string;
  name: string;
  alias: string;
  kind: ContentFormat;
  tone: ContentTone;
  minutes: number;
  instruction?: string | null;
  active?: boolean;
}

/** A new shortcut has no id yet. */
export type RecipeForm = Omit<ContentRecipe, 'id'> & { id?: string };

export interface Recipes {
  /**
   * Either list may be null or missing, so readers need a fallback.
   */
  builtins?: ContentRecipe[] | null;
  /** The person's own shortcuts. */
  items?: ContentRecipe[] | null;
}

export interface DraftOrder {
  recipe_id: string;
  group_id: string;
  topic: string;
  tone: ContentTone;
  minutes: number;
}

export interface ContentDraft {
  kind: ContentFormat;
  name: string;
  body: string;
  /**
   * Travels with the text so that a lesson can later be proposed for the same group.
   */
  group_id: string;
}

export interface NoticeState {
  /** Null where no provider may draft a notice. A consent holds for one `revision`. */
  core?: { revision: string | number; providers?: string[] | null } | null;
}

export interface NoticeOrder {
  topic: string;
  locale: Language;
  /**
   * The literal type means an order without consent does not type-check.
   */
  confirmed: true;
  revision: string | number;
  requestKey: string;
}

export interface NoticeDraft {
  provider: string;
  text: string;
}

export function loadRecipes(): Promise<Recipes> {
  return apiRequest('/ai/studio');
}

/**
 * The id picks the request: "r1" patches `/ai/studio/recipes/r1`, while a missing or empty id
 * posts a new recipe to the collection.
 */
export function saveRecipe(recipe: RecipeForm): Promise<unknown> {
  return recipe.id
    ? apiRequest(apiPath`/ai/studio/recipes/${recipe.id}`, recipe, 'PATCH')
    : apiRequest('/ai/studio/recipes', recipe);
}

export function draftContent(order: DraftOrder): Promise<ContentDraft> {
  return apiQuestion('/ai/studio/draft', order);
}

export function loadNoticeState(): Promise<NoticeState> {
  return apiRequest('/ai/studio/core-notice');
}

export function draftNotice(order: NoticeOrder): Promise<NoticeDraft> {
  return apiQuestion('/ai/studio/core-notice', order);
}

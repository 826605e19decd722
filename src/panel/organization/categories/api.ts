import { apiPath, apiRequest } from '../../../core/api';
import type { Category, Items } from '../../../core/records';

export interface Catalog {
  /** In display order. */
  items: Category[];
  icons: string[];
  pictures: string[];
  can_manage: boolean;
}

/** A stored category with its edits, or a new one, which has no id yet. */
export type CategoryDraft = Partial<Category> & Pick<Category, 'name' | 'slug'>;

export interface CategoryVersion {
  version: number;
  created_at: string;
  data: Pick<Category, 'name' | 'aliases'>;
}

export interface StarterPreview {
  roots: number;
  total: number;
  aliases: number;
  description: string;
  new_categories: number;
  existing_categories: number;
  /** The domains are those without a parent. */
  items: { name: string; parent?: string | null }[];
  /** Binds the import to exactly this preview. */
  fingerprint: string;
}

export interface StarterOrder {
  fingerprint: string;
  confirm: true;
  organize_existing: boolean;
}

export interface StarterResult {
  created: number;
  updated: number;
  /** The aliases that were taken. */
  skipped: string[];
}

export function loadCatalog(): Promise<Catalog> {
  return apiRequest('/catalog');
}

export function saveCategory(draft: CategoryDraft): Promise<Category> {
  return draft.id
    ? apiRequest(apiPath`/catalog/categories/${draft.id}`, draft, 'PATCH')
    : apiRequest('/catalog/categories', draft);
}

export function loadCategoryHistory({ id }: Category): Promise<Items<CategoryVersion>> {
  return apiRequest(apiPath`/catalog/categories/${id}/history`);
}

export function loadStarter(): Promise<StarterPreview> {
  return apiRequest('/catalog/starter');
}

export function applyStarter({ fingerprint }: StarterPreview, organize_existing: boolean): Promise<StarterResult> {
  return apiRequest('/catalog/starter/apply', { fingerprint, confirm: true, organize_existing } satisfies StarterOrder);
}

import { apiChange, apiPath, apiRequest } from '../../../core/api';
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

/** A new name leaves the former one among the aliases, so they are no list to compare. */
const written = ({
  name,
  slug,
  parent_id,
  description,
  icon,
  color,
  image,
  enabled,
  order,
  aliases,
}: CategoryDraft) => ({
  ...{ name, slug, parent_id, description, icon, color, image, enabled, order },
  aliases: Object.fromEntries((aliases ?? []).map((alias) => [alias, true])),
});

export function saveCategory(draft: CategoryDraft): Promise<Category> {
  const { id } = draft;
  if (!id) return apiRequest('/catalog/categories', draft);
  const load = async () => {
    const stored = (await loadCatalog()).items.find((category) => category.id === id);
    return stored && { ...written(stored), version: stored.version };
  };
  return apiChange(apiPath`/catalog/categories/${id}`, draft, load, { method: 'PATCH', leaves: written(draft) });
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

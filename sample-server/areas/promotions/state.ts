import type { Promotion } from '../../../src/promotions';
import type { StoredFile } from '../../files';
import { organizationState, platformState, type World } from '../../world';

export interface Campaign extends Omit<Promotion, 'media_type' | 'media_url'> {
  file: StoredFile | null;
  /** Made by a sample operator: it reaches only sample accounts. */
  sample: boolean;
}

export const campaignsOf = platformState<Campaign[]>(() => []);

const rightsOf = platformState<Record<string, { allowed: boolean; version: number }>>(() => ({}));

/** Whether an organization may switch promotions off. */
export function hidingRightOf(world: World, organizationId: string) {
  const rights = rightsOf(world);
  rights[organizationId] ??= { allowed: false, version: 0 };
  return rights[organizationId];
}

/** It counts only while the organization holds the right. */
export const preferenceOf = organizationState(() => ({ hidden: false, version: 0 }));

/** Another file gets another address. */
export function promotionOf({ file, sample, ...campaign }: Campaign): Promotion {
  return {
    ...campaign,
    media_type: file?.content.type ?? null,
    media_url: file ? `/promotions/media/${file.id}` : undefined,
  };
}

import type { Category } from '../../../src/core/records';
import type { CategoryVersion } from '../../../src/panel/organization/categories/api';
import { iso } from '../../clock';
import { organizationState, type World } from '../../world';

/** By the category's id, the newest first. The categories themselves are in the shared data. */
export const versionsOf = organizationState<Record<string, CategoryVersion[]>>(() => ({}));

export function keepVersion(world: World, { id, version, name, aliases }: Category, at = Date.now()): void {
  const versions = versionsOf(world);
  versions[id] = [{ version, created_at: iso(at), data: { name, aliases } }, ...(versions[id] ?? [])];
}

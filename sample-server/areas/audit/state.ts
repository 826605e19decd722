import { randomUUID } from 'node:crypto';
import { iso } from '../../clock';
import { organizationState, type World } from '../../world';

export interface StoredEntry {
  id: string;
  action: string;
  /** Both are empty for what the system did by itself. */
  actor_id: string;
  actor: string;
  created_at: string;
  resource_id: string;
  detail: Record<string, unknown>;
}

/** In the order of writing; seeds write entries of the past. */
export const auditOf = organizationState<StoredEntry[]>(() => []);

/** Leaves an entry such as `partner_key.created` in the organization's log. Details are never secrets. */
export function audit(
  world: World,
  actor: { id: string; name: string } | null,
  action: string,
  resourceId = '',
  detail: Record<string, unknown> = {},
): void {
  auditOf(world).push({
    id: randomUUID(),
    action,
    actor_id: actor?.id ?? '',
    actor: actor?.name ?? '',
    created_at: iso(Date.now()),
    resource_id: resourceId,
    detail,
  });
}

/*
 * Files deletion requests and answers which of them belong to an organization and are still open.
 * The list is shared by the whole platform, so an organization's requests are picked out by
 * tenant_id. Filing adds a new request at the front, then leaves a trace in the audit and in the
 * account's events.
 */
import { randomUUID } from 'node:crypto';
import { iso } from '../../clock';
import { refuse } from '../../http';
import { find } from '../../records';
import type { World } from '../../world';
import { recordEvent } from '../account/paths';
import { allInvoices } from '../archive/state';
import { audit } from '../audit/state';
import { deletionRequestsOf, type StoredDeletionRequest } from './state';

export const ownDeletionRequests = (world: World) =>
  deletionRequestsOf(world).filter(({ tenant_id }) => tenant_id === world.organization.id);

/**
 * Both states block a new request and can still be withdrawn; 'withdrawn' frees the organization
 * to file again.
 */
export const isOpen = ({ status }: StoredDeletionRequest) => status === 'requested' || status === 'scheduled';

export const hasOpenDeletionRequest = (world: World) => ownDeletionRequests(world).some(isOpen);

export function fileDeletionRequest(world: World, user: { id: string; name: string }, reason = ''): void {
  if (hasOpenDeletionRequest(world))
    refuse(409, 'DELETION_REQUEST_OPEN', 'Wniosek o usunięcie organizacji jest już w toku.');
  const { organization, data } = world;
  const invoices = allInvoices(world);
  const id = randomUUID();
  // Name, slug and counts are stored as they are at filing, so the operator's queue needs no
  // access to the organization's world. An invoice without entries adds 0 to ledger_entries.
  deletionRequestsOf(world).unshift({
    id,
    version: 1,
    status: 'requested',
    created_at: iso(Date.now()),
    reason,
    tenant_id: organization.id,
    tenant_name: organization.name,
    tenant_slug: organization.slug,
    requested_by_name: user.name,
    records: {
      participants: data.participants.length,
      invoices: invoices.length,
      ledger_entries: invoices.flatMap(({ entries = [] }) => entries).length,
    },
  });
  audit(world, user, 'tenant_deletion.requested', id);
  recordEvent(world, find(world.accounts, user.id), 'tenant_deletion.requested');
}

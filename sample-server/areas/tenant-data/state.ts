/*
 * Holds the exports of each organization apart, and the deletion requests in one list for the
 * whole platform.
 */
import type { QueuedDeletionRequest, TenantExport } from '../../../src/panel/organization/partner/tenant-data/api';
import type { StoredFile } from '../../files';
import { organizationState, platformState } from '../../world';

/**
 * The status is left out because it depends on the current time.
 */
export type StoredExport = Omit<TenantExport, 'status'> & { file?: StoredFile };
export type StoredDeletionRequest = QueuedDeletionRequest & { tenant_id: string };

/** The newest first, as are the requests of all organizations. */
export const exportsOf = organizationState<StoredExport[]>(() => []);
export const deletionRequestsOf = platformState<StoredDeletionRequest[]>(() => []);

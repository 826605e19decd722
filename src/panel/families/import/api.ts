/*
 * The server calls behind an import. A preview examines the text and returns a hash, the commit
 * sends the text together with that hash, and the rollback takes the id that the commit returned.
 */
import { apiPath, apiQuestion, apiRequest } from '../../../core/api';

export interface ParticipantImportPreview {
  /** Rows read. */
  count: number;
  valid?: { name: string; birth_date: string }[] | null;
  errors?: { row: number; message: string }[] | null;
  /** Names the examined text. */
  hash: string;
}

export interface ImportOrder {
  csv: string;
  hash: string;
  skip_errors: boolean;
}

export interface ParticipantImportResult {
  id: string;
  /**
   * May be zero; the import screen then keeps the earlier import as the one to undo.
   */
  created: number;
}

export function previewImport(csv: string): Promise<ParticipantImportPreview> {
  return apiQuestion('/import/preview', { csv });
}

export function commitImport(order: ImportOrder): Promise<ParticipantImportResult> {
  return apiRequest('/import/commit', order);
}

export function rollBackImport(id: string): Promise<unknown> {
  return apiRequest(apiPath`/import/${id}/rollback`, {});
}

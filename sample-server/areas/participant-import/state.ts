/*
 * Keeps the ids of the participants each commit created, so that a rollback removes just those and
 * runs only once.
 */
import { organizationState } from '../../world';

interface StoredImport {
  id: string;
  participant_ids: string[];
  rolled_back: boolean;
}

export const importsOf = organizationState<StoredImport[]>(() => []);

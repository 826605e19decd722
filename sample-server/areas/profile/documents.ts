/*
 * Lists the documents not reserved for staff, each with the guardians' acceptances.
 */
import type { ProfileDocument } from '../../../src/panel/families/profile/history';
import type { World } from '../../world';
import { acceptancesOf } from '../documents/state';

/** The documents meant for families, with what these guardians have accepted of them. */
export function documentsOf(world: World, guardians: readonly { user_id: string; name: string }[]): ProfileDocument[] {
  // The guardian's name is added before the lists are merged, as it could not be told afterwards.
  const acceptances = guardians.flatMap(({ user_id, name }) =>
    (acceptancesOf(world)[user_id] ?? []).map((acceptance) => ({ ...acceptance, name })),
  );
  return world.data.documents
    .filter(({ audience }) => audience !== 'staff')
    .map(({ id, name, version, required }) => {
      const accepted_by = acceptances
        .filter(({ document_id }) => document_id === id)
        .map(({ document_version, name }) => ({ version: document_version, name }));
      // One guardian is enough, but the version must match: with version 2 in force, an acceptance
      // of version 1 is listed yet does not count.
      const current_accepted = accepted_by.some((acceptance) => acceptance.version === version);
      return { id, name, version, required, current_accepted, accepted_by };
    });
}

/*
 * Offers managers three steps for a participant import: a preview that stores nothing, a commit
 * that adds the people, and a rollback. The commit trusts no result of the preview but examines
 * the text anew and compares hashes. It records the ids it created, and the rollback works from
 * that record alone.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Participant } from '../../../src/core/records';
import { managerRoles } from '../../../src/core/session/roles';
import type {
  ImportOrder,
  ParticipantImportPreview,
  ParticipantImportResult,
} from '../../../src/panel/families/import/api';
import { allow, body, type Env, refuse, refuseValue, type Sent } from '../../http';
import { find } from '../../records';
import { plainName } from '../../texts';
import type { World } from '../../world';
import { examine } from './rows';
import { importsOf } from './state';

/**
 * Two people count as the same when their plain names and birth dates agree, whatever their other
 * columns say.
 */
const identity = ({ name, birth_date }: Pick<Participant, 'name' | 'birth_date'>) => `${plainName(name)} ${birth_date}`;

function commit(world: World, sent: Sent<ImportOrder>): ParticipantImportResult {
  const { valid, errors, hash } = examine(sent.csv);
  // The hash ties the commit to the text that was previewed, so the manager imports what was
  // shown.
  if (hash !== sent.hash) refuse(409, 'PREVIEW_STALE', 'Treść zmieniła się od sprawdzenia. Sprawdź ją ponownie.');
  // Faulty rows are left out only on an explicit true; otherwise one of them stops the whole
  // import before anything is added.
  if (errors.length && sent.skip_errors !== true) refuseValue('csv', 'Popraw błędne wiersze albo je pomiń.');
  const { participants } = world.data;
  const known = new Set(participants.map(identity));
  const participant_ids: string[] = [];
  for (const person of valid) {
    if (known.has(identity(person))) continue;
    // Adding to the set inside the loop also catches repeats within the text, where the first row
    // wins.
    known.add(identity(person));
    const id = randomUUID();
    participants.push({ ...person, id, version: 1 });
    participant_ids.push(id);
  }
  const id = randomUUID();
  // Recorded even when nobody was created, so the answer always has an id that can be rolled back.
  importsOf(world).push({ id, participant_ids, rolled_back: false });
  return { id, created: participant_ids.length };
}

function rollBack(world: World, id: string): void {
  const made = find(importsOf(world), id);
  if (made.rolled_back) refuse(409, 'IMPORT_ROLLED_BACK', 'Ten import został już cofnięty.');
  const { data } = world;
  const imported = new Set(made.participant_ids);
  // The rollback is all or nothing: a single imported participant with an enrollment, invoice or
  // skill row blocks it, since removing them would leave rows that point to nobody.
  if ([...data.enrollments, ...data.invoices, ...data.skills].some((row) => imported.has(row.participant_id))) {
    refuse(
      409,
      'IMPORT_IN_USE',
      'Uczestnicy z tego importu mają już zapisy, należności lub cele. Nie można go cofnąć.',
    );
  }
  data.participants = data.participants.filter(({ id }) => !imported.has(id));
  made.rolled_back = true;
}

export function importPaths(api: Hono<Env>) {
  api.post('/import/preview', async (call) => {
    allow(call, ...managerRoles);
    return call.json(examine((await body(call)).csv) satisfies ParticipantImportPreview);
  });

  api.post('/import/commit', async (call) => {
    allow(call, ...managerRoles);
    return call.json(commit(call.get('world'), await body(call)));
  });

  api.post('/import/:id/rollback', (call) => {
    allow(call, ...managerRoles);
    rollBack(call.get('world'), call.req.param('id'));
    return call.json({});
  });
}

/*
 * Guards the pricing routes: who may read, who may edit, and whether the days and ids sent can be
 * used. Routes take the world from readerWorld or editorWorld, which refuse before they hand it
 * out, so the call belongs ahead of any work on the data.
 */
import { isManager, isStaff } from '../../../src/core/session/roles';
import { type Call, refuse } from '../../http';
import { dayField } from '../../records';
import type { World } from '../../world';

export const mostGrosze = 999_999_999;

export const canEdit = (call: Call) => isManager(call.get('user').role);

export function readerWorld(call: Call): World {
  if (!isStaff(call.get('user').role)) {
    refuse(403, 'POLICY_DENIED', 'Cennik i opłaty są dostępne dla administracji organizacji');
  }
  return call.get('world');
}

export function editorWorld(call: Call): World {
  const world = readerWorld(call);
  // Staff who are not managers end here; everyone else without the right has been refused by
  // readerWorld.
  if (!canEdit(call)) {
    refuse(403, 'POLICY_DENIED', 'Recepcja ma podgląd cennika i opłat. Zmiany wprowadza administrator lub kierownik.');
  }
  return world;
}

/** Names no field: where there is one, the pricing screen shows it in place of the message. */
export function reject(message: string): never {
  refuse(422, 'VALIDATION', message);
}

/** Two optional days, named by their fields. */
export function periodFields(sent: Record<string, unknown>, ...fields: [string, string]) {
  // A missing, null or empty day leaves that end open. Days compare as text, and equal ones pass
  // as a period of one day.
  const [from = null, to = null] = fields.map((field) => (sent[field] ? dayField(sent[field], field) : null));
  if (from && to && to < from) reject('Data zakończenia nie może być wcześniejsza niż data rozpoczęcia');
  return [from, to] as const;
}

/** Ids that must all be among the known records. */
export function idsField(value: unknown, known: readonly { id: string }[], refusal: string): string[] {
  // Anything but an array counts as no ids, and repeats collapse. A single unknown id refuses the
  // whole list.
  const ids = Array.isArray(value) ? [...new Set(value.map(String))] : [];
  if (!ids.every((id) => known.some((record) => record.id === id))) reject(refusal);
  return ids;
}

export const participantIds = (world: World, value: unknown) =>
  idsField(value, world.data.participants, 'Uczestnik nie należy do organizacji');

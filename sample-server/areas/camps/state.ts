import type { CampsData } from '../../../src/panel/events/camps/api';
import { type Call, refuse } from '../../http';
import { once } from '../../records';
import { organizationState } from '../../world';

export const campsOf = organizationState<CampsData>(() => ({
  turns: [],
  bookings: [],
  daily: [],
  equipment: [],
  reservations: [],
}));

/** Makes a record once for each `reference`; the same reference with another order is refused. */
export function onceFor<T>(call: Call, sent: { reference?: unknown }, misuse: string, make: () => T): T {
  const order = JSON.stringify(sent);
  const first = once(call, sent.reference, () => ({ order, made: make() }));
  if (first.order !== order) refuse(409, 'REFERENCE_IN_USE', misuse);
  return first.made;
}

/** As `checkVersion`, with the words of the record concerned. A record that does not exist yet has version 0. */
export function checkUnchanged(record: { version: number } | undefined, expected: unknown, message: string): void {
  if ((record?.version ?? 0) !== expected) refuse(409, 'VERSION_CONFLICT', message);
}

/*
 * Keeps the equipment and lets staff reserve pieces of it for a span of time. What is free is not
 * stored: mostTaken works it out from the reservations whenever one is made or a resource is
 * edited. A reservation ends by being released, which keeps its record but takes it out of the
 * count.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  EquipmentReservation,
  EquipmentState,
  EquipmentTerms,
  EquipmentType,
  Referenced,
  ReservationTerms,
} from '../../../src/panel/events/camps/api';
import { iso } from '../../clock';
import { allow, body, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { dayField, find, numberField, textField, timeFields } from '../../records';
import type { World } from '../../world';
import { campsOf, checkUnchanged, onceFor } from './state';

/**
 * Bounds both the stock of a resource and a single reservation.
 */
const mostPieces = 10_000;

/**
 * Adding and editing share this, so an edit replaces all the terms: leave out `inspection_due` and
 * it becomes empty.
 */
function readResource({ data }: World, sent: Sent<EquipmentTerms>): EquipmentTerms {
  const branch = data.branches.find(({ id }) => id === sent.branch_id);
  return {
    name: textField(sent.name, 'name', 1, 160),
    type: sent.type as EquipmentType,
    branch_id: branch?.id ?? refuseValue('branch_id', 'Oddział nie należy do organizacji'),
    quantity: numberField(sent.quantity, 'quantity', 1, mostPieces),
    state: sent.state as EquipmentState,
    inspection_due: sent.inspection_due ? dayField(sent.inspection_due, 'inspection_due') : '',
    notes: textField(sent.notes, 'notes', 0, 2000),
  };
}

/** The most pieces that are out at one moment of the span. */
function mostTaken(world: World, resourceId: string, start: string, end = '9999'): number {
  // ISO times compare as strings. A reservation that ends at 12:00 does not meet a span starting
  // then, and the default end of '9999' sorts after ordinary dates, so everything still to come
  // counts.
  const held = campsOf(world).reservations.filter(
    (one) => one.resource_id === resourceId && one.status === 'reserved' && one.start < end && start < one.end,
  );
  const takenAt = (moment: string) =>
    sumOf(
      held.filter((one) => one.start <= moment && moment < one.end),
      ({ quantity }) => quantity,
    );
  // The number out rises only where a reservation starts, so counting at those starts, or at the
  // span's own for those already out, is enough. With 2 pieces from 10 to 12, 2 from 12 to 14 and
  // a span of 11 to 13, it finds 2 at 11 and 2 at 12, so 2 and not 4. The 0 covers a span without
  // reservations.
  return Math.max(0, ...held.map((one) => takenAt(one.start < start ? start : one.start)));
}

function reserve(world: World, sent: Sent<ReservationTerms>): EquipmentReservation {
  const { equipment, reservations } = campsOf(world);
  const resource = find(equipment, sent.resource_id);
  if (resource.state !== 'available') refuse(409, 'RESOURCE_UNAVAILABLE', 'Zasób jest niedostępny');
  // Equal times are refused too, as are two missing ones, which both read 'undefined'.
  if (String(sent.end) <= String(sent.start)) refuseValue('end', 'Zakończenie musi być późniejsze od rozpoczęcia');
  const { start, end } = timeFields(sent);
  const quantity = numberField(sent.quantity, 'quantity', 1, mostPieces);
  // With 3 in stock and 2 out at the busiest moment, 1 more fits and 2 do not.
  if (mostTaken(world, resource.id, start, end) + quantity > resource.quantity) {
    refuse(409, 'RESOURCE_TAKEN', 'W tym terminie nie ma wystarczającej liczby sztuk');
  }
  const made = { id: randomUUID(), version: 1, resource_id: resource.id, quantity, start, end, status: 'reserved' };
  reservations.unshift(made);
  return made;
}

export function equipmentPaths(api: Hono<Env>) {
  api.post('/industry/equipment', async (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    const resource = { ...readResource(world, await body(call)), id: randomUUID(), version: 1 };
    campsOf(world).equipment.push(resource);
    return call.json(resource);
  });

  api.post('/industry/equipment/:id', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const resource = find(campsOf(world).equipment, call.req.param('id'));
    checkVersion(resource, sent.expected_version);
    const terms = readResource(world, sent);
    // Counts running and future reservations, not past ones. In any state but 'available' the
    // limit is 0, so a single piece still promised blocks the edit.
    if (mostTaken(world, resource.id, iso(Date.now())) > (terms.state === 'available' ? terms.quantity : 0)) {
      refuse(409, 'RESOURCE_RESERVED', 'Najpierw uzgodnij aktywne rezerwacje zasobu');
    }
    return call.json(change(resource, terms));
  });

  api.post('/industry/reservations', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<Referenced<ReservationTerms>>>(call);
    // Handed over as a function, so that onceFor can decide whether to make a reservation at all.
    const make = () => reserve(call.get('world'), sent);
    return call.json(onceFor(call, sent, 'Identyfikator dotyczy innej rezerwacji', make));
  });

  api.post('/industry/reservations/:id/release', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const reservation = find(campsOf(call.get('world')).reservations, call.req.param('id'));
    checkUnchanged(reservation, sent.expected_version, 'Rezerwacja zmieniła się');
    // mostTaken counts only 'reserved' ones, so the pieces are free again at once.
    return call.json(change(reservation, { status: 'released' }));
  });
}

/*
 * Keeps the people who may collect a child and the one-time codes they show at the desk. A person
 * is added, edited, withdrawn or restored; a code is issued for an active person, ends by use,
 * revocation or time, and is stored only as a digest. Changes to persons and codes go into the
 * child's history, except that a redeemed code leaves no entry here. Seeding calls the same
 * functions as the routes, with an actor whose time may lie in the past.
 */
import { createHash, randomInt, randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { IssuedCode, PersonDetails, Versioned } from '../../../src/panel/families/family-safety/api';
import type { ChildPickup } from '../../../src/panel/families/family-safety/records';
import { hours, iso, minutes } from '../../clock';
import { body, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { ownChild } from './access';
import {
  type Actor,
  historyOf,
  ofChild,
  pickupCodesOf,
  pickupPersonsOf,
  type StoredCode,
  type StoredPerson,
  timeOf,
  wrongCodesOf,
} from './state';

const mostPersons = 5;
const codeHours = 4;
const mostWrongCodes = 5;
const blockTime = minutes(15);

/**
 * The parts are joined by a space before hashing. With the code's id as the first part, the same
 * six digits give different digests for two codes.
 */
export const digestOf = (...parts: unknown[]) => createHash('sha256').update(parts.join(' ')).digest('hex');
/**
 * Nothing rewrites the status when time runs out, so a code can be stored as active and still be
 * unusable. Ask here rather than looking at the status alone.
 */
const isUsable = ({ status, expires }: StoredCode) => status === 'active' && Date.parse(expires) > Date.now();

export const activePersons = (world: World, childId: string) =>
  ofChild(pickupPersonsOf(world), childId).filter(({ active }) => active);

export const usableCodes = (world: World, childId: string) => ofChild(pickupCodesOf(world), childId).filter(isUsable);

export function childPickup(world: World, childId: string): ChildPickup {
  // Withdrawn persons stay in the list but do not count towards the limit. Codes are copied field
  // by field, so that the digest and the request key stay on the server.
  return {
    persons: ofChild(pickupPersonsOf(world), childId),
    codes: usableCodes(world, childId).map(({ id, person_id, status, expires }) => ({
      id,
      person_id,
      status,
      expires,
    })),
    active: activePersons(world, childId).length,
    limit: mostPersons,
  };
}

function record(world: World, { participant_id, name, relation }: StoredPerson, event: string, actor: Actor) {
  historyOf(world, participant_id, actor)('pickup', event, { name, relation });
}

/** Ends all codes of a child, or only those of one person. */
export function revokeCodes(world: World, childId: string, personId?: string): void {
  // The filtered list is new but holds the stored objects themselves, so setting the status here
  // changes the store. Used codes are not touched and keep their status.
  for (const code of usableCodes(world, childId)) {
    if (!personId || code.person_id === personId) code.status = 'revoked';
  }
}

export function addPerson(world: World, participant_id: string, details: PersonDetails, actor: Actor): StoredPerson {
  // The server's own fields come after the spread, so details can never override the id, the
  // version or who added the person.
  const person = {
    ...details,
    id: randomUUID(),
    version: 1,
    participant_id,
    active: true,
    added_by: actor.id,
    added_by_name: actor.name,
  };
  pickupPersonsOf(world).push(person);
  record(world, person, 'person_added', actor);
  return person;
}

export function withdrawPerson(world: World, person: StoredPerson, actor: Actor): void {
  change(person, { active: false });
  // Needed because redeemCode looks only at the code and not at whether its person is still
  // active. Without this, a withdrawn person could still collect the child with a code issued
  // earlier.
  revokeCodes(world, person.participant_id, person.id);
  record(world, person, 'person_deactivated', actor);
}

/** The codes that the person already has stay: somebody may be on the way with one. */
export function issueCode(world: World, person: StoredPerson, request_key: string, actor: Actor): IssuedCode {
  const id = randomUUID();
  // The draw runs from 0 to 999999 and is padded to six places, so 42 becomes 000042.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const expires = iso(Date.parse(timeOf(actor)) + hours(codeHours));
  const { participant_id } = person;
  const digest = digestOf(id, code);
  pickupCodesOf(world).unshift({
    id,
    participant_id,
    person_id: person.id,
    status: 'active',
    expires,
    digest,
    request_key,
  });
  record(world, person, 'code_created', actor);
  // The digits leave the server only in this answer. The store has just the digest, so they cannot
  // be shown a second time.
  return { id, code, person_name: person.name, ttl_hours: codeHours, expires };
}

/** Uses a code up and says whose it was. Wrong ones are counted for the child, whoever types them. */
export function redeemCode(world: World, childId: string, digits: unknown, actor: Actor): StoredPerson {
  const wrong = wrongCodesOf(world);
  const { count = 0, last = 0 } = wrong[childId] ?? {};
  // The count lapses fifteen minutes after the last wrong try. After wrong tries up to 12:00, one
  // more at 12:14 adds to the count, while one at 12:15 starts again from 1.
  const recent = Date.now() - last < blockTime ? count : 0;
  // The fifth wrong code is still answered as invalid, and the sixth try meets the lock even if
  // its digits are right. A locked try does not move the time of the last one, so trying again
  // does not prolong the lock.
  if (recent >= mostWrongCodes) {
    refuse(429, 'CODE_LOCKED', 'Zbyt wiele błędnych prób. Wpisywanie kodu jest zablokowane na 15 minut.');
  }
  // Each usable code has to be tried, since its own id is part of the digest. Codes of other
  // children are not searched.
  const code = usableCodes(world, childId).find(({ id, digest }) => digest === digestOf(id, digits));
  if (!code) {
    wrong[childId] = { count: recent + 1, last: Date.now() };
    historyOf(world, childId, actor)('pickup', 'code_failed');
    refuse(422, 'CODE_INVALID', 'Kod jest nieprawidłowy, wygasł albo został już użyty.');
  }
  delete wrong[childId];
  // A used code is no longer usable, so the same digits fail the next time.
  code.status = 'used';
  return find(pickupPersonsOf(world), code.person_id);
}

function detailsOf(sent: Sent<PersonDetails>): PersonDetails {
  const phone = textField(sent.phone, 'phone', 1, 30);
  // Only digits count, but the number is stored with its spaces and signs. 12-34-56 has six digits
  // and is refused, while +48 600 000 901 has eleven.
  if (phone.replace(/\D/g, '').length < 7) refuseValue('phone', 'Podaj pełny numer telefonu.');
  return {
    name: textField(sent.name, 'name', 2, 120),
    relation: textField(sent.relation, 'relation', 2, 60),
    phone,
    note: textField(sent.note, 'note', 0, 300),
  };
}

function checkRoom(world: World, childId: string) {
  if (activePersons(world, childId).length >= mostPersons) {
    refuse(409, 'PICKUP_LIMIT', 'Osiągnięto limit osób upoważnionych do odbioru.');
  }
}

export function pickupPaths(api: Hono<Env>) {
  api.post('/family-safety/pickup-persons', async (call) => {
    const sent = await body(call);
    const world = call.get('world');
    const child = ownChild(call, sent.participant_id);
    const details = detailsOf(sent);
    // Runs before anything is stored: with five active persons the request ends here and the list
    // stays as it was.
    checkRoom(world, child.id);
    return call.json(addPerson(world, child.id, details, call.get('user')));
  });

  api.patch('/family-safety/pickup-persons/:id', async (call) => {
    const sent = await body<Sent<PersonDetails & Versioned & { active: boolean }>>(call);
    const { world, user } = call.var;
    const person = find(pickupPersonsOf(world), call.req.param('id'));
    // The child is taken from the stored person, not from the request, so the ownership check
    // cannot be pointed at another child.
    ownChild(call, person.participant_id);
    checkVersion(person, sent.expected_version);
    // Whoever restores or edits a person vouches for them from now on.
    const voucher = { added_by: user.id, added_by_name: user.name };
    // A request either switches the person on or off or edits the details. When the flag is true
    // or false, any details sent along are ignored.
    if (sent.active === false) {
      withdrawPerson(world, person, user);
    } else if (sent.active === true) {
      checkRoom(world, person.participant_id);
      record(world, change(person, { ...voucher, active: true }), 'person_reactivated', user);
    } else {
      record(world, change(person, { ...voucher, ...detailsOf(sent) }), 'person_updated', user);
    }
    return call.json(person);
  });

  api.post('/family-safety/pickup-codes', async (call) => {
    const sent = await body(call);
    const { world, user } = call.var;
    const person = find(pickupPersonsOf(world), sent.person_id);
    ownChild(call, person.participant_id);
    if (!person.active) refuse(409, 'PERSON_INACTIVE', 'Upoważnienie tej osoby zostało wycofane.');
    const requestKey = textField(sent.request_key, 'request_key', 1, 100);
    // A repeated request cannot get the same answer again, because the digits were not kept. It is
    // refused instead of quietly issuing a second code. Keys are compared across all stored codes,
    // whatever their status.
    if (pickupCodesOf(world).some(({ request_key }) => request_key === requestKey)) {
      refuse(409, 'CODE_ALREADY_SHOWN', 'Ten kod został już pokazany. Wygeneruj nowy.');
    }
    return call.json(issueCode(world, person, requestKey, user));
  });

  api.post('/family-safety/pickup-codes/:id/revoke', (call) => {
    const { world, user } = call.var;
    const code = find(pickupCodesOf(world), call.req.param('id'));
    ownChild(call, code.participant_id);
    if (code.status === 'used') refuse(409, 'CODE_USED', 'Ten kod został już użyty.');
    // Revoking a code that is already revoked changes nothing, writes no history and still
    // succeeds.
    if (code.status === 'active') {
      // A guardian sees one code for each person, and means that nobody comes with any of them.
      revokeCodes(world, code.participant_id, code.person_id);
      record(world, find(pickupPersonsOf(world), code.person_id), 'code_revoked', user);
    }
    return call.json({});
  });
}

import {
  ApiError,
  apiChange,
  apiPath,
  apiQuestion,
  apiRequest,
  isAnswerLost,
  isHeld,
  offlineError,
  withQuery,
} from '../../../core/api';
import { lookAgain } from '../../../core/api/change';
import { inTime } from '../../../core/api/in-time';
import type { ServerRecord } from '../../../core/records';
import { sessionMemory } from '../../../core/session';
import { text } from '../../../ui/translation';
import type {
  ConsentChange,
  ConsentChoices,
  FamilySafetyChild,
  FamilySafetyOverview,
  GuardianRequest,
  HandoverRecord,
  HandoverRoster,
  MediaConsent,
  PickupPerson,
  SafetyEvent,
} from './records';

export interface Versioned {
  expected_version: number;
}

export function loadOverview(): Promise<FamilySafetyOverview> {
  return apiRequest('/family-safety/overview');
}

export async function loadSafetyHistory(participantId: string): Promise<SafetyEvent[]> {
  const path = apiPath`/family-safety/participants/${participantId}/history`;
  return (await apiRequest<{ items?: SafetyEvent[] | null }>(path)).items ?? [];
}

export type GuardianChange = ({ kind: 'add'; email: string } | { kind: 'remove'; target_user_id: string }) & {
  participant_id: string;
  reason: string;
  custody_dispute: boolean;
  request_key: string;
};

export type Verdict = { note: string } & ({ decision: 'approve'; verified: boolean } | { decision: 'reject' });

export function fileGuardianRequest(change: GuardianChange): Promise<{ message?: string | null }> {
  return apiRequest('/family-safety/guardian-requests', change);
}

export function cancelGuardianRequest({ id, version }: GuardianRequest): Promise<unknown> {
  const body = { expected_version: version };
  const leaves = { status: 'cancelled' };
  return apiChange(apiPath`/family-safety/guardian-requests/${id}/cancel`, body, loadOverview, { leaves });
}

export function disputeGuardianRequest({ id, version }: GuardianRequest): Promise<unknown> {
  const body = { expected_version: version };
  const leaves = { custody_dispute: true };
  return apiChange(apiPath`/family-safety/guardian-requests/${id}/dispute`, body, loadOverview, { leaves });
}

export function reviewGuardianRequest({ id, version }: GuardianRequest, verdict: Verdict): Promise<unknown> {
  const body = { expected_version: version, ...verdict };
  const leaves = { status: verdict.decision === 'approve' ? 'approved' : 'rejected', review_note: verdict.note };
  return apiChange(apiPath`/family-safety/guardian-requests/${id}/review`, body, loadOverview, { leaves });
}

export type PersonDetails = Record<'name' | 'relation' | 'phone' | 'note', string>;

/** The only answer that ever holds a code's digits. */
export interface IssuedCode {
  id: string;
  code: string;
  person_name: string;
  ttl_hours: number;
  expires: string;
}

interface NewPerson {
  participant_id: string;
  details: PersonDetails;
  /** The key of the form that sent her. */
  form: string;
  /** Who stood in the list then. */
  known: PickupPerson[];
}

/** Who was sent, and not confirmed so far, with the answer that may still come. */
const unconfirmed = sessionMemory(() => new Map<NewPerson, unknown>());

/** The server takes a repeat for another person: withdrawn once, she could still collect the child. */
export function addPickupPerson(
  { id, pickup }: Pick<FamilySafetyChild, 'id' | 'pickup'>,
  details: PersonDetails,
  form: string,
): Promise<void> {
  const sent = { participant_id: id, details, form, known: pickup.persons };
  const memory = unconfirmed();
  const saving = enterOnce(sent).catch((failure: unknown) => {
    // What was refused has made nobody.
    if (!isAnswerLost(failure)) memory.delete(sent);
    throw failure;
  });
  memory.set(sent, saving);
  return saving;
}

/** The server's own words; the advice takes the place of their second sentence. */
const changedSince = text('Wpis zmienił się w międzyczasie. Odśwież dane i spróbuj ponownie.');

async function enterOnce(sent: NewPerson): Promise<void> {
  const { participant_id, details } = sent;
  const memory = unconfirmed();
  // Her number may have been corrected first, and then her relation: the last try leads to the first.
  const tries = new Set([sent]);
  for (const one of tries) for (const other of memory.keys()) if (isSamePerson(one, other)) tries.add(other);
  const earlier = [...tries].slice(1);
  // Whoever has left the form while it was being saved may have filled it in anew.
  const answers = Promise.allSettled(earlier.map((one) => memory.get(one)));
  const entered = earlier.length ? await inTime(answers.then(() => loadEntered(participant_id, earlier))) : [];
  // Whoever has signed in meanwhile has named nobody.
  if (memory !== unconfirmed()) throw offlineError(true);
  const active = entered.filter((person) => person.active);
  if (!entered.length) await apiRequest('/family-safety/pickup-persons', { participant_id, ...details });
  else if (active.length && !active.some((person) => isHeld(details, person))) {
    // Her father may have changed her since, or have entered her as well.
    const [own, another] = active.filter((person) => earlier.some((one) => isHeld(one.details, person)));
    if (!own || another) throw new ApiError(changedSince, { status: 409, advice: lookAgain });
    await changePickupPerson(own, details);
  }
  // A correction from another form may wait for this one: after a lost answer it still has to find her.
  const isLast = [...memory.keys()].findLast((one) => isSamePerson(one, sent)) === sent;
  if (isLast) for (const one of tries) memory.delete(one);
  if (entered.length && !active.length) {
    throw new ApiError(text('Upoważnienie tej osoby zostało wycofane.'), { status: 409, advice: lookAgain });
  }
}

const isSamePerson = (one: NewPerson, other: NewPerson) =>
  one.participant_id === other.participant_id && isAlike(one.details, other.details, one.form === other.form);

/** The name alone may be a namesake's. Two aunts may share relation and number, but each has a form of her own. */
function isAlike(one: PersonDetails, other: Omit<PersonDetails, 'note'>, isSameForm = false): boolean {
  const kept = (['name', 'relation', 'phone'] as const).filter((field) => isHeld(one[field], other[field]));
  return kept.length > 1 && (isSameForm || kept.includes('name'));
}

/** Whom these tries have made: she is new in the list, whatever another guardian has changed about her since. */
async function loadEntered(participant_id: string, tries: NewPerson[]): Promise<PickupPerson[]> {
  const child = (await loadOverview()).children?.find(({ id }) => id === participant_id);
  const isMade = (person: PickupPerson) =>
    tries.some(({ details }) => isAlike(details, person)) &&
    tries.some(({ known }) => !known.some(({ id }) => id === person.id));
  return child?.pickup.persons.filter(isMade) ?? [];
}

export function changePickupPerson(
  { id, version }: Pick<PickupPerson, 'id' | 'version'>,
  change: PersonDetails | { active: boolean },
): Promise<unknown> {
  const body = { expected_version: version, ...change };
  return apiChange(apiPath`/family-safety/pickup-persons/${id}`, body, loadOverview, { method: 'PATCH' });
}

/** Each press may make a code of its own: those that the person already has stay. */
export function issuePickupCode(person_id: string, request_key: string): Promise<IssuedCode> {
  return apiQuestion('/family-safety/pickup-codes', { person_id, request_key });
}

export function revokePickupCode(id: string): Promise<unknown> {
  return apiRequest(apiPath`/family-safety/pickup-codes/${id}/revoke`, {});
}

/** How the one who collects the child was recognised. */
export type HandoverProof =
  | { method: 'list'; person_id: string }
  | { method: 'guardian'; guardian_user_id: string }
  | { method: 'code'; code: string };

type HandoverEntry = HandoverProof & {
  occurrence_id: string;
  participant_id: string;
  note: string;
  request_key: string;
};

export type Collector = Pick<HandoverRecord, 'person_name' | 'person_relation'>;

export function loadRoster(occurrenceId: string): Promise<HandoverRoster> {
  return apiRequest(apiPath`/family-safety/occurrences/${occurrenceId}/roster`);
}

export function recordHandover(entry: HandoverEntry): Promise<Collector> {
  return apiRequest('/family-safety/handovers', entry);
}

export function voidHandover({ id }: HandoverRecord, reason: string): Promise<unknown> {
  return apiRequest(apiPath`/family-safety/handovers/${id}/void`, { reason });
}

interface ConsentVersion extends ServerRecord, ConsentChange {
  created_at: string;
  actor_name?: string | null;
}

export interface ConsentHistory {
  history?: ConsentVersion[] | null;
}

export interface GroupConsents {
  summary: Record<'total' | 'photos_internal' | 'photos_public' | 'video_recording', number>;
  items: (Omit<MediaConsent, 'version' | 'updated_by_name'> & { participant_id: string; name: string })[];
}

export async function loadConsentHistory(participantId: string): Promise<ConsentVersion[]> {
  return (await apiRequest<ConsentHistory>(apiPath`/family-safety/media-consents/${participantId}`)).history ?? [];
}

export function saveConsents(
  participantId: string,
  decision: ConsentChoices & Versioned,
): Promise<{ changed?: boolean }> {
  const load = async () => (await loadOverview()).children?.find(({ id }) => id === participantId)?.consent;
  return apiChange(apiPath`/family-safety/media-consents/${participantId}`, decision, load, { method: 'PUT' });
}

export function loadGroupConsents(group_id: string): Promise<GroupConsents> {
  return apiRequest(withQuery('/family-safety/media-consents', { group_id }));
}

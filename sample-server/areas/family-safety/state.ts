import { randomUUID } from 'node:crypto';
import type {
  GuardianLink,
  GuardianRequest,
  HandoverRecord,
  MediaConsent,
  PickupCode,
  PickupPerson,
  SafetyEvent,
} from '../../../src/panel/families/family-safety/records';
import { iso } from '../../clock';
import { organizationState, type World } from '../../world';

interface OfChild {
  participant_id: string;
}

export interface StoredRequest extends GuardianRequest {
  requester_id: string;
  target_user_id?: string;
}

export interface StoredPerson extends PickupPerson, OfChild {
  added_by: string;
}

export interface StoredCode extends PickupCode, OfChild {
  /** The digits themselves are kept nowhere. */
  digest: string;
  request_key: string;
}

export interface StoredHandover extends HandoverRecord, OfChild {
  occurrence_id: string;
}

/** The lists have their newest entry first, but for the persons. */
export const guardianRequestsOf = organizationState<StoredRequest[]>(() => []);
export const pickupPersonsOf = organizationState<StoredPerson[]>(() => []);
export const pickupCodesOf = organizationState<StoredCode[]>(() => []);
export const handoversOf = organizationState<StoredHandover[]>(() => []);

/** These are kept by the participant's id. */
export const consentsOf = organizationState<Record<string, MediaConsent>>(() => ({}));
export const safetyEventsOf = organizationState<Record<string, SafetyEvent[]>>(() => ({}));
export const wrongCodesOf = organizationState<Record<string, { count: number; last: number }>>(() => ({}));
/** Stands for the guardian of a sample child whose family has no account to sign in with. */
export const contactsOf = organizationState<Record<string, GuardianLink>>(() => ({}));

export const ofChild = <Row extends OfChild>(rows: readonly Row[], id: string) =>
  rows.filter(({ participant_id }) => participant_id === id);

/** A child's guardians, as the account `viewerId` sees them. */
export function guardianLinks(world: World, participantId: string, viewerId?: string): GuardianLink[] {
  const links = world.accounts
    .filter(({ participant_ids }) => participant_ids.includes(participantId))
    .map(({ id, name, email }) => ({ user_id: id, name, email, is_me: id === viewerId }));
  const contact = contactsOf(world)[participantId];
  return links.length === 0 && contact ? [contact] : links;
}

export function mediaConsentOf(world: World, participantId: string): MediaConsent {
  return (
    consentsOf(world)[participantId] ?? {
      photos_internal: false,
      photos_public: false,
      video_recording: false,
      name_with_photo: false,
      recorded: false,
      version: 0,
      updated_at: null,
      updated_by_name: null,
    }
  );
}

/** Who does something, and when, if not now. */
export interface Actor {
  id: string;
  name: string;
  at?: number;
}

export const timeOf = ({ at = Date.now() }: Actor) => iso(at);

/** Writes to a child's history in one person's name. */
export function historyOf(world: World, participantId: string, actor: Actor) {
  return (domain: 'guardian' | 'pickup' | 'consent', event: string, detail: SafetyEvent['detail'] = {}) => {
    const events = safetyEventsOf(world);
    const entry = { id: randomUUID(), domain, event, detail, created_at: timeOf(actor), actor_name: actor.name };
    events[participantId] = [entry, ...(events[participantId] ?? [])];
  };
}

import type { ServerRecord } from '../../../core/records';

/** A parent account with full access to a child's data. */
export interface GuardianLink {
  user_id: string;
  name: string;
  email?: string | null;
  is_me?: boolean;
}

export type GuardianRequestStatus = 'pending' | 'needs_invite' | 'approved' | 'rejected' | 'cancelled';

export interface GuardianRequest extends ServerRecord {
  kind: 'add' | 'remove';
  /** A `GuardianRequestStatus`, or one that a newer server adds. */
  status: string;
  participant_id: string;
  participant_name: string;
  /** Of the person to add. */
  target_email?: string | null;
  /** The guardian to remove, or the account that was found for the address. */
  target_name?: string | null;
  target_is_me?: boolean;
  requester_name: string;
  requester_is_me?: boolean;
  /** For its author and the office. */
  reason?: string | null;
  /** Cannot be taken back, and leaves the decision to administrators and managers. */
  custody_dispute?: boolean;
  /** A resignation that took effect without a review. */
  auto_applied?: boolean;
  review_note?: string | null;
  reviewed_by_name?: string | null;
  created_at: string;
}

export interface PickupPerson extends ServerRecord {
  name: string;
  relation: string;
  phone: string;
  /** For the instructor at the door. */
  note?: string | null;
  active: boolean;
  added_by_name?: string | null;
}

/** As it is listed: without its digits. */
export interface PickupCode {
  id: string;
  person_id: string;
  /** "active" while it can be used. */
  status: string;
  expires: string;
}

export interface ChildPickup {
  persons: PickupPerson[];
  codes: PickupCode[];
  /** How many persons are authorized now, and how many may be. */
  active: number;
  limit: number;
}

export type HandoverMethod = 'list' | 'code' | 'guardian';

export interface HandoverRecord {
  id: string;
  participant_name: string;
  person_name: string;
  person_relation?: string | null;
  occurrence_name: string;
  method: string;
  note?: string | null;
  recorded_by_name: string;
  created_at: string;
  voided?: boolean;
  void_reason?: string | null;
}

export interface HandoverOccurrence {
  id: string;
  name: string;
  start: string;
  participants: number;
  /** The pickup window is open now. */
  can_record: boolean;
}

export interface RosterEntry {
  participant_id: string;
  name: string;
  persons: (Pick<PickupPerson, 'id' | 'name' | 'relation' | 'note'> & { phone_hint?: string | null })[];
  guardians: Pick<GuardianLink, 'user_id' | 'name'>[];
  code_active?: boolean;
  handed_over?: boolean;
  handed_over_at?: string | null;
}

export interface HandoverRoster {
  occurrence: { id: string };
  can_record: boolean;
  window: { from: string; until: string };
  items: RosterEntry[];
}

export type MediaConsentKind = 'photos_internal' | 'photos_public' | 'video_recording' | 'name_with_photo';
export type ConsentChoices = Record<MediaConsentKind, boolean>;

export interface MediaConsent extends ConsentChoices {
  /** Until a decision is saved, every consent counts as refused. */
  recorded: boolean;
  version: number;
  updated_at?: string | null;
  updated_by_name?: string | null;
}

export interface ConsentChange {
  granted?: string[] | null;
  withdrawn?: string[] | null;
}

export interface SafetyEvent {
  id: string;
  /** "guardian", "pickup", "consent" and others. */
  domain: string;
  event: string;
  detail?: SafetyEventDetail | null;
  created_at: string;
  actor_name?: string | null;
}

/** Each event has a few of these. */
interface SafetyEventDetail extends ConsentChange {
  kind?: string;
  name?: string;
  relation?: string | null;
  person_name?: string;
  person_relation?: string | null;
  method?: string;
  deactivated_persons?: number | null;
}

export interface FamilySafetyChild {
  id: string;
  name: string;
  /** Decides for themself. */
  adult?: boolean;
  guardians: GuardianLink[];
  max_guardians: number;
  requests: GuardianRequest[];
  pickup: ChildPickup;
  handovers: HandoverRecord[];
  consent: MediaConsent;
}

export type SafetyModuleRole = 'parent' | 'admin' | 'instructor';

/** Each role gets only the lists of its own view. */
export interface FamilySafetyOverview {
  /** A `SafetyModuleRole`, or one that a newer server adds. */
  role: string;
  /** May decide disputed requests. */
  senior?: boolean;
  children?: FamilySafetyChild[] | null;
  requests?: GuardianRequest[] | null;
  occurrences?: HandoverOccurrence[] | null;
  handovers?: HandoverRecord[] | null;
  groups?: { id: string; name: string }[] | null;
}

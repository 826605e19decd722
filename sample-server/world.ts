import type { Appointments, BootstrapData, Enrollment, Invoice } from '../src/core/records';
import type { AccessPolicy, SessionUser } from '../src/core/session';

export interface Account extends Omit<SessionUser, 'access_policy'> {
  /** What each organization has taken away from the person's role, by the organization's id. */
  policies?: Record<string, AccessPolicy>;
  /** When the person came to each organization, by its id. */
  since?: Record<string, string>;
  /** Asked for a second factor at every sign-in. */
  mfa?: boolean;
  /** The participants that a parent looks after. */
  participant_ids: string[];
  /** Set once the person has chosen an own password; until then the sample accounts' common one holds. */
  password?: string;
  recovery_codes?: string[];
  aliases: { alias: string; active: boolean; version: number }[];
  failed_attempts: number;
  locked_until: string | null;
}

export interface Session {
  id: string;
  user_id: string;
  /** The organization that the person works in. */
  tenant_id: string;
  csrf: string;
  agent: string;
  created_at: string;
}

/** A place in a group, or in its queue, with what only the server knows of it. */
export interface StoredEnrollment extends Enrollment {
  /** The first of the places that a move or a renewal has led on from; unset for that one. */
  way?: string;
  /** The place after which this one begins. */
  renews?: string;
}

/** A charge with what only the server knows of it. */
export interface StoredInvoice extends Invoice {
  enrollment_id?: string | null;
  /** It is what the group costs once, at the beginning. */
  is_entry?: boolean;
  /** The pass or the booking of an appointment that it pays for. */
  pays_for?: string;
  /** An earlier payment by which a transfer made the amount smaller. */
  carried_amount?: number;
  /** The unpaid part that was taken off the amount when the enrollment ended. */
  credited_amount?: number;
  /** Received for what was called off, and not returned. Unset while nothing was called off. */
  held_amount?: number;
  /** The office's task to return or credit that money, which waits until the task is done. */
  held_task?: string;
  /** Its goods are coming back: money that is returned for them is not owed again. */
  is_returned?: boolean;
  updated_at?: string;
  /** Payments, corrections and refunds, by the reference that their sender gave them. */
  entries?: {
    reference: string;
    kind: 'settle' | 'correct' | 'refund-record';
    amount: number;
    /** What the charge came to until then. */
    amount_before?: number;
    method: string;
    reason: string | null;
    /** Who recorded it; empty for what an operator confirmed. */
    actor_name?: string;
    created_at: string;
  }[];
}

type Lists = Required<Omit<BootstrapData, 'acceptances' | 'appointments' | 'enrollments' | 'invoices' | 'waitlist'>>;

/** All records of an organization's shared data, before any role's view of them. */
type Records = Lists & {
  enrollments: StoredEnrollment[];
  invoices: StoredInvoice[];
  appointments: Appointments;
};

export interface Organization {
  id: string;
  name: string;
  slug: string;
}

/** Values that come into being when they are first asked for: as a copy of the original's, or empty. */
class Memory {
  private readonly values = new Map<() => unknown, unknown>();

  constructor(private readonly original?: Memory) {}

  recall<T>(empty: () => T): T {
    if (!this.values.has(empty)) {
      const seeded = this.original?.values.get(empty);
      // What is frozen will never change, so all copies share it.
      const own = Object.isFrozen(seeded) ? seeded : structuredClone(seeded);
      this.values.set(empty, own ?? empty());
    }
    return this.values.get(empty) as T;
  }

  /** Puts another value in the place of each one, also of those that nobody has asked for yet. */
  revise(work: (value: unknown) => unknown): void {
    const all = new Set([...this.values.keys(), ...(this.original?.values.keys() ?? [])]);
    for (const empty of all) this.values.set(empty, work(this.recall(empty)));
  }
}

/** Declares something that every organization remembers for itself: plain data, changed in place. */
export function organizationState<T extends object>(empty: () => T): (world: World) => T {
  return (world) => world.memory.recall(empty);
}

/** Declares something that all organizations of a copy share. */
export function platformState<T extends object>(empty: () => T): (world: World) => T {
  return (world) => world.platform.memory.recall(empty);
}

const recordsOf = organizationState<Records>(() => ({
  participants: [],
  groups: [],
  programs: [],
  branches: [],
  rooms: [],
  staff: [],
  invoices: [],
  documents: [],
  skills: [],
  tasks: [],
  leads: [],
  support: [],
  events: [],
  products: [],
  lesson_plans: [],
  availability: [],
  workflows: [],
  sites: [],
  occurrences: [],
  enrollments: [],
  attendance: [],
  absences: [],
  credits: [],
  categories: [],
  appointments: { slots: [], bookings: [] },
}));
const accountsOf = platformState<Account[]>(() => []);
const sessionsOf = platformState<Record<string, Session>>(() => ({}));

/** One organization in one browser's copy. Areas keep the rest of it with `organizationState`. */
export class World {
  constructor(
    readonly platform: Platform,
    readonly organization: Organization,
    readonly memory = new Memory(),
  ) {}

  get data(): Records {
    return recordsOf(this);
  }

  /** The people of all organizations. */
  get accounts(): Account[] {
    return accountsOf(this);
  }

  /** By token: the cookie of a browser or the bearer token of a phone. */
  get sessions(): Record<string, Session> {
    return sessionsOf(this);
  }
}

/** Everything that one browser sees and may change as it likes: all organizations, and what they share. */
export class Platform {
  /** By the organization's id. */
  readonly worlds = new Map<string, World>();

  constructor(readonly memory = new Memory()) {}

  /** Adds an organization in which nothing has happened yet. */
  found(organization: Organization, memory?: Memory): World {
    const world = new World(this, { ...organization }, memory);
    this.worlds.set(organization.id, world);
    return world;
  }

  /** Costs next to nothing: each state is copied when it is first used. The original must not change afterwards. */
  copy(): Platform {
    const copy = new Platform(new Memory(this.memory));
    for (const { organization, memory } of this.worlds.values()) copy.found(organization, new Memory(memory));
    return copy;
  }
}

import type { Context } from 'hono';
import type { SessionUser, UserRole } from '../src/core/session';
import type { Reach } from './reach';
import type { Session, World } from './world';

export interface Env {
  Variables: {
    /** This browser's copy of the organization's data. */
    world: World;
    /** Who asks; on paths that need no sign-in there may be nobody. */
    user: SessionUser;
    /** What that person works with. */
    reach: Reach;
    session: Session;
    /** The name of the copy. */
    copy: string;
  };
}
export type Call = Context<Env>;

/** An answer that refuses the request; thrown anywhere, turned into JSON by the app. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 410 | 422 | 429 | 500 | 503,
    readonly code: string,
    message: string,
    readonly fields?: { field: string; message: string }[],
  ) {
    super(message);
  }
}

export function refuse(...details: ConstructorParameters<typeof Refusal>): never {
  throw new Refusal(...details);
}

export function invalid(field: string, message: string): never {
  throw new Refusal(422, 'VALIDATION', 'Sprawdź wypełnione pola', [{ field, message }]);
}

/** As `invalid`, for the screens that show the message of a refusal but not its fields. */
export function refuseValue(field: string, message: string): never {
  throw new Refusal(422, 'VALIDATION', message, [{ field, message }]);
}

export function notFound(): never {
  throw new Refusal(404, 'NOT_FOUND', 'Nie znaleziono wpisu. Mógł zostać usunięty.');
}

/** Lets only these roles pass. */
export function allow(call: Call, ...roles: readonly UserRole[]): SessionUser {
  const user = call.get('user');
  if (!roles.includes(user.role)) refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');
  return user;
}

/** Refuses a write that was made against an older state of the record. */
export function checkVersion(record: { version: number }, sent: unknown): void {
  if (Number(sent) !== record.version) {
    refuse(409, 'VERSION_CONFLICT', 'Wpis zmienił się w międzyczasie. Odśwież dane i spróbuj ponownie.');
  }
}

/** Applies an accepted change: the version grows by exactly one. */
export function change<T extends { version: number }>(record: T, values: Partial<T>): T {
  return Object.assign(record, values, { version: record.version + 1 });
}

/** A body of the contract as it arrives: the names are known, the values still have to be checked. */
export type Sent<Body> = { [Name in keyof Body]?: unknown };

export async function body<T = Record<string, unknown>>(call: Call): Promise<T> {
  return ((await call.req.json().catch(() => null)) ?? {}) as T;
}

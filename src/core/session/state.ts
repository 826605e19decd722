import { raise } from '../events';
import { isNative } from '../platform';
import { deviceStorage } from '../storage';
import { secureStorage } from './secure-storage';
import { emptyMark, forgetMark, isSameSession, keepMark } from './tabs';
import type { SessionUser } from './user';

const tokenKey = 'orva_session';
const signedInKey = 'orva_signed_in';

let csrfToken = '';
let bearerToken = '';
let generation = 0;
let owner = '';
let expired = false;

export function getCsrfToken(): string {
  return csrfToken;
}

export function getBearerToken(): string {
  return bearerToken;
}

export function setCsrfToken(token: string): void {
  csrfToken = token;
}

/** Grows with every change of who the client speaks for. Long work compares it to notice such a change. */
export function getSessionGeneration(): number {
  return generation;
}

export function bumpSessionGeneration(): void {
  generation++;
  raise('orva-session-cleared');
}

/** Names who is signed in where, and since when: it differs after every change of session, person or organization. */
export function sessionStamp(): string {
  return `${generation}|${owner}`;
}

/** Names the person and the organization alone, whatever session it is; "" while nobody is known to be signed in. */
export function sessionOwner(): string {
  return owner;
}

/**
 * Takes up who is signed in, as the server has answered to a question asked under that mark of the session. True when
 * this page has shown another person or organization until now.
 */
export function setSessionOwner(user: Partial<Pick<SessionUser, 'id' | 'tenant_id'>>, mark: string | null): boolean {
  const before = owner;
  owner = `${user.tenant_id}|${user.id}`;
  expired = false;
  keepMark(owner, mark);
  return before !== '' && before !== owner;
}

/** This page speaks for nobody, or for somebody of whom it has yet to hear. */
export function forgetSessionOwner(): void {
  owner = '';
  forgetMark();
}

/** The session has ended by itself. */
export function expireSession(): void {
  // Whoever has never signed in, or has signed out in another tab, misses nothing.
  expired ||= owner ? isSameSession(false) : isSignedIn();
  forgetSessionOwner();
  setSignedIn(false);
  bumpSessionGeneration();
}

/** Whether the last session has expired, until the next one begins. */
export function hasSessionExpired(): boolean {
  return expired;
}

/** Whether this browser believes a session is in progress. A hint, never a credential. */
export function isSignedIn(): boolean {
  return deviceStorage.get(signedInKey) === '1';
}

export function setSignedIn(on: boolean): void {
  if (on) deviceStorage.set(signedInKey, '1');
  else deviceStorage.remove(signedInKey);
}

let restoring: Promise<void> | undefined;

/** Takes up the token that the phone keeps; every call waits for the same reading. In a browser it does nothing. */
export function restoreSessionToken(): Promise<void> {
  if (!isNative) return Promise.resolve();
  restoring ??= secureStorage.get(tokenKey).then(
    (token) => {
      bearerToken ||= String(token ?? '');
    },
    () => undefined,
  );
  return restoring;
}

/** Where the phone refuses to keep the token it holds for this run, and no earlier one comes back with the next. */
export async function keepSessionToken(token: string): Promise<void> {
  bumpSessionGeneration();
  bearerToken = token;
  if (isNative) await secureStorage.set(tokenKey, token).catch(() => secureStorage.remove(tokenKey).catch(() => {}));
}

export async function clearSession(): Promise<void> {
  bumpSessionGeneration();
  bearerToken = '';
  csrfToken = '';
  expired = false;
  emptyMark();
  forgetSessionOwner();
  setSignedIn(false);
  // The server knows the token no more, so one that the phone does not let go of opens nothing.
  if (isNative) await secureStorage.remove(tokenKey).catch(() => {});
}

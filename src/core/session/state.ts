import { raise } from '../events';
import { isNative } from '../platform';
import { deviceStorage } from '../storage';
import { secureStorage } from './secure-storage';
import type { SessionUser } from './user';

const tokenKey = 'orva_session';
const signedInKey = 'orva_signed_in';

let csrfToken = '';
let bearerToken = '';
let generation = 0;
let owner = '';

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

export function setSessionOwner(user: Partial<Pick<SessionUser, 'id' | 'tenant_id'>>): void {
  owner = `${user.tenant_id}|${user.id}`;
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

export async function keepSessionToken(token: string): Promise<void> {
  bumpSessionGeneration();
  bearerToken = token;
  if (isNative) await secureStorage.set(tokenKey, token);
}

export async function clearSession(): Promise<void> {
  bumpSessionGeneration();
  bearerToken = '';
  csrfToken = '';
  setSignedIn(false);
  if (isNative) await secureStorage.remove(tokenKey);
}

import { isNative } from '../platform';
import { deviceStorage } from '../storage';

/*
 * The tabs of a browser share one session, for they share its cookie: whoever signs in or out in one of them, or enters
 * another organization, does so for all. This mark in the device's storage tells the others. It names who is signed in
 * and where, is another one after every sign-in, missing while no tab has heard that from the server, and empty after a
 * sign-out.
 */
const markKey = 'orva_signed_in_mark';

/** The mark under which this tab has heard whom it speaks for; null where storage is blocked, undefined for nobody. */
let known: string | null | undefined;
let ends = false;

/**
 * Loads the page anew, at another address if one is given, for whoever speaks from now on for somebody else or in
 * another organization. Until it has gone, nothing that was begun on it goes out any more.
 */
export function startAnew(address?: string): void {
  ends = true;
  // The browser may keep the page as it stands, for the way back to it.
  window.addEventListener('pageshow', () => window.location.reload());
  if (address) window.location.assign(address);
  else window.location.reload();
}

export const isPageEnding = () => ends;

export function sessionMark(): string | null {
  return isNative ? null : deviceStorage.get(markKey);
}

/**
 * Whether this tab still speaks for the person and organization that it shows. False also when it cannot tell: where
 * storage is blocked, every write has to ask the server first.
 */
export function isSameSession(writes: boolean): boolean {
  if (ends) return false;
  if (isNative || known === undefined) return true;
  const mark = sessionMark();
  return mark === known && (mark !== null || !writes);
}

/** The server has said who is signed in. It was asked under the mark `asked`; when that has changed since, this is old news. */
export function keepMark(owner: string, asked: string | null): void {
  known = asked;
  if (isNative || asked !== sessionMark() || asked?.startsWith(`${owner} `)) return;
  if (!deviceStorage.set(markKey, `${owner} ${Math.random()}`)) deviceStorage.remove(markKey);
  known = sessionMark();
}

/** Somebody signs in or out here, or enters another organization: every tab has to ask anew. */
export function dropMark(): void {
  if (!isNative) deviceStorage.remove(markKey);
  if (known) known = null;
}

/** The server has refused that: the other tabs need not ask. */
export function restoreMark(mark: string | null): void {
  if (mark !== null && sessionMark() === null) deviceStorage.set(markKey, mark);
}

/** Somebody has signed out: the other tabs need not ask either. */
export function emptyMark(): void {
  if (!isNative) deviceStorage.set(markKey, '');
}

/**
 * Whether another tab has signed out the person whom this one shows. A mark that is missing says nothing of the kind: a
 * session that has expired may be on its way back, and a browser may have cleared its storage.
 */
export const isSignedOutElsewhere = () => !!known && !ends && sessionMark() === '';

/**
 * Calls back when another tab may have changed who is signed in. While one is still signing in, the server would answer
 * that the former session has expired, and what is typed here would go with it.
 */
export function watchTabs(look: () => void): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key !== markKey || newValue !== null) look();
  });
}

/** This tab speaks for nobody, or for somebody of whom it has yet to hear. */
export function forgetMark(): void {
  known = undefined;
}

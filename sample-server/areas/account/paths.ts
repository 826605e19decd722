/*
 * Signs people in and out, resets forgotten passwords and holds the checks of identity that the
 * security paths share. Signing in finds the account, looks at the lock, the password, the
 * memberships and the second factor in that order, and only then starts a session. A forgotten
 * password leaves a token in shared state and a link in the mail; the reset takes the token back,
 * sets the password and ends the person's sessions. Accounts are changed in place, so each change
 * shows at once to whatever reads the same world.
 */
import type { Hono } from 'hono';
import { deleteCookie } from 'hono/cookie';
import { hours, iso, minutes } from '../../clock';
import { body, type Call, type Env, invalid, notFound, refuse } from '../../http';
import { mailOf } from '../../mail';
import { startSession } from '../../session';
import type { Account, World } from '../../world';
import { resetsOf, securityEventsOf } from './state';

/** The password of every sample account. */
export const commonPassword = () => process.env.ORVANO_SAMPLE_PASSWORD || 'orvano-przyklad';
/**
 * Compared as it stands with the one-time code given at sign-in, in confirmations and when the
 * second factor is set up.
 */
export const appCode = '123456';
export const policy = { lock_after: 10, lock_minutes: 15, free_failures: 3 };

export interface Proof {
  password?: string;
  otp?: string;
  recovery?: string;
}

/**
 * Puts the newest event first; the list on the security page relies on that order. `by_you` is
 * false for what the person did not do, such as a lock after wrong passwords.
 */
export function recordEvent(world: World, account: Account, action: string, by_you = true) {
  securityEventsOf(world).unshift({ user_id: account.id, action, created_at: iso(Date.now()), by_you });
}

/** By e-mail address or by one of the person's active aliases. */
export function findAccount(world: World, name: string): Account | undefined {
  // Only the typed name is folded, so stored addresses and aliases have to be in lower case to
  // match.
  const wanted = name.trim().toLowerCase();
  return world.accounts.find(
    ({ email, aliases }) => email === wanted || aliases.some(({ alias, active }) => active && alias === wanted),
  );
}

/**
 * An account without a password of its own answers to the common one. A missing password in the
 * request matches neither.
 */
export const holdsPassword = (account: Account, password: unknown) =>
  password === (account.password ?? commonPassword());

/** A password that a person may choose. */
export function acceptedPassword(password: unknown): string {
  if (typeof password === 'string' && password.length >= 12) return password;
  return invalid('password', 'Hasło musi mieć co najmniej 12 znaków.');
}

/** Whether the second factor is right. A recovery code counts once. */
function secondFactorHolds(account: Account, { otp, recovery }: Proof): boolean {
  const codes = account.recovery_codes ?? [];
  const code = recovery?.trim().toLowerCase() ?? '';
  // An absent or unknown recovery code is no failure yet: the one-time code then decides. A
  // matching recovery code wins and is spent even if a right one-time code came with it.
  if (!codes.includes(code)) return otp === appCode;
  account.recovery_codes = codes.filter((other) => other !== code);
  return true;
}

/** Asks for the second factor of those who have one. */
export function checkSecondFactor(account: Account, proof: Proof): void {
  if (!account.mfa) return;
  if (!proof.otp && !proof.recovery) refuse(401, 'MFA_REQUIRED', 'Podaj kod z aplikacji uwierzytelniającej.');
  if (!secondFactorHolds(account, proof)) {
    refuse(401, 'MFA_REQUIRED', 'Kod jest nieprawidłowy lub został już użyty.');
  }
}

/**
 * Cuts twelve random hex digits out of a UUID and leaves out the fixed version digit:
 * 12345678-9abc-4def-… becomes 345678-9abcde. They are in lower case, as the check for recovery
 * codes expects.
 */
export const newCodes = () =>
  Array.from({ length: 10 }, () => crypto.randomUUID().replace(/^..(.{6})-(....)-4(..).*/, '$1-$2$3'));

export function ownAccount(call: Call): Account {
  const account = call.get('world').accounts.find(({ id }) => id === call.get('user').id);
  return account ?? notFound();
}

/** A change to the account itself is confirmed with the password and, where there is one, the second factor. */
export function confirm(account: Account, proof: Proof) {
  // The password comes first, so a wrong one does not use up a recovery code.
  if (!holdsPassword(account, proof.password)) {
    refuse(403, 'PASSWORD_INVALID', 'Aktualne hasło jest nieprawidłowe.');
  }
  if (account.mfa && !secondFactorHolds(account, proof)) {
    refuse(403, 'MFA_INVALID', 'Kod uwierzytelniający jest nieprawidłowy.');
  }
}

export function accountPaths(api: Hono<Env>) {
  api.post('/auth/login', async (call) => {
    const world = call.get('world');
    const proof = await body<Proof & { email?: string }>(call);
    const account = findAccount(world, String(proof.email ?? ''));
    // Comes before the password, so during a lock even the right one is refused, and further
    // attempts are not counted.
    if (account?.locked_until && Date.parse(account.locked_until) > Date.now()) {
      refuse(
        429,
        'ACCOUNT_LOCKED',
        'Logowanie na to konto jest chwilowo wstrzymane. Spróbuj ponownie za kilkanaście minut.',
      );
    }
    if (!account || !holdsPassword(account, proof.password)) {
      // Counts before comparing: the tenth wrong password makes 10 >= 10 and sets the lock. That
      // request still gets the 401 below; the next one meets the 429.
      if (account && ++account.failed_attempts >= policy.lock_after) {
        account.locked_until = iso(Date.now() + minutes(policy.lock_minutes));
        recordEvent(world, account, 'auth.account_locked', false);
      }
      refuse(401, 'INVALID_CREDENTIALS', 'Nieprawidłowy e-mail, alias lub hasło.');
    }
    // Only an empty list is refused; an account without the field passes.
    if (account.memberships?.length === 0) {
      refuse(403, 'NO_MEMBERSHIP', 'To konto nie ma już dostępu do żadnej organizacji.');
    }
    checkSecondFactor(account, proof);
    Object.assign(account, { failed_attempts: 0, locked_until: null });
    return call.json(startSession(call, world, account));
  });

  api.post('/auth/logout', (call) => {
    const { sessions } = call.get('world');
    // Sessions are kept by token, while the call holds the session object, so the entry is found
    // by identity.
    for (const [token, session] of Object.entries(sessions)) {
      if (session === call.get('session')) delete sessions[token];
    }
    deleteCookie(call, 'orva_session', { path: '/' });
    return call.json({ message: 'Wylogowano.' });
  });

  api.post('/auth/forgot', async (call) => {
    const world = call.get('world');
    const account = findAccount(world, String((await body(call)).email ?? ''));
    if (account) {
      const token = crypto.randomUUID();
      resetsOf(world)[token] = { user_id: account.id, until: Date.now() + hours(1) };
      // The token stands in the fragment, which browsers do not send to a server with the page
      // request.
      const link = `${new URL(call.req.url).origin}/odzyskaj-haslo#token=${token}`;
      mailOf(world).push({ to: account.email, subject: 'Ustaw nowe hasło', link });
    }
    // The answer is the same whether or not an account was found.
    return call.json({ message: 'Jeśli konto istnieje, wysłaliśmy na jego adres link do ustawienia hasła.' });
  });

  api.post('/auth/reset', async (call) => {
    const { token = '', password } = await body<{ token?: string; password?: string }>(call);
    const { accounts, sessions } = call.get('world');
    const resets = resetsOf(call.get('world'));
    const reset = resets[token];
    const account = accounts.find(({ id }) => id === reset?.user_id);
    if (!reset || !account || reset.until < Date.now()) {
      refuse(410, 'RESET_EXPIRED', 'Ten link wygasł lub został już użyty. Poproś o nowy.');
    }
    // The new password is checked before the token is deleted, so after one that is too short the
    // link still works. Success also lifts a lock.
    Object.assign(account, { password: acceptedPassword(password), failed_attempts: 0, locked_until: null });
    delete resets[token];
    // Whoever knew the old password is signed out everywhere.
    for (const [key, { user_id }] of Object.entries(sessions)) if (user_id === account.id) delete sessions[key];
    return call.json({ message: 'Hasło zostało zmienione. Możesz się zalogować.' });
  });

  api.get('/me', (call) => call.json({ ...call.get('user'), csrf: call.get('session').csrf }));
}

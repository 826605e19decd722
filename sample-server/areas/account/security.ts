/*
 * Lets signed-in people look after their own account: second factor, recovery codes, sessions,
 * aliases and the organization they work in. Each path starts from the caller's user or session,
 * so an id from the path matches only what belongs to that person. Sensitive changes go through
 * `confirm` with the password and, if enabled, the second factor. Setting up the second factor
 * takes two calls, which share a deadline kept by account. Several changes leave an event in the
 * list that the page shows.
 */
import type { Hono } from 'hono';
import type {
  AccountSecurityStatus,
  AuthSession,
  MfaSetup,
  SecurityEvent,
} from '../../../src/panel/organization/account/api';
import { minutes } from '../../clock';
import { body, checkVersion, type Env, invalid, notFound, refuse } from '../../http';
import { appCode, confirm, newCodes, ownAccount, type Proof, policy, recordEvent } from './paths';
import { mfaSetupsOf, securityEventsOf } from './state';

/** What the account page offers for keeping the account safe; signing in itself is the account's own file. */
export function accountSecurityPaths(api: Hono<Env>) {
  api.get('/auth/security', (call) => {
    const { mfa = false, recovery_codes = [], locked_until, failed_attempts } = ownAccount(call);
    // A lock that has run out stays on the account but is reported as null.
    const isLocked = locked_until !== null && Date.parse(locked_until) > Date.now();
    return call.json<AccountSecurityStatus>({
      mfa_enabled: mfa,
      recovery_remaining: recovery_codes.length,
      login_protection: { locked_until: isLocked ? locked_until : null, failed_attempts, policy },
    });
  });

  api.get('/auth/security/events', (call) => {
    // Events are stored newest first, so the slice below takes the latest twenty without sorting.
    const own = securityEventsOf(call.get('world')).filter(({ user_id }) => user_id === call.get('user').id);
    const items = own.slice(0, 20).map(({ user_id, ...event }): SecurityEvent => event);
    return call.json({ items });
  });

  api.post('/auth/mfa/setup', async (call) => {
    const account = ownAccount(call);
    confirm(account, await body<Proof>(call));
    // Nothing is enabled yet; this only opens ten minutes for the confirmation. Starting again
    // replaces the deadline.
    mfaSetupsOf(call.get('world'))[account.id] = Date.now() + minutes(10);
    return call.json<MfaSetup>({ secret: 'JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP' });
  });

  api.post('/auth/mfa/confirm', async (call) => {
    const setups = mfaSetupsOf(call.get('world'));
    const account = ownAccount(call);
    // No set-up counts as time 0, long past, so it gets the same answer as an expired one.
    const validUntil = setups[account.id] ?? 0;
    if (validUntil < Date.now()) refuse(410, 'MFA_SETUP_EXPIRED', 'Konfiguracja wygasła. Rozpocznij ją ponownie.');
    const { otp } = await body<Proof>(call);
    // A wrong code leaves the set-up in place, so the person may try again until the deadline.
    if (otp !== appCode) refuse(422, 'MFA_INVALID', 'Kod uwierzytelniający jest nieprawidłowy.');
    delete setups[account.id];
    // The codes go out in full here and after a rotation; the status path gives only how many are
    // left.
    Object.assign(account, { mfa: true, mfa_enrollment_required: false, recovery_codes: newCodes() });
    recordEvent(call.get('world'), account, 'mfa.enabled');
    return call.json({ recovery_codes: account.recovery_codes });
  });

  api.post('/auth/mfa/recovery/rotate', async (call) => {
    const account = ownAccount(call);
    if (!account.mfa) refuse(409, 'MFA_NOT_ENABLED', 'Najpierw włącz drugi składnik.');
    confirm(account, await body<Proof>(call));
    account.recovery_codes = newCodes();
    recordEvent(call.get('world'), account, 'mfa.recovery_rotated');
    return call.json({ recovery_codes: account.recovery_codes });
  });

  api.get('/auth/sessions', (call) => {
    const { sessions } = call.get('world');
    const own = Object.values(sessions).filter(({ user_id }) => user_id === call.get('user').id);
    // The current session comes first, then the newest. The times are compared as text, which
    // follows time as long as all share one ISO format.
    const items = own
      .map(
        ({ id, agent, created_at }): AuthSession => ({
          id,
          agent,
          created_at,
          current: id === call.get('session').id,
        }),
      )
      .sort((a, b) => Number(b.current) - Number(a.current) || b.created_at.localeCompare(a.created_at));
    return call.json({ items });
  });

  api.delete('/auth/sessions/:id', (call) => {
    const world = call.get('world');
    // The path names a session by its id, not by the token that is its key. Somebody else's
    // session gives the same 404 as one that does not exist.
    const entry = Object.entries(world.sessions).find(
      ([, { id, user_id }]) => id === call.req.param('id') && user_id === call.get('user').id,
    );
    if (!entry) notFound();
    delete world.sessions[entry[0]];
    recordEvent(world, ownAccount(call), 'session.revoked');
    return call.json({ message: 'Sesja została zakończona.' });
  });

  api.post('/auth/sessions/revoke-others', (call) => {
    const world = call.get('world');
    // Spares the session that makes the call, so the person stays signed in here.
    for (const [token, { id, user_id }] of Object.entries(world.sessions)) {
      if (user_id === call.get('user').id && id !== call.get('session').id) delete world.sessions[token];
    }
    recordEvent(world, ownAccount(call), 'sessions.revoked_others');
    return call.json({ message: 'Pozostałe sesje zostały zakończone.' });
  });

  api.get('/auth/aliases', (call) => call.json({ items: ownAccount(call).aliases }));

  api.post('/auth/aliases', async (call) => {
    const account = ownAccount(call);
    const { alias = '', ...proof } = await body<Proof & { alias?: string }>(call);
    confirm(account, proof);
    // One letter and 2 to 39 further characters make 3 to 40. Capitals are refused because signing
    // in folds the typed name to lower case.
    if (!/^[a-z][a-z0-9._-]{2,39}$/.test(alias))
      invalid('alias', 'Użyj od 3 do 40 małych liter, cyfr, kropek, myślników lub podkreśleń. Zacznij od litery.');
    // Looks at all accounts and at inactive aliases too, so one that is switched off stays
    // reserved.
    const isTaken = call.get('world').accounts.some(({ aliases }) => aliases.some((other) => other.alias === alias));
    if (isTaken) refuse(409, 'ALIAS_TAKEN', 'Ten alias jest już zajęty. Wybierz inny.');
    // A new alias starts active, so the limit has to be checked before it is added.
    checkActiveAliases(account.aliases);
    account.aliases.push({ alias, active: true, version: 1 });
    return call.json({ message: 'Alias zapisany.' });
  });

  api.patch('/auth/aliases/:alias', async (call) => {
    const account = ownAccount(call);
    const { version, active, ...proof } = await body<Proof & { version?: number; active?: boolean }>(call);
    confirm(account, proof);
    const alias = account.aliases.find((one) => one.alias === call.req.param('alias')) ?? notFound();
    checkVersion(alias, version);
    // Only switching on can exceed the limit. Without the second condition, saving an already
    // active alias again would be refused when three are active.
    if (active && !alias.active) checkActiveAliases(account.aliases);
    // Anything but true switches the alias off, a missing value included. The raised version lets
    // a later save based on the old state be noticed.
    Object.assign(alias, { active: active === true, version: alias.version + 1 });
    return call.json({ message: 'Alias zapisany.' });
  });

  api.post('/auth/context', async (call) => {
    const { tenant_id } = await body<{ tenant_id?: string }>(call);
    const membership = call.get('user').memberships?.find((one) => one.tenant_id === tenant_id) ?? notFound();
    // Changes this session alone; the person's other sessions keep their organization.
    call.get('session').tenant_id = membership.tenant_id;
    return call.json({ message: 'Zmieniono organizację.' });
  });
}

/**
 * To be called before an alias is added or switched on: with two active it passes and the third
 * may follow, with three it refuses.
 */
function checkActiveAliases(aliases: readonly { active: boolean }[]) {
  if (aliases.filter(({ active }) => active).length >= 3) {
    refuse(409, 'ALIAS_LIMIT', 'Możesz mieć najwyżej 3 aktywne aliasy. Wyłącz jeden z nich.');
  }
}

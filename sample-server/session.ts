import { getCookie, setCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';
import { matchedRoutes } from 'hono/route';
import { isTeam } from '../src/core/session/roles';
import type { SessionUser } from '../src/core/session/user';
import { iso } from './clock';
import type { Copies } from './copies';
import { type Call, type Env, refuse } from './http';
import type { Account, World } from './world';

const copyCookie = 'orva_sample';
const sessionCookie = 'orva_session';
const copyName = /^[\w-]{1,80}$/;

const isPhone = (call: Call) => call.req.header('X-Orva-Native') === '1';

/** A token begins with the name of the copy it belongs to, for a phone keeps no cookie. */
const sentToken = (call: Call) =>
  call.req.header('Authorization')?.replace(/^Bearer /, '') ||
  (isPhone(call) ? '' : (getCookie(call, sessionCookie) ?? ''));

/** The copy that a call names: by header or query, by its cookie, else by its token. */
export function nameOfCopy(call: Call): string {
  const named = [
    call.req.header('X-Orva-Sample'),
    call.req.query('orva_sample'),
    isPhone(call) ? undefined : getCookie(call, copyCookie),
    sentToken(call).split('.')[0],
  ].find((name) => name && copyName.test(name));
  // A link that names a copy takes the browser into it.
  if (named && named === call.req.query('orva_sample') && !call.req.path.startsWith('/api/')) keepCopy(call, named);
  if (named) return named;
  const fresh = crypto.randomUUID();
  if (!isPhone(call)) keepCopy(call, fresh);
  return fresh;
}

function keepCopy(call: Call, name: string) {
  setCookie(call, copyCookie, name, { path: '/', sameSite: 'Lax', maxAge: 30 * 86_400 });
}

const openPaths = /^\/api\/v1\/(public\/|sample\/|auth\/(login|forgot|reset)$)/;
/** What a person may do before the second factor that the organization demands is set up. */
const enrolmentPaths = /^\/api\/v1\/(auth\/(mfa\/|security$|sessions$|logout$)|me$)/;

/** Finds the copy, the session and the person of a call. */
export function findSession(copies: Copies) {
  return createMiddleware<Env>(async (call, next) => {
    const name = nameOfCopy(call);
    const home = copies.get(name);
    const session = home.sessions[sentToken(call)];
    const account = home.accounts.find(({ id }) => id === session?.user_id);
    call.set('copy', name);
    call.set('world', (session && home.platform.worlds.get(session.tenant_id)) ?? home);
    if (session && account) {
      call.set('session', session);
      call.set('user', userOf(account, session.tenant_id));
    }
    await next();
  });
}

/** Refuses calls that need a session and have none. */
export const requireSession = createMiddleware<Env>(async (call, next) => {
  // A call that only the last route claims is answered by it, whoever asks.
  const known = matchedRoutes(call).some(({ path }) => !path.endsWith('*'));
  if (known && !openPaths.test(call.req.path)) {
    const user = call.get('user');
    if (!user) {
      if (sentToken(call)) refuse(401, 'SESSION_EXPIRED', 'Sesja wygasła. Zaloguj się ponownie.');
      refuse(401, 'AUTH_REQUIRED', 'Zaloguj się, aby kontynuować.');
    }
    const byCookie = !call.req.header('Authorization');
    if (byCookie && call.req.method !== 'GET' && call.req.header('X-CSRF-Token') !== call.get('session').csrf) {
      refuse(403, 'CSRF_INVALID', 'Nie udało się potwierdzić żądania. Odśwież stronę i spróbuj ponownie.');
    }
    if (user.mfa_enrollment_required && !enrolmentPaths.test(call.req.path)) {
      refuse(403, 'MFA_ENROLLMENT_REQUIRED', 'Najpierw skonfiguruj drugi składnik logowania.');
    }
  }
  await next();
});

/** The person as GET /me answers, in the organization of the session. */
function userOf(account: Account, tenantId: string): SessionUser {
  const { id, name, email, memberships = [] } = account;
  const membership = memberships.find(({ tenant_id }) => tenant_id === tenantId);
  const role = membership?.role ?? account.role;
  return {
    id,
    tenant_id: tenantId,
    tenant_name: membership?.name ?? account.tenant_name,
    role,
    name,
    email,
    mfa_enrollment_required: account.mfa_enrollment_required ?? false,
    synthetic: account.synthetic ?? false,
    // Limits are for the team: whose role is changed to a guardian's and back finds them as they were.
    access_policy: (isTeam(role) && account.policies?.[tenantId]) || null,
    memberships,
  };
}

/** Signs a person in; the answer's `token` is for phones, browsers get a cookie. */
export function startSession(call: Call, world: World, account: Account): { csrf: string; token?: string } {
  const token = `${call.get('copy')}.${crypto.randomUUID()}`;
  const csrf = crypto.randomUUID();
  world.sessions[token] = {
    id: crypto.randomUUID(),
    user_id: account.id,
    tenant_id: account.tenant_id,
    csrf,
    agent: call.req.header('User-Agent') ?? '',
    created_at: iso(Date.now()),
  };
  if (isPhone(call)) return { csrf, token };
  setCookie(call, sessionCookie, token, { path: '/', sameSite: 'Lax', httpOnly: true });
  return { csrf };
}

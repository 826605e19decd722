/*
 * Serves an organization's page to visitors and to staff, and turns an invitation into an account.
 * The page routes first compare the address in the path with the slug of the organization in the
 * call's world, then build one and the same answer in publicSite. Accepting an invitation works on
 * the accounts and invitations of that world: the checks run first, then the account is found or
 * made, and the invitation is taken away last.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { allow, body, type Call, type Env, refuse, staffRoles } from '../http';
import { makeAccount } from '../seed/accounts';
import { acceptedPassword, checkSecondFactor, findAccount, holdsPassword } from './account';

/** The organization's public page. Only what is published, and staff who agreed to be shown, stand on it. */
function publicSite(call: Call, preview = false) {
  const { data, organization } = call.get('world');
  const site = data.sites[0];
  if (!site || !(site.published || preview)) refuse(404, 'SITE_UNAVAILABLE', 'Ta strona nie jest teraz dostępna.');
  // Groups, staff and branches are copied field by field, so a field added to those records stays
  // out of the answer until it is named here. The site is spread last and therefore replaces the
  // default layout and sections.
  return {
    site: { layout: 'editorial', sections: ['hero', 'offers', 'team', 'faq', 'contact'], ...site },
    organization: {
      ...organization,
      contact: { name: organization.name, address: data.branches[0]?.address, contact_email: 'kontakt@przyklad.test' },
    },
    groups: data.groups
      .filter(({ published }) => published)
      .map(({ id, name, description, image, price }) => ({ id, name, description, image, price })),
    staff: data.staff
      .filter(({ public_profile }) => public_profile)
      .map(({ name, role, qualifications }) => ({ name, role, qualifications })),
    branches: data.branches.map(({ id, name, address, city }) => ({ id, name, address, city })),
  };
}

function checkAddress(call: Call, address: string | undefined) {
  if (address !== call.get('world').organization.slug)
    refuse(404, 'NOT_FOUND', 'Nie znaleźliśmy strony o tym adresie.');
}

export function publicPaths(api: Hono<Env>) {
  api.get('/public/site/:slug', (call) => {
    checkAddress(call, call.req.param('slug'));
    return call.json(publicSite(call));
  });

  api.get('/public/links/:alias', (call) => {
    checkAddress(call, call.req.param('alias'));
    return call.json(publicSite(call));
  });

  // The role is checked before the address, so a caller who is not staff is refused alike for
  // every address.
  api.get('/branding/preview/:alias', (call) => {
    allow(call, ...staffRoles);
    checkAddress(call, call.req.param('alias'));
    return call.json(publicSite(call, true));
  });

  api.post('/public/invite/accept', async (call) => {
    const sent = await body<Record<string, string | boolean | undefined>>(call);
    const { accounts, invitations } = call.get('world');
    // An accepted invitation has left this list, so using its token twice gets the same answer as
    // an expired one.
    const invitation = invitations.find(({ token }) => token === sent.token);
    if (!invitation || Date.parse(invitation.expires) < Date.now()) {
      refuse(410, 'INVITATION_EXPIRED', 'To zaproszenie wygasło albo zostało już wykorzystane. Poproś o nowe.');
    }
    if (!sent.terms || !sent.privacy || !sent.age_adult) {
      refuse(422, 'CONSENTS_REQUIRED', 'Zaznacz wymagane zgody.');
    }
    // An existing account must prove its password and then its second factor before the invitation
    // may touch it.
    const existing = findAccount(call.get('world'), invitation.email);
    if (existing) {
      if (!sent.existing_password) refuse(409, 'EXISTING_IDENTITY', 'Masz już konto. Potwierdź je swoim hasłem.');
      if (!holdsPassword(existing, sent.existing_password))
        refuse(403, 'PASSWORD_INVALID', 'Hasło jest nieprawidłowe.');
      checkSecondFactor(existing, sent);
    }
    // The name and the role count only for a new account; an existing one keeps its own.
    const account = existing ?? makeAccount(randomUUID(), String(sent.name ?? '').trim(), invitation.role);
    if (!existing) {
      accounts.push(Object.assign(account, { email: invitation.email, password: acceptedPassword(sent.password) }));
    }
    if (invitation.participant_id) account.participant_ids.push(invitation.participant_id);
    // Nothing is awaited after the body is read, so two requests cannot both accept one
    // invitation.
    invitations.splice(invitations.indexOf(invitation), 1);
    return call.json({ message: 'Zaproszenie przyjęte. Możesz się zalogować.' });
  });
}

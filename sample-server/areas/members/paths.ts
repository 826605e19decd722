/*
 * Serves the list of members, invitations, changes of role and removals, and the public acceptance
 * of an invitation. Changes by an owner or admin pass through managed, which picks the account,
 * and giveRole, which sets the role, ends sessions and tells the other areas. An invitation waits
 * in state shared by the whole platform until its token is accepted; only then is an account made
 * or confirmed. Consents and proofs are checked before the invitation is removed, so a refused
 * attempt can be repeated.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { UserRole } from '../../../src/core/session';
import { isTeam, managerRoles, ownerRoles } from '../../../src/core/session/roles';
import type {
  InvitationAcceptance,
  InvitationLink,
  MemberInvitation,
  OrganizationMember,
} from '../../../src/panel/organization/members/api';
import { hours, iso } from '../../clock';
import { allow, body, type Call, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { byName } from '../../lists';
import { mailOf } from '../../mail';
import { reachOf } from '../../reach';
import { find } from '../../records';
import type { Account, World } from '../../world';
import { acceptedPassword, checkSecondFactor, findAccount, holdsPassword } from '../account/paths';
import { audit } from '../audit/state';
import { keepSignupConsents, requireSignupConsents } from '../legal/signup';
import { guardianInvited, roleChanged } from './happenings';
import { addAccount, isEmail, joinStaff, membersOf, roleIn, setRole } from './people';
import { type Invitation, invitationsOf, withdrawInvitations } from './state';

/**
 * The order is also that of the members' list. A role left out, such as owner, can be neither
 * given nor changed here.
 */
const invitable: readonly UserRole[] = ['admin', 'manager', 'reception', 'instructor', 'parent'];

const roleField = (sent: unknown) =>
  invitable.find((role) => role === sent) ?? refuseValue('role', 'Wybierz rolę z listy.');

/** The member whose access the caller may change. */
function managed(call: Call): Account {
  // The search covers members of this organization only, so an account from elsewhere answers 404,
  // as an unknown id does.
  const { id } = allow(call, ...ownerRoles);
  const { account, role } =
    membersOf(call.get('world')).find((one) => one.account.id === call.req.param('id')) ?? notFound();
  if (account.id === id || !invitable.includes(role)) {
    refuse(403, 'MEMBER_PROTECTED', 'Nie można zmienić dostępu właściciela, operatora ani własnego.');
  }
  return account;
}

/** Gives a member another role, or none, which ends the access. It holds at once, in all of the person's browsers. */
function giveRole(call: Call, account: Account, role?: UserRole): void {
  const world = call.get('world');
  const { sessions, organization } = world;
  // Has to be read before setRole replaces it, because the listeners are told both roles.
  const former = roleIn(world, account);
  setRole(world, account, role);
  // Sessions of the same person in other organizations stay. The entries are listed before the
  // loop starts, so deleting from the object skips none of them.
  for (const [token, { user_id, tenant_id }] of Object.entries(sessions)) {
    if (user_id === account.id && tenant_id === organization.id) delete sessions[token];
  }
  // Told last, so that the listeners already find the new role in the world.
  roleChanged.tell(world, { account, former, role, actor: call.get('user') });
}

/**
 * Asked at acceptance. The author must still be a member with an owner's role, and one whose reach
 * has not been limited.
 */
const mayInvite = (world: World, { author_id }: Invitation) =>
  membersOf(world).some(({ account, role }) => account.id === author_id && ownerRoles.includes(role)) &&
  reachOf(world, author_id).isWhole;

/** The invited person's account: a new one, or the one that exists, once it has been confirmed. */
function invitedAccount(
  world: World,
  { email, role, participant_id }: Invitation,
  sent: Partial<InvitationAcceptance>,
): Account {
  // The address decides which way to go, and with it which proof is needed: a name and a new
  // password, or the existing password and, where there is one, the second factor.
  const existing = findAccount(world, email);
  if (!existing) {
    const name = String(sent.name ?? '').trim() || refuseValue('name', 'Podaj imię i nazwisko');
    return addAccount(world, role, { name, email, password: acceptedPassword(sent.password) });
  }
  // A separate code for a password that was not sent, so that the caller can tell it from a wrong
  // one.
  if (!sent.existing_password) refuse(409, 'EXISTING_IDENTITY', 'Masz już konto. Potwierdź je swoim hasłem.');
  if (!holdsPassword(existing, sent.existing_password)) refuse(403, 'PASSWORD_INVALID', 'Hasło jest nieprawidłowe.');
  checkSecondFactor(existing, sent);
  // Somebody without a role here gets the invited one, and the same role passes unchanged. A
  // different one is refused unless the invitation is for a child; then the former role stays, so
  // a receptionist invited as a guardian remains a receptionist.
  const present = roleIn(world, existing);
  if (!present) setRole(world, existing, role);
  else if (present !== role && !participant_id) {
    refuse(409, 'ALREADY_MEMBER', 'Masz już dostęp do tej organizacji. Inną rolę może nadać Ci jej administrator.');
  }
  return existing;
}

export function memberPaths(api: Hono<Env>) {
  api.get('/members', (call) => {
    allow(call, ...managerRoles);
    const { world, reach } = call.var;
    // A caller with a limited reach sees the whole team but, of the others, only those who look
    // after a participant within it. In the sorting a role outside the list has index -1 and comes
    // before admin, which has 0.
    const items = membersOf(world)
      .filter(
        ({ account, role }) =>
          reach.isWhole ||
          isTeam(role) ||
          account.participant_ids.some((participant_id) => reach.has({ participant_id })),
      )
      .map(({ account: { id, name, email }, role }): OrganizationMember => ({ id, name, email, role }))
      .sort((a, b) => invitable.indexOf(a.role) - invitable.indexOf(b.role) || byName(a, b));
    return call.json({ items });
  });

  api.post('/members/invite', async (call) => {
    const user = allow(call, ...ownerRoles);
    const world = call.get('world');
    const sent = await body<Sent<MemberInvitation>>(call);
    const role = roleField(sent.role);
    // Kept in small letters, because the comparison below and withdrawInvitations match addresses
    // exactly.
    const email = isEmail(sent.email) ? sent.email.toLowerCase() : refuseValue('email', 'Podaj poprawny e-mail');
    // A child counts only with the parent role; for other roles the id is ignored.
    const child = role === 'parent' && sent.participant_id ? find(world.data.participants, sent.participant_id) : null;
    // A guardian who is here already may still be invited to look after another child.
    if (!child && membersOf(world).some(({ account }) => account.email === email)) {
      refuse(409, 'ALREADY_MEMBER', 'Ta osoba ma już dostęp do organizacji.');
    }
    const token = randomUUID();
    // Valid for 48 hours, compared with the clock again at acceptance.
    const expires = iso(Date.now() + hours(48));
    const { id: author_id, tenant_id } = user;
    invitationsOf(world).push({ token, tenant_id, author_id, email, role, participant_id: child?.id, expires });
    // The query takes another browser into this copy of the sample data.
    const url = `${new URL(call.req.url).origin}/zaproszenie?orva_sample=${call.get('copy')}#token=${token}`;
    mailOf(world).push({ to: email, subject: 'Zaproszenie do Orvano', link: url });
    audit(world, user, 'member.invited', '', { email, role });
    return call.json({ message: 'Zaproszenie zostało utworzone.', url } satisfies InvitationLink);
  });

  api.post('/members/:id/role', async (call) => {
    const world = call.get('world');
    const account = managed(call);
    const role = roleField((await body(call)).role);
    giveRole(call, account, role);
    // Comes after the new role is set. A person who has a card from before keeps it, as joinStaff
    // then returns at once.
    if (role === 'instructor') joinStaff(world, account);
    audit(world, call.get('user'), 'member.role_changed', account.id, { role });
    return call.json({ message: 'Rola została zmieniona. Ta osoba zaloguje się ponownie.' });
  });

  api.post('/members/:id/deactivate', (call) => {
    const world = call.get('world');
    const account = managed(call);
    // Without a role this takes the access away. The account itself stays, so it can be invited
    // again.
    giveRole(call, account);
    // Otherwise an invitation sent earlier would let the person straight back in.
    withdrawInvitations(world, account.email);
    audit(world, call.get('user'), 'member.removed', account.id);
    return call.json({ message: 'Dostęp został odebrany.' });
  });

  api.post('/public/invite/accept', async (call) => {
    const sent = await body<Partial<InvitationAcceptance>>(call);
    const invitations = invitationsOf(call.get('world'));
    const invitation = invitations.find(({ token }) => token === sent.token);
    // The organization is the one that invited, which may differ from the one this browser is in.
    // From here on the work is done in its world.
    const world = invitation && call.get('world').platform.worlds.get(invitation.tenant_id);
    // An unknown token, a vanished organization, a passed date and an author who may not invite
    // any more all get the same answer.
    if (!invitation || !world || Date.parse(invitation.expires) < Date.now() || !mayInvite(world, invitation)) {
      refuse(410, 'INVITATION_EXPIRED', 'To zaproszenie wygasło albo zostało już wykorzystane. Poproś o nowe.');
    }
    // Stands before invitedAccount, so that missing consents leave neither a new account nor a new
    // role behind.
    requireSignupConsents(sent);
    const account = invitedAccount(world, invitation, sent);
    // Somebody who was here already has kept the former role.
    if (roleIn(world, account) === 'instructor') joinStaff(world, account);
    const { participant_id } = invitation;
    if (participant_id) guardianInvited.tell(world, { account, participant_id });
    keepSignupConsents(world, account.id, sent, 'terms');
    // Makes the invitation good for one use. It is removed this late so that a wrong password or a
    // missing code does not spend it.
    invitations.splice(invitations.indexOf(invitation), 1);
    audit(world, account, 'member.added', account.id, { role: invitation.role });
    if (participant_id) audit(world, account, 'guardian.added', participant_id, { user_id: account.id });
    return call.json({ message: 'Zaproszenie przyjęte. Możesz się zalogować.' });
  });
}

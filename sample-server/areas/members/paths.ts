import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { body, type Env, refuse } from '../../http';
import { makeAccount } from '../../seed/accounts';
import { acceptedPassword, checkSecondFactor, findAccount, holdsPassword } from '../account/paths';
import { invitationsOf } from './state';

export function memberPaths(api: Hono<Env>) {
  api.post('/public/invite/accept', async (call) => {
    const sent = await body<Record<string, string | boolean | undefined>>(call);
    const { accounts } = call.get('world');
    const invitations = invitationsOf(call.get('world'));
    const invitation = invitations.find(({ token }) => token === sent.token);
    if (!invitation || Date.parse(invitation.expires) < Date.now()) {
      refuse(410, 'INVITATION_EXPIRED', 'To zaproszenie wygasło albo zostało już wykorzystane. Poproś o nowe.');
    }
    if (!sent.terms || !sent.privacy || !sent.age_adult) {
      refuse(422, 'CONSENTS_REQUIRED', 'Zaznacz wymagane zgody.');
    }
    const existing = findAccount(call.get('world'), invitation.email);
    if (existing) {
      if (!sent.existing_password) refuse(409, 'EXISTING_IDENTITY', 'Masz już konto. Potwierdź je swoim hasłem.');
      if (!holdsPassword(existing, sent.existing_password))
        refuse(403, 'PASSWORD_INVALID', 'Hasło jest nieprawidłowe.');
      checkSecondFactor(existing, sent);
    }
    const account = existing ?? makeAccount(randomUUID(), String(sent.name ?? '').trim(), invitation.role);
    if (!existing) {
      accounts.push(Object.assign(account, { email: invitation.email, password: acceptedPassword(sent.password) }));
    }
    if (invitation.participant_id) account.participant_ids.push(invitation.participant_id);
    invitations.splice(invitations.indexOf(invitation), 1);
    return call.json({ message: 'Zaproszenie przyjęte. Możesz się zalogować.' });
  });
}

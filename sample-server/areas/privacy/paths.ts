/*
 * Serves the owner's privacy pages: the counts, a searchable list of participants, a preview for
 * one of them and the anonymization itself. The handlers get their world through `worldOfOwner`,
 * so the role is checked before any data is read. The rules and the changes come from the
 * anonymize module; the last route puts the consent, the password and the audit entry around them.
 */
import type { Hono } from 'hono';
import { ownerRoles } from '../../../src/core/session/roles';
import type {
  Anonymization,
  PrivacyOverview,
  PrivacyParticipant,
  PrivacyParticipants,
} from '../../../src/panel/organization/privacy/api';
import { iso } from '../../clock';
import { allow, body, type Call, type Env, refuse, refuseValue } from '../../http';
import { byName } from '../../lists';
import { find } from '../../records';
import { signInName } from '../../seed/accounts';
import { confirm, ownAccount } from '../account/paths';
import { audit } from '../audit/state';
import { membersOf } from '../members/people';
import { deletionState } from '../personal-data/deletion';
import { anonymize, anonymizedOf, archivedParticipants, birthYear, blockersOf, preview } from './anonymize';

/**
 * Caps the items but not `total`: 40 matches give 25 items and a total of 40.
 */
const mostShown = 25;

function worldOfOwner(call: Call) {
  allow(call, ...ownerRoles);
  return call.get('world');
}

export function privacyPaths(api: Hono<Env>) {
  api.get('/privacy/overview', (call) => {
    const world = worldOfOwner(call);
    // Taken off the archived set below, which includes the anonymized ids: 7 archived with 2
    // anonymized leave 5.
    const anonymized = Object.keys(anonymizedOf(world)).length;
    return call.json({
      pending_account_deletions: membersOf(world).flatMap(({ account, role }) => {
        const { status, request } = deletionState(world, account);
        return request
          ? [{ id: account.id, name: account.name, role, status, scheduled_for: request.scheduled_for }]
          : [];
      }),
      participants: { anonymized, archived_not_anonymized: archivedParticipants(world).size - anonymized },
    } satisfies PrivacyOverview);
  });

  api.get('/privacy/participants', (call) => {
    const world = worldOfOwner(call);
    // Without a filter only archived participants are listed. `all` lists everybody, and another
    // value, such as `active`, those who are not archived.
    const { q = '', archived: filter = 'archived' } = call.req.query();
    const archived = archivedParticipants(world);
    const times = anonymizedOf(world);
    // Name and query both pass through `signInName` before they are compared. Whoever is not yet
    // anonymized comes first, then the name decides.
    const found = world.data.participants
      .filter(({ id }) => filter === 'all' || archived.has(id) === (filter === 'archived'))
      .filter(({ name }) => signInName(name).includes(signInName(q.trim())))
      .map(
        (one): PrivacyParticipant => ({
          id: one.id,
          name: one.name,
          birth_year: birthYear(one),
          archived: archived.has(one.id),
          anonymized: one.id in times,
          anonymized_at: times[one.id],
        }),
      )
      .sort((a, b) => Number(a.anonymized) - Number(b.anonymized) || byName(a, b));
    return call.json({ items: found.slice(0, mostShown), total: found.length } satisfies PrivacyParticipants);
  });

  api.get('/privacy/participants/:id', (call) => {
    const world = worldOfOwner(call);
    const participant = find(world.data.participants, call.req.param('id'));
    // `mfa_enabled` tells about the signed-in account, not the participant.
    return call.json({ ...preview(world, participant), mfa_enabled: !!ownAccount(call).mfa });
  });

  api.post('/privacy/participants/:id/anonymize', async (call) => {
    const world = worldOfOwner(call);
    const participant = find(world.data.participants, call.req.param('id'));
    const sent = await body<Partial<Anonymization>>(call);
    if (sent.confirm !== true) refuseValue('confirm', 'Potwierdź, że rozumiesz skutki tej operacji.');
    // Asked before the password, so a blocked participant gives 409 whatever password was sent.
    const [blocker] = blockersOf(world, participant.id);
    if (blocker) refuse(409, blocker.code, blocker.message);
    confirm(ownAccount(call), sent);
    anonymize(world, participant, iso(Date.now()));
    // Names the participant by id only, as the name has been replaced by now.
    audit(world, call.get('user'), 'participant.profile_deleted', participant.id, { reason: sent.reason ?? '' });
    return call.json({ message: 'Dane uczestnika zostały zanonimizowane.' });
  });
}

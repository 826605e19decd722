/*
 * Serves a person's requests about their own data: the export, a plea to the administrators, and
 * the deletion of the account. An owner who is alone in that role is blocked until ownership is
 * transferred or a closure request is filed, and the last two routes offer those ways out.
 * Scheduling, transfer and closure pass the sent body to `confirm` before they write anything,
 * while cancelling depends on the version of the record. The answers to scheduling and cancelling
 * are built by `deletionState` after the change, so they show the new state.
 */
import type { Hono } from 'hono';
import { ownerRoles } from '../../../src/core/session/roles';
import { days, iso } from '../../clock';
import { allow, body, change, checkVersion, type Env, notFound, refuse, refuseValue } from '../../http';
import type { Account, World } from '../../world';
import { confirm, ownAccount, type Proof, recordEvent } from '../account/paths';
import { allInvoices, allMarks } from '../archive/state';
import { audit } from '../audit/state';
import { consentHistory } from '../legal/state';
import { membersOf, roleIn, setRole } from '../members/people';
import { conversationsOf } from '../messages/state';
import { notify } from '../notifications/notify';
import { fileDeletionRequest } from '../tenant-data/deletion';
import { blockersOf, deletionState } from './deletion';
import { accountDeletionsOf, graceDays } from './state';

/**
 * Reads the current organization's world only. Rows about participants are chosen by the account's
 * `participant_ids`, and messages by their sender, so what others wrote in the same conversations
 * stays out.
 */
function personalData(world: World, account: Account) {
  const { id, name, email, participant_ids: family } = account;
  // Works for any kind of row that carries a `participant_id`, and keeps the row's own type.
  const own = <Row extends { participant_id: string }>(rows: Row[]) =>
    rows.filter((row) => family.includes(row.participant_id));
  return {
    organization: world.organization.name,
    account: { id, name, email, role: roleIn(world, account) },
    consents: consentHistory(world, id),
    participants: world.data.participants.filter((participant) => family.includes(participant.id)),
    enrollments: own(world.data.enrollments),
    attendance: own(allMarks(world)),
    invoices: own(allInvoices(world)),
    messages: conversationsOf(world).flatMap(({ subject, messages }) =>
      messages
        .filter(({ sender_id }) => sender_id === id)
        .map((sent) => ({ subject, body: sent.body, created_at: sent.created_at })),
    ),
  };
}

export function personalDataPaths(api: Hono<Env>) {
  api.get('/me/export', (call) => {
    const [world, account] = [call.get('world'), ownAccount(call)];
    recordEvent(world, account, 'account.data_exported');
    return call.json(personalData(world, account));
  });

  // Schedules nothing: it notifies the members whose role is in `ownerRoles` and leaves an audit
  // entry.
  api.post('/auth/deletion-request', (call) => {
    const [world, user] = [call.get('world'), call.get('user')];
    const administrators = membersOf(world).filter(({ role }) => ownerRoles.includes(role));
    notify(
      world,
      administrators.map(({ account }) => account.id),
      {
        title: 'Prośba o usunięcie danych',
        body: `${user.name} (${user.email})`,
        category: 'system',
        path: '/panel/ochrona-danych',
      },
    );
    audit(world, user, 'member.deletion_requested', user.id);
    return call.json({ message: 'Prośba trafiła do administratorów organizacji.' });
  });

  api.get('/auth/account-deletion', (call) => call.json(deletionState(call.get('world'), ownAccount(call))));

  api.post('/auth/account-deletion', async (call) => {
    const [world, account] = [call.get('world'), ownAccount(call)];
    const sent = await body<Proof & { confirm?: unknown }>(call);
    // Only the boolean true counts as consent. A string "true" or the number 1 is refused.
    if (sent.confirm !== true) refuseValue('confirm', 'Potwierdź, że rozumiesz skutki tej operacji.');
    // Blockers are checked before the password, so a blocked owner gets the 409 whatever proof was
    // sent.
    if (blockersOf(world, account).length) {
      refuse(409, 'DELETION_BLOCKED', 'Najpierw przekaż własność organizacji albo złóż wniosek o jej zamknięcie.');
    }
    confirm(account, sent);
    const deletions = accountDeletionsOf(world);
    // A first request starts from version 0 with no day, while a request after a cancellation goes
    // on from the version that was kept.
    const deletion = deletions[account.id] ?? { version: 0, scheduled_for: null };
    // Asking again, as after a lost answer, does not move the day.
    if (!deletion.scheduled_for) {
      // The result has to be stored under the account's id, since the record of a first request is
      // not in the map yet.
      deletions[account.id] = change(deletion, { scheduled_for: iso(Date.now() + days(graceDays)) });
      recordEvent(world, account, 'account.deletion_scheduled');
    }
    return call.json({ ...deletionState(world, account), message: 'Usunięcie konta zostało zaplanowane.' });
  });

  api.post('/auth/account-deletion/cancel', async (call) => {
    const [world, account] = [call.get('world'), ownAccount(call)];
    // A cancelled deletion still has its record, so not found means that this account has no
    // record at all.
    const deletion = accountDeletionsOf(world)[account.id] ?? notFound();
    // The caller must name the version it saw, so a cancellation sent from an outdated screen does
    // not undo a newer request.
    checkVersion(deletion, (await body(call)).expected_version);
    // The record is already in the map and is changed in place, so the result needs no storing.
    change(deletion, { scheduled_for: null });
    recordEvent(world, account, 'account.deletion_cancelled');
    return call.json({ ...deletionState(world, account), message: 'Usunięcie konta zostało anulowane.' });
  });

  api.post('/auth/ownership-transfer/:id', async (call) => {
    const user = allow(call, 'owner');
    const [world, account] = [call.get('world'), ownAccount(call)];
    // The heir must be an admin of the current organization. Searching by role as well as id also
    // rules out the caller, who is an owner.
    const heir =
      membersOf(world).find((one) => one.role === 'admin' && one.account.id === call.req.param('id')) ?? notFound();
    confirm(account, await body<Proof>(call));
    // The heir is promoted before the owner steps down, so the organization has an owner between
    // the two calls as well.
    setRole(world, heir.account, 'owner');
    setRole(world, account, 'admin');
    recordEvent(world, account, 'member.ownership_transferred');
    recordEvent(world, heir.account, 'member.ownership_transferred', false);
    audit(world, user, 'member.ownership_transferred', heir.account.id);
    return call.json({ message: 'Własność została przekazana. Masz teraz rolę administratora.' });
  });

  api.post('/auth/organization-closure', async (call) => {
    const user = allow(call, 'owner');
    confirm(ownAccount(call), await body<Proof>(call));
    // Once the request is open, `blockersOf` passes over this organization, and the owner's
    // account can be scheduled for deletion if no other organization blocks it.
    fileDeletionRequest(call.get('world'), user);
    return call.json({ message: 'Wniosek o zamknięcie organizacji trafił do operatora platformy.' });
  });
}

/*
 * Writes a log that fits the sample data. Marks, payments, enrolments and company versions supply
 * entries with their own times, while edits, reminders, exports and a few account events get drawn
 * ones. Entries are added kind by kind and not in order of time, which the reading side makes up
 * for by sorting. It needs the other seeds' rows in place, since it looks at what they hold.
 */
import type { Seeding } from '../../area';
import { days, daytimeAgo, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { Account, World } from '../../world';
import { companyOf } from '../company/state';
import { auditOf } from './state';

/** Of each kind of everyday work. */
const mostEntries = 120;

/** The log tells of what the other seeds have done in the last four months. */
export function seedAudit(world: World, { now, chance }: Seeding): void {
  const { data, accounts } = world;
  const entries = auditOf(world);
  const [owner, admin, manager, reception] = ['owner', 'admin', 'manager', 'reception'].map((name) =>
    accountOf(world, name),
  );
  // A time that cannot be read parses to NaN, fails both comparisons and leaves its row out.
  const isRecent = (at = '') => Date.parse(at) < now && Date.parse(at) > now - days(120);
  // Moves the time by a further 1 to 20 hours, so a count of 3 asks for 73 to 92 hours ago.
  const daysAgo = (count: number) => iso(daytimeAgo(now, count * 24 + chance.between(1, 20)));
  const log = (created_at: string, actor: Account | undefined, action: string, resource_id = '', detail = {}) =>
    entries.push({
      id: seedId('audit entry', entries.length),
      action,
      actor_id: actor?.id ?? '',
      actor: actor?.name ?? '',
      created_at,
      resource_id,
      detail,
    });
  // The filter makes a new list, so sorting it does not reorder the world's own rows.
  const newest = <Row>(rows: Row[], timeOf: (row: Row) => string) =>
    rows
      .filter((row) => isRecent(timeOf(row)))
      .sort((a, b) => timeOf(b).localeCompare(timeOf(a)))
      .slice(0, mostEntries);

  // Counts marks per class, because one saved list is one entry however many people are on it.
  const marks = new Map<string, number>();
  for (const { occurrence_id } of data.attendance) marks.set(occurrence_id, (marks.get(occurrence_id) ?? 0) + 1);
  const marked = data.occurrences.filter(({ id }) => marks.has(id));
  // The end of the class stands in for the time of saving, as marks carry none.
  for (const { id, name, end, instructor_id } of newest(marked, ({ end }) => end)) {
    const instructor = accounts.find((account) => account.id === instructor_id);
    log(end, instructor, 'attendance.recorded', id, { class: name, marks: marks.get(id) });
  }

  // One row for each settling entry. The invoice's id and name are set after the spread, so the
  // log points to the invoice and not to the payment.
  const payments = data.invoices.flatMap(({ id, name, entries = [] }) =>
    entries.filter(({ kind }) => kind === 'settle').map((payment) => ({ ...payment, id, name })),
  );
  for (const { id, name, amount, method, created_at } of newest(payments, ({ created_at }) => created_at)) {
    // Nobody at the desk takes an online payment, so it has no actor and an action of its own.
    const isOnline = method === 'online';
    log(
      created_at,
      isOnline ? undefined : reception,
      isOnline ? 'payment.checkout_confirmed' : 'payment.recorded',
      id,
      { invoice: name, amount, method },
    );
  }

  for (const { participant_id, group_id, created_at = '' } of newest(data.enrollments, (row) => row.created_at ?? '')) {
    // Reception stands twice in the list and so gets about two of three enrolments.
    log(created_at, chance.of([reception, reception, manager]), 'participant.enrolled', participant_id, { group_id });
  }

  // Steps of 2 to 6 days cover the same 120 days as isRecent. Each entry draws its own hour, even
  // within one round.
  for (let age = 0; age < 120; age += chance.between(2, 6)) {
    const group = chance.of(data.groups);
    const fields = [chance.of(['description', 'capacity', 'level', 'room_id'])];
    log(daysAgo(age), chance.of([manager, admin]), 'resource.updated', group.id, { kind: 'groups', fields });
    if (chance.hits(0.4)) log(daysAgo(age), undefined, 'reminders.sent', '', { recipients: chance.between(3, 14) });
    if (chance.hits(0.3)) log(daysAgo(age), owner, 'report.exported', '', { format: 'csv', branch_id: null });
  }

  const { versions, publication } = companyOf(world);
  for (const { version, created_at } of versions) log(created_at, owner, 'business.profile_updated', '', { version });
  if (publication)
    log(publication.created_at, owner, 'business.legal_published', '', { version: publication.profile.version });
  for (const { id, policies } of accounts) {
    // Policies are kept by organization, and one that an account has elsewhere does not belong in
    // this log.
    const policy = policies?.[world.organization.id];
    if (policy) log(daysAgo(chance.between(3, 30)), admin, 'permissions.updated', id, policy);
  }
  log(daysAgo(2), manager, 'session.revoked');
  log(daysAgo(19), accountOf(world, 'mfa'), 'mfa.recovery_rotated');
  log(daysAgo(34), owner, 'member.invited', '', { role: 'manager' });
}

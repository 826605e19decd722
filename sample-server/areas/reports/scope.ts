import type { ClassOccurrence, Enrollment, Group } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type { ReportAccess } from '../../../src/panel/insight/reports/report';
import { allow, type Call, notFound, refuse } from '../../http';
import { branchIdOf } from '../../reach';
import type { StoredInvoice, World } from '../../world';
import { moneyRights } from '../archive/figures';
import { allClasses, allInvoices } from '../archive/state';

/** Some groups with everything that belongs to them. */
export interface Share {
  groups: Group[];
  enrollments: Enrollment[];
  /** Those not cancelled. */
  classes: ClassOccurrence[];
  invoices: StoredInvoice[];
}

/** What a report is about: the groups that the person may see, in the branch asked for. */
export interface Scope extends Share {
  world: World;
  access: ReportAccess;
  /** Those that the person may ask for. */
  branches: { id: string; name: string }[];
  /** Less than the whole organization. */
  isNarrowed: boolean;
  /** Charges of no group, such as passes: in a narrowed scope those of its participants. */
  unattributed: StoredInvoice[];
}

export function shareOf(whole: Share, belongs: (group: Group) => boolean): Share {
  const groups = whole.groups.filter(belongs);
  const groupIds = new Set(groups.map(({ id }) => id));
  const enrollments = whole.enrollments.filter(({ group_id }) => groupIds.has(group_id));
  const enrollmentIds = new Set(enrollments.map(({ id }) => id));
  return {
    groups,
    enrollments,
    classes: whole.classes.filter(({ group_id }) => groupIds.has(group_id)),
    invoices: whole.invoices.filter(({ enrollment_id }) => enrollmentIds.has(enrollment_id ?? '')),
  };
}

export const denied = () => refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');

export function scopeOf(call: Call): Scope {
  const { deny_read = [] } = allow(call, ...staffRoles).access_policy ?? {};
  const { world, reach } = call.var;
  const { data } = world;
  if (deny_read.includes('reports')) denied();
  const { payments, revenue } = moneyRights(call);
  const schedule = !deny_read.includes('schedule');
  const access = {
    revenue,
    receivables: payments,
    schedule,
    costs: revenue && schedule,
    participants: !deny_read.includes('participants'),
    scoped: !reach.isWhole,
  };

  const branches = reach.data.branches.map(({ id, name }) => ({ id, name }));
  const asked = call.req.query('branch_id');
  if (asked && !branches.some(({ id }) => id === asked)) notFound();
  const isNarrowed = access.scoped || !!asked;

  const invoices = allInvoices(world);
  const classes = allClasses(world).filter(({ status }) => status !== 'cancelled');
  const whole = { groups: data.groups, enrollments: data.enrollments, classes, invoices };
  const share = shareOf(
    whole,
    (group) => reach.has({ group_id: group.id }) && (!asked || branchIdOf(world, group) === asked),
  );
  const attributed = new Set((isNarrowed ? shareOf(whole, () => true) : share).invoices);
  const people = new Set(share.enrollments.map(({ participant_id }) => participant_id));
  const unattributed = invoices.filter(
    (invoice) => !attributed.has(invoice) && (!isNarrowed || people.has(invoice.participant_id)),
  );
  return { ...share, classes: isNarrowed ? share.classes : classes, world, access, branches, isNarrowed, unattributed };
}

/** The charges that the totals hold: a branch cannot claim those of no group. */
export const countedInvoices = ({ invoices, unattributed, isNarrowed }: Scope) =>
  isNarrowed ? invoices : invoices.concat(unattributed);

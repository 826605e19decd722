import { createMiddleware } from 'hono/factory';
import type { AccessArea } from '../../../src/core/session';
import { type Call, type Env, refuse } from '../../http';
import { groupsInScope, participantsInScope } from '../../scope';
import type { World } from '../../world';
import type { SharedData } from '../bootstrap/happenings';

interface Reach {
  /** The first segments of its paths. */
  paths: string[];
  /** Its lists of the shared data, which are also written under `/resources`. */
  lists?: (keyof SharedData)[];
}

/** What each area of a policy closes, in the order in which the editor shows them. */
const reach: Record<AccessArea, Reach> = {
  participants: {
    paths: ['participants', 'enrollments', 'family-safety', 'privacy'],
    lists: ['participants', 'enrollments', 'waitlist'],
  },
  schedule: {
    paths: ['calendar', 'occurrences', 'attendance', 'absences', 'checkin', 'closures', 'event-bookings'],
    lists: ['groups', 'programs', 'occurrences', 'attendance', 'absences', 'events'],
  },
  finance: {
    paths: ['invoices', 'payments', 'fiscal', 'tariffs', 'discounts', 'installments', 'passes'],
    lists: ['invoices'],
  },
  staff: { paths: ['staffing', 'payroll', 'members'], lists: ['staff', 'availability'] },
  store: { paths: ['store'], lists: ['products'] },
  workflows: { paths: ['workflow-studio'], lists: ['workflows'] },
  documents: { paths: ['documents'], lists: ['documents'] },
  learning: { paths: ['learning', 'progress', 'lesson-plans', 'skills'], lists: ['skills', 'lesson_plans'] },
  messages: { paths: ['message-center', 'message-templates', 'announcements'] },
  reports: { paths: ['reports'] },
  sites: { paths: ['branding'], lists: ['sites'] },
  ai: { paths: ['ai'] },
  catalog: { paths: ['catalog'] },
  settings: {
    paths: [
      'settings',
      'business',
      'permissions',
      'audit-log',
      'partner-keys',
      'partner-webhooks',
      'tenant-export',
      'tenant-deletion',
    ],
  },
  operations: { paths: ['import', 'engagement', 'tournaments', 'industry'], lists: ['tasks'] },
  crm: { paths: [], lists: ['leads'] },
};

export const accessAreas = Object.keys(reach) as AccessArea[];

function areaOf({ req }: Call): AccessArea | undefined {
  const [first = '', kind] = req.path.replace('/api/v1/', '').split('/');
  // Everybody's navigation asks which modules are on.
  if (first === 'org-modules') return req.method === 'GET' ? undefined : 'settings';
  return accessAreas.find((area) => {
    const { paths, lists } = reach[area];
    return first === 'resources' ? lists?.some((list) => list === kind) : paths.includes(first);
  });
}

/** Refuses what the caller's policy closes, before any area's own path sees it. */
export const enforcePolicy = createMiddleware<Env>(async (call, next) => {
  const policy = call.get('user')?.access_policy;
  const area = policy && areaOf(call);
  if (area && (policy.deny_read.includes(area) || (call.req.method !== 'GET' && policy.deny_write.includes(area)))) {
    refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');
  }
  await next();
});

export function narrowSharedData(_: World, { call, data }: { call: Call; data: SharedData }): void {
  const policy = call.get('user').access_policy;
  if (!policy) return;
  if (policy.branch_ids.length + policy.group_ids.length > 0) keepScope(call, data);
  for (const list of policy.deny_read.flatMap((area) => reach[area].lists ?? [])) delete data[list];
}

/** Leaves the groups and participants in the caller's scope, and what belongs to them. */
function keepScope(call: Call, data: SharedData): void {
  const [groups, participants] = [groupsInScope(call), participantsInScope(call)];
  const ofGroups = ({ group_id }: { group_id: string }) => groups.has(group_id);
  data.groups = data.groups?.filter(({ id }) => groups.has(id));
  data.occurrences = data.occurrences?.filter(ofGroups);
  data.enrollments = data.enrollments?.filter(ofGroups);
  data.waitlist = data.waitlist?.filter(ofGroups);

  const classes = new Set(data.occurrences?.map(({ id }) => id));
  data.attendance = data.attendance?.filter(({ occurrence_id }) => classes.has(occurrence_id));
  data.absences = data.absences?.filter(({ occurrence_id }) => classes.has(occurrence_id));

  const ofPeople = ({ participant_id }: { participant_id: string }) => participants.has(participant_id);
  data.participants = data.participants?.filter(({ id }) => participants.has(id));
  data.invoices = data.invoices?.filter(ofPeople);
  data.skills = data.skills?.filter(ofPeople);
  data.credits = data.credits?.filter(ofPeople);
}

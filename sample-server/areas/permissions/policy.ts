import { createMiddleware } from 'hono/factory';
import type { AccessArea } from '../../../src/core/session';
import { type Call, type Env, refuse } from '../../http';
import type { World } from '../../world';
import type { SharedData } from '../bootstrap/happenings';

interface Closed {
  /** The first segments of its paths. */
  paths: string[];
  /** Its lists of the shared data, which are also written under `/resources`. */
  lists?: (keyof SharedData)[];
}

/** What each area of a policy closes, in the order in which the editor shows them. */
const closed: Record<AccessArea, Closed> = {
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

/** The first segments that no policy closes as a whole. */
const open = [
  // For everybody, and for the platform's operators.
  /^(auth|community-safety|favorites|help|legal|me|notifications|platform|platform-center|promotions)$/,
  /^(discovery|public|sample)$/,
  // What spans several areas, or is looked at more closely below.
  /^(bootstrap|calendar\.ics|contacts|dashboard|events|family|org-modules|resources)$/,
  // What the editor has no area for.
  /^(appointments|exercises|makeups|orders|seat-offers|starter-library|work)$/,
];

export const accessAreas = Object.keys(closed) as AccessArea[];

/** What is missing for a path of which nothing says whether a policy closes it. */
export function permissionGap(path: string): string | undefined {
  const [, first = ''] = path.split('/');
  const isClosed = accessAreas.some((area) => closed[area].paths.includes(first));
  if (isClosed || open.some((pattern) => pattern.test(first))) return undefined;
  return `No policy knows /${first}: add it to an area of "closed", or to "open", in areas/permissions/policy.ts`;
}

function areaOf({ req }: Call): AccessArea | undefined {
  const [first = '', kind] = req.path.replace('/api/v1/', '').split('/');
  // Everybody's navigation asks which modules are on.
  if (first === 'org-modules') return req.method === 'GET' ? undefined : 'settings';
  return accessAreas.find((area) => {
    const { paths, lists } = closed[area];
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

/** Takes away the lists that the caller's policy closes. */
export function narrowSharedData(_: World, { call, data }: { call: Call; data: SharedData }): void {
  const { deny_read = [] } = call.get('user').access_policy ?? {};
  for (const list of deny_read.flatMap((area) => closed[area].lists ?? [])) delete data[list];
}

import { createMiddleware } from 'hono/factory';
import { tryDecodeURIComponent } from 'hono/utils/url';
import { isStaff, isTeam } from '../../../src/core/session/roles';
import { type Call, type Env, refuse } from '../../http';
import { ownFamily } from '../../people';
import { type Belonging, checkReach, reachOf } from '../../reach';

/** What concerns all branches at once is closed to whoever is limited to some of them, or to some groups. */
const undivided = [
  'tariffs/billing',
  'tariffs/charges',
  'payments/bank',
  'permissions',
  'privacy',
  'audit-log',
  'partner-',
  'tenant-export',
];

/** Of these such a person reads the own part, but changes nothing. */
const readable = ['discounts', 'members'];

/** A phone that was without a network sends the list of a class days later. */
const daysForLists = 6;

/** Works out what the caller works with, and refuses a request of the team that names anything else. */
export const enforceReach = createMiddleware<Env>(async (call, next) => {
  const { world, user } = call.var;
  if (user) {
    const reach = reachOf(world, user.id, call.req.path === '/api/v1/attendance' ? daysForLists : undefined);
    call.set('reach', reach);
    if (isTeam(user.role) && !reach.isWhole) {
      const closed = call.req.method === 'GET' ? undivided : [...undivided, ...readable];
      if (isStaff(user.role) && closed.some((path) => call.req.path.startsWith(`/api/v1/${path}`))) {
        refuse(403, 'POLICY_DENIED', 'Nie masz uprawnień do tej operacji.');
      }
      await checkNamed(call);
    }
  }
  await next();
});

/** Paths look after the ids in their queries themselves. The caller's own children are no matter of the team. */
async function checkNamed(call: Call): Promise<void> {
  const { groups, occurrences, participants, enrollments, invoices } = call.get('world').data;
  const named = await textsOf(call);
  const isNamed = ({ id }: { id: string }) => named.has(id);
  const records: Belonging[] = [
    ...groups.filter(isNamed).map(({ id }) => ({ group_id: id })),
    ...occurrences.filter(isNamed).map(({ id }) => ({ occurrence_id: id })),
    ...participants.filter(isNamed).map(({ id }) => ({ participant_id: id })),
    ...enrollments.filter(isNamed),
    ...invoices.filter(isNamed),
  ];
  const family = records.length > 0 ? ownFamily(call) : [];
  for (const record of records) if (!family.includes(record.participant_id ?? '')) checkReach(call, record);
}

/** All that the path and the body say, whatever the body calls itself. */
async function textsOf({ req }: Call): Promise<Set<unknown>> {
  const texts = new Set<unknown>(req.path.split('/').map(tryDecodeURIComponent));
  // As bytes, for an upload has to come to its path as it was sent.
  const sent = new TextDecoder().decode(await req.arrayBuffer());
  try {
    JSON.parse(sent, (key, value) => {
      texts.add(key).add(value);
      return value;
    });
  } catch {}
  return texts;
}

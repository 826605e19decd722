/*
 * Serves the boards, items and histories of leads, support tickets and tasks, and the actions on
 * them. Each kind gets the same set of routes in a loop, while converting a lead and reopening a
 * ticket are added on their own. Changes to an existing item go through changing, which finds the
 * item among those visible to the user, guards against repeats and stale versions, and then calls
 * update, addReply, convert or reopen. Those write the item with change and add an event to its
 * history with record.
 */
import type { Hono } from 'hono';
import type { WorkItem, WorkItemKind } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  ChangeGuards,
  Conversion,
  Reopening,
  Reply,
  WorkBoard,
  WorkItemFields,
  WorkItemUpdate,
  WorkItemWithHistory,
} from '../../../src/panel/work/api';
import { hours, iso } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { once, textField } from '../../records';
import { enrol } from '../enrollments/paths';
import { notify } from '../notifications/notify';
import { addressedItem, assignable, manages, officeRoles, visibleItems } from './access';
import { checkedAssignee, checkedFields } from './fields';
import { ticketCreated } from './happenings';
import { operationsOf, taskForAlert } from './overview';
import { addItem, historiesOf, isOpen, itemPath, kinds, record, type StoredWorkItem } from './state';

/**
 * Any other priority, or none, gives 48 hours.
 */
const responseHours = (priority?: string | null) => (priority === 'high' ? 24 : priority === 'low' ? 72 : 48);

function create(call: Call, kind: WorkItemKind, sent: Sent<WorkItemFields>): WorkItem {
  // Anybody may raise a support ticket; leads and tasks are created by the office.
  if (kind !== 'support') allow(call, ...officeRoles);
  const world = call.get('world');
  const { id, name } = call.get('user');
  const fields = { ...checkedFields(kind, sent), assignee_id: checkedAssignee(call, kind, sent.assignee_id) };
  const item = addItem(world, kind, { ...fields, created_by: id }, name);
  if (kind === 'support') {
    // Set before the ticket is told, so that listeners already find the response deadline on it.
    item.first_response_due_at = iso(Date.now() + hours(responseHours(item.priority)));
    ticketCreated.tell(world, item);
  }
  return item;
}

function update(call: Call, kind: WorkItemKind, item: WorkItem, sent: Sent<WorkItemFields>): void {
  if (kind !== 'tasks') allow(call, ...officeRoles);
  // Whoever has a task moves it and ticks its steps, and no more.
  const { status = item.status, checklist = item.checklist } = sent;
  // Other fields sent by somebody without an office role are dropped silently, not refused.
  const allowed: Sent<WorkItemFields> = manages(call) ? sent : { status, checklist };
  // No update leads into or out of won; convert is what sets it here. As status defaults to the
  // present one, a won lead refuses every edit, even one that sends only a phone number.
  if (item.status === 'won' || status === 'won') {
    refuse(409, 'LEAD_CONVERTED', 'Etap „Zapisany” wynika z zapisu na zajęcia i nie można go zmienić ręcznie.');
  }
  // The sent fields are laid over the stored ones, so a partial change is checked as a complete
  // item: closing a ticket needs a resolution, sent now or already stored.
  const fields = checkedFields(kind, { ...item, ...allowed });
  const assignee_id = checkedAssignee(call, kind, allowed.assignee_id, item.assignee_id);
  // Built before change overwrites the item, because each pair holds the old value and then the
  // new one, such as open and closed.
  const told: WorkItemUpdate = {
    status: [item.status ?? '', fields.status ?? ''],
    assignee: [item.assignee_id ?? '', assignee_id],
    resolution: (fields.status === 'closed' && fields.resolution) || undefined,
  };
  change(item, { ...fields, assignee_id });
  record(call.get('world'), item, { event: 'updated', actor_name: call.get('user').name, body: JSON.stringify(told) });
}

function addReply(call: Call, kind: WorkItemKind, item: StoredWorkItem, sent: Sent<Reply>): void {
  const world = call.get('world');
  const { id, name } = call.get('user');
  const isTicket = kind === 'support';
  const internal = isTicket && sent.internal === true;
  // The internal mark is honoured on tickets alone and needs an office role.
  if (internal) allow(call, ...officeRoles);
  if (isTicket && !isOpen(item)) refuse(409, 'TICKET_CLOSED', 'To zgłoszenie jest już rozwiązane.');
  record(world, item, { event: 'reply', actor_name: name, internal, body: textField(sent.body, 'body', 1, 10_000) });
  // Replies on leads and tasks, internal notes and the words of the person who raised the ticket
  // do not count as an answer, so the status and first response stay as they were.
  if (!isTicket || internal || item.created_by === id) {
    change(item, {});
    return;
  }
  // A later answer keeps the first response time, since ?? fills it just once.
  change(item, { status: 'progress', first_response_at: item.first_response_at ?? iso(Date.now()) });
  if (!item.created_by) return;
  const message = { title: 'Odpowiedź na zgłoszenie', body: item.name, path: itemPath(kind, item) };
  notify(world, [item.created_by], { ...message, category: 'system' });
}

function convert(call: Call, lead: WorkItem, { participant_id, group_id }: Sent<Conversion>): void {
  allow(call, ...staffRoles);
  if (!isOpen(lead)) refuse(409, 'LEAD_CLOSED', 'Ten kontakt jest już zakończony.');
  // Enrolment comes first: if it throws, the lead stays open and no event is recorded.
  enrol(call, { participant_id, group_id });
  change(lead, { status: 'won', converted_at: iso(Date.now()) });
  const body = 'Uczestnik został zapisany.';
  record(call.get('world'), lead, { event: 'converted', actor_name: call.get('user').name, body });
}

function reopen(call: Call, ticket: WorkItem, { reason }: Sent<Reopening>): void {
  if (isOpen(ticket)) refuseValue('reason', 'To zgłoszenie jest nadal otwarte.');
  const body = textField(reason, 'reason', 1, 10_000);
  // The old resolution is cleared, so closing the ticket again needs a new one. first_response_at
  // is kept, so a ticket answered before does not come back as an alert.
  change(ticket, { status: 'open', resolution: '' });
  record(call.get('world'), ticket, { event: 'reopened', actor_name: call.get('user').name, body });
}

/** A change of one item: made once for its request key, and only on the version that was seen. */
function changing<Body>(kind: WorkItemKind, apply: (call: Call, item: StoredWorkItem, sent: Sent<Body>) => void) {
  return async (call: Call) => {
    const sent = await body<Sent<Body> & Sent<ChangeGuards>>(call);
    const item = addressedItem(call, kind);
    // The version check sits inside once on purpose of order: a repeat of a request that succeeded
    // carries a version that is now outdated, and must not fail for it. The answer is the item as
    // it stands, whether or not the change ran this time.
    once(call, sent.request_key, () => {
      checkVersion(item, sent.version);
      apply(call, item, sent);
    });
    return call.json(item satisfies WorkItem);
  };
}

export function workPaths(api: Hono<Env>) {
  for (const kind of kinds) {
    // toReversed makes a copy, so the stored list keeps its order. The sort is stable and compares
    // open against closed alone, which leaves the newest first within both groups.
    api.get(`/work/${kind}`, (call) =>
      call.json({
        // What is open first, and of that the newest.
        items: visibleItems(call, kind)
          .toReversed()
          .sort((a, b) => Number(isOpen(b)) - Number(isOpen(a))),
        members: assignable(call, kind),
        managed: manages(call),
      } satisfies WorkBoard),
    );

    api.get(`/work/${kind}/:id`, (call) => {
      const item = addressedItem(call, kind);
      // An item without recorded events gives an empty list. Internal notes are held back from
      // users without an office role, including the one who raised the ticket.
      const events = historiesOf(call.get('world'))[item.id] ?? [];
      return call.json({
        item,
        events: events.filter(({ internal }) => !internal || manages(call)),
      } satisfies WorkItemWithHistory);
    });

    api.post(`/work/${kind}`, async (call) => {
      const sent = await body<Sent<WorkItemFields & ChangeGuards>>(call);
      // The answer here is what once returns for the key, unlike in changing, which sends the item
      // itself.
      return call.json(once(call, sent.request_key, () => create(call, kind, sent)));
    });

    api.patch(
      `/work/${kind}/:id`,
      changing<WorkItemFields>(kind, (call, item, sent) => update(call, kind, item, sent)),
    );
    api.post(
      `/work/${kind}/:id/replies`,
      changing<Reply>(kind, (call, item, sent) => addReply(call, kind, item, sent)),
    );
  }

  // Both handlers serve a fixed kind and so fit changing directly, without the arrow that passes
  // kind above. reopen has no role check of its own: whoever can address the ticket may reopen it,
  // also the person who raised it.
  api.post('/work/leads/:id/convert', changing<Conversion>('leads', convert));
  api.post('/work/support/:id/reopen', changing<Reopening>('support', reopen));

  api.get('/work/overview', (call) => {
    allow(call, ...staffRoles);
    return call.json(operationsOf(call.get('world')));
  });

  // Needs no request key, because taskForAlert returns the open task of the alert if there is one.
  api.post('/work/alert-task', async (call) => {
    allow(call, ...staffRoles);
    return call.json(taskForAlert(call, (await body(call)).alert_key));
  });
}

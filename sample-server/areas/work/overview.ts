/*
 * Counts the open work for the office and lists the items whose deadline has passed. Alerts are
 * not stored but derived from the items on each call, so one disappears when its item is closed or
 * its deadline moves ahead. taskForAlert derives them again to check the key it was sent.
 */
import type { WorkItem, WorkItemKind } from '../../../src/core/records';
import type { Operations, OperationsAlert } from '../../../src/panel/work/api';
import { iso, warsawDay } from '../../clock';
import { type Call, refuse } from '../../http';
import type { World } from '../../world';
import { addItem, isOpen, itemPath, itemsOf, kinds } from './state';

const watched: Record<WorkItemKind, { reason: string; deadline: (item: WorkItem) => string | null | undefined }> = {
  leads: { reason: 'Minął termin kolejnego kontaktu', deadline: (lead) => lead.follow_up },
  support: {
    reason: 'Zgłoszenie czeka na pierwszą odpowiedź',
    // Once a first response is recorded there is no deadline left, so the ticket stops raising an
    // alert.
    deadline: (ticket) => (ticket.first_response_at ? null : ticket.first_response_due_at),
  },
  tasks: { reason: 'Zadanie po terminie', deadline: (task) => task.due },
};

/**
 * Ten characters mean a plain day, which passes only when the Warsaw day is over: due 2030-05-10
 * is not late on the 10th but is on the 11th. Anything longer is read as an instant.
 */
const hasPassed = (deadline: string) =>
  deadline.length === 10 ? deadline < warsawDay() : Date.parse(deadline) < Date.now();

function alertsOf(world: World): OperationsAlert[] {
  return kinds.flatMap((kind) =>
    itemsOf(world, kind).flatMap((item) => {
      const { reason, deadline } = watched[kind];
      const date = deadline(item);
      if (!isOpen(item) || !date || !hasPassed(date)) return [];
      return { key: `${kind}:${item.id}`, kind, reason, name: item.name, date, path: itemPath(kind, item) };
    }),
  );
}

/**
 * Leads and tickets count everything open, but tasks only those in progress.
 */
export function operationsOf(world: World): Operations {
  const open = (kind: WorkItemKind) => itemsOf(world, kind).filter(isOpen).length;
  const begun = itemsOf(world, 'tasks').filter(({ status }) => status === 'progress').length;
  return {
    counts: { leads: open('leads'), tickets: open('support'), tasks: begun },
    alerts: alertsOf(world),
    method: 'Zestawienie powstaje z terminów zapisanych w otwartych kontaktach, zgłoszeniach i zadaniach.',
    at: iso(Date.now()),
  };
}

/** An alert has at most one open task. */
export function taskForAlert(call: Call, key: unknown): WorkItem {
  const world = call.get('world');
  // A key from an outdated view finds nothing and is refused. Overdue tasks are left out, so no
  // task is made about another task.
  const alert = alertsOf(world).find((alert) => alert.key === key && alert.kind !== 'tasks');
  if (!alert) refuse(409, 'ALERT_RESOLVED', 'Ta sprawa nie wymaga już uwagi. Odśwież widok.');
  const { id, name } = call.get('user');
  // This task does not pass through checkedFields, so the name is cut here to the 250 characters
  // allowed there.
  const task = {
    name: `Odpowiedz: ${alert.name}`.slice(0, 250),
    description: alert.reason,
    priority: 'high',
    due: warsawDay(),
    assignee_id: id,
    source_path: alert.path,
    alert_key: alert.key,
  };
  // Looks for an open task with the same key first, so asking twice returns the same one. After
  // that task is closed, a new one can be made.
  return (
    itemsOf(world, 'tasks').find((item) => item.alert_key === key && isOpen(item)) ??
    addItem(world, 'tasks', task, name)
  );
}

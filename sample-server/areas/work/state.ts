import { randomUUID } from 'node:crypto';
import type { WorkItem, WorkItemKind } from '../../../src/core/records';
import type { WorkItemEvent } from '../../../src/panel/work/api';
import { addDays, iso, warsawDay } from '../../clock';
import { organizationState, type World } from '../../world';

/** An item with what only the server reads of it. */
export interface StoredWorkItem extends WorkItem {
  created_by?: string;
  /** The alert that this task was made from. */
  alert_key?: string;
}

export const kinds = ['leads', 'support', 'tasks'] as const;

export const stages: Record<WorkItemKind, readonly [string, ...string[]]> = {
  leads: ['new', 'contact', 'offer', 'won', 'closed'],
  support: ['open', 'progress', 'closed'],
  tasks: ['todo', 'progress', 'done'],
};

const sections: Record<WorkItemKind, string> = { leads: 'crm', support: 'pomoc', tasks: 'zadania' };

export const itemPath = (kind: WorkItemKind, { id }: WorkItem) => `/panel/${sections[kind]}?item=${id}`;

export const itemsOf = (world: World, kind: WorkItemKind): StoredWorkItem[] => world.data[kind];

export const isOpen = ({ status }: WorkItem) => !['won', 'closed', 'done'].includes(status ?? '');

/** By the item's id, the oldest first. */
export const historiesOf = organizationState<Record<string, WorkItemEvent[]>>(() => ({}));

export function record(world: World, { id }: WorkItem, entry: Pick<WorkItemEvent, 'event'> & Partial<WorkItemEvent>) {
  const histories = historiesOf(world);
  const whole = { id: randomUUID(), created_at: iso(Date.now()), internal: false, body: '', ...entry };
  histories[id] = [...(histories[id] ?? []), whole];
}

/** Puts a new item into the first stage of its board. */
export function addItem(
  world: World,
  kind: WorkItemKind,
  values: Omit<StoredWorkItem, 'id' | 'version'>,
  actor_name: string,
): StoredWorkItem {
  const item = { ...values, id: randomUUID(), version: 1, status: stages[kind][0] };
  itemsOf(world, kind).push(item);
  record(world, item, { event: 'created', actor_name });
  return item;
}

/** Leaves what only people can decide to the office. */
export function askOffice(world: World, name: string, description: string, due = addDays(warsawDay(), 3)): WorkItem {
  const task = { id: randomUUID(), version: 1, name, description, due, status: 'todo', priority: 'high' } as const;
  world.data.tasks.push(task);
  return task;
}

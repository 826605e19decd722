/*
 * Gives the studio three sample rules with their publications and a few past runs. The runs are
 * written by hand in the form that live events leave behind, so their versions, effects and order
 * must fit the rules. Ids are derived from names, which ties a run to its rule without a search.
 */
import type { WorkflowAction, WorkflowDefinition } from '../../../src/panel/insight/workflows/api';
import type { Seeding } from '../../area';
import { addDays, warsawInstant } from '../../clock';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { publicationsOf, rulesOf, runsOf } from './state';

const action = (type: string, title: string, message: string, due_days = 1): WorkflowAction => ({
  type,
  title,
  message,
  due_days,
  priority: 'normal',
});
/**
 * Spread first in each rule, so that a rule's own conditions replace the empty list.
 */
const always = { match: 'all', conditions: [], enabled: true } satisfies Partial<WorkflowDefinition>;

const welcome: WorkflowDefinition = {
  ...always,
  name: 'Powitanie nowej osoby',
  event: 'participant.enrolled',
  actions: [action('create_task', 'Zadzwoń do nowej rodziny', 'Zapytaj, jak było na pierwszych zajęciach.', 7)],
};
/**
 * Both conditions must hold, as `match` is 'all'. 'true' is text because `equals` turns the
 * payload's boolean into text before comparing.
 */
const urgentTicket: WorkflowDefinition = {
  ...always,
  name: 'Pilne zgłoszenie w sprawie płatności',
  event: 'support.ticket_created',
  conditions: [
    { field: 'category', operator: 'equals', value: 'payment' },
    { field: 'urgent', operator: 'equals', value: 'true' },
  ],
  actions: [
    action('notify_staff', 'Pilne zgłoszenie', 'Rodzina czeka na wyjaśnienie płatności.'),
    action('create_task', 'Wyjaśnij płatność', 'Sprawdź wpłaty rodziny i odpowiedz w zgłoszeniu.', 0),
  ],
};
const farewell: WorkflowDefinition = {
  ...always,
  name: 'Rozmowa po rezygnacji',
  event: 'enrollment.cancelled',
  actions: [action('request_decision', 'Zaproponować inną grupę?', 'Sprawdź powód rezygnacji i wolne miejsca.', 3)],
};

export function seedWorkflows(world: World, { today }: Seeding): void {
  const at = (daysAgo: number, time = '11:20') => warsawInstant(addDays(today, -daysAgo), time);
  // `version` counts the draft and `published` the live copy: urgentTicket, with 3 and 1, is two
  // versions ahead of what runs.
  const add = (definition: WorkflowDefinition, version: number, published: number, paused = false) => {
    const id = seedId('workflow', definition.name);
    rulesOf(world).push({
      ...definition,
      id,
      version,
      published_version: published,
      paused,
      control_version: Number(paused),
    });
    // Gives 41 to 43 days ago, before the oldest run at 27.
    publicationsOf(world)[id] = [{ version: published, created_at: at(40 + version), definition }];
  };
  add(welcome, 2, 2);
  add(urgentTicket, 3, 1);
  add(farewell, 1, 1, true);

  // Newest first, since they are pushed in this order. The instants must differ, as each one makes
  // its run's id. The run 16 days ago at 16:20 shares its instant with the conversion of the won
  // sample lead.
  const runs: [WorkflowDefinition, version: number, when: string, effects: number][] = [
    [urgentTicket, 1, at(1, '18:42'), 0],
    [welcome, 2, at(4, '16:05'), 1],
    [welcome, 2, at(16, '16:20'), 1],
    [urgentTicket, 1, at(19, '09:14'), 2],
    [farewell, 1, at(27, '12:37'), 1],
  ];
  for (const [{ name, actions }, version, created_at, effects] of runs) {
    runsOf(world).push({
      id: seedId('workflow run', created_at),
      workflow_id: seedId('workflow', name),
      version,
      created_at,
      status: effects ? 'completed' : 'skipped',
      detail: { effects: actions.slice(0, effects).map(({ type }) => ({ type })) },
    });
  }
}

/*
 * Puts a make-up decision into words: a label and tone for its action, and a line on who made it.
 */
import { joinFacts } from '../../../../core/facts';
import { entryOf } from '../../../../core/tables';
import { dayAndTime, formatDate } from '../../../../core/time';
import type { StatusLook } from '../../../../ui';
import { text, translate, translateServerMessage } from '../../../../ui/translation';
import type { MakeupDecision, MakeupDecisionAction } from './api';

/**
 * `satisfies` demands an entry for each action while keeping the exact keys.
 */
export const decisionStates = {
  proposed: { label: text('Zaproponowano'), tone: 'purple' },
  accepted: { label: text('Przyjęto'), tone: 'green' },
  dismissed: { label: text('Odrzucono'), tone: 'pink' },
  undone: { label: text('Cofnięto'), tone: 'gold' },
} satisfies Record<MakeupDecisionAction, StatusLook>;

const actorRoleLabels: Readonly<Record<string, string>> = {
  parent: text('Opiekun'),
  owner: text('Właściciel'),
  admin: text('Administrator'),
  manager: text('Menedżer'),
  reception: text('Recepcja'),
  system: text('System'),
};

/** Who decided, when, and with what note. */
export function decisionOrigin({ actor_name, actor_role, created_at, note }: MakeupDecision): string {
  // A role without a label is shown as it came. With both name and role the result is "name
  // (role)", with one of them just that one; an entry with no name and the role `system` starts
  // with "System".
  const label = entryOf(actorRoleLabels, actor_role);
  const role = label ? translate(label) : actor_role;
  return joinFacts(
    actor_name && role ? `${actor_name} (${role})` : actor_name || role,
    formatDate(created_at, dayAndTime),
    note && translateServerMessage(note),
  );
}

/*
 * Turns an event of an item's history into the text shown for it. What people wrote is given back
 * as it is, a conversion is translated as a server message, and an update is read from its JSON by
 * `updateText`.
 */
import { joinFacts } from '../../../core/facts';
import { labelOf } from '../../../core/labels';
import type { WorkItemKind } from '../../../core/records';
import { translate, translateServerMessage } from '../../../ui/translation';
import type { WorkItemEvent, WorkItemUpdate } from '../api';
import { workStages } from '../kinds';

export function eventText(kind: WorkItemKind, { event, body }: WorkItemEvent): string {
  switch (event) {
    case 'reply':
    case 'reopened':
      return body ?? '';
    case 'converted':
      return translateServerMessage(body ?? '');
    case 'created':
      return translate('Utworzono sprawę.');
    case 'updated':
      return updateText(kind, body ?? '');
    default:
      return translate('Zaktualizowano sprawę.');
  }
}

function updateText(kind: WorkItemKind, body: string): string {
  try {
    // The type checks nothing at run time: for `{"name":"Inna"}` the parsing succeeds, but
    // `status.map` below throws, and the catch gives the general text.
    const { status, assignee, resolution }: WorkItemUpdate = JSON.parse(body);
    const stages = status.map((stage) => labelOf(workStages[kind], stage)).join(' → ');
    const reassigned = (assignee[0] || '') !== (assignee[1] || '');
    return joinFacts(
      translate('Aktualizacja: {0}', stages),
      reassigned && translate('zmieniono przypisanie'),
      resolution,
    );
  } catch {
    // Older entries hold other things than the two pairs.
    return translate('Zaktualizowano szczegóły.');
  }
}

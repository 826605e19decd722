/*
 * Draws one item of a board as a card that opens it. What the card says depends on the kind: the
 * helpers below choose the date line and the foot line, and name the assignee when the member list
 * can't.
 */
import { labelOf } from '../../core/labels';
import type { WorkItem, WorkItemKind } from '../../core/records';
import { Icon, Pill, RecordCard, RecordFact, RecordFacts, RecordFoot, RecordHead } from '../../ui';
import { translate } from '../../ui/translation';
import type { WorkMember } from './api';
import { leadSources, priorities } from './kinds';
import { StagePill } from './StagePill';
import { deadlineText, isFinished, isWorkItemOverdue, memberName, strangerText } from './work-item';

interface Props {
  kind: WorkItemKind;
  item: WorkItem;
  members: readonly WorkMember[];
  userId: string;
  /**
   * The moment against which lateness is judged; the card doesn't read the clock itself.
   */
  now: number;
  onOpen: () => void;
}

export function WorkItemCard({ kind, item, members, userId, now, onOpen }: Props) {
  const overdue = isWorkItemOverdue(kind, item, now);
  // Overdue is tested before finished, so it decides the card's state if both hold. An empty
  // message gives way to the description, and an empty description to a fixed line.
  return (
    <RecordCard className="work-card" state={overdue ? 'overdue' : isFinished(item) ? 'ended' : undefined}>
      <p class="pill-row">
        <StagePill kind={kind} item={item} />
        {overdue && <Pill tone="pink">{translate('Po terminie')}</Pill>}
      </p>
      <div>
        <RecordHead
          title={
            <button type="button" class="work-open" onClick={onOpen}>
              {item.name}
            </button>
          }
        />
        <p class="footnote work-excerpt">
          {item.message || item.description || translate('Szczegóły i historia sprawy')}
        </p>
      </div>
      <RecordFacts>
        <RecordFact icon="UserRound">{memberName(members, item) ?? otherAssignee(members, item, userId)}</RecordFact>
        <RecordFact icon="Clock3">{timeLine(kind, item)}</RecordFact>
      </RecordFacts>
      <RecordFoot>
        <span class="footnote">{footLine(kind, item)}</span>
        <Icon name="ArrowRight" size={16} className="push" />
      </RecordFoot>
    </RecordCard>
  );
}

/**
 * Used when memberName finds no name: nobody is assigned, it is the user, or it is somebody else.
 */
function otherAssignee(members: readonly WorkMember[], { assignee_id }: WorkItem, userId: string): string {
  if (!assignee_id) return translate('Do przypisania');
  return assignee_id === userId
    ? translate('Przypisane do Ciebie')
    : strangerText(members, translate('Przypisane do zespołu'));
}

/**
 * Leads go by their follow-up date and other kinds by their due date, except support, which is
 * about the first response.
 */
function timeLine(kind: WorkItemKind, item: WorkItem): string {
  if (kind !== 'support') return deadlineText(kind === 'leads' ? item.follow_up : item.due);
  // Checked before the deadline, so an answered ticket no longer shows one.
  if (item.first_response_at) return translate('Pierwsza odpowiedź udzielona');
  return item.first_response_due_at
    ? translate('Odpowiedź do {0}', deadlineText(item.first_response_due_at))
    : translate('Oczekuje na obsługę');
}

function footLine(kind: WorkItemKind, { source, priority }: WorkItem): string {
  // A missing or empty priority reads as normal.
  if (kind !== 'leads') return translate('{0} priorytet', labelOf(priorities, priority || 'normal'));
  // Asking for an own key keeps out names that every object inherits, such as "constructor"; a
  // source without a label becomes the general word.
  return source && Object.hasOwn(leadSources, source) ? labelOf(leadSources, source) : translate('Kontakt');
}

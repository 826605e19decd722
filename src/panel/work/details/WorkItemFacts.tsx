/*
 * Shows what is known about an item without offering any change to it. The contact, due date or
 * first answer shown depends on the kind, while the notices below depend on what the item holds: a
 * resolution, a reason for closing, or the stage "won". The person in charge is looked up among
 * the members first, and `otherAssignee` words the cases in which that finds nobody.
 */
import type { WorkItem, WorkItemKind } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Detail, FactList, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { WorkMember } from '../api';
import { deadlineText, memberName, strangerText } from '../work-item';

interface Props {
  kind: WorkItemKind;
  item: WorkItem;
  members: readonly WorkMember[];
  user: SessionUser;
}

export function WorkItemFacts({ kind, item, members, user }: Props) {
  // With `||`, an empty message also gives way to the description, which `??` would not do.
  const about = item.message || item.description;
  return (
    <>
      {about && <p class="typed">{about}</p>}
      <FactList>
        <Detail label={translate('Osoba odpowiedzialna')}>
          {memberName(members, item) ?? otherAssignee(members, item, user)}
        </Detail>
        {kind === 'leads' && (
          <>
            <Detail label={translate('E-mail / telefon')}>
              <div>{item.email}</div>
              <div>{item.phone}</div>
            </Detail>
            <Detail label={translate('Kolejny kontakt · Warszawa')}>{deadlineText(item.follow_up)}</Detail>
          </>
        )}
        {kind === 'tasks' && <Detail label={translate('Termin wykonania')}>{deadlineText(item.due)}</Detail>}
        {kind === 'support' && (
          <Detail label={translate('Cel pierwszej odpowiedzi · Warszawa')}>
            {item.first_response_at
              ? translate('Odpowiedziano {0}', deadlineText(item.first_response_at))
              : deadlineText(item.first_response_due_at)}
            <p class="footnote">
              {translate('Cel organizacyjny: 24 / 48 / 72 godziny kalendarzowe według początkowego priorytetu.')}
            </p>
          </Detail>
        )}
      </FactList>
      {item.resolution && (
        <Notice tone="green">
          <b>{translate('Rozwiązanie')}</b>
          <p class="typed">{item.resolution}</p>
        </Notice>
      )}
      {item.closure_reason && <Notice tone="muted">{translate('Powód zamknięcia: {0}', item.closure_reason)}</Notice>}
      {item.status === 'won' && (
        <Notice tone="green">
          {translate(
            'Kontakt powiązano z aktywnym zapisem w dniu {0}. Bieżący status zapisu sprawdzisz w panelu uczestnika.',
            deadlineText(item.converted_at),
          )}
        </Notice>
      )}
    </>
  );
}

/**
 * Called when `memberName` has found no name. The order matters: the person's own id is told by
 * their own name, a different id by a general text for a stranger, and a missing or empty id as
 * still to be assigned. If the members are a and b, an item assigned to c reads as c's own name
 * for c, and as a stranger for a and b.
 */
function otherAssignee(members: readonly WorkMember[], { assignee_id }: WorkItem, user: SessionUser): string {
  if (assignee_id === user.id) return user.name;
  return assignee_id ? strangerText(members, translate('Zespół obsługi')) : translate('Do przypisania');
}

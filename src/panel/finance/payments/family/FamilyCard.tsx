/*
 * Lists people with their active groups and what falls to them this month, and lets a family
 * narrow the screen to one person. The selection is not kept here: an id goes up through onToggle
 * and the chosen one returns as selectedId.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { Avatar, ageLabel, Card, Icon } from '../../../../ui';
import { plural, translate } from '../../../../ui/translation';
import { familyHeading, type PersonPaymentSummary } from './family-view';

interface Props {
  people: readonly PersonPaymentSummary[];
  /**
   * Undefined while nobody is singled out; then no row is marked.
   */
  selectedId: string | undefined;
  onToggle: (id: string) => void;
}

/** What each person has to pay; in a family of several, also the way to see one of them alone. */
export function FamilyCard({ people, selectedId, onToggle }: Props) {
  // With a single person there is nothing to narrow, so both the hint and the handler are left
  // out.
  const several = people.length > 1;
  return (
    <Card
      title={translate(familyHeading(people.map(({ participant }) => participant)))}
      subtitle={several ? translate('Dotknij osoby, aby zobaczyć tylko jej płatności.') : undefined}
    >
      <ul class="rows">
        {people.map((summary) => (
          <li key={summary.participant.id}>
            <FamilyMemberPaymentRow
              summary={summary}
              selected={summary.participant.id === selectedId}
              onToggle={several ? () => onToggle(summary.participant.id) : undefined}
            />
          </li>
        ))}
      </ul>
    </Card>
  );
}

interface RowProps {
  summary: PersonPaymentSummary;
  selected: boolean;
  /** Without it the row is no button. */
  onToggle?: () => void;
}

function FamilyMemberPaymentRow({ summary, selected, onToggle }: RowProps) {
  // Whether anything is owed is decided by open, but the amount shown is month. With open above
  // zero and month at 0, the row shows a zero for this month and not the paid note. With open at
  // 0, any chooses between paid and no charges at all. The late note is independent of these and
  // is added below them.
  const { participant, groups, month, late, open, any } = summary;
  // Zero groups has a sentence of its own, so the plural forms are used only for one or more.
  const attends = groups
    ? plural(groups, 'aktywna grupa', 'aktywne grupy', 'aktywnych grup')
    : translate('Brak aktywnych grup');
  // Built once for both kinds of row, so the plain one and the button cannot drift apart.
  const content = (
    <>
      <Avatar name={participant.name} id={participant.id} ring={selected} />
      <span class="grow">
        <b>{participant.name}</b>
        <small>{joinFacts(ageLabel(participant.birth_date), attends)}</small>
      </span>
      <span class="end">
        {open > 0 ? (
          <>
            <b class="amount">{formatMoney(month)}</b>
            <small>{translate('w tym miesiącu')}</small>
          </>
        ) : any ? (
          <span class="pp-note is-gain">
            <Icon name="CircleCheckBig" size={16} />
            {translate('Opłacone')}
          </span>
        ) : (
          <small>{translate('Brak należności')}</small>
        )}
        {late && (
          <span class="overdue-note">
            <Icon name="CircleAlert" size={14} />
            {translate('po terminie')}
          </span>
        )}
      </span>
    </>
  );
  if (!onToggle) return <div class="row">{content}</div>;
  // The pressed state tells assistive technology what the ring around the avatar shows to the eye.
  // A press on the selected row sends the same id again, and the parent decides what that means.
  return (
    <button type="button" class="row" aria-pressed={selected} onClick={onToggle}>
      {content}
      <Icon name="ChevronRight" size={16} />
    </button>
  );
}

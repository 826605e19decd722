/*
 * Lists a participant's active enrollments, then offers and waiting-list places, then the
 * enrollments that have ended. Both enrollment lists use the same row, which adapts its pill,
 * facts and buttons to the enrollment. A button carries out nothing itself: it passes a request
 * with the kind of operation and the enrollment up through the callback, and the parent takes it
 * from there.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { Button, Card, Icon, Notice, Pill, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatClassStart, formatShortDate, groupName } from '../format';
import type { ParticipantHistory, ProfileEnrollment } from '../history';
import type { PanelRequest } from '../operations/panel';
import { ProfileRows } from './ProfileRows';

/**
 * Passed through the tab to each row unchanged. Without the right to manage, a row has no buttons,
 * and so the callback is not reached.
 */
interface Managing {
  manage: boolean;
  onOpen: (request: PanelRequest) => void;
}

export function ParticipantEnrollmentsTab({ history, ...managing }: Managing & { history: ParticipantHistory }) {
  const enrollments = history.enrollments ?? [];
  const active = enrollments.filter(({ status }) => status === 'active');
  // Everything that is not active counts as ended, whatever its status. The filter returns a new
  // array, so reversing it does not disturb the history that was passed in. The last entry of the
  // history comes first.
  const ended = enrollments.filter(({ status }) => status !== 'active').reverse();
  // One function draws the rows of both lists, so that a change to the row reaches active and
  // ended enrollments alike.
  const row = (enrollment: ProfileEnrollment) => (
    <EnrollmentRow key={enrollment.id} enrollment={enrollment} {...managing} />
  );
  return (
    <>
      <Card title={translate('Aktywne zapisy')}>
        <ProfileRows empty={{ icon: 'CalendarPlus', text: translate('Uczestnik nie ma teraz aktywnych zapisów.') }}>
          {active.map(row)}
        </ProfileRows>
      </Card>
      <WaitingCard history={history} />
      <Card title={translate('Historia zapisów')}>
        <ProfileRows empty={{ icon: 'History', text: translate('Brak zakończonych zapisów.') }}>
          {ended.map(row)}
        </ProfileRows>
      </Card>
    </>
  );
}

function WaitingCard({ history: { offers, waitlist } }: { history: ParticipantHistory }) {
  // Unlike the other two cards, this one disappears when there is nothing to list.
  if (!offers?.length && !waitlist?.length) return null;
  return (
    <Card title={translate('Listy oczekujących')}>
      <ul class="rows">
        {offers?.map(({ id, group_name, expires }) => (
          <Row
            key={id}
            lead={<Icon name="Ticket" />}
            title={group_name}
            detail={translate('Miejsce czeka na potwierdzenie do {0}', formatClassStart(expires))}
            end={<Pill tone="gold">{translate('Oferta miejsca')}</Pill>}
          />
        ))}
        {waitlist?.map(({ group_id, group_name, position, created_at }) => (
          <Row
            key={group_id}
            lead={<Icon name="Hourglass" />}
            title={group_name}
            detail={created_at && translate('Od {0}', formatShortDate(created_at))}
            end={<Pill tone="blue">{translate('Pozycja {0}', position)}</Pill>}
          />
        ))}
      </ul>
    </Card>
  );
}

/**
 * Called only for an enrollment with a cancellation date. A transfer has that date too, so the
 * target group is checked first; otherwise a move would read as a cancellation.
 */
function endingFacts({ cancelled_at, transferred_to, cancel_reason }: ProfileEnrollment): string {
  const day = formatShortDate(cancelled_at);
  const ending = transferred_to
    ? translate('Przeniesiono do „{0}” {1}', groupName(transferred_to.name), day)
    : translate('Anulowano {0}', day);
  return joinFacts(ending, cancel_reason);
}

function EnrollmentRow({ enrollment, manage, onOpen }: Managing & { enrollment: ProfileEnrollment }) {
  const { instructor_name, level, created_at, cancelled_at, transferred_to, price, settlement } = enrollment;
  const isActive = enrollment.status === 'active';
  // Returns a handler instead of calling back at once: open('cancel') runs during the draw, and
  // the request is sent on the click.
  const open = (kind: PanelRequest['kind']) => () => onOpen({ kind, enrollment });
  // The active status wins over a transfer target, and an ended enrollment without a target reads
  // as cancelled.
  const pill = (
    <Pill tone={isActive ? 'green' : 'muted'}>
      {translate(isActive ? 'Aktywny' : transferred_to ? 'Przeniesiony' : 'Anulowany')}
    </Pill>
  );
  // Moving and cancelling need an active enrollment, but settling depends only on an open
  // settlement. A cancelled enrollment with one therefore offers a single button.
  const buttons = (
    <>
      {isActive && (
        <>
          <Button secondary small icon="ArrowRight" onClick={open('transfer')}>
            {translate('Przenieś do grupy')}
          </Button>
          <Button secondary small danger icon="UserMinus" onClick={open('cancel')}>
            {translate('Anuluj zapis')}
          </Button>
        </>
      )}
      {settlement && (
        <Button secondary small icon="ReceiptText" onClick={open('settle')}>
          {translate('Rozlicz należność')}
        </Button>
      )}
    </>
  );
  // The actions repeat the buttons' conditions because a fragment is truthy even when nothing
  // inside it is drawn. A zero price is left out, as is a missing one.
  return (
    <Row
      title={
        <>
          {groupName(enrollment.group_name)} {pill}
        </>
      }
      detail={joinFacts(
        instructor_name && translate('Prowadzący: {0}', instructor_name),
        level,
        created_at && translate('od {0}', formatShortDate(created_at)),
      )}
      actions={manage && (isActive || settlement) && buttons}
    >
      {cancelled_at && <small>{endingFacts(enrollment)}</small>}
      {!!price && <small>{translate('Cena: {0}', formatMoney(price))}</small>}
      {settlement && (
        <Notice tone="amber" icon="CircleAlert">
          {translate('Nierozliczona należność: {0}', formatMoney(settlement.reversed))}
        </Notice>
      )}
    </Row>
  );
}
